import { Image } from 'expo-image';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { selectedStateBorder, unSelectedStateBorder } from '@/core/tables/chipStyles';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { percentOfHeight } from '@/core/tables/windowShare';
import { ringAroundFace } from '@/ui/buttons/ringAroundFace';

import type { CategoryKey, FilterCategory } from './filterOptions';

interface Props {
  category: FilterCategory;
  isSelected: boolean;
  onChange: (key: CategoryKey) => void;
}

export function FilterCategoryChip({ category, isSelected, onChange }: Props) {
  const { key, labelForDisplay, image } = category;
  const color = isSelected ? colorPalette.black : colorPalette.slate;
  return (
    <Pressable
      {...ringAroundFace}
      accessibilityRole="button"
      aria-expanded={isSelected}
      onPress={() => onChange(key)}
      style={({ pressed }) => [styles.touch, pressed && styles.pressed]}
    >
      <View style={[isSelected ? selectedStateBorder : unSelectedStateBorder, styles.chip]}>
        {image !== undefined && (
          <Image source={image} tintColor={color} style={styles.icon} contentFit="contain" />
        )}
        <Text style={[styles.label, { color }]}>{labelForDisplay}</Text>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // Taller than the chip: a finger needs the room.
  touch: { height: Math.max(44, fontRatio(44)), justifyContent: 'center' },
  pressed: { opacity: 0.7 },
  chip: {
    height: percentOfHeight(3.9),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: fontRatio(10),
  },
  icon: { width: fontRatio(12), height: fontRatio(12), marginRight: fontRatio(5) },
  label: {
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(11),
    lineHeight: fontRatio(16),
  },
});
