/*
 * Shows why a cart wasn't paid, with a single button for what to do next. The heading and the
 * plain text come from failureWords, but a changed total is written out here with its old and new
 * amount. The button depends on the error's state, on isCartGone and on the new amount, asked in a
 * fixed order. Showing the popup and pressing to pay again are both reported to analytics.
 */
import { useEffect } from 'react';
import { StyleSheet, Text } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { usePopupShown } from '@/core/analytics/usePopupShown';
import type { PaymentError } from '@/core/store/paymentTypes';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { rupees } from '@/core/text/rupees';
import { BottomPopup } from '@/ui/popups/BottomPopup';
import { PopupButton } from '@/ui/popups/PopupButton';

import { failureWords } from './failureWords';
import { DISH_RAN_OUT } from './paymentTypes';

interface Props {
  errorObj: PaymentError;
  /** Nothing is left to pay for: its last dish ran out, or it is ordered. */
  isCartGone: boolean;
  onCheckAgain: () => void;
  onSeeOrders: () => void;
  /**
   * Called when the popup itself is closed too, not just by the button for a cart that is gone.
   */
  onClose: () => void;
  onRetryPayment: () => void;
}

/** Why the cart wasn't paid: the payment failed, the total had changed, or nobody knows yet. */
export function PaymentFailed({ errorObj, isCartGone, ...on }: Props) {
  const { title, error_code: code } = errorObj.error;
  const { old_cart_amount: before, new_cart_amount: now } = errorObj.error;

  // The empty list ties the report to the popup's appearance: another errorObj in the same popup
  // isn't reported again.
  useEffect(() => {
    void combinedEvents('api_error', {
      Error_type: 'Payment Failed',
      Error_message: strings.lblPaymentFailed,
      Error_source: 'Payment Screen Popup',
    });
  }, []);
  usePopupShown('Payment failed - popup', 'Payment Screen');

  // Serves each label that leads to paying again, such as "PAY ₹470" or "TRY AGAIN". The payment
  // doesn't wait for the report.
  const retry = () => {
    void combinedEvents('button_clicked', {
      Button_source: 'Payment Failed Modal',
      Button_title: strings.btnRetryPayment,
    });
    on.onRetryPayment();
  };

  // A title alone isn't enough: without a new amount the button has no total to name and offers a
  // plain retry.
  const isNewTotal = title !== undefined && now !== undefined;
  /** What there is to do, and its name. */
  function way(): { label: string; onPress: () => void } {
    const { state } = errorObj;
    // Comes first because the money may have gone already: even with the cart gone, the person has
    // to check before anything else is offered.
    if (state === 'undecided') return { label: strings.btnVerifyPayment, onPress: on.onCheckAgain };
    // A cart that is gone after an "unordered" error was ordered after all, so this must be asked
    // before the plain isCartGone below, which would just close the popup.
    const isOrdered = isCartGone && state === 'unordered';
    if (state === 'unsure' || isOrdered) return { label: 'SEE MY ORDERS', onPress: on.onSeeOrders };
    if (isCartGone) return { label: strings.btnOkayGotIt, onPress: on.onClose };
    if (isNewTotal) return { label: `${strings.lblPay} ${rupees(now)}`, onPress: retry };
    return { label: state === 'unordered' ? 'TRY AGAIN' : strings.btnRetryPayment, onPress: retry };
  }

  // With a title, 450 before, 470 now and no code, the sentence goes from ₹450 to ₹470. A dish
  // that ran out gets the words of failureWords instead.
  const namesAmounts = title !== undefined && code !== DISH_RAN_OUT;
  const { heading, text } = failureWords(errorObj);
  return (
    <BottomPopup heading={heading} onClose={on.onClose}>
      {namesAmounts ? (
        <Text style={styles.text}>
          {'Your cart total has been updated from '}
          <Text style={styles.amount}>{rupees(before)}</Text>
          {' to '}
          <Text style={styles.amount}>{rupees(now)}</Text>
          {' as the price for some items has changed.'}
        </Text>
      ) : (
        <Text style={[styles.text, errorObj.state === undefined && styles.error]}>{text}</Text>
      )}
      <PopupButton {...way()} />
    </BottomPopup>
  );
}

/**
 * The error colour is used just for an error without a state, and stands last in the style array
 * so that it wins over the colour of text.
 */
const styles = StyleSheet.create({
  text: { ...textStyles.body, paddingTop: fontRatio(16), color: colorPalette.darkBlack },
  amount: { fontFamily: fontFamilies.secondarySemiBold },
  error: { color: colorPalette.meatRed },
});
