/** What one run of the app holds in memory. Each device of a story loads its own. */
export { createQuickRun } from '@/cart/page/createQuickRun';
export { refreshCart } from '@/cart/refreshCart';
export { answerRequests } from '@/core/net/testBackend';
export { cartAt, rememberCart } from '@/core/session/merchantCarts';
export { personIs } from '@/core/session/person';
export { endSession } from '@/core/session/sessionEnd';
export { signOut } from '@/core/session/signOut';
export { storedChanges } from '@/core/session/tokenStorage';
export {
  resetOrderTo,
  setActiveMerchant,
  setCart,
  setCartId,
  setOrderingType,
  setUserProfile,
} from '@/core/store/cartSlice';
export { setErrorObj, setPaymentGatewayKey } from '@/core/store/paymentSlice';
export { store } from '@/core/store/store';
export { toasts } from '@/core/util/toast';
export { failureWords } from '@/payment/failureWords';
export { findEarlierPayment, findEarlierPayments } from '@/payment/findEarlierPayment';
export { noteOrders } from '@/payment/paidElsewhere';
export { createPaymentRun } from '@/payment/paymentRun';
export { paymentWorld } from '@/payment/paymentWorld';
export { keyValueStore } from '@/platform/keyValueStore';
