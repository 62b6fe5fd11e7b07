/*
 * Draws a dish with its texts on one side, its picture and order control on the other, and its
 * upsells below. `dishStateOf` reads from the dish which control it gets and how it looks; the
 * store says whether ordering is possible at all. A tap on the row or the name opens the dish
 * through `choose`. What the card shows follows from the dish and the store, so it can pass to
 * another dish without leftovers.
 */
import { StyleSheet, Text, View } from 'react-native';

import { DishPrice } from '@/cart/DishPrice';
import type { MenuItem, OptionItem } from '@/cart/itemTypes';
import { OfferBadge } from '@/cart/options/OfferBadge';
import { useDishSheets } from '@/cart/options/useDishSheets';
import { AddRemoveItem } from '@/cart/steppers/AddRemoveItem';
import { UpsellMenu } from '@/cart/upsells/MenuUpsells';
import { FEATURE_FLAG_KEY } from '@/core/analytics/flags';
import { useFlag } from '@/core/analytics/useFlag';
import { useAppSelector } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { SeeMoreLessText } from '@/core/text/SeeMoreLessText';
import { memo } from '@/platform/memo';
import { Press } from '@/ui/buttons/Press';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';
import { SmallPicture } from '@/ui/images/SmallPicture';

import { marksOf } from './attributes';
import { dishStateOf } from './dishState';
import { FoodItemTypeImage } from './FoodItemTypeImage';

/** A dish in the menu. It keeps nothing: on phones the next dish gets the same views. */
export const MenuItemCard = memo(function MenuItemCard({ foodItem }: { foodItem: MenuItem }) {
  const { choose } = useDishSheets();
  // One of the two is enough: an outlet that is serviceable, or one that takes pre-orders. A
  // missing `serviceAble` counts as no. When both fail the control disappears, but a tap still
  // opens the dish.
  const canOrder = useAppSelector(
    ({ cartReducer: { serviceAble, activeRestaurant } }) =>
      serviceAble?.is_serviceable === true || activeRestaurant.pre_order === true,
  );
  // `control` is 'none' for no control, 'stepper' for the buttons, and otherwise the very text to
  // show in their place.
  const { control, isFaint, isForLater } = dishStateOf(foodItem);
  // Only the first of the offers gets a badge.
  const { id, name, image, description, tags, offer_related_tags: offers } = foodItem;
  const open = () => choose({ item: foodItem, place: 'menu' });

  // The badge and the description have the dish's id in their keys. When this card is given
  // another dish, React builds both anew, so a text that was unfolded for one dish doesn't stay
  // unfolded for the next. The separator precedes every tag but the first, as in "Spicy • New".
  // The control is pulled up over the picture only if there is one.
  return (
    <View style={isFaint && styles.faint}>
      {/* The name is the button for those who can't see the row. */}
      <Press
        accessible={false}
        accessibilityRole="none"
        tabIndex={-1}
        style={styles.row}
        onPress={open}
      >
        <View style={styles.texts}>
          <View style={styles.heading}>
            <FoodItemTypeImage itemAttribute={foodItem.item_attribute} />
            <Text accessibilityRole="button" numberOfLines={2} style={styles.name} onPress={open}>
              {name}
            </Text>
          </View>
          <DishPrice price={foodItem.display_item_price} reduced={foodItem.discounted_price} />
          {offers?.[0] !== undefined && (
            <OfferBadge key={`offer ${id}`} strTitle={offers[0]} item={foodItem} marginRight={0} />
          )}
          {!!tags?.length && (
            <Text style={styles.detail}>
              {tags.map((tag, place) => (
                <Text key={place} style={{ color: tag.colour_code }}>
                  {place > 0 && ' • '}
                  {tag.name}
                </Text>
              ))}
            </Text>
          )}
          {isForLater && (
            <View style={styles.later}>
              <SmallPicture source={imageRegistry.imgClock} style={styles.clock} />
              <Text style={styles.detail}>Pre-order only</Text>
            </View>
          )}
          {!!description && (
            <SeeMoreLessText key={`about ${id}`} lines={3} style={styles.detail}>
              {description}
            </SeeMoreLessText>
          )}
        </View>
        <View style={styles.aside}>
          {!!image && (
            <GumletScaledImage source={{ uri: image }} contentFit="cover" style={styles.picture} />
          )}
          {canOrder && control !== 'none' && (
            <View style={!!image && styles.overPicture}>
              {control === 'stepper' ? (
                <AddRemoveItem item={foodItem} />
              ) : (
                <Text style={styles.state}>{control}</Text>
              )}
            </View>
          )}
        </View>
      </Press>
      <Upsells dish={foodItem} />
    </View>
  );
});

