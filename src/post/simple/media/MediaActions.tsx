/*
 * Draws the like, comment and share buttons over a photo, in a column or, when the room is turned,
 * in a row. It keeps no state: the post says what is liked and how often, and each press goes
 * straight to the parent. All three buttons are built by Action, which puts the count into the
 * spoken label as well.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { FeedPost } from '@/core/store/socialTypes';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { useRoom } from '@/core/tables/room';
import { percentOfWidth } from '@/core/tables/windowShare';
import { VectorAnimation } from '@/platform/animation/VectorAnimation';
import { Press } from '@/ui/buttons/Press';
import { SmallPicture } from '@/ui/images/SmallPicture';

interface Props {
  post: FeedPost;
  onLike: () => void;
  onComment: () => void;
  onShare: () => void;
}

/** What one can do about the post, along the right edge. */
export const MediaActions = ({ post, onLike, onComment, onShare }: Props) => {
  // The row style comes second and changes the direction only; the place at the right edge and the
  // gap remain those of the column.
  const { isTurned } = useRoom();
  // The field is a number, and anything but 1, a missing value included, shows the still heart.
  const isLiked = post.liked_by_user === 1;
  return (
    <View style={[styles.column, isTurned && styles.row]}>
      <Action label="Like" count={post.total_likes} isOn={isLiked} onPress={onLike}>
        {isLiked ? (
          <VectorAnimation source={imageRegistry.likedLottie} loop={false} style={styles.liked} />
        ) : (
          <SmallPicture source={imageRegistry.heartProfile} isWhite style={styles.icon} />
        )}
      </Action>
      <Action label="Comment" count={post.total_comments} onPress={onComment}>
        <SmallPicture source={imageRegistry.commentProfile} isWhite style={styles.icon} />
      </Action>
      <Action label="Share" onPress={onShare}>
        <SmallPicture source={imageRegistry.shareProfile} isWhite style={styles.icon} />
      </Action>
    </View>
  );
};

interface ActionProps {
  label: string;
  /**
   * Left out, neither label nor button has a number. Zero is a count like others and is shown:
   * "Like, 0".
   */
  count?: number;
  /** Of a button that stays pressed. */
  isOn?: boolean;
  onPress: () => void;
  children: ReactNode;
}

/**
 * A count of 12 makes the label "Like, 12", so tests and other lookups by name should match its
 * beginning. Comment and Share leave isOn undefined and so don't present themselves as switches.
 * The wrapped onPress keeps the press event from the parent's callbacks.
 */
const Action = ({ label, count, isOn, onPress, children }: ActionProps) => (
  <Press
    accessibilityLabel={count === undefined ? label : `${label}, ${count}`}
    aria-pressed={isOn}
    onPress={() => onPress()}
    style={styles.action}
  >
    {children}
    {count !== undefined && <Text style={styles.count}>{count}</Text>}
  </Press>
);

/**
 * The moving heart must take up as much room as the still one, or the count would jump with a
 * like: 28 less a margin of 3 on either side is 22, before scaling.
 */
const styles = StyleSheet.create({
  column: { alignSelf: 'flex-end', gap: fontRatio(10), marginRight: percentOfWidth(3) },
  row: { flexDirection: 'row' },
  // Some photos are as white as the icons, and some end behind a button: it is seen on black, too.
  action: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: fontRatio(2),
    minWidth: 46,
    minHeight: 46,
    paddingVertical: fontRatio(8),
    paddingHorizontal: 6,
    borderRadius: 23,
    backgroundColor: '#333333b8',
  },
  icon: { width: fontRatio(22), height: fontRatio(22) },
  /** The heart fills less of its canvas than the still one. */
  liked: { width: fontRatio(28), height: fontRatio(28), margin: -fontRatio(3) },
  count: {
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(11),
    lineHeight: fontRatio(15),
    color: colorPalette.pureWhite,
  },
});
