/*
 * Draws the statuses as a sideways strip of radio chips and reports the pressed one. The choice
 * itself is held by the parent and comes back as `selected`. What is kept here is where the chips
 * lie, noted at layout and used to scroll a pressed chip into view.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { selectedStateBorder, unSelectedStateBorder } from '@/core/tables/chipStyles';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import { ringAroundFace } from '@/ui/buttons/ringAroundFace';

interface Props {
  /** Undefined while they are on their way: the strip keeps their room. */
  names: readonly string[] | undefined;
  selected: string | undefined;
  onSelect: (name: string) => void;
}

/** Narrow the orders to those with one status. */
export function StatusChips({ names, selected, onSelect }: Props) {
  const strip = useRef<ScrollView>(null);
  // A ref, as new positions needn't draw the strip again.
  const places = useRef<Record<string, number>>({});

  // On a window 400 wide, 30 percent is 120: a chip at 300 scrolls the strip to 180, and one at 50
  // stops at 0. A chip not yet measured counts as 0.
  const select = (name: string) => {
    // One that was half in view comes into it, and so does the one before.
    const x = Math.max(0, (places.current[name] ?? 0) - percentOfWidth(30));
    strip.current?.scrollTo({ x, animated: true });
    onSelect(name);
  };

  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.row}
    >
      {names?.map((name) => (
        <Press
          {...ringAroundFace}
          key={name}
          role="radio"
          aria-checked={name === selected}
          style={styles.touch}
          onLayout={({ nativeEvent }) => {
            // Measured within the strip's content, which is also what `scrollTo` counts from.
            places.current[name] = nativeEvent.layout.x;
          }}
          onPress={() => select(name)}
        >
          <View
            style={[name === selected ? selectedStateBorder : unSelectedStateBorder, styles.chip]}
          >
            <Text style={[textStyles.strongBody, name !== selected && styles.quiet]}>{name}</Text>
          </View>
        </Press>
      ))}
    </ScrollView>
  );
}

// More than the chip: a finger needs the room.
const HEIGHT = Math.max(48, fontRatio(48));

/**
 * A ScrollView grows by default. The fixed height stops that and holds the room while there are no
 * names.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0, height: HEIGHT },
  row: { paddingHorizontal: percentOfWidth(5), gap: fontRatio(8) },
  touch: { height: HEIGHT, justifyContent: 'center' },
  chip: {
    height: percentOfHeight(3.9),
    justifyContent: 'center',
    paddingHorizontal: fontRatio(12),
  },
  quiet: { color: colorPalette.slate },
});