/** What goes well with the dish, once it is in the cart. The filters of the menu hold here, too. */
function Upsells({ dish: { id, upsell } }: { dish: MenuItem }) {
  const isOn = useFlag(FEATURE_FLAG_KEY.upsells_on_menu);
  const labels = useAppSelector(({ cartReducer }) => cartReducer.menuAttributes);
  // `labels` are the filters' names, and `marksOf` translates them into values that can be
  // compared with `item_attribute`.
  const marks = marksOf(labels);
  // The groups are flattened into one list in their order. Without a chosen filter everything
  // passes; otherwise an option stays only if its mark is among `marks`, and one without a mark is
  // compared as an empty string.
  const offered = upsell
    .flatMap(({ items }) => items)
    .filter(({ item_attribute: mark = '' }) => labels.length === 0 || marks.includes(mark));
  // `UpsellMenu` is rendered even with the flag off, then with an empty list.
  return <UpsellMenu data={isOn ? offered : NONE} item_id={id} />;
}

/**
 * Shared by all cards, so `data` stays the same array from render to render; a literal `[]` would
 * be a new one each time.
 */
const NONE: OptionItem[] = [];

/**
 * The column beside the texts has this width even without a picture, so the texts of all dishes
 * end on the same line.
 */
const SIDE = Math.round(percentOfHeight(15));

/**
 * In `state` the border takes 1 above and 1 below, so a line height 2 less than the height centres
 * the text: 30 gives 28. The margin of `name` is half the difference between the mark's height and
 * `fontRatio(20)`: with 16 and 20 it is -2, which lifts the first line level with the mark. Its
 * `percentOfHeight(2)` must match the size in `FoodItemTypeImage`.
 */
const styles = StyleSheet.create({
  faint: { opacity: 0.5 },
  row: { flexDirection: 'row', columnGap: percentOfWidth(4) },
  texts: { flex: 1, gap: fontRatio(5) },
  heading: { flexDirection: 'row', gap: fontRatio(6) },
  name: {
    ...textStyles.cardTitle,
    flexShrink: 1,
    // Its first line is higher than the mark beside it.
    marginTop: (percentOfHeight(2) - fontRatio(20)) / 2,
  },
  detail: textStyles.detail,
  later: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(5) },
  clock: { width: fontRatio(13), height: fontRatio(13) },
  aside: { width: SIDE, alignItems: 'center' },
  picture: {
    width: SIDE,
    height: SIDE,
    borderRadius: fontRatio(10),
    backgroundColor: colorPalette.ligthGrey,
  },
  overPicture: { marginTop: -percentOfHeight(2) },
  state: {
    minWidth: percentOfWidth(20),
    height: percentOfHeight(3.6),
    paddingHorizontal: fontRatio(6),
    textAlign: 'center',
    borderWidth: 1,
    borderColor: colorPalette.black,
    borderRadius: percentOfHeight(1),
    backgroundColor: colorPalette.white,
    fontFamily: fontFamilies.sofiaBold,
    fontSize: fontRatio(11),
    lineHeight: percentOfHeight(3.6) - 2,
    color: colorPalette.black,
  },
});
