/*
 * Lists the dishes found and opens a sheet over the list for the one that is pressed. A press goes
 * to `open` from useDishSheet, which fetches the dish and then sets `sheet`; closing goes back
 * through `close`, which also leads to the menu after an addition. The sheet is drawn beside the
 * list, not inside a row.
 */
import type { ComponentProps } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ItemDetails } from '@/cart/options/ItemDetails';
import type { OrderingType } from '@/core/store/types';
import { fontRatio } from '@/core/tables/fontRatio';
import { ListFoot } from '@/ui/loader/ListFoot';

import type { FoundDish } from '../searchTypes';
import { DishRow, DishRowSkeleton } from './DishRow';
import { useDishSheet } from './useDishSheet';

interface Props {
  /**
   * Without items, because the foot gets `dishes` in their place and so judges emptiness by
   * dishes, not restaurants.
   */
  list: Omit<ComponentProps<typeof ListFoot>['list'], 'items'>;
  dishes: FoundDish[];
  text: string;
  orderType: OrderingType;
  empty: { title: string; subtitle: string };
}

/** The dishes that a text was searched for. Each can be put together and added right here. */
export function FoundDishes({ list, dishes, text, orderType, empty }: Props) {
  const { bottom } = useSafeAreaInsets();
  // `awaited` is compared by identity, so just the pressed object is marked. A closed sheet stays
  // mounted with `isOpen` false, and its number as key gives the next opening a fresh ItemDetails.
  const { awaited, sheet, open, close } = useDishSheet(text, orderType);
  return (
    <>
      <FlatList
        data={dishes}
        keyExtractor={({ merchant, pos_item_id }) => `${merchant.id} ${pos_item_id}`}
        initialNumToRender={10}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        renderItem={({ item }) => (
          <DishRow
            dish={item}
            term={text}
            isAwaited={item === awaited}
            onPress={() => void open(item)}
          />
        )}
        ListFooterComponent={
          <ListFoot
            list={{ ...list, items: dishes }}
            skeleton={<DishRowSkeleton />}
            empty={empty}
          />
        }
        contentContainerStyle={[styles.content, { paddingBottom: bottom }]}
      />
      {sheet && (
        <ItemDetails
          key={sheet.number}
          dishSearchDetail
          visible={sheet.isOpen}
          itemDetails={sheet.item}
          restaurentDetail={sheet.dish.merchant}
          orderType={orderType}
          onDishPopupClose={close}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ content: { paddingTop: fontRatio(6) } });
