/*
 * Goes through a list of restaurants one at a time, asking for a rating and sending each as a
 * visit of its own. Position and rating are kept here, while the parent is told after each reply
 * and decides what is shown next. The list chosen for the first visit is read from the store and
 * goes along with each one.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useAppSelector } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { AlertType } from '@/core/tables/enums';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { showToastMessage } from '@/core/util/toast';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import type { Verdict } from '@/ui/rating/ratings';
import { RatingSelector } from '@/ui/rating/RatingSelector';

import type { BeenToResult } from '../types';
import { sendVisit } from './sendVisit';

export type TriedMerchant = BeenToResult['past_ordered_restaurants'][number];

interface Props {
  triedMerchants: readonly TriedMerchant[];
  /** After each one, with what the backend said unless it has refused. */
  onRated: (
    merchant: TriedMerchant,
    ratingId: Verdict,
    result: BeenToResult | undefined,
    isLast: boolean,
  ) => void;
}

/** Asks about restaurants that the person has ordered from, one after the other. */
export function ReviewRecentlyTried({ triedMerchants, onRated }: Props) {
  const listSave = useAppSelector(({ homeReducer }) => homeReducer.beenToRestaurantAddInList);
  const [position, setPosition] = useState(0);
  const [ratingId, setRatingId] = useState<Verdict>();
  // The list must not be empty. The position can't run past its end, as it only moves on while the
  // current one isn't the last: with three restaurants it goes 0, 1, 2 and stays there.
  const merchant = triedMerchants[position]!;
  const isLast = position === triedMerchants.length - 1;

  async function saveAndNext(): Promise<void> {
    if (!ratingId) return;
    const { id, name } = merchant;
    const reply = await sendVisit(
      { restaurant_id: id, restaurant_name: name, rating: ratingId },
      { name, listSave },
    );
    // A refusal is shown but doesn't hold up the round: the next restaurant follows all the same,
    // and the parent gets undefined in place of a result.
    if (!reply.status) {
      const { message } = reply;
      showToastMessage({ type: AlertType.Error, title: strings.lblError, message });
    }
    if (!isLast) {
      setPosition(position + 1);
      // Clears the choice for the next restaurant, which also hides the save button until that one
      // is rated.
      setRatingId(undefined);
    }
    // The merchant, rating and isLast passed on are those of the render in which saving began, so
    // the resets above don't change what the parent hears.
    onRated(merchant, ratingId, reply.status ? reply.data : undefined, isLast);
  }

  return (
    <View style={styles.card}>
      <Text style={styles.hint}>{strings.addYourRecentlyTried}</Text>
      <View style={styles.row}>
        <Text accessibilityRole="header" style={styles.question}>
          How was <Text style={styles.name}>{merchant.name}</Text>?
        </Text>
        {triedMerchants.length > 1 && (
          <Text style={styles.hint}>
            {position + 1}/{triedMerchants.length}
          </Text>
        )}
      </View>
      <RatingSelector merchantName="" ratingId={ratingId} onChange={setRatingId} />
      {ratingId && (
        <View style={styles.button}>
          <PrimaryButton next label={strings.lblSave.toUpperCase()} onPress={saveAndNext} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: percentOfWidth(5) },
  hint: textStyles.detail,
  row: { flexDirection: 'row', alignItems: 'baseline', gap: percentOfWidth(4) },
  question: { ...textStyles.heading, flex: 1 },
  name: { color: colorPalette.eggPlant },
  button: { alignItems: 'center', marginTop: fontRatio(16) },
});
