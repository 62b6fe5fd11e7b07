import { StyleSheet, View } from 'react-native';

import { useAppSelector } from '@/core/store/hooks';
import type { Id } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { memo } from '@/platform/memo';

import { orderedOf } from '../dishCounts';
import type { OptionItem } from '../itemTypes';
import { MenuUpsellCard } from './UpsellCard';
import { UpsellStrip } from './UpsellStrip';

interface Props {
  data: readonly OptionItem[];
  /** The dish that they go well with. */
  item_id: Id;
}

/** Opens under a dish of the menu once it is in the cart. Until then it is the line below the dish. */
export const UpsellMenu = memo(function UpsellMenu({ data, item_id: dish }: Props) {
  const isOpen = useAppSelector(({ cartReducer }) => orderedOf(cartReducer.cart, dish) > 0);
  if (!isOpen || data.length === 0) return <View style={styles.divider} />;
  return (
    // The list may draw another dish in the same views.
    <View key={dish} style={styles.panel}>
      <UpsellStrip
        cards={data.map((item) => (
          <MenuUpsellCard key={item.id ?? item.item_id} item={item} item_id={dish} />
        ))}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  divider: { height: 1, marginVertical: percentOfHeight(2.5), backgroundColor: '#8686864D' },
  /** From edge to edge of the screen, in which the rows keep a margin. */
  panel: {
    marginVertical: percentOfHeight(2),
    marginHorizontal: percentOfWidth(-5),
    paddingVertical: percentOfHeight(1.5),
    backgroundColor: colorPalette.accent,
  },
});
