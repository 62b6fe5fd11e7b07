import { closeBottomBumper } from '@/core/store/homeSlice';
import { useAppDispatch } from '@/core/store/hooks';

import { BottomBumper } from './BottomBumper';
import { useActiveOrders } from './useActiveOrders';
import { useOpenOrder } from './useOpenOrder';

/** The strip of orders, as long as there are any that were not dismissed. */
export function ActiveOrders() {
  const dispatch = useAppDispatch();
  const orders = useActiveOrders();
  const openOrder = useOpenOrder();
  return (
    orders.length > 0 && (
      <BottomBumper
        orderData={orders}
        onDismiss={(dismissed) => dispatch(closeBottomBumper(dismissed))}
        onViewDetails={openOrder}
      />
    )
  );
}
