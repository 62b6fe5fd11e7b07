/*
 * Shows a found dish as a row that can be pressed, with picture, name, restaurant, price and an
 * add box, and offers a skeleton of the same measures. The row keeps no state: the parent says
 * through isAwaited when the dish is being fetched, and the box then shows a spinner instead of
 * its text. The sizes shared by row and skeleton are constants, so that the two change together.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { itemAttributeImage, markLabel } from '@/cart/menuItems';
import { globalSession } from '@/core/session/globalSession';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { getHighlightText } from '@/core/text/highlight';
import { rupees } from '@/core/text/rupees';
import { Press } from '@/ui/buttons/Press';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';
import { SmallPicture } from '@/ui/images/SmallPicture';
import { ResultSkeleton } from '@/ui/skeletons/ResultSkeleton';

import type { FoundDish } from '../searchTypes';

interface Props {
  /**
   * Its own merchant names the restaurant in the row, so dishes from different restaurants can
   * stand in one list.
   */
  dish: FoundDish;
  /** What is purple in the name. */
  term: string;
  /** Its sheet is on the way. */
  isAwaited: boolean;
  /**
   * The whole row is the target, the add box included, since that box has no press handler of its
   * own.
   */
  onPress: () => void;
}

/** A dish among what a search has found, with the restaurant that cooks it. */
export function DishRow({ dish, term, isAwaited, onPress }: Props) {
  // Only an undefined price leaves out the price line; a price of 0 is still drawn.
  const { name, image, display_item_price: price, merchant } = dish;
  // Not each dish need have a mark. The double negation below turns a missing one into false,
  // which React draws as nothing.
  const mark = itemAttributeImage(dish);
  // An empty image text falls back to the standard picture just as a missing one does, because the
  // check is for any falsy value. aria-busy tells assistive technology of the wait that the
  // spinner shows to the eye.
  return (
    <Press aria-busy={isAwaited} onPress={onPress} style={styles.row}>
      <GumletScaledImage
        source={{ uri: image || globalSession.FALLBACK_IMG_FOR_ITEM }}
        style={styles.picture}
        contentFit="cover"
      />
      <View style={styles.texts}>
        <View style={styles.heading}>
          {!!mark && <SmallPicture label={markLabel(mark)} source={mark} style={styles.mark} />}
          {getHighlightText(name, term, styles.name, 2)}
        </View>
        <Text numberOfLines={1} style={textStyles.detail}>
          {merchant.name}
        </Text>
        {price !== undefined && <Text style={styles.price}>{rupees(price)}</Text>}
      </View>
      <View style={styles.add}>
        {isAwaited ? (
          <Image source={imageRegistry.rollingBlack} style={styles.spinner} />
        ) : (
          <Text style={styles.addText}>ADD +</Text>
        )}
      </View>
    </Press>
  );
}

/**
 * Rounded to a whole number, and used for the picture's width and height as well as the
 * skeleton's. These four constants must stay above the style sheet, which reads them as soon as
 * the module loads; the components read them only when they render.
 */
const SIDE = Math.round(fontRatio(68));
const CORNER = fontRatio(10);
/**
 * Also passed to the skeleton, so its picture and lines stand as far apart as in a real row.
 */
const GAP = fontRatio(12);
const MARK = fontRatio(13);

/** Stands in for a dish while a search is on its way. */
export const DishRowSkeleton = () => (
  <View style={styles.skeleton}>
    <ResultSkeleton side={SIDE} corner={CORNER} gap={GAP} />
  </View>
);

/**
 * texts takes the width left between the picture and the add box. The name may shrink, so a long
 * one gives way beside the mark instead of pushing past the column. The add box has a fixed width
 * and height, which keeps the row from shifting when the spinner replaces the text.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: GAP,
    paddingVertical: fontRatio(8),
    paddingHorizontal: percentOfWidth(5),
  },
  skeleton: { height: SIDE },
  picture: {
    width: SIDE,
    height: SIDE,
    borderRadius: CORNER,
    backgroundColor: colorPalette.ligthGrey,
  },
  texts: { flex: 1, gap: fontRatio(2) },
  heading: { flexDirection: 'row', gap: fontRatio(6) },
  mark: { width: MARK, height: MARK, marginTop: fontRatio(2.5) },
  name: { ...textStyles.label, flexShrink: 1 },
  price: textStyles.strongBody,
  add: {
    width: percentOfWidth(17),
    height: fontRatio(30),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colorPalette.black,
    borderRadius: fontRatio(8),
    backgroundColor: colorPalette.white,
  },
  addText: {
    fontFamily: fontFamilies.sofiaBold,
    fontSize: fontRatio(12),
    color: colorPalette.black,
  },
  spinner: { width: fontRatio(16), height: fontRatio(16) },
});
