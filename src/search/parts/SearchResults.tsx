import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { merchantPerformanceEvents } from '@/core/analytics/restaurantEvents';
import { usePagedList } from '@/core/paging/usePagedList';
import { useAppSelector } from '@/core/store/hooks';
import type { OrderingType } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { MerchantList } from '@/listings/MerchantList';
import type { ListingMerchant } from '@/listings/merchantTypes';

import { fetchSearchResults } from '../api';

interface Props {
  text: string;
  orderType: OrderingType;
}

/** The restaurants that a text was searched for. */
export function SearchResults({ text, orderType }: Props) {
  const navigation = useNavigation();
  const placeChanges = useAppSelector(({ addressReducer }) => addressReducer.placeChanges);
  const list = usePagedList<ListingMerchant>({
    query: JSON.stringify([text, orderType, placeChanges]),
    load: async (_, signal) => {
      const found = await fetchSearchResults(text, orderType, signal);
      return found && { items: found.merchants, hasNextPage: false };
    },
  });

  const sortAndFilter = () =>
    navigation.navigate('CuisinesScreen', {
      orderType,
      filters: { search_query: text },
      titleType: `“${text}”`,
      search_query: text,
    });

  return (
    <MerchantList
      list={list}
      orderType={orderType}
      source="Search"
      empty={{
        title: `${strings.lblNoResultFor} “${text}”`,
        subtitle: strings.lblTrySomethingElse,
      }}
      header={
        list.items.length > 0 || list.loading === 'first' ? (
          <View style={styles.header}>
            <Text accessibilityRole="header" style={styles.heading}>
              {strings.lblRestaurants}
            </Text>
            <Pressable
              accessibilityRole="button"
              hitSlop={12}
              onPress={sortAndFilter}
              style={({ pressed }) => [styles.link, pressed && styles.pressed]}
            >
              <Image
                source={imageRegistry.filterIcon}
                tintColor={colorPalette.eggPlant}
                style={styles.icon}
                contentFit="contain"
              />
              <Text style={styles.linkText}>Sort and filter</Text>
            </Pressable>
          </View>
        ) : undefined
      }
      openMerchant={(target) =>
        navigation.navigate('RestaurantsDetails', { ...target, search_query: text })
      }
      report={(event, merchant, place) =>
        merchantPerformanceEvents(event, 'Search', merchant, place, { Search_term: text })
      }
    />
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: fontRatio(12),
    paddingBottom: fontRatio(4),
  },
  heading: {
    fontFamily: fontFamilies.sofiaBold,
    fontSize: fontRatio(18),
    lineHeight: fontRatio(22),
    color: colorPalette.black,
  },
  link: { flexDirection: 'row', alignItems: 'center' },
  pressed: { opacity: 0.6 },
  icon: { width: fontRatio(13), height: fontRatio(13), marginRight: fontRatio(5) },
  linkText: {
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(11),
    color: colorPalette.eggPlant,
  },
});
