/*
 * Shows the dishes of an earlier order as a row of cards, with a button below that orders them
 * again. The cards only display. The button hands the order's id to `repeatOrder`, waits for the
 * result, and shows an error toast if no cart comes back.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { AlertType } from '@/core/tables/enums';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { rupees } from '@/core/text/rupees';
import { showToastMessage } from '@/core/util/toast';
import { PrimaryButtonOutline } from '@/ui/buttons/PrimaryButtonOutline';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';

import { FoodItemTypeImage } from '../list/FoodItemTypeImage';
import type { PreviousOrder } from '../outletTypes';
import { repeatOrder } from '../repeatOrder';

interface Props {
  title: string;
  /**
   * Without `order_items` the row of cards stays empty, while title and button remain.
   */
  orderData: PreviousOrder;
}

/** What the person had here last, to be had once more. */
export function ReorderSection({ title, orderData }: Props) {
  const onRepeatOrder = async () => {
    // Only the id is handed over, not the dishes drawn below. The cart that comes back is just
    // tested for being there.
    const cart = await repeatOrder(orderData.id);
    if (!cart) showToastMessage({ type: AlertType.Error, message: strings.lblSomethingWent });
  };

  // The place in the list is the key, so a dish that occurs twice in the order gets two cards. A
  // subtotal of 0 is printed; only a missing one leaves its line out.
  return (
    <View style={styles.band}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.cards}
      >
        {orderData.order_items?.map((dish, place) => (
          <View key={place} style={styles.card}>
            <GumletScaledImage
              source={{ uri: dish.item_image }}
              contentFit="cover"
              style={styles.picture}
            />
            <View style={styles.mark}>
              <FoodItemTypeImage itemAttribute={dish.item_attribute} />
            </View>
            <Text numberOfLines={1} style={textStyles.label}>
              {dish.name}
            </Text>
            {dish.subtotal !== undefined && (
              <Text style={textStyles.strongBody}>{rupees(dish.subtotal)}</Text>
            )}
          </View>
        ))}
      </ScrollView>
      <View style={styles.button}>
        <PrimaryButtonOutline label={strings.btnPlaceThisOrderAgain} onPress={onRepeatOrder} />
      </View>
    </View>
  );
}

/**
 * Width of the card and both sides of its picture, which makes the picture square.
 */
const CARD = percentOfWidth(35);
/**
 * One measure for the title, the cards and the button, so that they begin on the same vertical
 * line. For the cards it is padding of the scrolled content, so it moves along with them and they
 * can run to the edge of the screen.
 */
const EDGE = percentOfWidth(5);

/**
 * `mark` is placed from the card's corner and comes after the picture in the tree, so it is
 * painted on top of it.
 */
const styles = StyleSheet.create({
  band: {
    gap: percentOfHeight(1.5),
    paddingVertical: percentOfHeight(2),
    backgroundColor: colorPalette.ligthGrey,
  },
  title: { ...textStyles.heading, marginLeft: EDGE },
  cards: { gap: EDGE, paddingHorizontal: EDGE },
  card: { width: CARD, gap: fontRatio(3) },
  picture: { width: CARD, height: CARD, borderRadius: fontRatio(10) },
  mark: { position: 'absolute', left: fontRatio(6), top: fontRatio(6) },
  button: { paddingHorizontal: EDGE },
});
