/*
 * Draws a simple post's author line, text, removal notice and social bar as one block. It keeps no
 * state: likes, comments, shares and the press on the author go to the callbacks, while names in
 * the text and the list of likers open from here. The follow nudge reaches both the surrounding
 * block and the header.
 */
import { useNavigation } from '@react-navigation/native';
import type { RefObject } from 'react';
import { StyleSheet, Text, type View } from 'react-native';

import type { AppNavigation } from '@/core/navigation/screens';
import type { FeedPost } from '@/core/store/socialTypes';
import { fontRatio } from '@/core/tables/fontRatio';
import { getSmartBold } from '@/core/text/smartBold';
import { onMerchantOrTagPressFromFeed } from '@/core/util/mentionPress';
import { RemovedNotice } from '@/feed/cards/RemovedNotice';
import { SocialState } from '@/feed/cards/SocialState';
import { navigateToRestaurantDetails } from '@/listings/navigateToRestaurantDetails';

import { NudgedBlock } from '../page/NudgedBlock';
import { openLikers } from '../page/openLikers';
import { authorProps, type FollowNudge } from '../page/useFollowNudge';
import { PostHeader } from './PostHeader';

interface Props {
  post: FeedPost;
  nudge: FollowNudge;
  /** Of the block, for a story that shows it. */
  view?: RefObject<View | null>;
  onUserProfilePress: () => void;
  /**
   * Handed to `SocialState` under the name `onFollow`, yet it is the like; following the author
   * happens in the header.
   */
  onLike: () => void;
  onComment: () => void;
  onShare: () => void;
}

/** What somebody has posted, above what others say about it. */
export function PostBlock({
  post,
  nudge,
  view,
  onUserProfilePress,
  onLike,
  onComment,
  onShare,
}: Props) {
  const navigation = useNavigation<AppNavigation>();
  return (
    <NudgedBlock view={view} isNudging={nudge.isOn}>
      <PostHeader {...authorProps(post, nudge)} onOpenProfile={onUserProfilePress} />
      {post.body !== '' && (
        <Text style={styles.text}>
          {getSmartBold(post, {
            // Just the pressed name comes in, so the post is passed along with it, as is the
            // function that opens a restaurant.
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
        onLikedUserPress={() => openLikers(navigation, post)}
      />
    </NudgedBlock>
  );
}

/**
 * The margin belongs to the text itself, so a post with an empty body leaves no gap.
 */
const styles = StyleSheet.create({ text: { marginVertical: fontRatio(12) } });
