import { StackActions, useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { mayTakePart } from '@/auth/socialGate';
import { onPageViewLikedUsers } from '@/core/analytics/postEvents';
import type { AppNavigation } from '@/core/navigation/screens';
import { useAppSelector } from '@/core/store/hooks';
import type { FeedPost, RecommendedRestaurant } from '@/core/store/socialTypes';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { getSmartBold } from '@/core/text/smartBold';
import { onMerchantOrTagPressFromFeed } from '@/core/util/mentionPress';
import { FeedHeader } from '@/feed/cards/FeedHeader';
import { SocialState } from '@/feed/cards/SocialState';
import { TagRow } from '@/feed/cards/TagRow';
import { toggleLike } from '@/feed/likes';
import { rememberShare } from '@/feed/shareNudge';
import { ShareZeroState } from '@/feed/ShareZeroState';
import { navigateToRestaurantDetails } from '@/listings/restaurantPage';
import { FeedShare } from '@/sharing/FeedShare';
import { postShareText } from '@/sharing/postShareText';

import { reportQuestionLike, reportQuestionShare, reportQuestionTag } from './questionEvents';
import { openCommentAuthor } from '../comments/openFromComment';
import type { FollowNudge } from '../parts/useFollowNudge';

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
  const userProfile = useAppSelector(({ cartReducer }) => cartReducer.userProfile);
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
    reportQuestionShare(post);
  };
  const onTagClick = (tag: string) => {
    navigation.navigate('FeedSearch', { tagData: tag });
    reportQuestionTag(post, tag);
  };
  const onLikedUserPress = () => {
    // A second press of a burst.
    if (!navigation.isFocused()) return;
    navigation.dispatch(StackActions.push('UsersLike', { slug }));
    onPageViewLikedUsers({ userProfile, postData: post, source: 'Post details page' });
  };

  return (
    <>
      <View ref={block} collapsable={false} style={[styles.block, nudge.isOn && styles.lowered]}>
        {nudge.isOn && (
          <Image
            source={imageRegistry.followForMore}
            accessibilityLabel="Follow for more"
            contentFit="contain"
            style={styles.bubble}
          />
        )}
        <FeedHeader
          profile={post}
          profileID="Post page"
          followSource="Post page"
          postID={post.id}
          onOpenProfile={() => author && openCommentAuthor(navigation, author)}
          onFollowPress={nudge.settle}
          shouldPulse={post.show_profile_follow_nudge}
          toggleNudge={nudge.isOn}
          onStopNudge={nudge.rest}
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
          onLikedUserPress={onLikedUserPress}
        />
      </View>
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

const BUBBLE = percentOfHeight(5);

const styles = StyleSheet.create({
  block: {
    paddingTop: percentOfHeight(1),
    paddingBottom: fontRatio(6),
    paddingHorizontal: percentOfWidth(5),
    backgroundColor: colorPalette.pureWhite,
  },
  /** Room for the bubble. */
  lowered: { paddingTop: BUBBLE },
  bubble: {
    position: 'absolute',
    top: 0,
    right: percentOfWidth(3),
    width: percentOfWidth(50),
    height: BUBBLE,
  },
  question: { marginTop: fontRatio(14), marginBottom: fontRatio(10) },
  strip: { height: fontRatio(8), backgroundColor: colorPalette.antiWhite },
});
