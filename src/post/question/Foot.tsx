/*
 * Decides what stands below the rows of a question's list: nothing, a failure with a button to
 * load again, or the usual foot with skeletons and a text for an empty list. The order of the
 * checks matters. An unanswered question is dealt with first, so that suggestions that failed or
 * ran out leave neither an error nor an empty text under the header's invitation.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { NoDataFound } from '@/ui/frame/NoDataFound';
import { ListFoot } from '@/ui/loader/ListFoot';
import { PeopleSearchItemSkelton } from '@/ui/skeletons/PeopleSearchItemSkelton';
import { ResultSkeleton } from '@/ui/skeletons/ResultSkeleton';

import type { QuestionTab } from './TabBar';

/** As large as the restaurant that takes its place. */
const RESTAURANT = (
  <ResultSkeleton side={percentOfWidth(25)} corner={percentOfWidth(3)} gap={percentOfWidth(4)} />
);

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
  if (list.failed) {
    return (
      <View style={styles.failed}>
        <Text style={textStyles.label}>{strings.lblSomethingWent}</Text>
        <PrimaryButton
          width={percentOfWidth(40)}
          label={strings.lblRefresh.toUpperCase()}
          onPress={list.loadNext}
        />
      </View>
    );
  }
  // An unanswered question gets here only while suggestions may still come. Its tab is then
  // 'recommendations', so it shows the skeletons of restaurants and not those of comments.
  return (
    <ListFoot
      list={list}
      skeleton={tab === 'comments' ? <PeopleSearchItemSkelton /> : RESTAURANT}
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

const styles = StyleSheet.create({
  failed: { alignItems: 'center', gap: fontRatio(14), paddingVertical: fontRatio(24) },
});
