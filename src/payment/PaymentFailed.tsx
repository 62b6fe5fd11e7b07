import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { usePopupShown } from '@/core/analytics/usePopupShown';
import type { PaymentError } from '@/core/store/paymentTypes';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { rupees } from '@/core/text/rupees';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { BottomPopup } from '@/ui/popups/BottomPopup';
import { PopupButton } from '@/ui/popups/PopupButton';

import { DISH_RAN_OUT } from './paymentTypes';

interface Props {
  errorObj: PaymentError;
  /** Given when nobody said no and the cart has gone: it is probably paid, and only checked still. */
  onCheckAgain?: () => void;
  onClose: () => void;
  onRetryPayment: () => void;
}

/** Why the cart wasn't paid: the payment failed, or the total had changed. */
export function PaymentFailed({ errorObj, onCheckAgain, onClose, onRetryPayment }: Props) {
  const { title, description, error_code: code } = errorObj.error;
  const { old_cart_amount: before, new_cart_amount: now } = errorObj.error;

  useEffect(() => {
    void combinedEvents('api_error', {
      Error_type: 'Payment Failed',
      Error_message: strings.lblPaymentFailed,
      Error_source: 'Payment Screen Popup',
    });
  }, []);
  usePopupShown('Payment failed - popup', 'Payment Screen');

  const retry = () => {
    void combinedEvents('button_clicked', {
      Button_source: 'Payment Failed Modal',
      Button_title: strings.btnRetryPayment,
    });
    onRetryPayment();
  };

  if (onCheckAgain) {
    return (
      <BottomPopup heading={strings.lblPaymentInProcess} onClose={onClose}>
        <Text style={styles.text}>{strings.lblPaymentAwaitingConfirmation}</Text>
        <PopupButton label={strings.btnVerifyPayment} onPress={onCheckAgain} />
      </BottomPopup>
    );
  }

  const namesAmounts = title !== undefined && code !== DISH_RAN_OUT;
  const isNewTotal = title !== undefined && now !== undefined;
  return (
    <BottomPopup heading={title ?? strings.lblPaymentFailed} onClose={onClose}>
      {namesAmounts ? (
        <Text style={styles.text}>
          {'Your cart total has been updated from '}
          <Text style={styles.amount}>{rupees(before)}</Text>
          {' to '}
          <Text style={styles.amount}>{rupees(now)}</Text>
          {' as the price for some items has changed.'}
        </Text>
      ) : (
        <Text style={[styles.text, styles.error]}>{description ?? strings.lblSomethingWent}</Text>
      )}
      <View style={styles.button}>
        <PrimaryButton
          label={isNewTotal ? `${strings.lblPay} ${rupees(now)}` : strings.btnRetryPayment}
          width={percentOfWidth(86)}
          onPress={retry}
        />
      </View>
    </BottomPopup>
  );
}

const styles = StyleSheet.create({
  text: { ...textStyles.body, paddingVertical: fontRatio(16), color: colorPalette.darkBlack },
  amount: { fontFamily: fontFamilies.secondarySemiBold },
  error: { color: colorPalette.meatRed },
  button: { alignItems: 'center' },
});
