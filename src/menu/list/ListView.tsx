/*
 * Hands the menu's rows to a `LongList`, with the header above and the outlet's details below. The
 * rows give the order and kind of what is drawn, while the dishes themselves lie in `menuList` and
 * are looked up by the id in their row. No state is kept here: toggles and scroll offsets go
 * straight to the parent.
 */
import { type ReactNode, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import type { MerchantDetail } from '@/cart/outletTypes';
import { colorPalette } from '@/core/tables/colors';
import { percentOfWidth } from '@/core/tables/windowShare';
import { LongList } from '@/platform/longList/LongList';
import type { LongListControls } from '@/platform/longList/types';

import type { RestaurantMenu } from '../menuTypes';
import { CategoryTitle, PartTitle } from './CategoryTitle';
import { MenuItemCard } from './MenuItemCard';
import type { MenuRow, MenuRows } from './menuRows';
import { RenderBottomDetails } from './RenderBottomDetails';

interface Props {
  ref: Ref<LongListControls>;
  /**
   * `recyclerData` and `keys` run in parallel: the key at an index belongs to the row at that
   * index, so both must have the same length.
   */
  rows: MenuRows;
  /**
   * While it is undefined, rows of dishes draw nothing, as does a row whose id has no dish.
   */
  menuList: RestaurantMenu | undefined;
  restaurantData: MerchantDetail | undefined;
  /** Scrolls away with the dishes. */
  header: ReactNode;
  handleToggle: (categoryId: string) => void;
  handleScroll: (offset: number) => void;
}

/** The body of the menu's screen, from its banners to the licence number. */
export function ListView({
  ref,
  rows: { recyclerData, keys },
  menuList,
  restaurantData,
  header,
  handleToggle,
  handleScroll,
}: Props) {
  const dishes = menuList?.items ?? {};

  // A dish's row may have no `type`. It ends in `default` here and counts as 'item' in
  // `getItemType`, so a new kind of row needs its own case or it is looked up as a dish. The
  // 'header' row draws nothing, as the header is passed as `above`.
  const draw = (row: MenuRow) => {
    switch (row.type) {
      case 'header':
        return null;
      case 'space':
        return <View style={styles.space} />;
      case 'category':
        return <CategoryTitle row={row} handleToggle={handleToggle} />;
      case 'sub_category':
        return <PartTitle name={row.name} count={row.items.length} />;
      default: {
        const dish = dishes[row.pos_item_id];
        return (
          dish && (
            <View style={styles.band}>
              <MenuItemCard foodItem={dish} />
            </View>
          )
        );
      }
    }
  };

  return (
    <LongList
      ref={ref}
      data={recyclerData}
      keyExtractor={(_row, index) => keys[index]!}
      getItemType={({ type = 'item' }) => type}
      renderItem={({ item }) => draw(item)}
      above={header}
      below={<RenderBottomDetails restaurantData={restaurantData} />}
      onScroll={handleScroll}
    />
  );
}

/**
 * The side padding of a dish is set here, since the card has none.
 */
const styles = StyleSheet.create({
  space: { height: percentOfWidth(3), backgroundColor: colorPalette.ligthGrey },
  band: { paddingHorizontal: percentOfWidth(5), backgroundColor: colorPalette.white },
});
