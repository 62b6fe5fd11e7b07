/*
 * Draws the tag of an offer from its title, split by `offerLines` into an amount and words. The
 * tag's right padding follows its longest line, and a title that yields neither part draws
 * nothing.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { ZigZagIcon } from '@/ui/widgets/ZigZagIcon';

import { offerLines } from './offerTitle';

interface Props {
  /** "20% OFF", "₹100 OFF", "Free delivery" */
  title?: string | null;
}

/** The tag of an offer over the top left corner of a restaurant's card. */
export function OfferView({ title }: Props) {
  const { amount = '', words = '' } = offerLines(title);
  if (!amount && !words) return null;
  // Only the first space becomes a line break, so there are two lines at most: "Free delivery"
  // turns into "Free" above "delivery".
  const lines = words.replace(' ', '\n');
  // For those two lines the longest is 8, and the padding 4 + 2.1 × 8 = 20.8 before scaling. From
  // 12 letters on it stays at 29.2. Missing parts count as 0.
  const longest = Math.max(...[amount, ...lines.split('\n')].map(({ length }) => length));
  // The notches at its end grow with the tag.
  const paddingRight = fontRatio(4 + 2.1 * Math.min(longest, 12));
  return (
    <View pointerEvents="none" style={[styles.tag, { paddingRight }]}>
      <ZigZagIcon width="100%" height="100%" style={[StyleSheet.absoluteFill]} />
      {amount !== '' && (
        <Text numberOfLines={1} style={[styles.text, styles.amount]}>
          {amount}
        </Text>
      )}
      {words !== '' && (
        <Text numberOfLines={2} style={styles.text}>
          {lines}
        </Text>
      )}
    </View>
  );
}

/**
 * The negative `left` lets the tag stick out over the edge of the card.
 */
const styles = StyleSheet.create({
  tag: {
    position: 'absolute',
    top: fontRatio(8),
    left: fontRatio(-4),
    minWidth: fontRatio(44),
    maxWidth: fontRatio(92),
    height: fontRatio(34),
    paddingLeft: fontRatio(7),
    paddingBottom: fontRatio(3),
    justifyContent: 'center',
  },
  text: {
    fontFamily: fontFamilies.secondaryBold,
    fontSize: fontRatio(8),
    lineHeight: fontRatio(10),
    color: colorPalette.pureWhite,
  },
  amount: { fontSize: fontRatio(11), lineHeight: fontRatio(14) },
});
