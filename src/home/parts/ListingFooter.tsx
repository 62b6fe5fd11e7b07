/*
 * Chooses what stands below the last restaurant from three flags, checked in the order failure,
 * more pages, empty list. A list that is complete and has rows gets only blank space.
 */
import { StyleSheet, View } from 'react-native';

import { strings } from '@/core/tables/strings';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { emptyListTexts } from '@/listings/emptyListTexts';
import type { ZeroStateMessage } from '@/listings/merchantTypes';
import { ZeroState } from '@/ui/frame/ZeroState';
import { RestaurentItem } from '@/ui/skeletons/RestaurentItem';

interface Props {
  isEmpty: boolean;
  hasMore: boolean;
  failed: boolean;
  whyEmpty?: ZeroStateMessage;
  retry: () => void;
}

/** More to come, nothing found, or a way on from a failure. */
export function ListingFooter({ isEmpty, hasMore, failed, whyEmpty, retry }: Props) {
  // Checked first, because a failed list may still have more pages, and skeletons would then hide
  // the retry button. With rows above, the later style wins and lowers the height from 50 to 38
  // percent.
  if (failed) {
    return (
      <ZeroState
        title={strings.lblSomethingWent}
        subtitle=""
        actionLabel={strings.lblRefresh}
        onAction={retry}
        containerStyle={[styles.failed, !isEmpty && styles.low]}
      />
    );
  }
  // An empty list gets eight placeholders, one with rows above only two.
  if (hasMore) return <Skeletons count={isEmpty ? 8 : 2} />;
  return isEmpty ? <ZeroState {...emptyListTexts(whyEmpty)} /> : <View style={styles.end} />;
}

const Skeletons = ({ count }: { count: number }) =>
  Array.from({ length: count }, (_, index) => (
    <View key={index} style={styles.skeleton}>
      <RestaurentItem />
    </View>
  ));

const styles = StyleSheet.create({
  // The button stays above the tab bar.
  failed: { height: percentOfHeight(50), paddingBottom: percentOfHeight(3) },
  low: { height: percentOfHeight(38) },
  skeleton: { paddingHorizontal: percentOfWidth(5), paddingVertical: percentOfHeight(1) },
  end: { height: percentOfHeight(10) },
});
