import { findEarlierPayments } from '@/payment/findEarlierPayment';

/** Stands apart, so that the code of paying loads early only for who has such payments. */
export const findRecentPayments = (): Promise<void> => findEarlierPayments();
