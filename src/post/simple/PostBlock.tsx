import { StackActions, useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import type { RefObject } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { onPageViewLikedUsers } from '@/core/analytics/postEvents';
import type { AppNavigation } from '@/core/navigation/screens';
import type { FeedPost } from '@/core/store/socialTypes';
import { store } from '@/core/store/store';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { getSmartBold } from '@/core/text/smartBold';
import { onMerchantOrTagPressFromFeed } from '@/core/util/mentionPress';
import { RemovedNotice } from '@/feed/cards/RemovedNotice';
import { SocialState } from '@/feed/cards/SocialState';
import { navigateToRestaurantDetails } from '@/listings/restaurantPage';

import { PostHeader } from './PostHeader';

interface Props {
  post: FeedPost;
  /** The author's button asks to be pressed. */
  isNudging: boolean;
  onStopNudge: () => void;
  onFollowPress: () => void;
  /** Of the block, for a story that shows it. */
  view?: RefObject<View | null>;
  onUserProfilePress: () => void;
  onLike: () => void;
  onComment: () => void;
  onShare: () => void;
}

/** What somebody has posted, above what others say about it. */
export function PostBlock({
  post,
  isNudging,
  onStopNudge,
  onFollowPress,
  view,
  onUserProfilePress,
  onLike,
  onComment,
  onShare,
}: Props) {
  const navigation = useNavigation<AppNavigation>();

  const onLikedUserPress = () => {
    if (!navigation.isFocused()) return;
    navigation.dispatch(StackActions.push('UsersLike', { slug: post.slug }));
    const { userProfile } = store.getState().cartReducer;
    onPageViewLikedUsers({ userProfile, postData: post, source: 'Post details page' });
  };

  return (
    <View ref={view} collapsable={false} style={[styles.block, isNudging && styles.lowered]}>
      {isNudging && (
        <Image
          source={imageRegistry.followForMore}
          accessibilityLabel="Follow for more"
          contentFit="contain"
          style={styles.bubble}
        />
      )}
      <PostHeader
        profile={post}
        onOpenProfile={onUserProfilePress}
        profileID="Post page"
        followSource="Post page"
        postID={post.id}
        onFollowPress={onFollowPress}
        shouldPulse={post.show_profile_follow_nudge}
        toggleNudge={isNudging}
        onStopNudge={onStopNudge}
      />
      {post.body !== '' && (
        <Text style={styles.text}>
          {getSmartBold(post, {
            onBoldPress: (name) =>
              onMerchantOrTagPressFromFeed(navigation, post, name, navigateToRestaurantDetails),
          })}
        </Text>
      )}
      {post.status === 'rejected' && <RemovedNotice post={post} />}
      <SocialState
        item={post}
        onFollow={onLike}
        onComment={onComment}
        onShare={onShare}
        onLikedUserPress={onLikedUserPress}
      />
    </View>
  );
}

const BUBBLE = percentOfHeight(5);

const styles = StyleSheet.create({
  block: {
    paddingTop: percentOfHeight(1),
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
  text: { marginVertical: fontRatio(12) },
});
