import type { ComponentProps } from 'react';

import { strings } from '@/core/tables/strings';
import { NoDataFound } from '@/ui/frame/NoDataFound';
import { ListFoot } from '@/ui/loader/ListFoot';
import { PeopleSearchItemSkelton } from '@/ui/skeletons/PeopleSearchItemSkelton';
import { RestaurentItem } from '@/ui/skeletons/RestaurentItem';

import type { QuestionTab } from './TabBar';

interface Props {
  list: ComponentProps<typeof ListFoot>['list'];
  tab: QuestionTab;
  /** Its header invites people to answer. */
  isUnanswered: boolean;
}

/** What follows the restaurants or comments of a question. */
export function Foot({ list, tab, isUnanswered }: Props) {
  // Nobody misses suggestions that don't come.
  if (isUnanswered && (list.failed || !list.hasNextPage)) return null;
  return (
    <ListFoot
      list={list}
      skeleton={tab === 'comments' ? <PeopleSearchItemSkelton /> : <RestaurentItem />}
      firstSkeletons={3}
      empty={
        tab === 'comments' ? (
          <NoDataFound subheading={strings.lblNoCommentSubText} />
        ) : (
          <NoDataFound
            heading={strings.lblNoRecommendationText}
            subheading={strings.lblNoRecommendationSubText}
          />
        )
      }
    />
  );
}
