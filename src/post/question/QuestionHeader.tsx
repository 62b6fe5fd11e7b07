import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { mayTakePart } from '@/auth/socialGate';
import type { AppNavigation } from '@/core/navigation/screens';
import type { FeedPost, RecommendedRestaurant } from '@/core/store/socialTypes';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { getSmartBold } from '@/core/text/smartBold';
import { onMerchantOrTagPressFromFeed } from '@/core/util/mentionPress';
import { FeedHeader } from '@/feed/cards/FeedHeader';
import { SocialState } from '@/feed/cards/SocialState';
import { TagRow } from '@/feed/cards/TagRow';
import { reportShareOfPage } from '@/feed/events/reportShare';
import { rememberShare } from '@/feed/shareNudge';
import { ShareZeroState } from '@/feed/ShareZeroState';
import { toggleLike } from '@/feed/toggleLike';
import { navigateToRestaurantDetails } from '@/listings/navigateToRestaurantDetails';
import { FeedShare } from '@/sharing/FeedShare';
import { postShareText } from '@/sharing/postShareText';

import { reportQuestionLike, reportQuestionTag } from './questionEvents';
import { openCommentAuthor } from '../comments/openFromComment';
import { NudgedBlock } from '../page/NudgedBlock';
import { openLikers } from '../page/openLikers';
import { authorProps, type FollowNudge } from '../page/useFollowNudge';

interface Props {
  post: FeedPost;
  /** The viewer asked. */
  isSelf: boolean;
  recommended: readonly RecommendedRestaurant[];
  nudge: FollowNudge;
  onCommentClick: () => void;
}

/** Who asks what, and what one can do about it. */
export function QuestionHeader({ post, isSelf, recommended, nudge, onCommentClick }: Props) {
  const navigation = useNavigation<AppNavigation>();
  const block = useRef<View>(null);
  const [message, setMessage] = useState('');
  const { slug, user_data: author, total_comments: comments, total_recommendations } = post;

  const onFollowClick = () => {
    if (!mayTakePart(navigation)) return;
    void toggleLike(slug, {
      endpoint: 'FEED_QUESTIONS',
      onLiked(before) {
        reportQuestionLike(before, true, recommended);
        nudge.start();
      },
      onUnliked: (before) => reportQuestionLike(before, false, recommended),
    });
  };
  const onShareClick = () => {
    void rememberShare();
    setMessage(postShareText(post));
    reportShareOfPage(post, 'Question details');
  };
  const onTagClick = (tag: string) => {
    navigation.navigate('FeedSearch', { tagData: tag });
    reportQuestionTag(post, tag);
  };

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
          onShare={onShareClick}
          onLikedUserPress={() => openLikers(navigation, post)}
        />
      </NudgedBlock>
      {comments > 0 && <ShareZeroState type="RECOMMENDATION" tooltip isSelf={isSelf} />}
      {comments === 0 && !total_recommendations && (
        <>
          <View style={styles.strip} />
          <ShareZeroState
            type="RECOMMENDATION"
            isCTA
            isSelf={isSelf}
            mentionCTA={!isSelf}
            onPress={isSelf ? onShareClick : onCommentClick}
          />
        </>
      )}
      <FeedShare
        isShowModal={message !== ''}
        message={message}
        headerTitle={strings.LBLSHAREPOST}
        feedRef={block}
        feedData={post}
        onRequestClose={() => setMessage('')}
      />
    </>
  );
}

const styles = StyleSheet.create({
  question: { marginTop: fontRatio(14), marginBottom: fontRatio(10) },
  strip: { height: fontRatio(8), backgroundColor: colorPalette.antiWhite },
});
