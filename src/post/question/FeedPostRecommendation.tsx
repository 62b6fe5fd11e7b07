/*
 * Shows one question as a page: a header, a single long list that holds either the recommended
 * restaurants or the comments, and a field for answers. The exported component looks the post up
 * by its slug and draws nothing without one, so `Question` can rely on having it. Restaurants and
 * comments are loaded by separate hooks and meet in two callbacks: news about an answer updates
 * the restaurants, and the removal of a vote may renew the comments. The tab in view is worked out
 * on each render from the post's counts, the answers under way and the person's choice.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { AppNavigation } from '@/core/navigation/screens';
import { useEndReached } from '@/core/paging/useEndReached';
import { useIsViewer, viewer } from '@/core/session/viewer';
import type { FeedPost } from '@/core/store/socialTypes';
import { strings } from '@/core/tables/strings';
import { RemoveUpvote } from '@/feed/cards/RemoveUpvote';
import { viewabilityConfig } from '@/feed/events/viewabilityConfig';
import { fetchPost } from '@/feed/fetchPost';
import { usePost } from '@/feed/postRecords';
import { hasOnlyOwnVote } from '@/feed/voteRules';
import { LongList } from '@/platform/longList/LongList';
import type { LongListControls } from '@/platform/longList/types';
import { useEver } from '@/ui/frame/useEver';
import { useReturn } from '@/ui/frame/useReturn';
import { TABS_HEIGHT } from '@/ui/widgets/Tabs';

import { AddComment } from '../comments/AddComment';
import { DeleteCommentModel } from '../comments/DeleteCommentModel';
import { FeedComment } from '../comments/FeedComment';
import { useCommentsFromFeed } from '../comments/useCommentsFromFeed';
import { useShowWritten } from '../comments/useShowWritten';
import { CornerButton, PostFrame } from '../page/PostFrame';
import { reportFoundPost } from '../page/reportFoundPost';
import { useFollowNudge } from '../page/useFollowNudge';
import type { PostPageProps } from '../types';
import { DeleteQuestionModel } from './DeleteQuestionModel';
import { Foot } from './Foot';
import { reportShownRows } from './questionEvents';
import { QuestionHeader } from './QuestionHeader';
import { RecommendationRestaurantItem } from './RecommendationRestaurantItem';
import { isRestaurant, keyOfRow, type QuestionRow } from './recommendationRows';
import { hasBoth, TabBar, type QuestionTab } from './TabBar';
import { useRecommendations } from './useRecommendations';
import { useRestaurantPresses } from './useRestaurantPresses';

/** Who has read further than the first page keeps their place. */
const FIRST_PAGE = 10;

/** A question shows what it has, and lets people choose once it has both. Suggestions stand below a new one. */
const tabOf = (post: FeedPost, chosen: QuestionTab, isAnswering: boolean): QuestionTab => {
  // The choice counts only while both counts are above 0. With 3 comments and no restaurants,
  // 'comments' shows whatever was chosen. With neither, an answer under way brings up 'comments',
  // and otherwise the restaurants show.
  if (hasBoth(post)) return chosen;
  return post.total_comments > 0 || isAnswering ? 'comments' : 'recommendations';
};

export default function FeedPostRecommendation(props: PostPageProps) {
  const post = usePost(props.slug);
  return post ? <Question {...props} post={post} /> : null;
}

