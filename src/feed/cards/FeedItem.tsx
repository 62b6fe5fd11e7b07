/*
 * Turns a question into a post card by filling in its text, its recommended restaurants and what
 * presses do. Opening from the card and from "see all" share one handler, which reports the click
 * and then navigates. The shared card does the layout.
 */
import { useNavigation } from '@react-navigation/native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { AppNavigation } from '@/core/navigation/screens';
import { viewer } from '@/core/session/viewer';
import { fontRatio } from '@/core/tables/fontRatio';
import { getSmartBold } from '@/core/text/smartBold';
import { memo } from '@/platform/memo';

import { postEventProperties } from '../events/postEventProperties';
import { postSourceOf } from '../postActions';
import type { PostCardProps } from '../types';
import { MoreLessText } from './MoreLessText';
import { openFromCard } from './openFromCard';
import { PostCard } from './PostCard';
import { RecommendedList } from './RecommendedList';

/**
 * Gathers what the report says about the question. Tags and restaurant names are joined to one
 * string each, and missing merchants give an empty one. The user's id is added only if somebody is
 * signed in; the key is otherwise absent, not empty. Note that it is the id of the viewer, not of
 * the question's author.
 */
function reportClick({ post, index }: PostCardProps): void {
  const user = viewer();
  void combinedEvents('question_card_clicked', {
    Social_feed_type: 'Social feed',
    Social_card_position: index,
    Question_ID: post.id,
    Question_title: post.title,
    Question_tags: post.tag_names.join(', '),
    Comment_count: post.total_comments,
    Recommended_restaurants: (post.merchants ?? []).map(({ name }) => name).join(', '),
    Recommendation_count: post.total_recommendations,
    Follower_count: post.total_follows,
    Follow_status: post.followed_by_user,
    ...(user && { Question_user_ID: user.id }),
  });
}

/** A question, with the restaurants that others recommend. */
export const FeedItem = memo(function FeedItem(props: PostCardProps) {
  const { post, host, actions } = props;
  const navigation = useNavigation<AppNavigation>();

  const onPressFeedQuestion = () => {
    reportClick(props);
    openFromCard(navigation, props);
  };
  // On a profile a tag press is reported but doesn't leave the page; elsewhere it also opens the
  // search with that tag.
  const onTagClick = (tag: string) => {
    if (!host.isFromProfile) navigation.navigate('FeedSearch', { tagData: tag });
    void combinedEvents('post_tag_clicked', {
      ...postEventProperties(post, 'questionTagPressed'),
      Post_source: postSourceOf(host),
      Tag: tag,
    });
  };

  // The restaurants' part is left out when there are none. "See all" does nothing on a rejected
  // question, so no click is reported from there either. The text is keyed by the post's id, so
  // that a card reused for another post starts with fresh text state.
  return (
    <PostCard
      {...props}
      type="Recco"
      onOpen={onPressFeedQuestion}
      onTagPress={onTagClick}
      text={
        <MoreLessText key={post.id} numberOfLines={4} stored={post.body}>
          {getSmartBold(post, {
            fontSize: fontRatio(12),
            // Passes the post along with the pressed name, as the name alone doesn't tell which
            // post it stood in.
            onBoldPress: (name) => actions.pressName(post, name),
          })}
        </MoreLessText>
      }
      restaurants={
        post.merchants &&
        post.merchants.length > 0 && (
          <RecommendedList
            post={post}
            merchants={post.merchants}
            actions={actions}
            onSeeAllPress={() => post.status !== 'rejected' && onPressFeedQuestion()}
          />
        )
      }
    />
  );
});
