/*
 * Draws a card that explains the price promise, with a link to all restaurants that take part. The
 * link uses the same morsle_exclusive filter as the badge on the restaurant cards, so both lead to
 * the same selection. The component keeps no state: the order type comes in as a prop and goes to
 * the filter hook.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import type { OrderingType } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { useFilterActions } from '@/listings/filters/useFilterActions';
import { Press } from '@/ui/buttons/Press';
import { BestOfferView } from '@/ui/widgets/BestOfferView';

import { useBestRestaurants } from './useBestRestaurants';

/** What the price promise is, and the way to all restaurants that give it. */
export function PromiseExploreAllCard({ orderType }: { orderType: OrderingType }) {
  const { openFilters } = useFilterActions(orderType);
  // Lands in the middle of a sentence, after "some of" and before a full stop, so it has to be a
  // phrase that fits there without punctuation of its own.
  const bestRestaurants = useBestRestaurants();
  // No title is passed when the list is opened, just as for a promise category. The larger hitSlop
  // lets presses slightly outside the short link count too.
  return (
    <View style={styles.card}>
      <View style={styles.texts}>
        <BestOfferView dontShowToolTip strTitle="MORSLE" strTitle1="Promise" />
        <Text style={styles.promise}>
          Morsle Promise gets you the <Text style={styles.price}>lowest guaranteed price</Text> from
          some of {bestRestaurants}.
        </Text>
        <Press hitSlop={12} onPress={() => openFilters({ morsle_exclusive: true })}>
          <Text style={textStyles.link}>{strings.LBLEXPLOREALL} &gt;</Text>
        </Press>
      </View>
      <Image source={imageRegistry.momentStar} style={styles.star} contentFit="contain" />
    </View>
  );
}

/**
 * The star keeps its fixed size, while the texts take the remaining width through flex and wrap
 * within it. The price style sets just a colour, as a nested Text inherits its font from the one
 * around it.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(10),
    marginHorizontal: percentOfWidth(5),
    marginVertical: percentOfHeight(1),
    padding: fontRatio(14),
    borderRadius: fontRatio(12),
    backgroundColor: 'rgba(252, 249, 228, 1)',
  },
  texts: { flex: 1, gap: fontRatio(8) },
  promise: textStyles.body,
  price: { color: colorPalette.green },
  star: { width: fontRatio(64), height: fontRatio(64) },
});
