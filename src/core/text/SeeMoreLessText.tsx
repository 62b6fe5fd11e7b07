import { useState, type ReactNode } from 'react';
import {
  StyleSheet,
  Text,
  View,
  type ColorValue,
  type StyleProp,
  type TextStyle,
} from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { reportLines } from '@/platform/textLines/textLines';

interface Props {
  /** A text, or pieces such as those of `getSmartBold`. */
  children: ReactNode;
  lines: number;
  style?: StyleProp<TextStyle>;
  /** What lies behind the text: the "more" label covers the end of the last line with it. */
  background?: ColorValue;
}

/**
 * A text that shows a number of lines and lets the reader unfold the rest. Where rows of a list are
 * used again for other records, give it the record's id as `key`.
 */
export function SeeMoreLessText({
  children,
  lines,
  style,
  background = colorPalette.pureWhite,
}: Props) {
  const [state, setState] = useState<'fits' | 'folded' | 'open'>('fits');

  if (state === 'fits') {
    // One line above the limit is enough to tell, and a long text doesn't flash up whole.
    return (
      <Text
        style={style}
        numberOfLines={lines + 1}
        {...reportLines((count) => count > lines && setState('folded'))}
      >
        {children}
      </Text>
    );
  }

  const toggle = (label: string, next: 'folded' | 'open') => (
    <Text
      accessibilityRole="button"
      style={[
        styles.line,
        style,
        styles.toggle,
        next === 'open' && { backgroundColor: background },
      ]}
      onPress={() => setState(next)}
    >
      {label}
    </Text>
  );

  if (state === 'folded') {
    return (
      <View>
        <Text style={style} numberOfLines={lines} ellipsizeMode="clip">
          {children}
        </Text>
        <View style={styles.corner}>{toggle(' ...more', 'open')}</View>
      </View>
    );
  }
  return (
    <Text style={style}>
      {children}
      {toggle(' less', 'folded')}
    </Text>
  );
}

const styles = StyleSheet.create({
  /** The height of the lines that `getSmartBold` draws: the label stands on the last one. */
  line: { lineHeight: fontRatio(20) },
  toggle: {
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(12),
    color: colorPalette.eggPlant,
  },
  corner: { position: 'absolute', right: 0, bottom: 0 },
});
