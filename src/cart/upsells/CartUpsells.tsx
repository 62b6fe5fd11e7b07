import { StyleSheet, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { skeletonStyles } from '@/ui/skeletons/skeletonStyles';
import { DashBorder } from '@/ui/widgets/DashBorder';

import type { MenuItem } from '../itemTypes';
import { CartUpsellCard } from './UpsellCard';
import { UpsellStrip } from './UpsellStrip';

interface Props {
  /** By their ids; null while they are on their way. */
  data: Readonly<Record<string, MenuItem>> | null;
}

/** Dishes that go well with the cart. The bill below keeps its place while they load. */
export function UpsellMenu({ data }: Props) {
  if (!data) {
    return (
      <View aria-hidden style={styles.strip}>
        <DashBorder bgColor={colorPalette.newLightGrey} styles={styles.rule} />
        <View style={styles.awaited}>
          {[1, 2, 3, 4].map((card) => (
            <View key={card} style={[skeletonStyles.block, styles.card]} />
          ))}
        </View>
      </View>
    );
  }
  const dishes = Object.values(data).sort((a, b) => a.id - b.id);
  if (dishes.length === 0) return null;
  return (
    <View style={styles.strip}>
      <DashBorder bgColor={colorPalette.newLightGrey} styles={styles.rule} />
      <UpsellStrip
        cards={dishes.map((dish) => (
          <CartUpsellCard key={dish.id} item={dish} />
        ))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { paddingBottom: percentOfHeight(1.5) },
  /** As high as the strip with its title and its slider. */
  awaited: {
    height: fontRatio(215),
    flexDirection: 'row',
    gap: percentOfWidth(5),
    paddingTop: fontRatio(28),
    paddingHorizontal: percentOfWidth(5),
    overflow: 'hidden',
  },
  card: { width: fontRatio(85), height: fontRatio(85), borderRadius: fontRatio(8) },
  rule: { marginBottom: percentOfHeight(1.5) },
});
