import type { ReactElement } from 'react';
import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { textStyles } from '@/core/tables/textStyles';

import { findMatches } from './findMatches';

/** A match further in than this would lie behind the clamped end of the text. */
const LONGEST_START = 30;
const KEPT_BEFORE_MATCH = 10;

/** The end of a text, without half of an emoji in front. */
const endOf = (text: string): string =>
  text.slice(-KEPT_BEFORE_MATCH).replace(/^[\uDC00-\uDFFF]/, '');

/** A search result whose first match is purple, and near enough to the beginning to be seen. */
export function getHighlightText(
  text: string | null | undefined,
  term: string | null | undefined,
  style?: StyleProp<TextStyle>,
  numberOfLines = 2,
): ReactElement {
  const whole = text ?? '';
  const [match] = findMatches(whole, term ?? '');
  const before = match ? whole.slice(0, match.start) : whole;
  return (
    <Text style={[styles.result, style]} numberOfLines={numberOfLines}>
      {match && before.length > LONGEST_START ? `...${endOf(before)}` : before}
      {match && <Text style={styles.match}>{whole.slice(match.start, match.end)}</Text>}
      {match && whole.slice(match.end)}
    </Text>
  );
}

/** A title in pieces, with every match purple; null when there is nothing to look for. */
export function getSubstringHighlighted(
  text: string | null | undefined,
  term: string | null | undefined,
  fontSize = fontRatio(16),
): ReactElement[] | null {
  if (!text?.trim() || !term?.trim()) return null;
  const line = text.replace(/[\r\n]/g, '');
  const pieces: ReactElement[] = [];
  const add = (start: number, end: number, style: StyleProp<TextStyle>) => {
    if (end <= start) return;
    pieces.push(
      <Text key={start} style={style}>
        {line.slice(start, end)}
      </Text>,
    );
  };
  let end = 0;
  for (const match of findMatches(line, term)) {
    add(end, match.start, [styles.rest, { fontSize }]);
    add(match.start, match.end, [styles.titleMatch, { fontSize }]);
    end = match.end;
  }
  add(end, line.length, [styles.rest, { fontSize }]);
  return pieces;
}

const styles = StyleSheet.create({
  result: {
    ...textStyles.strongBody,
  },
  match: { color: colorPalette.eggPlant },
  rest: { fontFamily: fontFamilies.secondaryRegular, color: colorPalette.black },
  titleMatch: { fontFamily: fontFamilies.secondaryRegular, color: colorPalette.eggPlant },
});
