/*
 * Draws the suggestions for a mention as a short scrolling list of equally high rows, with an
 * optional action as the last row. The height is worked out from the number of rows, not measured,
 * so the list shrinks with few results and stops growing at a limit. The one-line hint and the
 * shared box style let callers show a message in the same frame when there are no rows.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { useRoom } from '@/core/tables/room';
import { textStyles } from '@/core/tables/textStyles';
import { Press } from '@/ui/buttons/Press';

import type { MentionSuggestion } from './types';

interface Props {
  rows: readonly MentionSuggestion[];
  onPick: (row: MentionSuggestion) => void;
  /**
   * Both the height of each row and the unit for the height of the list, so a row can't grow with
   * its content.
   */
  rowHeight: number;
  /** Only one on a turned phone, whose keyboard leaves no room for more. */
  shownAtOnce?: number;
  /** How much of the next row tells that there are more. */
  peek?: number;
  /** Follows the rows. */
  more?: { label: string; onPress: () => void } | null;
}

/** What somebody who types a mention can choose from: a few rows, and the others by scrolling. */
export function SuggestionRows({
  rows,
  onPick,
  rowHeight,
  shownAtOnce = 3,
  peek = 0,
  more,
}: Props) {
  const { isTurned } = useRoom();
  // The extra action takes up a row like the others and counts towards the limit.
  const count = rows.length + (more ? 1 : 0);
  const limit = isTurned ? 1 : shownAtOnce;
  const isLong = count > limit;
  // With a `rowHeight` of 24, a `peek` of 12 and a limit of 3, five rows and an action give 3 * 24
  // + 12 = 84, and the list scrolls. Two rows alone give 48 and stay put. Taps have to persist, or
  // the first one would only close the keyboard instead of picking a row.
  return (
    <ScrollView
      style={{ height: Math.min(count, limit) * rowHeight + (isLong ? peek : 0) }}
      scrollEnabled={isLong}
      keyboardShouldPersistTaps="always"
      nestedScrollEnabled
    >
      {rows.map((row, index) => (
        <Row key={row.id} height={rowHeight} isFirst={index === 0} onPress={() => onPick(row)}>
          <Text style={styles.name} numberOfLines={1}>
            {row.name}
          </Text>
          {!!row.location && (
            <Text style={styles.location} numberOfLines={1}>
              {row.location}
            </Text>
          )}
        </Row>
      ))}
      {more && (
        <Row height={rowHeight} isFirst={rows.length === 0} onPress={more.onPress}>
          <Text style={textStyles.link} numberOfLines={1}>
            {more.label}
          </Text>
        </Row>
      )}
    </ScrollView>
  );
}

interface RowProps {
  height: number;
  /**
   * The first row, which is the action when there are no suggestions, shows no line above it.
   */
  isFirst: boolean;
  onPress: () => void;
  children: ReactNode;
}

/**
 * The wrapper around `onPress` keeps the press event from reaching handlers that expect no
 * argument.
 */
const Row = ({ height, isFirst, onPress, children }: RowProps) => (
  <Press
    onPress={() => onPress()}
    style={({ pressed }) => [styles.row, { height }, isFirst && styles.first, pressed && styles.on]}
  >
    {children}
  </Press>
);

/** One line in place of the rows: what to do, or that something is on its way. */
export const SuggestionHint = ({ height, children }: { height: number; children: ReactNode }) => (
  <View style={[styles.hint, { height }]}>{children}</View>
);

export const suggestionStyles = StyleSheet.create({
  box: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colorPalette.newLightGrey,
    borderRadius: fontRatio(4),
    backgroundColor: colorPalette.pureWhite,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.12)',
  },
  hintText: { ...textStyles.body, color: colorPalette.slate },
});

/**
 * `first` makes the border transparent instead of removing it, so that all rows keep the same
 * inner height. The `minWidth` of `name` stops a long location from squeezing it below half of the
 * row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: fontRatio(12),
    paddingHorizontal: fontRatio(10),
    borderTopWidth: 1,
    borderTopColor: colorPalette.newLightGrey,
  },
  first: { borderTopColor: 'transparent' },
  on: { backgroundColor: colorPalette.accent },
  name: { ...textStyles.strongBody, flexShrink: 1, minWidth: '50%' },
  location: { ...textStyles.detail, flexShrink: 1, textAlign: 'right' },
  hint: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(8),
    paddingHorizontal: fontRatio(10),
  },
});
