import { useState, type ReactNode } from 'react';
import {
  Platform,
  Pressable,
  StyleSheet,
  Text,
  View,
  type ColorValue,
  type StyleProp,
  type TextStyle,
} from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { textStyles } from '@/core/tables/textStyles';
import { reportLines } from '@/platform/textLines/textLines';

interface Props {
  /** A text, or pieces such as those of `getSmartBold`. */
  children: ReactNode;
  lines: number;
  style?: StyleProp<TextStyle>;
  /** What it stands on, where that isn't white. */
  ground?: ColorValue;
}

/** Browsers end a clamped text in dots, which would stand beside those of the label. */
const CLIPS = Platform.OS !== 'web';

/**
 * A text that shows a number of lines and lets the reader unfold the rest. Where rows of a list are
 * used again for other records, give it the record's id as `key`.
 */
export function SeeMoreLessText({
  children,
  lines,
  style,
  ground = colorPalette.pureWhite,
}: Props) {
  const [state, setState] = useState<'fits' | 'folded' | 'open'>('fits');
  const [lineHeight, setLineHeight] = useState<number>();
  const [shown, setShown] = useState(lines);

  if (state === 'fits') {
    // One line above the limit is enough to tell. It isn't seen: what stands below must not jump.
    const { lineHeight: height } = StyleSheet.flatten(style) ?? {};
    return (
      <Text
        style={[
          style,
          // An iPhone counts no lines below it.
          !CLIPS && height !== undefined && { maxHeight: lines * height, overflow: 'hidden' },
        ]}
        numberOfLines={lines + 1}
        {...reportLines((written, distance) => {
          if (written.length <= lines) return;
          setLineHeight(distance);
          // The label doesn't stand alone between two paragraphs.
          setShown(written.slice(0, lines).lastIndexOf(true) + 1 || lines);
          setState('folded');
        })}
      >
        {children}
      </Text>
    );
  }

  // A label higher than the lines would cover the one above it.
  const look = [style, styles.toggle, { lineHeight }];

  if (state === 'folded') {
    return (
      <View>
        <Text
          style={[style, !CLIPS && { maxHeight: shown * (lineHeight ?? 0), overflow: 'hidden' }]}
          numberOfLines={CLIPS ? shown : undefined}
          ellipsizeMode="clip"
        >
          {children}
        </Text>
        {/* The label covers the end of the last line. */}
        <Pressable
          accessibilityRole="button"
          hitSlop={14}
          style={styles.corner}
          onPress={() => setState('open')}
        >
          <Text style={[look, { backgroundColor: ground }]}>{' ...more'}</Text>
        </Pressable>
      </View>
    );
  }
  return (
    <Text style={style}>
      {children}
      <Text accessibilityRole="button" style={look} onPress={() => setState('folded')}>
        {' less'}
      </Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  toggle: {
    ...textStyles.link,
  },
  corner: { position: 'absolute', right: 0, bottom: 0 },
});
