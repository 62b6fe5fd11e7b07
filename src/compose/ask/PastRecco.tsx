/*
 * Draws a card for an earlier question with its title, its age and a row of at most four
 * recommended restaurants. Pressing the card or its title opens the question, and pressing a
 * picture opens that restaurant. When there are more than four, the last picture stands for the
 * rest and leads to the question instead.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';

import type { AppNavigation } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { navigateToRestaurantDetails } from '@/listings/navigateToRestaurantDetails';
import { Press } from '@/ui/buttons/Press';

import type { SimilarRecco } from './api';
import { PastReccoMerchantThumbnail } from './PastReccoMerchantThumbnail';
import { questionAge } from './questionAge';

interface Props {
  title: string;
  time?: string;
  similarReccos: readonly SimilarRecco[];
  slug: string;
}

const MOST_THUMBNAILS = 4;

/** A question that was asked before, with the restaurants that others recommended for it. */
export function PastRecco({ title, time, similarReccos, slug }: Props) {
  const navigation = useNavigation<AppNavigation>();
  const question = { type: 'question', slug } as const;
  const open = () => navigation.navigate('HorizontalFeed', question);
  // An empty age drops the whole line, so that 'Updated' doesn't stand there alone.
  const age = questionAge(time);
  const shown = similarReccos.slice(0, MOST_THUMBNAILS);
  // With 7 restaurants 4 are shown and 3 are hidden; with 4 or fewer this is 0.
  const hidden = similarReccos.length - shown.length;

  return (
    // The title opens the question for who can't press the card.
    <Pressable accessible={false} tabIndex={-1} style={styles.card} onPress={open}>
      <Press style={styles.texts} onPress={open}>
        <Text style={textStyles.label}>{title}</Text>
        {age !== '' && <Text style={textStyles.detail}>Updated {age}</Text>}
      </Press>
      {shown.length > 0 && (
        <ScrollView
          horizontal
          bounces={false}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.row}
        >
          {shown.map((restaurant, index) => {
            // The last picture gives up its own name for the count and is therefore counted too:
            // with 3 hidden it reads '+4 more'.
            const isMore = hidden > 0 && index === MOST_THUMBNAILS - 1;
            return (
              <PastReccoMerchantThumbnail
                key={restaurant.id}
                details={restaurant}
                extraNum={isMore ? hidden + 1 : 0}
                onPress={() =>
                  isMore
                    ? navigation.dispatch(StackActions.push('HorizontalFeed', question))
                    : navigateToRestaurantDetails(navigation, {
                        restaurantId: restaurant.restaurant_id,
                        merchantData: restaurant,
                      })
                }
              />
            );
          })}
        </ScrollView>
      )}
    </Pressable>
  );
}

/**
 * The padding, the gap of the row and the border also enter the width of a thumbnail, which
 * repeats them as numbers. Change them in both places, or four pictures no longer fill the card.
 */
const styles = StyleSheet.create({
  card: {
    gap: fontRatio(12),
    padding: fontRatio(14),
    borderWidth: 1,
    borderColor: colorPalette.silverWithOpacity,
    borderRadius: fontRatio(8),
  },
  texts: { gap: fontRatio(4) },
  row: { gap: fontRatio(10) },
});
