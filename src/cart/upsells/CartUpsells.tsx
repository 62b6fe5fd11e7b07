import { StyleSheet, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { percentOfHeight } from '@/core/tables/windowShare';
import { DashBorder } from '@/ui/widgets/DashBorder';

import type { MenuItem } from '../itemTypes';
import { CartUpsellCard } from './UpsellCard';
import { UpsellStrip } from './UpsellStrip';

/** Dishes that go well with the cart, by their ids. */
export function UpsellMenu({ data }: { data: Readonly<Record<string, MenuItem>> }) {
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
  rule: { height: fontRatio(1), marginBottom: percentOfHeight(1.5) },
});
