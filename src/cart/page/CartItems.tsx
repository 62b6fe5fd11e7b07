/*
 * Shows one line of the cart: its mark, the name with the chosen options, the stepper and the
 * price. All of it is derived from the line passed in, and changes of quantity are left to the
 * stepper.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { amountText, rupees } from '@/core/text/rupees';

import type { CartLine } from '../cartTypes';
import { itemAttributeImage, markLabel } from '../menuItems';
import { AddRemoveItemCart } from '../steppers/AddRemoveItemCart';

/** What was chosen, in one text. */
const addonsList = ({ variations = [], addons = [], combos = [] }: CartLine): string =>
  [...variations, ...addons, ...combos].map(({ name }) => name).join(', ');

/** A line of the cart. */
export function CartItems({ item }: { item: CartLine }) {
  // Undefined means no discount, while 0 means free. With a subtotal of 200 and a discounted price
  // of 150, 200 is struck through above a green 150; with 0, the word for free takes the place of
  // the 150.
  const { subtotal, discounted_price: discounted } = item;
  const options = addonsList(item);
  // Empty if the dish has no mark. The image then keeps its space, so that names stay aligned, but
  // screen readers pass over it.
  const mark = itemAttributeImage(item);
  return (
    <View style={styles.row}>
      <Image
        accessible={mark !== ''}
        accessibilityLabel={markLabel(mark)}
        source={mark}
        style={styles.mark}
        contentFit="contain"
      />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={textStyles.label}>
          {item.name}
        </Text>
        {options !== '' && <Text style={textStyles.detail}>{options}</Text>}
      </View>
      <AddRemoveItemCart item={item} />
      <View style={styles.prices}>
        <Text numberOfLines={1} style={[styles.price, discounted !== undefined && styles.before]}>
          {rupees(subtotal)}
        </Text>
        {discounted !== undefined && (
          <Text numberOfLines={1} style={[styles.price, styles.saving]}>
            {discounted > 0 ? amountText(discounted) : strings.lblFree}
          </Text>
        )}
      </View>
    </View>
  );
}

/** Name, stepper and price share a line. */
const ABOVE = (percentOfHeight(4) - fontRatio(18)) / 2;

/**
 * The row is aligned at the top, so a name of two lines grows downwards; ABOVE brings the first
 * lines level. If percentOfHeight(4) is 32 and fontRatio(18) is 18, it is 7.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: percentOfWidth(2),
    paddingVertical: fontRatio(10),
  },
  mark: { width: fontRatio(14), height: fontRatio(14), marginTop: ABOVE + fontRatio(2) },
  texts: { flex: 1, gap: fontRatio(2), paddingTop: ABOVE },
  prices: { minWidth: percentOfWidth(16), alignItems: 'flex-end', paddingTop: ABOVE },
  price: textStyles.strongBody,
  before: { textDecorationLine: 'line-through', color: colorPalette.slate },
  saving: { color: colorPalette.green },
});
