/*
 * Draws one button that claims a free dish or gives it back, and lets the cart in the store decide
 * which of the two a press does. The dish travels with its offer id, either straight to the add
 * and return helpers or, when it has options, to a sheet first. No claimed flag is kept here: the
 * face changes when the store's cart does, and the busy mark locks the button in between.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { useAppSelector } from '@/core/store/hooks';
import type { Id } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';

import { dishMark, giftsOf, hasGift, useIsUnderWay } from '../dishCounts';
import type { MenuItem } from '../itemTypes';
import { getCustomizableItem } from '../menuItems';
import { useDishSheets } from '../options/useDishSheets';
import { addPlain, returnGift, type SteppedDish } from './steppedDish';

interface Props {
  item: MenuItem;
  /** The cart is worth enough for a gift. */
  enable: boolean;
  free_item_offer_id: Id;
}

/** Claims a gift, and gives it back. A cart has one at most. */
export function AddRemoveFreeItem({ item, enable, free_item_offer_id: offerId }: Props) {
  const sheets = useDishSheets();
  const isClaimed = useAppSelector(({ cartReducer }) => giftsOf(cartReducer.cart, item.id) > 0);
  // Matches cart lines to the menu's free dishes by `pos_item_id`. This dish isn't filtered out,
  // so its own line can make this true as well; that is why `isClaimed` is looked at before
  // `canClaim` below. Without a list of free dishes it is false.
  const hasAnother = useAppSelector(({ cartReducer: { cart, menuItems } }) =>
    Boolean(
      hasGift(cart) &&
      menuItems.free_items?.items.some((gift) =>
        cart.cart_items?.some((line) => line.pos_item_id === gift.pos_item_id),
      ),
    ),
  );
  const isBusy = useIsUnderWay(dishMark(item.id));
  const dish: SteppedDish = { item, place: 'menu', giftOfferId: offerId };
  const isCustomisable = getCustomizableItem(item).length > 0;
  const canClaim = enable && !hasAnother;
  // A claimed gift turns silver once `enable` is false, yet it can still be pressed: `disabled`
  // asks for `canClaim` only while nothing is claimed, so the person can give it back.
  const color = (isClaimed ? enable : canClaim) ? colorPalette.eggPlant : colorPalette.silver;

  // The claimed case comes first, so a gift with options goes back without opening the sheet.
  const press = () => {
    if (isClaimed) void returnGift(dish);
    else if (isCustomisable) sheets.choose(dish);
    else void addPlain(dish);
  };

  return (
    <View style={styles.box}>
      <Press
        accessibilityLabel={isClaimed ? `Give ${item.name} back` : `Add ${item.name}`}
        aria-busy={isBusy}
        disabled={isBusy || (!isClaimed && !canClaim)}
        hitSlop={8}
        onPress={press}
        style={[styles.button, { borderColor: color }]}
      >
        {isBusy ? (
          <Image source={imageRegistry.rollingBlack} style={styles.spinner} />
        ) : (
          <Text style={[styles.text, { color }]}>{isClaimed ? 'ADDED ' : 'ADD +'}</Text>
        )}
        {isClaimed && !isBusy && (
          <Image source={imageRegistry.times} tintColor={color} style={styles.cross} />
        )}
      </Press>
      {!isClaimed && isCustomisable && <Text style={styles.caption}>{strings.btnCustomize}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: percentOfWidth(20), minHeight: percentOfHeight(4), alignItems: 'center' },
  button: {
    width: fontRatio(72),
    height: fontRatio(32),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: fontRatio(4),
    backgroundColor: colorPalette.white,
  },
  text: { fontFamily: fontFamilies.sofiaBold, fontSize: fontRatio(12) },
  cross: { width: fontRatio(6), height: fontRatio(6) },
  spinner: { width: percentOfHeight(2), height: percentOfHeight(2) },
  caption: {
    marginTop: 2,
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(8),
    color: colorPalette.black,
  },
});
