/*
 * Fetches the menu of one outlet and searches it on the device, so typing sends no request for
 * dishes. What is typed goes to the field at once as `text`, and after a pause to `findDishes` and
 * analytics as `term`. Chips narrow the same dishes by label. `menu` is undefined while loading
 * and null after a failure, and that difference decides what stands below the list.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DishSheets } from '@/cart/options/DishSheets';
import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { ScreenProps } from '@/core/navigation/screens';
import { store } from '@/core/store/store';
import { colorPalette } from '@/core/tables/colors';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { useDebounce } from '@/core/util/debounce';
import { LongList } from '@/platform/longList/LongList';
import { FloatingNotice } from '@/ui/frame/FloatingNotice';
import { LoadFailure } from '@/ui/frame/LoadFailure';
import { Page, TOP_AND_SIDES } from '@/ui/frame/Page';
import { SearchBar } from '@/ui/search/SearchBar';

import { fetchMenu } from '../api';
import { AttributeChips } from '../header/AttributeChips';
import { MenuItemCard } from '../list/MenuItemCard';
import type { RestaurantMenu } from '../menuTypes';
import { presentSlot, slotQuery } from '../slots/presentSlot';
import { CartBarSlide } from '../wayToCart/CartBarSlide';
import { useWayToCart } from '../wayToCart/useWayToCart';
import { ViewCartBar } from '../wayToCart/ViewCartBar';
import { findDishes } from './findDishes';
import { NoDishes } from './NoDishes';

const PAUSE_MS = 1000;
/**
 * A name of 22 characters stays whole; one of 23 is cut to its first 22 with three dots added.
 */
const LONGEST_NAME = 22;

const cut = (name: string) =>
  name.length > LONGEST_NAME ? `${name.slice(0, LONGEST_NAME)}...` : name;

/** Finds dishes of the outlet whose menu is open. */
export default function RestaurantItemSearchScreen({
  navigation,
  route,
}: ScreenProps<'RestaurantItemSearch'>) {
  const { merchantId, orderType, selectedAttributes, chainId, kitchenName } = route.params;
  /** Null when it can't be had. */
  const [menu, setMenu] = useState<RestaurantMenu | null>();
  // Changes only to make the effect run again, since the outlet and the ordering type stay the
  // same on a retry.
  const [attempt, setAttempt] = useState(0);
  const isLoading = menu === undefined;
  // The route gives only the starting labels. Later changes stay in this screen and aren't handed
  // back to the menu.
  const [selected, setSelected] = useState(selectedAttributes);
  const [text, setText] = useState('');
  /** What the dishes are looked up by: the text as it was when the typing paused. */
  const [term, setTerm] = useState('');

  useEffect(() => {
    // One controller for each run: leaving, retrying or a change of outlet aborts the run before,
    // so an old reply can't replace a newer menu.
    const leaving = new AbortController();
    // Read without subscribing, so a change in the cart doesn't fetch the menu again.
    const { cartId, cart } = store.getState().cartReducer;
    const slot = presentSlot();
    // Without a slot the spread adds nothing, and the cart id is left out along with the slot's
    // own fields.
    const query = {
      merchant_id: merchantId,
      ordering_type: orderType,
      ...(slot && { ...slotQuery(slot, cart), cart_id: cartId }),
    };
    void fetchMenu(query, leaving.signal).then(({ data }) => {
      // Checked again here because a request that was already answered when the abort came can
      // still resolve.
      if (!leaving.signal.aborted) setMenu(data);
    });
    return () => leaving.abort();
  }, [merchantId, orderType, attempt]);

  // Lookup and analytics event share the pause, so a word typed without stopping counts as one
  // search and not as one for each letter.
  const search = useDebounce((typed: string) => {
    setTerm(typed);
    void combinedEvents('search', {
      Search_term: typed,
      Merchant_name: kitchenName,
      Chain_ID: chainId,
      Merchant_ID: merchantId,
    });
  }, PAUSE_MS);

  const { navigateToCart, notice } = useWayToCart({
    mode: orderType,
    // The menu offers other ways to order.
    onUnavailable: navigation.goBack,
  });

  // Without a menu `items` is undefined and the result is an empty list. An empty term is part of
  // every name, so until something is searched for, only the labels narrow the dishes.
  const found = findDishes(menu?.items, selected, term);
  const labels = Object.keys(menu?.item_attributes ?? {});
  // Clearing the menu swaps the failure for the skeletons; the new attempt is what starts the
  // fetch.
  const retry = () => {
    setMenu(undefined);
    setAttempt(attempt + 1);
  };
  const toggle = (label: string) => {
    setSelected((before) =>
      before.includes(label) ? before.filter((one) => one !== label) : [...before, label],
    );
    // Applies what has been typed without waiting. A pause that is still running later sets the
    // same term, which leaves the result as it is.
    setTerm(text);
  };

  // Below the list, the failure must be tested before the number of dishes: a failed menu has none
  // either, and `NoDishes` would claim that nothing matches. When there are dishes, the empty room
  // lets the last card scroll clear of the cart bar.
  return (
    <Page color={colorPalette.white} clearOf={TOP_AND_SIDES}>
      <View style={styles.head}>
        <SearchBar
          renderBack
          renderSearch
          value={text}
          placeholderText={`Search in ${cut(kitchenName)}`}
          onBackPress={navigation.goBack}
          onChangeText={(typed) => {
            setText(typed);
            search(typed);
          }}
        />
        {isLoading && <View style={styles.awaitedChips} />}
        {labels.length > 0 && (
          <AttributeChips labels={labels} selectedAttr={selected} handleAttr={toggle} />
        )}
      </View>
      <DishSheets>
        <LongList
          data={found}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => (
            <View style={styles.band}>
              <MenuItemCard foodItem={item} />
            </View>
          )}
          below={
            menu === null ? (
              <LoadFailure onRetry={retry} />
            ) : found.length > 0 ? (
              <View style={styles.room} />
            ) : (
              <NoDishes isLoading={isLoading} text={text} />
            )
          }
        />
      </DishSheets>
      <CartBarSlide>
        <ViewCartBar onCartClick={navigateToCart} />
      </CartBarSlide>
      <FloatingNotice text={notice} />
    </Page>
  );
}

const styles = StyleSheet.create({
  head: {
    gap: percentOfHeight(1.5),
    paddingHorizontal: percentOfWidth(5),
    paddingVertical: percentOfHeight(1.5),
  },
  // Nearly all menus have some.
  awaitedChips: { height: percentOfHeight(3.5) },
  /** For the cart bar. */
  room: { height: percentOfHeight(10) },
  band: { paddingHorizontal: percentOfWidth(5) },
});
