import { useAppSelector } from '@/core/store/hooks';
import type { SelectedPaymentMethod } from '@/core/store/paymentTypes';

const NONE: SelectedPaymentMethod = {};

/** The way to pay that is chosen, without fields when there is none, and what fails at present. */
export function useSelection() {
  const { selectedPaymentMethod, methodsHavingDowntime } = useAppSelector(
    ({ paymentReducer }) => paymentReducer,
  );
  return { selection: selectedPaymentMethod ?? NONE, downtime: methodsHavingDowntime };
}
