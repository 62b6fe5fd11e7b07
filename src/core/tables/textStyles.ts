import type { TextStyle } from 'react-native';

import { colorPalette } from './colors';
import { fontRatio } from './fontRatio';
import { fontFamilies } from './fonts';

const style = (
  font: keyof typeof fontFamilies,
  size: number,
  line: number,
  color: keyof typeof colorPalette,
): TextStyle => ({
  fontFamily: fontFamilies[font],
  fontSize: fontRatio(size),
  lineHeight: fontRatio(line),
  color: colorPalette[color],
});

/**
 * The texts that most screens have. A style sheet adds to them: `{ ...textStyles.body, marginTop: 4 }`.
 * What stands in one or two places only keeps its sizes there.
 */
export const textStyles = {
  /** The name of a page, in its header. */
  pageTitle: style('sofiaExtraBold', 24, 30, 'black'),
  /** Over a section of a page, and on the cards that pop up. */
  heading: style('sofiaBold', 18, 24, 'black'),
  /** The name on a card. */
  cardTitle: style('sofiaBold', 16, 20, 'black'),
  label: style('sofiaBold', 14, 18, 'black'),
  body: style('secondaryPoppinsRegular', 12, 18, 'black'),
  /** A body text that stands out a little. */
  strongBody: style('secondaryRegular', 12, 18, 'black'),
  /** Details under a name. */
  detail: style('secondaryPoppinsRegular', 11, 16, 'slate'),
  /** What can be pressed, written as a text. */
  link: style('secondarySemiBold', 12, 18, 'eggPlant'),
} as const;
