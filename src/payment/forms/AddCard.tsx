/*
 * Shows the form for a new card and passes the finished card to onContinue. CardFields reports the
 * number to useNumberCheck, whose answer comes back as check; that goes to the fields for display
 * and to checkCard as context. On submit checkCard judges the typed values and builds the card
 * that add receives.
 */
import { useEffect } from 'react';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { usePopupShown } from '@/core/analytics/usePopupShown';
import type { SelectedPaymentMethod } from '@/core/store/paymentTypes';
import { strings } from '@/core/tables/strings';
import { FormProvider, useForm } from '@/platform/forms/forms';
import { BottomPopup } from '@/ui/popups/BottomPopup';
import { PopupButton } from '@/ui/popups/PopupButton';
import { useFocusOnceShown } from '@/ui/popups/useFocusOnceShown';

import { CardFields } from './CardFields';
import { checkCard, type CardValues, type NumberCheck } from './cardRules';
import { useNumberCheck } from './useNumberCheck';

interface Props {
  onClose: () => void;
  onContinue: (card: SelectedPaymentMethod) => void;
}

/** Takes down a new card. What is typed here lives no longer than the payment. */
export function AddCard({ onClose, onContinue }: Props) {
  const [check, askAbout] = useNumberCheck();
  const form = useForm<CardValues, NumberCheck, SelectedPaymentMethod>({
    defaultValues: { number: '', expiry: '', cvv: '', name: '' },
    resolver: checkCard,
    context: check,
    // Who corrects a field is left in peace until the next try.
    reValidateMode: 'onSubmit',
  });
  const { setFocus } = form;
  useFocusOnceShown(() => setFocus('number'));

  usePopupShown('Add card - popup', 'Payment Screen');
  // Moves on once the number is found valid. A new number takes isValid away until its own answer
  // comes, so a corrected number moves the focus again.
  useEffect(() => {
    if (check.isValid) setFocus('expiry');
  }, [check.isValid, setFocus]);

  // handleSubmit calls this only when checkCard found no problem, with its card and not the four
  // typed fields.
  const add = (card: SelectedPaymentMethod) => {
    void combinedEvents('button_clicked', {
      Button_source: 'Add Card Screen',
      Button_title: strings.btnAddCard,
    });
    onContinue(card);
  };

  return (
    <BottomPopup heading={strings.lblAddNewCard} onClose={onClose}>
      <FormProvider {...form}>
        <CardFields check={check} askAbout={askAbout} />
      </FormProvider>
      <PopupButton label={strings.btnAddCard} onPress={() => form.handleSubmit(add)()} />
    </BottomPopup>
  );
}
