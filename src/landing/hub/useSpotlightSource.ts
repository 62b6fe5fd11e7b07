import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import type { AppNavigation } from '@/core/navigation/screens';
import { sameId } from '@/core/sameId';
import { resetOrderSource } from '@/core/store/orderSourceSlice';
import { store } from '@/core/store/store';
import type { Id } from '@/core/store/types';
import { stack } from '@/core/tables/routes';

/**
 * A restaurant in the spotlight is owed the orders that start from its page. That ends once the person is
 * back at the hub, or in another tab.
 */
export function useSpotlightSource(restaurants: readonly { id: Id }[]): void {
  const navigation = useNavigation<AppNavigation>();
  const end = useEffectEvent(() => {
    const { id, type } = store.getState().orderSourceReducer;
    const isOurs =
      type === 'Feed::QuestionRecommendation' && restaurants.some((one) => sameId(one.id, id));
    if (isOurs) store.dispatch(resetOrderSource());
  });
  useEffect(() => {
    const tab = navigation.getParent();
    const stopListening = [
      navigation.addListener('focus', () => end()),
      tab?.addListener('blur', () => {
        const { routes, index } = tab.getState();
        // The sign-in lies over all tabs, and leads back to the order.
        if (routes[index]?.name !== stack.TAB_HOME) end();
      }),
    ];
    return () => stopListening.forEach((stop) => stop?.());
  }, [navigation]);
}
