/*
 * Shows one dish with all its option groups and the button that adds it. On mounting it writes a
 * prepared copy of the dish to the store; the option rows change that copy, and the sheet draws
 * itself from it again. Pressing the button reads the newest choices, checks them and hands them
 * to onAdd. On unmounting the copy is emptied, so just one such sheet can be open at a time.
 */
import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { setActiveItemDetails } from '@/core/store/cartSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { SeeMoreLessText } from '@/core/text/SeeMoreLessText';

import type { MenuItem } from '../itemTypes';
import { getCustomizableItem } from '../menuItems';
import type { MerchantDetail } from '../outletTypes';
import { latestChoices, useActiveDish } from './activeDish';
import { addButton } from './addButton';
import { isAddonsInvalid } from './chosenOptions';
import { CollapsedHead } from './CollapsedHead';
import { handleRequiredItemSelections, type ChosenDish } from './dishChoices';
import { DishHead } from './DishHead';
import { Combos, ItemAddons, Upsell } from './Extras';
import { ItemActionButton } from './ItemActionButton';
import { optionGroupStyles } from './optionGroupStyles';
import { Variation } from './Variation';

interface Props {
  /** The dish as the menu has it. */
  offered: MenuItem;
  /**
   * Partial, so its fields may be undefined; pre_order then counts as no.
   */
  restaurant: Partial<MerchantDetail>;
  /** Nobody has asked yet whether the outlet serves this place. */
  isAlwaysServed: boolean;
  isFreeItem: boolean;
  /** Resolves to false when the dish isn't in the cart: the choices stay for another try. */
  onAdd: (dish: ChosenDish) => Promise<boolean>;
}

/** What stands in the sheet. The choices live in the store, for as long as it is open. */
export function DishSheet({ offered, restaurant, isAlwaysServed, isFreeItem, onAdd }: Props) {
  const dispatch = useAppDispatch();
  // Undefined until something is known about the place, which is why it is compared with true
  // further down.
  const isServiceable = useAppSelector(
    ({ cartReducer }) => cartReducer.serviceAble?.is_serviceable,
  );
  // A first guess of 30% of the window height, which holds until the layout reports the real
  // height of the head.
  const [headHeight, setHeadHeight] = useState(percentOfHeight(30));
  const [isCollapsed, setIsCollapsed] = useState(false);

  // An effect event sees the current dish and outlet without being a dependency. Were they
  // dependencies, a refreshed menu object would run the effect again and wipe the choices made so
  // far.
  const open = useEffectEvent(() => {
    void combinedEvents('detail', {
      Item_ID: offered.id,
      Item_name: offered.name,
      Item_price: offered.item_price,
      Merchant_ID: restaurant.id,
      Chain_ID: restaurant.chain_id,
      Customisable: offered.variations.length > 0,
    });
    dispatch(setActiveItemDetails(handleRequiredItemSelections(offered)));
  });
  // Before the first drawing, so that no options appear and push others down.
  useLayoutEffect(() => {
    open();
    return () => {
      // Without this the next dish would open while the store still has the choices of this one.
      dispatch(setActiveItemDetails({}));
    };
  }, [dispatch]);

  const dish = useActiveDish(offered);
  // Asked of the dish with its choices; it decides on the gift note and on whether a long
  // description is folded.
  const isCustomisable = getCustomizableItem(dish).length > 0;
  // One of the three is enough: an outlet that takes pre-orders can be ordered from even where
  // is_serviceable is false.
  const isServed = isAlwaysServed || isServiceable === true || restaurant.pre_order === true;

  const add = async (label: string) => {
    // The button has waited a moment, in which choices can change and the sheet can close.
    const chosen = latestChoices(dish);
    // The button's look belongs to the last drawing, so the choices just read are checked again;
    // an invalid set ends here without a report.
    if (isAddonsInvalid(chosen)) return;
    // Adding starts before the report, so analytics can't hold it up. The promise is awaited last,
    // which keeps the button's own promise pending until the attempt is over.
    const whenAdded = onAdd(chosen);
    void combinedEvents('button_clicked', { Button_source: 'Item Details', Button_title: label });
    await whenAdded;
  };

  return (
    <View style={styles.box}>
      {isCollapsed && <CollapsedHead dish={dish} />}
      <ScrollView
        style={styles.content}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent: { contentOffset } }) => {
          // With a head of 240, an offset of 241 shows the bar and 239 hides it; exactly 240
          // leaves it as it is. Setting the same value again causes no new drawing of the content.
          if (contentOffset.y !== headHeight) setIsCollapsed(contentOffset.y > headHeight);
        }}
      >
        <View onLayout={({ nativeEvent: { layout } }) => setHeadHeight(layout.height)}>
          <DishHead dish={dish} isGift={isFreeItem && isCustomisable}>
            {!!dish.description?.trim() &&
              (isCustomisable ? (
                <Text style={optionGroupStyles.itemDescriptionText}>{dish.description}</Text>
              ) : (
                <SeeMoreLessText lines={4} style={optionGroupStyles.itemDescriptionText}>
                  {dish.description.trim()}
                </SeeMoreLessText>
              ))}
          </DishHead>
        </View>
        {dish.variations.map((group, place) => (
          <Variation key={place} variationItem={group} variationIndex={place} />
        ))}
        {dish.addons.map((group, place) => (
          <ItemAddons key={place} addonItem={group} addonIndex={place} />
        ))}
        {dish.combos.map((group, place) => (
          <Combos key={place} comboItem={group} comboIndex={place} />
        ))}
        {dish.upsell.map((group, place) => (
          <Upsell key={place} upsellItem={group} upsellIndex={place} />
        ))}
      </ScrollView>
      <ItemActionButton face={addButton(dish, isServed)} onPress={add} />
    </View>
  );
}

const styles = StyleSheet.create({
  /** Reaches the edges of the card. */
  box: {
    flexShrink: 1,
    margin: -percentOfWidth(5),
    borderRadius: percentOfHeight(1),
    overflow: 'hidden',
  },
  content: { flexGrow: 0, maxHeight: percentOfHeight(70) },
});
