import { useNavigation } from '@react-navigation/native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { globalSession } from '@/core/session/globalSession';
import type { Id } from '@/core/store/types';

import type { OrderMode } from '../orderMode';

/** What opens the filtered list of restaurants: badges, categories and cuisines. */
export function useFilterActions(orderType: OrderMode) {
  const navigation = useNavigation();

  const openFilters = (filters: Record<string, unknown>, title?: string) =>
    navigation.navigate('CuisinesScreen', { filters, orderType, titleType: title });

  return {
    /** All restaurants of a category, by its `filters` and its title. */
    openFilters,

    /** All restaurants that promise the best price, from the badge of one in a list. */
    openPromise(key: 'morsle_exclusive', { id, name }: { id: Id; name: string }) {
      openFilters({ [key]: true });
      void combinedEvents('morsle_promise_clicked', {
        Merchant_ID: id,
        MP_source: 'Restaurant list',
        Merchant_name: name,
      });
    },

    openCuisine(id: Id) {
      if (globalSession.latitude === 0) return;
      navigation.navigate('CuisinesScreen', {
        filters: { cuisines: [id] },
        orderType,
        search_query: String(id),
      });
    },
  };
}
