/*
 * Offers restaurants for the mention that is being typed. The keyword first has to rest, then it
 * is searched, and the outcome picks what is drawn: a hint while nothing is typed, a loader while
 * the keyword rests or the search runs, then the rows, or nothing at all when no restaurant
 * matches.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import {
  SuggestionHint,
  SuggestionRows,
  suggestionStyles,
} from '@/compose/mentions/SuggestionRows';
import type { MentionSuggestion } from '@/compose/mentions/types';
import { useCommentSearch } from '@/compose/mentions/useRestaurantSearch';
import { useThrottledKeyword } from '@/compose/mentions/useThrottledKeyword';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { percentOfWidth } from '@/core/tables/windowShare';

interface Props {
  keyword: string;
  onPick: (restaurant: MentionSuggestion) => void;
}

const ROW_HEIGHT = fontRatio(37);
const HINT_HEIGHT = fontRatio(36);
/** People finish a word before the platform searches. */
const REST_MS = 1500;

/** Restaurants for the mention that is being typed in a comment. */
export function CommentSuggestions({ keyword, onPick }: Props) {
  const rested = useThrottledKeyword(keyword, REST_MS);
  const { data, isSearching, hasNextPage, loadNext } = useCommentSearch(rested || null);

  if (!keyword) {
    return (
      <View style={[suggestionStyles.box, styles.box]}>
        <SuggestionHint height={HINT_HEIGHT}>
          <Text style={suggestionStyles.hintText}>{strings.lblStartTypingSee}</Text>
        </SuggestionHint>
      </View>
    );
  }
  // Until the new keyword has rested, the search still runs on the earlier one: with `dos` rested
  // and `dosa` typed, the rows for `dos` would be offered for `dosa`.
  if (keyword !== rested || isSearching) {
    return (
      <View style={[suggestionStyles.box, styles.box]}>
        <SuggestionHint height={HINT_HEIGHT}>
          <Image source={imageRegistry.morsle_loader_cropped} style={styles.loader} />
          <Text style={suggestionStyles.hintText}>{strings.lblLoadingRestaurants}</Text>
        </SuggestionHint>
      </View>
    );
  }
  // An empty result with a further page still gets the box, because its button can load more.
  if (data.length === 0 && !hasNextPage) return null;
  return (
    <View style={[suggestionStyles.box, styles.box]}>
      <SuggestionRows
        rows={data}
        onPick={onPick}
        rowHeight={ROW_HEIGHT}
        more={hasNextPage ? { label: strings.lblLoadMore, onPress: () => void loadNext() } : null}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignSelf: 'center', width: percentOfWidth(90), marginBottom: fontRatio(6) },
  loader: { width: fontRatio(20), height: fontRatio(20) },
});
