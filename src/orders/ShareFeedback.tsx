/*
 * Draws the rating options as chips, in one of two states that follow from the rating passed in.
 * Without a rating each option is shown and a press hands its key to the parent. With one, only
 * the matching chip remains, highlighted and disabled. Nothing is kept here, so the parent has to
 * pass the new rating for the row to change.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import { RATING_OPTIONS, type Verdict } from '@/ui/rating/ratings';

interface Props {
  /** What the order was given already: then it shows alone. */
  ratingId?: string;
  /**
   * Gets the key of the pressed option. It isn't called for an order that has a rating, since its
   * chip is disabled.
   */
  onSelectRating: (rating: Verdict) => void;
  /** Spreads the chips over the row. */
  centered?: boolean;
}

/** Begins a review with how the order was. */
export function ShareFeedback({ ratingId = '', onSelectRating, centered = false }: Props) {
  // A missing, empty or blank rating counts as not rated. The trimmed text serves this check
  // alone: the filter below compares the id as it came, and an id that equals no key leaves the
  // row empty.
  const isRated = ratingId.trim() !== '';
  return (
    <View style={[styles.row, centered && styles.spread]}>
      {RATING_OPTIONS.filter(({ key }) => !isRated || key === ratingId).map(
        ({ key, label, imageSelected }) => (
          <Press
            key={key}
            disabled={isRated}
            hitSlop={4}
            onPress={() => onSelectRating(key)}
            style={[styles.chip, isRated && styles.selected]}
          >
            <Image source={imageSelected} style={styles.face} contentFit="contain" />
            <Text style={[styles.label, isRated && styles.selectedLabel]}>{label}</Text>
          </Press>
        ),
      )}
    </View>
  );
}

/**
 * Width and height share this one size, so the face keeps a square box beside its label.
 */
const FACE = fontRatio(16);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: percentOfWidth(3) },
  spread: { justifyContent: 'space-evenly', gap: percentOfWidth(1) },
  chip: {
    height: fontRatio(36),
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(4),
    paddingHorizontal: percentOfWidth(1.5),
    borderWidth: 1,
    borderColor: colorPalette.newLightGrey,
    borderRadius: fontRatio(8),
    backgroundColor: colorPalette.pureWhite,
  },
  selected: { borderColor: colorPalette.eggPlant, backgroundColor: colorPalette.palePurple },
  face: { width: FACE, height: FACE },
  label: textStyles.detail,
  selectedLabel: { color: colorPalette.eggPlant },
});
