import { StyleSheet, Text, View } from 'react-native';

import type { FeedPost } from '@/core/store/socialTypes';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { VectorAnimation } from '@/platform/animation/VectorAnimation';
import { SmallPicture } from '@/ui/images/SmallPicture';
import { DashBorder } from '@/ui/widgets/DashBorder';

import { LikedUser } from './LikedUser';
import { SocialButton } from './SocialButton';

interface Props {
  item: FeedPost;
  onComment: () => void;
  /** Likes the post, or takes the like back. */
  onFollow: () => void;
  onShare: () => void;
  onLikedUserPress: () => void;
  /** The post may ask for a like. */
  showPulse?: boolean;
}

/** Who likes a post, how many comments it has, and what one can do about it. */
export function SocialState({
  item,
  onComment,
  onFollow,
  onShare,
  onLikedUserPress,
  showPulse = false,
}: Props) {
  const { user_likes_to_show_on_feed_post_image: likes, total_comments: comments } = item;
  const isLiked = item.liked_by_user === 1;
  // Nobody has liked a new post: there is nothing to press.
  const likers = likes?.users?.length || likes?.content ? likes.users : undefined;
  return (
    <View style={styles.bar}>
      {(likers || comments > 0) && (
        <View style={styles.counts}>
          {likers && (
            <LikedUser users={likers} content={likes?.content} onPress={onLikedUserPress} />
          )}
          {comments > 0 && (
            <Text numberOfLines={1} style={styles.comments}>
              {`${comments} ${comments > 1 ? 'comments' : 'comment'}`}
            </Text>
          )}
        </View>
      )}
      <DashBorder styles={styles.rule} />
      <View style={styles.buttons}>
        <SocialButton
          label="Like"
          onPress={onFollow}
          isOn={isLiked}
          isRaised={showPulse && item.show_pulse_like}
          icon={
            isLiked ? (
              <VectorAnimation
                source={imageRegistry.likedLottie}
                loop={false}
                style={styles.liked}
              />
            ) : (
              <SmallPicture source={imageRegistry.heartProfile} style={styles.icon} />
            )
          }
        />
        <SocialButton
          label="Comment"
          onPress={onComment}
          icon={<SmallPicture source={imageRegistry.commentProfile} style={styles.icon} />}
        />
        <SocialButton
          label="Share"
          onPress={onShare}
          icon={<SmallPicture source={imageRegistry.shareProfile} style={styles.icon} />}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { marginBottom: percentOfHeight(1) },
  counts: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: percentOfWidth(2),
  },
  comments: {
    // Browsers cut it otherwise, beside a long line about who likes the post.
    flexShrink: 0,
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(10),
    lineHeight: fontRatio(16),
    color: colorPalette.slate,
  },
  rule: { marginVertical: percentOfHeight(0.8) },
  buttons: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  icon: { width: fontRatio(18), height: fontRatio(18) },
  /** The heart fills less of its canvas than the still one, and must not push the label down. */
  liked: { width: fontRatio(22), height: fontRatio(22), margin: -fontRatio(2) },
});
