/*
 * Draws one line about a restaurant, for either its cuisines or its cost for two. `knownFact`
 * decides between three states: missing gives a button that adds the fact, pending gives a note
 * that can be pressed for an explanation, and anything else is the text itself. Presses go up to
 * the parent, which opens the sheets.
 */
import { StyleSheet, Text } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { Press } from '@/ui/buttons/Press';
import { SmallPicture } from '@/ui/images/SmallPicture';

import type { RestaurantSocialDetails } from '../types';
import { knownFact, type Fact } from './knownFact';

/**
 * Keyed by `Fact`, so a new kind of fact doesn't compile until it has both texts.
 */
const WORDS: Record<Fact, { add: string; pending: string }> = {
  cuisines: { add: strings.btnAddCuisine, pending: strings.msgPendingCuisineVerification },
  cost_for_two: { add: strings.btnAddCostForTwo, pending: strings.msgPendingCostVerification },
};

interface Props {
  fact: Fact;
  restaurant: RestaurantSocialDetails;
  /**
   * Gets the fact back, so one handler can serve both lines.
   */
  onAdd: (fact: Fact) => void;
  onPressPending: () => void;
}

/** The cuisines of a restaurant or its cost for two, or a button that adds them. */
export function FactLine({ fact, restaurant, onAdd, onPressPending }: Props) {
  // Either the word 'missing' or 'pending', or an object with `text` and `by`. The two words must
  // be dealt with first, as the last return reads fields of the object.
  const known = knownFact(restaurant, fact);
  if (known === 'missing') {
    return (
      <Press hitSlop={REACH} style={styles.button} onPress={() => onAdd(fact)}>
        <Text style={styles.label}>{WORDS[fact].add}</Text>
      </Press>
    );
  }
  if (known === 'pending') {
    return (
      <Press hitSlop={REACH} style={styles.pending} onPress={onPressPending}>
        <Text style={styles.text}>{WORDS[fact].pending}</Text>
        <SmallPicture source={imageRegistry.imgInfo} style={styles.info} />
      </Press>
    );
  }
  // What people added stands in another colour than what the platform knows.
  return <Text style={[styles.text, known.by === 'people' && styles.ofPeople]}>{known.text}</Text>;
}

/** Half of what lies between two lines, so that fingers tell them apart. */
const REACH = { top: 6, bottom: 6, left: 12, right: 12 };

/**
 * The button is at least 32 high, and `REACH` adds 6 above and 6 below, which makes 44 to touch.
 */
const styles = StyleSheet.create({
  text: { ...textStyles.body, color: colorPalette.slate },
  ofPeople: { color: colorPalette.eggPlant },
  button: {
    alignSelf: 'flex-start',
    justifyContent: 'center',
    minHeight: 32,
    marginTop: fontRatio(4),
    paddingHorizontal: fontRatio(10),
    borderWidth: 1,
    borderColor: colorPalette.eggPlant,
    borderRadius: fontRatio(4),
  },
  label: textStyles.link,
  pending: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(5),
  },
  info: { width: fontRatio(12), height: fontRatio(12) },
});
