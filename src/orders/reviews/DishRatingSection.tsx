/*
 * Lets the person rate the dishes of an order one by one, as good or bad. The ratings belong to
 * the parent: a press in a row builds a new list with that one dish changed and hands it up, and
 * the rows are drawn again from what comes back.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import { Heading } from '@/ui/frame/Heading';
import { screenStyles } from '@/ui/frame/screenStyles';
import { RATING_OPTIONS } from '@/ui/rating/ratings';

import type { DishRating as Rated } from './visit';

interface Props {
  dishRatings: Rated[];
  /**
   * Gets the whole list, not the changed dish alone.
   */
  onUpdate: (dishRatings: Rated[]) => void;
}

/**
 * Dishes are told apart by place, not by name. Rating the second of three copies the dish at 1
 * with its new rating and passes on the other two as they are; the old list isn't altered. Keys by
 * place hold as long as the dishes keep their order.
 */
export const DishRatingSection = ({ dishRatings, onUpdate }: Props) => (
  <View style={screenStyles.spaceHorizontal}>
    <Heading heading={strings.dishRatingTitle} />
    {dishRatings.map(({ name, rating }, index) => (
      <DishRating
        // One dish may have been ordered in two ways.
        key={index}
        name={name}
        rating={rating}
        onSelect={(chosen) =>
          onUpdate(
            dishRatings.map((dish, at) => (at === index ? { ...dish, rating: chosen } : dish)),
          )
        }
      />
    ))}
  </View>
);

/**
 * The first and third options; the empty place skips the middle one. The order of `RATING_OPTIONS`
 * therefore matters here.
 */
const [GOOD, , BAD] = RATING_OPTIONS;

interface RowProps {
  name: string;
  /**
   * When it matches neither option, both chips are unchecked.
   */
  rating: Rated['rating'];
  onSelect: (rating: Rated['rating']) => void;
}

/**
 * The group carries the dish's name, so a screen reader can tell which dish the equally labelled
 * chips belong to. The face is the selected image in both states; border, background and text
 * colour show the choice.
 */
const DishRating = ({ name, rating, onSelect }: RowProps) => (
  <View accessibilityRole="radiogroup" accessibilityLabel={name} style={styles.row}>
    <Text numberOfLines={1} style={styles.name}>
      {name}
    </Text>
    {[GOOD, BAD].map(({ key, label, imageSelected }) => (
      <Press
        key={key}
        accessibilityRole="radio"
        accessibilityLabel={label}
        aria-checked={key === rating}
        hitSlop={{ top: 8, bottom: 8 }}
        onPress={() => onSelect(key)}
        style={[styles.chip, key === rating && styles.chosen]}
      >
        <Image source={imageSelected} style={styles.face} contentFit="contain" />
        <Text style={[styles.label, key === rating && styles.chosenLabel]}>{label}</Text>
      </Press>
    ))}
  </View>
);

/**
 * The name takes the width that the chips leave and is cut to one line, so the chips line up at
 * the right.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: percentOfWidth(2),
    marginTop: fontRatio(14),
  },
  name: { flex: 1, ...textStyles.strongBody },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: percentOfWidth(1),
    paddingHorizontal: percentOfWidth(2),
    paddingVertical: fontRatio(6),
    borderWidth: 1,
    borderColor: colorPalette.silver,
    borderRadius: fontRatio(8),
    backgroundColor: colorPalette.pureWhite,
  },
  chosen: { borderColor: colorPalette.eggPlant, backgroundColor: colorPalette.palePurple },
  face: { width: fontRatio(16), height: fontRatio(16) },
  label: { ...textStyles.detail },
  chosenLabel: { color: colorPalette.eggPlant },
});
