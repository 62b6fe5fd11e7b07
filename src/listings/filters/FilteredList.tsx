/*
 * Shows a list of restaurants that can be narrowed by chips, by the filter screen and by a sort
 * sheet. All three change what `useListFilters` holds; each render builds a query from it, and
 * `useMerchantPages` turns that into the list. The filter screen is reached through the store: the
 * groups are put there before navigating and read back when it returns.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { merchantPerformanceEvents } from '@/core/analytics/restaurantEvents';
import type { RouteParamList } from '@/core/navigation/routeParams';
import { setReastaurantFilters } from '@/core/store/filterSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { store } from '@/core/store/store';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { percentOfHeight } from '@/core/tables/windowShare';
import { NewCommonHeader } from '@/ui/frame/NewCommonHeader';
import { Page, TOP_AND_SIDES } from '@/ui/frame/Page';

import { openMenu } from '../openMenu';
import { orderingTypeOf } from '../orderMode';
import { emptyListTexts } from '../pages/emptyListTexts';
import { listHeading } from '../pages/listHeading';
import { listQuery } from '../pages/listQuery';
import { MerchantList } from '../pages/MerchantList';
import { useMerchantPages } from '../pages/useMerchantPages';
import { filterChips, FILTERS_CHIP, flipChip, SORT_CHIP, type FilterChip } from './filterChips';
import { LazyFilterModal } from './LazyFilterModal';
import { SortFilter } from './SortFilter';
import { useListFilters } from './useListFilters';

interface Props {
  opened: NonNullable<RouteParamList['CuisinesScreen']>;
}

export function FilteredList({ opened }: Props) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  // Subscribed, not read once, so setting or dropping a slot elsewhere leads to a new query here.
  const preOrder = useAppSelector(({ filterReducer }) => filterReducer.preOrderFilter);
  const [isSortOpen, setIsSortOpen] = useState(false);

  const filters = useListFilters(opened, orderingTypeOf(opened.orderType));
  // Undefined groups become an empty list only so that the chips, the heading and the query can be
  // built before the groups are there.
  const groups = filters.groups ?? [];
  const query = listQuery({
    groups,
    orderType: filters.orderType,
    filters: opened.filters,
    sort: filters.sort,
    preOrder,
    chainId: opened.chain_id,
  });
  // Until there are groups, the hook gets undefined instead of a query. Without this check the
  // list could be asked for unfiltered first and again once the groups arrive. An empty array of
  // groups does pass.
  const { list, whyEmpty } = useMerchantPages(filters.groups && query, filters.retry);

  // The dispatch must come first, because `FilterScreen` copies the store's groups when it mounts.
  // It gets no `isFromHome` and so uses this same part of the store. `onReturn` reads the store
  // when it is called; the `groups` of this render would be the old ones.
  const openFilters = () => {
    dispatch(setReastaurantFilters(groups));
    navigation.navigate('FilterScreen', {
      onReturn: () => filters.setGroups(store.getState().filterReducer.reastaurantFilters),
    });
  };

  // A chip with an id stands for a filter and is flipped at once. The chips without one are told
  // apart by their place, so `SORT_CHIP` and `FILTERS_CHIP` must agree with the order that
  // `filterChips` gives.
  const pressChip = ({ id }: FilterChip, position: number) => {
    if (id !== undefined) filters.setGroups(flipChip(groups, id));
    else if (position === SORT_CHIP) setIsSortOpen(true);
    else if (position === FILTERS_CHIP) openFilters();
  };

  const { title, explanation } = listHeading(opened, groups, list.items);
  // The search query goes along with both the opened menu and the reported events. The sheet hands
  // over its choice as a list of one, of which only the id is kept as the sort.
  return (
    <Page clearOf={TOP_AND_SIDES}>
      <NewCommonHeader title={title} backButton={navigation.goBack} />
      <SortFilter data={filterChips(groups, filters.sort?.sort_by)} onSelectItem={pressChip} />
      <MerchantList
        list={list}
        orderType={filters.orderType}
        source="Search"
        empty={emptyListTexts(whyEmpty)}
        header={explanation ? <Text style={styles.text}>{explanation}</Text> : undefined}
        openMerchant={(target) =>
          openMenu(navigation, { ...target, search_query: opened.search_query })
        }
        report={(event, merchant, position) =>
          merchantPerformanceEvents(event, 'Search', merchant, position, {
            Search_term: opened.search_query,
          })
        }
      />
      <LazyFilterModal
        data={filters.sorts}
        isShowModal={isSortOpen}
        onClickSort={([chosen]) => chosen && filters.setSort({ sort_by: chosen.id })}
        onRequestClose={setIsSortOpen}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  text: {
    paddingTop: percentOfHeight(0.5),
    paddingBottom: percentOfHeight(1),
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(11),
    lineHeight: fontRatio(17),
    color: colorPalette.slate,
  },
});
