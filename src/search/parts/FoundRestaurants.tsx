/*
 * Shows the restaurants found through the shared MerchantList and adds what is particular to a
 * search. The searched text travels with each way out: to the sort and filter screen, to the
 * opened restaurant and into the reported events. Loading and paging stay with the `list` that the
 * caller passes in.
 */
import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { StyleSheet, Text } from 'react-native';

import { merchantPerformanceEvents } from '@/core/analytics/restaurantEvents';
import type { AppNavigation } from '@/core/navigation/screens';
import type { PagedListControls } from '@/core/paging/usePagedList';
import type { OrderingType } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import type { ListingMerchant } from '@/listings/merchantTypes';
import { MerchantList } from '@/listings/pages/MerchantList';
import { Press } from '@/ui/buttons/Press';

import { openFoundRestaurant } from '../openFoundRestaurant';
import type { SearchedFrom } from '../searchTypes';

interface Props {
  list: PagedListControls<ListingMerchant>;
  text: string;
  orderType: OrderingType;
  isFrom: SearchedFrom;
  empty: { title: string; subtitle: string };
}

/** The restaurants that a text was searched for, and the way to sort and filter them. */
export function FoundRestaurants({ list, text, orderType, isFrom, empty }: Props) {
  const navigation = useNavigation<AppNavigation>();

  // The text goes along twice, inside `filters` and beside them, and once more in curly quotes as
  // the title, so “dosa” heads the next screen for a search for dosa.
  const sortAndFilter = () =>
    navigation.navigate('CuisinesScreen', {
      orderType,
      filters: { search_query: text },
      titleType: `“${text}”`,
      search_query: text,
    });

  // The sort and filter link shows during the first load too, so it needn't push the rows down
  // when they arrive. Once a search has ended with no restaurants it is left out, and the empty
  // message stands without it. `openMerchant` skips its first argument, while `report` passes the
  // place in the list on to the event.
  return (
    <MerchantList
      list={list}
      orderType={orderType}
      source="Search"
      empty={empty}
      header={
        list.items.length > 0 || list.loading === 'first' ? (
          <Press hitSlop={12} onPress={sortAndFilter} style={styles.link}>
            <Image
              source={imageRegistry.filterIcon}
              tintColor={colorPalette.eggPlant}
              style={styles.icon}
              contentFit="contain"
            />
            <Text style={styles.linkText}>Sort and filter</Text>
          </Press>
        ) : undefined
      }
      openMerchant={(_, merchant) =>
        openFoundRestaurant(navigation, merchant, { orderType, isFrom, text })
      }
      report={(event, merchant, place) =>
        merchantPerformanceEvents(event, 'Search', merchant, place, { Search_term: text })
      }
    />
  );
}

const styles = StyleSheet.create({
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    marginTop: fontRatio(14),
    marginBottom: fontRatio(6),
  },
  icon: { width: fontRatio(13), height: fontRatio(13), marginRight: fontRatio(5) },
  linkText: {
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(11),
    color: colorPalette.eggPlant,
  },
});
