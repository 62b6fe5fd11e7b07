import { useIsFocused } from '@react-navigation/native';

import { useAppSelector } from '@/core/store/hooks';
import { AddCVV } from '@/payment/forms/AddCVV';
import { PaymentFailed } from '@/payment/PaymentFailed';
import { QuickPayment } from '@/payment/quick/QuickPayment';

import { OrderConfirmationPopup } from './OrderConfirmationPopup';
import type { Checkout } from './useCheckout';

/** What lies over the cart between PAY and the order. */
export function CheckoutPopups({ checkout }: { checkout: Checkout }) {
  const isFocused = useIsFocused();
  const quickPayment = useAppSelector(({ cartReducer }) => cartReducer.quickPayment);
  const errorObj = useAppSelector(({ paymentReducer }) => paymentReducer.errorObj);
  return (
    <>
      <OrderConfirmationPopup
        isShowModal={checkout.isConfirming}
        onRequestClose={checkout.cancel}
        onConfirm={checkout.pay}
      />
      {checkout.cardWithoutCvv && (
        <AddCVV
          selectedMethod={checkout.cardWithoutCvv}
          onClose={checkout.forgetCard}
          onContinue={checkout.payInOneTouch}
        />
      )}
      {quickPayment && (
        <QuickPayment
          selectedMethod={quickPayment}
          closePopup={checkout.closeQuickPayment}
          popupConfirmation={checkout.paymentConfirmation}
          eventDataforPurchaseEvent={checkout.eventDataforPurchaseEvent}
        />
      )}
      {errorObj && isFocused && (
        <PaymentFailed
          errorObj={errorObj}
          onClose={() => void checkout.closeFailure()}
          onRetryPayment={checkout.retryPayment}
        />
      )}
    </>
  );
}
