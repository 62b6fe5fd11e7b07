import { StyleSheet, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { memo } from '@/platform/memo';

interface Props {
  count: number;
  /** The page in view. */
  index: number;
  /** For a black ground. */
  isWhite?: boolean;
}

/** From one dot to the next. */
export const DOT_STEP = 10;
const DOT = 6;

/** Tells which of the pages is in view. A single page needs no dots. */
export const PageDots = memo(function PageDots({ count, index, isWhite = false }: Props) {
  if (count < 2) return null;
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={`${index + 1} of ${count}`}
      pointerEvents="none"
      style={styles.row}
    >
      {Array.from({ length: count }, (_, position) => (
        <View
          key={position}
          style={[styles.dot, position === index && styles.current, isWhite && styles.white]}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 10,
    gap: DOT_STEP - DOT,
  },
  dot: {
    width: DOT,
    height: DOT,
    borderRadius: 3,
    backgroundColor: colorPalette.newLightYellow,
    // Some photos are as light as the dots.
    boxShadow: '0 0 3px #00000080',
  },
  current: {
    width: 10,
    height: 10,
    borderRadius: 5,
    borderWidth: 1,
    borderColor: colorPalette.black,
    backgroundColor: colorPalette.newYellow,
  },
  white: { borderWidth: 0, backgroundColor: colorPalette.pureWhite },
});
