/*
 * Tells that a payment couldn't be verified and offers one button, which hands the new attempt to
 * the parent. It reports its appearance and the press to analytics, but asks the backend nothing
 * itself.
 */
import { useEffect } from 'react';
import { StyleSheet, Text } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { usePopupShown } from '@/core/analytics/usePopupShown';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { BottomPopup } from '@/ui/popups/BottomPopup';
import { PopupButton } from '@/ui/popups/PopupButton';

/** The connection went while the money may have gone: all that is left to do is to ask again. */
export function PaymentNotVerified({ onRetryPayment }: { onRetryPayment: () => void }) {
  // The empty list ties the report to the popup's appearance; without it each render would send
  // another error.
  useEffect(() => {
    void combinedEvents('api_error', {
      Error_type: 'Payment Not Verified',
      Error_message: strings.lblPaymentFailed,
      Error_source: 'Payment Screen Popup',
    });
  }, []);
  usePopupShown('Payment not verified - popup', 'Payment Screen');

  // The event isn't awaited, so slow analytics can't hold up the retry.
  const retry = () => {
    void combinedEvents('button_clicked', {
      Button_source: 'Payment Not Verified Modal',
      Button_title: strings.btnVerifyPayment,
    });
    onRetryPayment();
  };

  // No `onClose` is passed, unlike in the cash popup: `retry` is the only action handed over.
  return (
    <BottomPopup heading={strings.lblPaymentNotVerifiedTitle}>
      <Text style={styles.message}>{strings.errorMsgConnectivityIssue}</Text>
      <PopupButton label={strings.btnVerifyPayment} onPress={retry} />
    </BottomPopup>
  );
}

const styles = StyleSheet.create({
  message: { ...textStyles.body, paddingTop: fontRatio(16) },
});
