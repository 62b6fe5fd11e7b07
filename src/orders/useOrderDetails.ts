import { useNavigation } from '@react-navigation/native';

import type { Id } from '@/core/store/types';
import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { showToastMessage } from '@/core/util/toast';
import { useTurns } from '@/ui/frame/useTurns';

import { fetchOrderSummary } from './api';

/**
 * Opens an order with its bill once that is known, unless the person has gone on by then. With "reset" the
 * way back skips the page, and nobody hears that it failed.
 */
export function useOrderDetails(page: 'OrderDetails' | 'OrderDetailsProfile') {
  const navigation = useNavigation();
  const turns = useTurns();

  return async (orderId: Id, type?: 'reset'): Promise<void> => {
    const turn = turns.next();
    const item = await fetchOrderSummary(orderId, turn);
    if (turn.aborted) return;
    if (item) navigation.navigate(page, { item, type });
    else if (!type) showToastMessage({ type: AlertType.Error, message: strings.lblSomethingWent });
  };
}
