/*
 * Shows a suggested dish as a small card with picture, stepper, name and price, and reports to
 * analytics that it was shown. Menu options and cart dishes name their fields differently, so two
 * thin wrappers map them to the same props and add where the offer stands. The item itself is
 * passed on whole, since the stepper, the mark and the price need more of it.
 */
import { Image } from 'expo-image';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { store } from '@/core/store/store';
import type { Id } from '@/core/store/types';
import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight } from '@/core/tables/windowShare';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';

import { DishPrice } from '../DishPrice';
import type { MenuItem, OptionItem } from '../itemTypes';
import { markOf } from '../menuItems';
import { UpsellAddRemoveItem } from '../steppers/AddRemoveItem';

/** A dish that goes well with `item_id`, the dish above it in the menu. */
export const MenuUpsellCard = ({ item, item_id: source }: { item: OptionItem; item_id: Id }) => (
  <UpsellCard
    item={item}
    id={item.item_id}
    price={item.display_price}
    picture={item.image_url}
    source={{ Upsell_source: 'Menu', Source_Item_ID: source }}
  />
);

/** A dish that goes well with what is in the cart. */
export const CartUpsellCard = ({ item }: { item: MenuItem }) => (
  <UpsellCard
    item={item}
    id={item.id}
    price={item.display_item_price}
    picture={item.image}
    source={{ Upsell_source: 'Cart' }}
  />
);

interface Props {
  item: MenuItem | OptionItem;
  /**
   * The dish's number. For an option this is `item_id`, not the option's own `id`.
   */
  id: Id;
  price: number | undefined;
  picture: string | undefined;
  /** Where it is offered, in the words of analytics. */
  source: { Upsell_source: 'Menu' | 'Cart'; Source_Item_ID?: Id };
}

function UpsellCard({ item, id, price, picture, source }: Props) {
  const { name, item_attribute: attribute, discounted_price: reduced } = item;
  // An effect event sees the current props without being a dependency, so the effect below can
  // keep an empty list.
  const report = useEffectEvent(() => {
    // Read from the store directly at the time of the report, so the card doesn't subscribe and
    // isn't drawn again when the restaurant changes.
    const { activeRestaurant } = store.getState().cartReducer;
    void combinedEvents('upsell_shown', {
      Item_ID: id,
      Item_name: name,
      Item_price: price,
      Merchant_ID: activeRestaurant.id,
      Chain_ID: activeRestaurant.chain_id,
      Customisable: false,
      ...source,
    });
  });
  // Reports once for each mount, not for each render: a new price or count sends nothing more. The
  // menu's panel is keyed by its dish, so when the list draws another dish there, its cards mount
  // anew and report with the new source.
  useEffect(() => report(), []);

  // The stepper follows the picture in the column and is pulled up over its lower edge by a
  // negative margin. The mark is placed absolutely and takes no room, so a dish without
  // `item_attribute` has the same layout.
  return (
    <View style={styles.card}>
      <GumletScaledImage source={{ uri: picture }} contentFit="cover" style={styles.picture} />
      {!!attribute && <Image source={markOf(item)} contentFit="contain" style={styles.mark} />}
      <View style={styles.stepper}>
        <UpsellAddRemoveItem item={item} />
      </View>
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
      <DishPrice price={price} reduced={reduced} />
    </View>
  );
}

/**
 * Width of the card and both sides of the picture. The grey blocks shown while the cart's upsells
 * load use the same `fontRatio(85)`, so change them together.
 */
const SIDE = fontRatio(85);

const styles = StyleSheet.create({
  card: { width: SIDE },
  picture: { width: SIDE, height: SIDE, borderRadius: fontRatio(8), backgroundColor: '#ccc' },
  mark: {
    position: 'absolute',
    top: fontRatio(7),
    left: fontRatio(7),
    width: fontRatio(16),
    height: fontRatio(16),
  },
  /** Names begin at one height, whether or not there is a line under the button. */
  stepper: {
    minHeight: percentOfHeight(5.6),
    alignItems: 'center',
    marginTop: percentOfHeight(-2),
  },
  name: textStyles.strongBody,
});
