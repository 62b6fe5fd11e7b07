import { Platform, StyleSheet, Text, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { canNameTag } from '@/core/text/markup';
import { LineLoader } from '@/ui/skeletons/LineLoader';

import { SuggestionHint, SuggestionRows, suggestionStyles } from './SuggestionRows';
import type { MentionSuggestion } from './types';
import { useRestaurantSearch, useTagSearch } from './useRestaurantSearch';
import { useThrottledKeyword } from './useThrottledKeyword';

/** What each sign looks for. */
export const triggerTypes = { '@': 'restaurants', '#': 'tags' } as const;

interface Props {
  /** What was typed after the sign. */
  keyword: string;
  type: (typeof triggerTypes)[keyof typeof triggerTypes];
  onSuggestionPress: (suggestion: MentionSuggestion) => void;
}

const ROW_HEIGHT = fontRatio(24);
const PEEK = fontRatio(12);

/** Restaurants or tags for the mention that is being typed in a post. */
export function SuggestionsList({ keyword, type, onSuggestionPress }: Props) {
  const rested = useThrottledKeyword(keyword);
  if (!keyword || !rested) {
    return (
      <View style={[suggestionStyles.box, styles.list]}>
        <SuggestionHint height={ROW_HEIGHT}>
          <Text style={suggestionStyles.hintText}>
            {type === 'tags' ? strings.lblStartTypingSeeTags : strings.lblStartTypingSee}
          </Text>
        </SuggestionHint>
      </View>
    );
  }
  const List = type === 'tags' ? Tags : Restaurants;
  return <List query={rested} onPick={onSuggestionPress} />;
}

interface ListProps {
  query: string;
  onPick: (suggestion: MentionSuggestion) => void;
}

function Restaurants({ query, onPick }: ListProps) {
  const { data, isLoading, hasNextPage, loadNext } = useRestaurantSearch({ query });
  // A place that the platform doesn't know yet comes with the next page.
  if (!isLoading && data.length === 0 && !hasNextPage) return null;
  return (
    <View style={[suggestionStyles.box, styles.list]}>
      <LineLoader isLoading={isLoading} />
      <SuggestionRows
        rows={data}
        onPick={onPick}
        rowHeight={ROW_HEIGHT}
        peek={PEEK}
        more={hasNextPage ? { label: 'LOAD MORE', onPress: () => void loadNext() } : null}
      />
    </View>
  );
}

function Tags({ query, onPick }: ListProps) {
  const { data, isLoading } = useTagSearch({ query });
  const isNew = canNameTag(query) && data.every(({ name }) => name !== query);
  const add = () => onPick({ id: query, name: query });
  // What can't become a tag stays in the text as it was typed.
  if (!isLoading && data.length === 0 && !isNew) return null;
  return (
    <View style={[suggestionStyles.box, styles.list]}>
      <LineLoader isLoading={isLoading} />
      <SuggestionRows
        rows={data}
        onPick={onPick}
        rowHeight={ROW_HEIGHT}
        shownAtOnce={isNew ? 4 : 3}
        peek={PEEK}
        more={isNew ? { label: `Add ${query} as tag`, onPress: add } : null}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: {
    marginTop: fontRatio(5),
    // Android scrolls nothing that stands outside the view around it.
    ...(Platform.OS !== 'android' && { position: 'absolute', top: '100%', left: 0, right: 0 }),
  },
});
