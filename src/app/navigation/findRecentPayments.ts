import { findEarlierPayments } from '@/payment/findEarlierPayment';

/** Stands apart so that only who has such payments loads the code of paying before they pay. */
export const findRecentPayments = (): Promise<void> => findEarlierPayments();
