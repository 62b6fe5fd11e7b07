/*
 * Draws the top of a question's page: its author, text, tags and the row for liking, commenting
 * and sharing, followed by an invitation where one fits. Presses go out to navigation, to the
 * post's like or to the page through `onCommentClick`. The header keeps no state itself; the nudge
 * comes from the page, and a like made here can start it.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { mayTakePart } from '@/auth/socialGate';
import type { AppNavigation } from '@/core/navigation/screens';
import type { FeedPost, RecommendedRestaurant } from '@/core/store/socialTypes';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { getSmartBold } from '@/core/text/smartBold';
import { onMerchantOrTagPressFromFeed } from '@/core/util/mentionPress';
import { FeedHeader } from '@/feed/cards/FeedHeader';
import { SocialState } from '@/feed/cards/SocialState';
import { TagRow } from '@/feed/cards/TagRow';
import { ShareZeroState } from '@/feed/ShareZeroState';
import { toggleLike } from '@/feed/toggleLike';
import { useShareFromPage } from '@/feed/useShareFromPage';
import { navigateToRestaurantDetails } from '@/listings/navigateToRestaurantDetails';

import { openCommentAuthor } from '../comments/openFromComment';
import { NudgedBlock } from '../page/NudgedBlock';
import { openLikers } from '../page/openLikers';
import { authorProps, type FollowNudge } from '../page/useFollowNudge';
import { reportQuestionLike, reportQuestionTag } from './questionEvents';

interface Props {
  post: FeedPost;
  /** The viewer asked. */
  isSelf: boolean;
  isUnanswered: boolean;
  /**
   * Only used to name the restaurants in reports about likes; the rows themselves are drawn
   * elsewhere.
   */
  recommended: readonly RecommendedRestaurant[];
  nudge: FollowNudge;
  onCommentClick: () => void;
}

/** Who asks what, and what one can do about it. */
export function QuestionHeader({
  post,
  isSelf,
  isUnanswered,
  recommended,
  nudge,
  onCommentClick,
}: Props) {
  const navigation = useNavigation<AppNavigation>();
  // The same view is handed to the sharing hook and to `NudgedBlock`, so sharing works with the
  // author, text and actions but not with the invitations below them.
  const block = useRef<View>(null);
  const { share, sheet } = useShareFromPage(post, block, 'Question details');
  const { slug, user_data: author, total_comments: comments } = post;

  const onFollowClick = () => {
    // Comes before anything is changed or sent, so whoever may not take part neither likes nor
    // takes a like back.
    if (!mayTakePart(navigation)) return;
    void toggleLike(slug, {
      endpoint: 'FEED_QUESTIONS',
      // Both callbacks get the post as it was before the press, which the report needs to work out
      // the new count. Only a like starts the nudge.
      onLiked(before) {
        reportQuestionLike(before, true, recommended);
        nudge.start();
      },
      onUnliked: (before) => reportQuestionLike(before, false, recommended),
    });
  };
  const onTagClick = (tag: string) => {
    navigation.navigate('FeedSearch', { tagData: tag });
    reportQuestionTag(post, tag);
  };

  // The two invitations never show together: the first needs a comment, while `isUnanswered` rules
  // comments out. A question with restaurants but no comments shows neither. In the second, the
  // asker's press shares the question and anyone else's leads to the answer field.
  return (
    <>
      <NudgedBlock view={block} isNudging={nudge.isOn}>
        <FeedHeader
          {...authorProps(post, nudge)}
          onOpenProfile={() => author && openCommentAuthor(navigation, author)}
        />
        <Text style={styles.question}>
          {getSmartBold(post, {
            onBoldPress: (name) =>
              onMerchantOrTagPressFromFeed(navigation, post, name, navigateToRestaurantDetails),
          })}
        </Text>
        <TagRow tags={post.tag_names} onPress={onTagClick} />
        <SocialState
          item={post}
          onFollow={onFollowClick}
          onComment={onCommentClick}
          onShare={share}
          onLikedUserPress={() => openLikers(navigation, post)}
        />
      </NudgedBlock>
      {comments > 0 && <ShareZeroState type="RECOMMENDATION" tooltip isSelf={isSelf} />}
      {isUnanswered && (
        <>
          <View style={styles.strip} />
          <ShareZeroState
            type="RECOMMENDATION"
            isCTA
            isSelf={isSelf}
            mentionCTA={!isSelf}
            onPress={isSelf ? share : onCommentClick}
          />
        </>
      )}
      {sheet}
    </>
  );
}

const styles = StyleSheet.create({
  question: { marginTop: fontRatio(14), marginBottom: fontRatio(10) },
  strip: { height: fontRatio(8), backgroundColor: colorPalette.antiWhite },
});
