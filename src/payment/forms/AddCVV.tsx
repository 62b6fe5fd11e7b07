/*
 * Asks in a popup for the CVV of a card that is already saved, and hands the card on with it. What
 * is typed stays in the popup's own state. The button tests it, and either marks the field as
 * wrong or passes the completed card to onContinue.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, type TextInput } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { usePopupShown } from '@/core/analytics/usePopupShown';
import type { SavedPaymentMethod, SelectedPaymentMethod } from '@/core/store/paymentTypes';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { BottomPopup } from '@/ui/popups/BottomPopup';
import { PopupButton } from '@/ui/popups/PopupButton';
import { useFocusOnceShown } from '@/ui/popups/useFocusOnceShown';

import { CardFormInput } from './CardFormInput';

interface Props {
  /** A card that the gateway keeps, but without its CVV. */
  selectedMethod: SavedPaymentMethod;
  onClose: () => void;
  onContinue: (card: SelectedPaymentMethod) => void;
}

export function AddCVV({ selectedMethod, onClose, onContinue }: Props) {
  const [cvv, setCvv] = useState('');
  const [isRefused, setRefused] = useState(false);
  const field = useRef<TextInput>(null);
  useFocusOnceShown(() => field.current?.focus());

  usePopupShown('Enter CVV - popup', 'Cart Screen');

  const saveAndContinue = () => {
    // The button opens at three characters of any kind, so "12a" gets this far and is refused
    // here. Three and four digits both pass, whatever the card's network.
    if (!/^\d{3,4}$/.test(cvv)) return setRefused(true);
    // cvv and method come after the spread, so they win over fields of the same name. The saved
    // card itself isn't changed.
    onContinue({ ...selectedMethod, cvv, method: 'card' });
    void combinedEvents('button_clicked', {
      Button_source: 'CVV Modal',
      Button_title: strings.btnConfirm,
    });
  };

  return (
    <BottomPopup heading={strings.lblEnterCVV} onClose={onClose}>
      <Text style={styles.hint}>
        {`${strings.lblEnterCVVYourCard} ${selectedMethod.card?.last4 ?? ''}.`}
      </Text>
      <CardFormInput
        inputRef={field}
        label={strings.lblCVV}
        value={cvv}
        problem={isRefused ? strings.lblCVVValidationMessage : undefined}
        isWrong={isRefused}
        secureTextEntry
        keyboardType="number-pad"
        autoComplete="cc-csc"
        maxLength={4}
        onChangeText={(text) => {
          setCvv(text);
          // The button is disabled while the mark stands, so without this a refused CVV could not
          // be tried again.
          setRefused(false);
        }}
      />
      <PopupButton
        label={strings.btnConfirm}
        disabled={cvv.length < 3 || isRefused}
        onPress={saveAndContinue}
      />
    </BottomPopup>
  );
}

const styles = StyleSheet.create({
  hint: { ...textStyles.body, marginTop: fontRatio(12) },
});
