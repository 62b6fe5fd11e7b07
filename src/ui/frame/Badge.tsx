/*
 * Draws a small red mark, either a bare dot or a circle with a number in it, and nothing at all
 * without a positive count.
 */
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { percentOfWidth } from '@/core/tables/windowShare';

/**
 * Also the corner radius of both forms: it is more than half of either size, so the dot comes out
 * round as well.
 */
const CIRCLE = percentOfWidth(6);
const DOT = percentOfWidth(2.5);

interface Props {
  count?: number;
  /** A circle with the number, instead of a dot. */
  showCount?: boolean;
  /** Places the badge; its size stays its own. */
  style?: StyleProp<ViewStyle>;
}

/** Marks what is new, in red. */
export function Badge({ count = 0, showCount = false, style }: Props) {
  // Written as a negation so that NaN draws nothing either, just like 0 and negative counts. From
  // 10 on, the circle reads "9+".
  if (!(count > 0)) return null;
  const size = showCount ? CIRCLE : DOT;
  return (
    <View style={[style, styles.badge, { width: size, height: size }]}>
      {showCount && (
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.count}>
          {count > 9 ? '9+' : count}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CIRCLE,
    backgroundColor: colorPalette.offerColor,
  },
  count: {
    textAlign: 'center',
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: CIRCLE * 0.5,
    lineHeight: fontRatio(16),
    color: colorPalette.white,
  },
});
