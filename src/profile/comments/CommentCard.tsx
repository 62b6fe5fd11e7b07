/*
 * Draws a comment together with the post it belongs to: author, the post's text, the comment,
 * media, and a button with the likes. The callers decide which text stands for the post, what
 * counts as removed and what a press does, so the same card serves the list on a profile and the
 * comment's own page. The post may be missing, and the card then shows a short notice in place of
 * its text. Likes are read through a hook rather than from the comment, so they follow later
 * changes.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { mayTakePart } from '@/auth/socialGate';
import { openProfile } from '@/core/navigation/openProfile';
import type { AppNavigation } from '@/core/navigation/screens';
import { isViewer } from '@/core/session/viewer';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import type { PressedName } from '@/core/text/mentions';
import { getSmartBold } from '@/core/text/smartBold';
import { FeedHeader } from '@/feed/cards/FeedHeader';
import { FeedTypeAndTimeBar } from '@/feed/cards/FeedTypeAndTimeBar';
import { MoreLessText } from '@/feed/cards/MoreLessText';
import { RemovedNotice } from '@/feed/cards/RemovedNotice';
import { CommentButton } from '@/post/comments/CommentButton';
import { useCommentLikes } from '@/post/comments/commentLikes';
import { FeedCommentMedia } from '@/post/comments/FeedCommentMedia';
import { LikeHeart } from '@/post/comments/LikeHeart';
import { DashBorder } from '@/ui/widgets/DashBorder';

import type { CommentedPost, ProfileComment } from '../types';

interface Props {
  comment: ProfileComment;
  /** What is shown of the post, and how large. */
  title: (post: CommentedPost) => string;
  titleSize: number;
  /** A name in that, or in the comment. */
  onPostName: (name: PressedName) => void;
  onCommentName: (name: PressedName) => void;
  /** Left out, the likes are only told. */
  onLike?: () => void;
  /**
   * Runs on a press on the texts and on the bar with type and time. Left out, the texts can still
   * be pressed, but nothing opens.
   */
  onOpen?: () => void;
  /** Tells whether it is one, and from when the post is. */
  type?: 'Comment' | 'Reply';
  /** The moderators took down what the card is about. */
  isRemoved: boolean;
}

/**
 * Applies to the post's text and to the comment separately, so a long post takes no lines away
 * from the comment.
 */
const LINES = 4;

/** A comment below the post that it was written on. */
export function CommentCard({
  comment,
  title,
  titleSize,
  onPostName,
  onCommentName,
  onLike,
  onOpen,
  type,
  isRemoved,
}: Props) {
  const navigation = useNavigation<AppNavigation>();
  // The id also serves as key for the texts, the media and the heart. When a card is given another
  // comment, React mounts these anew, and an unfolded text or a running animation cannot carry
  // over.
  const { id, post_info: post } = comment;
  // The label below is built from this count: 0 gives "0 likes", 1 gives "1 like", 2 gives "2
  // likes".
  const { isLiked, likes } = useCommentLikes(comment);

  // Does nothing when the post or its author is missing. The viewer's own name leads to their own
  // profile without further checks; for others `mayTakePart` has to agree first.
  const openAuthor = () => {
    const author = post?.user_data?.id;
    if (author === undefined) return;
    if (isViewer(author)) navigation.navigate('OwnProfile');
    else if (mayTakePart(navigation)) openProfile(navigation, author);
  };

  // Two conditions dim two areas. A rejected comment dims the upper part, while `isRemoved` dims
  // the like button and adds the notice, which lies between the two areas and stays at full
  // strength. With a rejected post and an accepted comment in a profile's list, the upper part
  // therefore stays clear, the notice shows and the button is dimmed.
  return (
    <View style={styles.card}>
      <View style={[styles.parts, comment.status === 'rejected' && styles.dimmed]}>
        {post && (
          <FeedHeader
            fromList
            profile={post}
            onOpenProfile={openAuthor}
            profileID="Post card"
            followSource="Post card"
            postID={id}
          />
        )}
        {/* Its texts are reached one by one. */}
        <Pressable accessible={false} tabIndex={-1} onPress={onOpen} style={styles.texts}>
          {post ? (
            <MoreLessText key={`post ${id}`} numberOfLines={LINES}>
              {getSmartBold(
                { ...post, body: title(post) },
                { fontSize: titleSize, onBoldPress: onPostName },
              )}
            </MoreLessText>
          ) : (
            <Text style={styles.gone}>[DELETED]</Text>
          )}
          <View style={styles.comment}>
            <MoreLessText key={id} numberOfLines={LINES} stored={comment.body}>
              {getSmartBold(comment, { fontSize: fontRatio(12), onBoldPress: onCommentName })}
            </MoreLessText>
          </View>
        </Pressable>
        {post?.media_data && post.media_data.length > 0 && (
          <FeedCommentMedia key={id} standalone media_data={post.media_data} />
        )}
        {type && <FeedTypeAndTimeBar type={type} profile={post} onPress={onOpen} />}
      </View>
      {isRemoved && <RemovedNotice post={comment} />}
      <View style={isRemoved && styles.dimmed}>
        <DashBorder styles={styles.rule} />
        <CommentButton
          label={`${likes} ${likes === 1 ? 'like' : 'likes'}`}
          icon={<LikeHeart key={id} isLiked={isLiked} />}
          isOn={isLiked}
          onPress={() => onLike?.()}
        />
      </View>
    </View>
  );
}

/**
 * `parts` and `texts` use the same gap, so the distance between post and comment matches the one
 * between the blocks around them. Change both together.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: percentOfWidth(5) },
  parts: { gap: percentOfHeight(1.1) },
  dimmed: { opacity: 0.4 },
  texts: { gap: percentOfHeight(1.1) },
  gone: { ...textStyles.detail },
  comment: {
    paddingLeft: fontRatio(10),
    borderLeftWidth: 2,
    borderLeftColor: colorPalette.newYellow,
  },
  rule: { marginTop: percentOfHeight(1) },
});
