/*
 * Labels the two tabs of a question with their counts and tells when there are tabs at all; the
 * selection itself belongs to the page.
 */
import type { FeedPost } from '@/core/store/socialTypes';
import { strings } from '@/core/tables/strings';
import { Tabs } from '@/ui/widgets/Tabs';

export type QuestionTab = 'recommendations' | 'comments';

interface Props {
  post: FeedPost;
  selected: QuestionTab;
  onSelect: (tab: QuestionTab) => void;
}

/**
 * Only 1 takes the singular: 1 gives '1 recommendation', while 0 and 12 take the plural.
 */
const counted = (count: number, one: string, many: string): string =>
  `${count} ${(count === 1 ? one : many).toLowerCase()}`;

/** There is something to choose once the question has both. */
export const hasBoth = ({
  total_comments: comments,
  total_recommendations: restaurants,
}: FeedPost) => comments > 0 && (restaurants ?? 0) > 0;

/** Switches between what is recommended and what is said. */
export function TabBar({ post, selected, onSelect }: Props) {
  // The count of restaurants may be missing and then reads as 0, in line with `hasBoth`, which
  // shows no tabs in that case.
  const { total_recommendations: restaurants = 0, total_comments: comments } = post;
  return (
    <Tabs
      tabs={[
        {
          tab: 'recommendations',
          label: counted(restaurants, strings.lblRecommendation, strings.lblRecommendations),
        },
        { tab: 'comments', label: counted(comments, strings.lblComment, strings.lblComments) },
      ]}
      selected={selected}
      onSelect={onSelect}
    />
  );
}
