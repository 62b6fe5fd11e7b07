import { isValidElement, type ComponentProps, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import type { PagedListControls } from '@/core/paging/usePagedList';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { LoadFailure } from '@/ui/frame/LoadFailure';
import { ZeroState } from '@/ui/frame/ZeroState';

interface Props {
  list: Pick<
    PagedListControls<unknown>,
    'items' | 'loading' | 'failed' | 'hasNextPage' | 'loadNext'
  >;
  /** Looks like a row that is still to come. */
  skeleton: ReactElement;
  /** How many of them fill the screen before the first rows are there. */
  firstSkeletons?: number;
  /** What is said of a list without any rows. */
  empty: ComponentProps<typeof ZeroState> | ReactElement;
  /** Much stands above the rows: the way on from a failure comes up to it. */
  isLow?: boolean;
}

/** The foot of a list that arrives page by page: more to come, a way on from a failure, or nothing. */
export function ListFoot({ list, skeleton, firstSkeletons = 5, empty, isLow = false }: Props) {
  const { items, loading, failed, hasNextPage, loadNext } = list;
  const isEmpty = items.length === 0;
  if (failed) {
    return (
      <LoadFailure
        onRetry={() => void loadNext()}
        containerStyle={[styles.failed, (isLow || !isEmpty) && styles.low]}
      />
    );
  }
  if (loading === 'first' || (hasNextPage && !isEmpty)) {
    return Array.from({ length: loading === 'first' ? firstSkeletons : 2 }, (_, index) => (
      <View key={index} style={styles.skeleton}>
        {skeleton}
      </View>
    ));
  }
  if (!isEmpty) return <View style={styles.end} />;
  return isValidElement(empty) ? empty : <ZeroState {...empty} />;
}

const styles = StyleSheet.create({
  // The button stays above the tab bar.
  failed: { height: percentOfHeight(50), paddingBottom: percentOfHeight(3) },
  low: { height: percentOfHeight(42) },
  skeleton: { paddingHorizontal: percentOfWidth(5), paddingVertical: percentOfHeight(1) },
  end: { height: percentOfHeight(3) },
});
