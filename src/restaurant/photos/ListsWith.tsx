/*
 * Fetches the names of the lists that hold a restaurant whenever its screen comes into focus, and
 * draws them in one row that folds and unfolds. The names and the fold are local state. With no
 * names nothing is drawn, not even the border.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import type { Id } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { Press } from '@/ui/buttons/Press';
import { DashBorder } from '@/ui/widgets/DashBorder';

import { fetchListsWith } from '../api';

/** The person's own lists with a restaurant. A press folds many names into one line. */
export function ListsWith({ restaurantId }: { restaurantId: Id }) {
  const [names, setNames] = useState<string[]>([]);
  const [isFolded, setIsFolded] = useState(false);
  const isFocused = useIsFocused();

  useEffect(() => {
    // Whoever comes back may have changed a list meanwhile.
    if (!isFocused) return;
    const request = new AbortController();
    // A reply without lists leaves the names that are there, while an empty list clears them and
    // the row goes.
    void fetchListsWith(restaurantId, request.signal).then((lists) => {
      if (lists && !request.signal.aborted) setNames(lists.map(({ body }) => body));
    });
    // Runs on leaving the screen, on another restaurant and on unmounting, so a late reply can't
    // overwrite newer names.
    return () => request.abort();
  }, [restaurantId, isFocused]);

  const [first, ...others] = names;
  if (!first) return null;
  // Three names A, B and C fold into "A, +2"; a single one stays as it is.
  const summary = others.length > 0 ? `${first}, +${others.length}` : first;
  return (
    <>
      <DashBorder />
      <Press
        hitSlop={8}
        aria-expanded={!isFolded}
        style={[styles.row, isFolded && styles.folded]}
        onPress={() => setIsFolded(!isFolded)}
      >
        <Text style={styles.title}>Added to list</Text>
        <Text numberOfLines={isFolded ? 1 : undefined} style={styles.names}>
          {isFolded ? summary : names.join('\n')}
        </Text>
      </Press>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: fontRatio(12) },
  folded: { alignItems: 'center' },
  title: { ...textStyles.label, flex: 1 },
  names: {
    ...textStyles.strongBody,
    flexShrink: 1,
    textAlign: 'right',
    color: colorPalette.slate,
  },
});
