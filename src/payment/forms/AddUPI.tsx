/*
 * Asks in a popup for a UPI id and hands it on once the gateway knows it. A press starts the
 * check; a no marks the field, a yes passes the id to onContinue. Typing ends a running check and
 * takes the mark away, so an answer counts only for the text it was asked about.
 */
import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { usePopupShown } from '@/core/analytics/usePopupShown';
import { useLatestOnly } from '@/core/paging/latestOnly';
import type { SelectedPaymentMethod } from '@/core/store/paymentTypes';
import { strings } from '@/core/tables/strings';
import { paymentGateway } from '@/platform/paymentGateway/paymentGateway';
import { BottomPopup } from '@/ui/popups/BottomPopup';
import { PopupButton } from '@/ui/popups/PopupButton';
import { useFocusOnceShown } from '@/ui/popups/useFocusOnceShown';

import { CardFormInput } from './CardFormInput';

interface Props {
  onClose: () => void;
  onContinue: (upiId: SelectedPaymentMethod) => void;
}

/** Takes down a UPI id that exists: the gateway knows them all. */
export function AddUPI({ onClose, onContinue }: Props) {
  const [vpa, setVpa] = useState('');
  const [isRefused, setRefused] = useState(false);
  const checks = useLatestOnly();
  const field = useRef<TextInput>(null);
  useFocusOnceShown(() => field.current?.focus());

  usePopupShown('Add UPI - popup', 'Payment Screen');

  async function validateVPA(): Promise<void> {
    const signal = checks.next();
    // A check that fails counts as a no: the id is marked as wrong and the person has to change it
    // before the button works again.
    const isKnown = await paymentGateway.isUpiId(vpa).catch(() => false);
    // The text was edited or the button pressed again meanwhile. This must come before both
    // outcomes, or an old answer would mark the new text, or hand on an id that no longer stands
    // in the field.
    if (signal.aborted) return;
    if (!isKnown) return setRefused(true);
    void combinedEvents('button_clicked', {
      Button_source: 'Add UPI',
      Button_title: strings.btnVerifySave,
    });
    onContinue({ method: 'upi', bank: null, wallet: null, vpa, save: 1 });
  }

  return (
    <BottomPopup heading={strings.lblAddUPI} onClose={onClose}>
      <CardFormInput
        inputRef={field}
        label={strings.lblVPA}
        value={vpa}
        problem={isRefused ? strings.msgValidaAPIValidation : undefined}
        isWrong={isRefused}
        keyboardType="email-address"
        autoCapitalize="none"
        onChangeText={(text) => {
          // Stopped before the text changes, since the running check still holds the old vpa.
          checks.stop();
          setVpa(text);
          setRefused(false);
        }}
      />
      <PopupButton
        label={strings.btnVerifySave}
        disabled={vpa === '' || isRefused}
        // Not awaited: while an answer stays out, the next press asks again.
        onPress={() => void validateVPA()}
      />
    </BottomPopup>
  );
}