/** A question: the restaurants that answers recommend, with their votes, and the answers themselves. */
function Question({ slug, post, params, position, isVisible }: PostPageProps & { post: FeedPost }) {
  const navigation = useNavigation<AppNavigation>();
  const isSelf = useIsViewer(post.user_data?.id);
  // `params` set the starting tab and the focus only at position 0. A page at another position
  // ignores both wishes.
  const isPressed = position === 0;
  const list = useRef<LongListControls>(null);
  const [isDeleting, setIsDeleting] = useState(false);
  const [chosen, setChosen] = useState<QuestionTab>(
    isPressed && params.isSelectComment ? 'comments' : 'recommendations',
  );

  const nudge = useFollowNudge(slug, 'Recco detail');
  const recommendations = useRecommendations(slug);
  const thread = useCommentsFromFeed({
    slug,
    type: 'question',
    shouldFocus: isPressed && params.shouldFocus,
    /** What is recommended follows the answers. */
    onNews(news, answer) {
      // A new answer can only add restaurants, so adding those it names is enough. An edit or
      // deletion can also take some away, which only the backend's list tells. A like changes
      // neither the restaurants nor the number of answers, so the post isn't fetched again for it.
      if (news === 'created' || news === 'edited') recommendations.addNamed(answer);
      if (news === 'edited' || news === 'deleted') void recommendations.list.refresh();
      if (news !== 'liked') void fetchPost(slug);
      if (news !== 'deleted') nudge.start();
    },
  });
  const isAnswering = thread.writing.underWay.length > 0;
  // An answer that is still being sent already ends this state, so the invitation to answer goes
  // before the backend has replied.
  const isUnanswered = !post.total_comments && !post.total_recommendations && !isAnswering;
  const tab = tabOf(post, chosen, isAnswering);
  // `before` is the restaurant as it was before the vote: 0 means that a vote has just been given,
  // anything else that one was taken back. Comments are renewed only if that was the last vote.
  const restaurants = useRestaurantPresses(post, recommendations.vote, (before) => {
    if (before.user_has_upvoted === 0) nudge.start();
    // The answer that named it doesn't any more.
    else if (hasOnlyOwnVote(before)) void thread.comments.refresh();
  });
  // Rows, paging and foot all follow this one choice, so they can't disagree about the tab. As
  // both kinds of row share a list, restaurants get a prefix in their key: restaurant 5 and
  // comment 5 stay apart.
  const shown = tab === 'comments' ? thread.comments : recommendations.list;
  const onEndReached = useEndReached(shown);

  useShowWritten(thread, list, { hasComments: tab === 'comments', inset: TABS_HEIGHT });
  // The nudge shows in the header, which may be scrolled out of view. Depending on `isOn` alone,
  // this doesn't pull the list up again on other renders.
  useEffect(() => {
    if (nudge.isOn) list.current?.scrollToTop();
  }, [nudge.isOn]);
  // With row 9 on top both lists are refreshed, with row 10 neither. While the list isn't mounted
  // or has no row there, 0 is assumed and the refresh goes ahead.
  useReturn(isVisible, () => {
    if ((list.current?.rowAt(0) ?? 0) >= FIRST_PAGE) return;
    void recommendations.list.refresh();
    void thread.comments.refresh();
  });
  // As an effect event it reads the latest post without being a dependency, so a changed count
  // doesn't report the opening again. Nothing is reported without a viewer.
  const reportOpened = useEffectEvent(() => {
    if (viewer()) reportFoundPost(post, params, position);
  });
  // The neighbours of the page in view are there, too.
  const wasSeen = useEver(isVisible);
  useEffect(() => {
    if (wasSeen) reportOpened();
  }, [wasSeen]);

  // A first row that is nearer to the top than the tabs are high has slid under them, and the jump
  // puts it right below. Otherwise the header is still in view and the position stays. An unknown
  // distance counts as exactly the height of the tabs, so nothing jumps.
  const selectTab = (next: QuestionTab) => {
    // Who has scrolled on sees the new list from its beginning, too.
    if ((list.current?.distanceTo(0) ?? TABS_HEIGHT) < TABS_HEIGHT)
      list.current?.jumpToRow(0, TABS_HEIGHT);
    setChosen(next);
  };
  // The choice only shows if the question has both kinds, but the field gets the focus in any
  // case.
  const onCommentClick = () => {
    setChosen('comments');
    thread.writing.focus();
  };

  return (
    <>
      <PostFrame
        corner={
          isSelf && (
            <CornerButton
              label="Delete question"
              icon="deletePostProfile"
              onPress={() => setIsDeleting(true)}
            />
          )
        }
        composer={
          <AddComment
            shouldShowTokensBanner
            writing={thread.writing}
            placeholder={
              tab === 'comments'
                ? strings.lblAddCommentPlaceholder
                : strings.lblAddRecommendationPlaceholder
            }
          />
        }
      >
        <LongList<QuestionRow>
          ref={list}
          data={shown.items}
          keyExtractor={(row) => (isRestaurant(row) ? `restaurant ${keyOfRow(row)}` : `${row.id}`)}
          getItemType={(row) => (isRestaurant(row) ? 'restaurant' : 'comment')}
          above={
            <QuestionHeader
              post={post}
              isSelf={isSelf}
              isUnanswered={isUnanswered}
              recommended={recommendations.list.items}
              nudge={nudge}
              onCommentClick={onCommentClick}
            />
          }
          pinned={hasBoth(post) && <TabBar post={post} selected={tab} onSelect={selectTab} />}
          renderItem={({ item, index }) =>
            isRestaurant(item) ? (
              <RecommendationRestaurantItem
                item={item}
                index={index}
                showInfo={restaurants.open}
                isVisibleVoteView={!recommendations.areSuggestions}
                onVotePress={restaurants.pressVote}
              />
            ) : (
              <FeedComment comment={item} index={index} actions={thread.actions} />
            )
          }
          below={<Foot list={shown} tab={tab} isUnanswered={isUnanswered} />}
          onEndReached={onEndReached}
          onEndReachedThreshold={2}
          onShown={isVisible ? (rows) => reportShownRows(rows, post, navigation) : undefined}
          shownWhen={viewabilityConfig}
        />
      </PostFrame>
      <DeleteCommentModel {...thread.deletion} />
      <RemoveUpvote {...restaurants.removal} />
      <DeleteQuestionModel
        isShowModal={isDeleting}
        slug={slug}
        navigation={navigation}
        onRequestClose={() => setIsDeleting(false)}
      />
    </>
  );
}
