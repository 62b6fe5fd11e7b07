import { useNavigation } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { AppNavigation } from '@/core/navigation/screens';
import { fontRatio } from '@/core/tables/fontRatio';

import { useWithoutRemoved } from '../postRecords';
import { HitRow } from './HitRow';
import type { FeedSearchHit } from './hits';
import { openHit } from './openHit';

interface Props {
  hits: readonly FeedSearchHit[];
  /** What they were searched for. */
  term: string;
  /** Follows the last one, or stands where there are none. */
  foot: ReactElement | null;
}

/** Nothing keeps the backend from sending one twice. */
const keyOf = (hit: FeedSearchHit, index: number): string =>
  `${index} ${hit.record_type === 'Post' ? hit.slug : hit.user_id}`;

/** Posts and people that a search has found. */
export function HitList({ hits, term, foot }: Props) {
  const navigation = useNavigation<AppNavigation>();
  const { bottom } = useSafeAreaInsets();
  const standing = useWithoutRemoved(hits);
  return (
    <FlatList
      data={standing}
      keyExtractor={keyOf}
      initialNumToRender={10}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      renderItem={({ item, index }) => (
        <HitRow
          hit={item}
          term={term}
          onPress={() => openHit(navigation, item, index, term.trim())}
        />
      )}
      ListFooterComponent={foot}
      contentContainerStyle={[styles.content, { paddingBottom: bottom }]}
    />
  );
}

const styles = StyleSheet.create({ content: { paddingTop: fontRatio(6) } });
