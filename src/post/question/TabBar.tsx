import { StyleSheet, Text, View } from 'react-native';

import type { FeedPost } from '@/core/store/socialTypes';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';

export type QuestionTab = 'recommendations' | 'comments';

interface Props {
  post: FeedPost;
  selected: QuestionTab;
  onSelect: (tab: QuestionTab) => void;
}

const counted = (count: number, one: string, many: string): string =>
  `${count} ${(count === 1 ? one : many).toLowerCase()}`;

/** There is something to choose once the question has both. */
export const hasBoth = ({
  total_comments: comments,
  total_recommendations: restaurants,
}: FeedPost) => comments > 0 && (restaurants ?? 0) > 0;

const PADDING = fontRatio(8);
const TAB = Math.max(44, fontRatio(40));
export const TAB_BAR = TAB + 2 * PADDING;

/** Switches between what is recommended and what is said. */
export function TabBar({ post, selected, onSelect }: Props) {
  const { total_recommendations: restaurants = 0, total_comments: comments } = post;
  const tabs = [
    {
      tab: 'recommendations',
      label: counted(restaurants, strings.lblRecommendation, strings.lblRecommendations),
    },
    { tab: 'comments', label: counted(comments, strings.lblComment, strings.lblComments) },
  ] as const;
  return (
    <View accessibilityRole="tablist" style={styles.row}>
      {tabs.map(({ tab, label }) => (
        <Press
          key={tab}
          accessibilityRole="tab"
          aria-selected={tab === selected}
          onPress={() => onSelect(tab)}
          style={[styles.tab, tab === selected && styles.selected]}
        >
          <Text numberOfLines={1} style={[styles.label, tab === selected && styles.selectedLabel]}>
            {label}
          </Text>
        </Press>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    paddingVertical: PADDING,
    paddingHorizontal: percentOfWidth(5),
    backgroundColor: colorPalette.pureWhite,
  },
  tab: {
    flex: 1,
    height: TAB,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: fontRatio(6),
  },
  selected: { backgroundColor: colorPalette.eggPlant },
  label: { ...textStyles.label, color: colorPalette.slate },
  selectedLabel: { color: colorPalette.pureWhite },
});
