/*
 * Lays the checkout's questions, waiting cover and failure over the cart. The checkout object
 * decides what is open and receives each answer, while the failure itself comes from the payment
 * part of the store.
 */
import { useIsFocused } from '@react-navigation/native';

import { useAppSelector } from '@/core/store/hooks';
import { AddCVV } from '@/payment/forms/AddCVV';
import { PaymentFailed } from '@/payment/PaymentFailed';
import { PaymentCover } from '@/payment/waiting/PaymentCover';

import { OrderConfirmationPopup } from './OrderConfirmationPopup';
import type { Checkout } from './useCheckout';

/** What lies over the cart between PAY and the order. */
export function CheckoutPopups({ checkout }: { checkout: Checkout }) {
  const { question, cover } = checkout;
  // The error lives in the store and outlasts a change of screen, so its popup is held back while
  // another screen is in front.
  const isFocused = useIsFocused();
  const errorObj = useAppSelector(({ paymentReducer }) => paymentReducer.errorObj);
  // False while the list is undefined: a cart that hasn't been read is not reported as gone.
  const isGone = useAppSelector(({ cartReducer }) => cartReducer.cart.cart_items?.length === 0);
  return (
    <>
      <OrderConfirmationPopup
        isShowModal={question?.name === 'confirming'}
        onRequestClose={checkout.cancel}
        onConfirm={checkout.confirm}
      />
      {question?.name === 'cvv' && (
        <AddCVV
          selectedMethod={question.card}
          onClose={checkout.cancel}
          onContinue={checkout.payByCard}
        />
      )}
      {cover && <PaymentCover {...cover} />}
      {errorObj && isFocused && (
        <PaymentFailed
          errorObj={errorObj}
          isCartGone={isGone}
          onCheckAgain={() => void checkout.checkAgain()}
          onSeeOrders={checkout.seeOrders}
          onClose={() => void checkout.closeFailure()}
          onRetryPayment={checkout.retryPayment}
        />
      )}
    </>
  );
}
