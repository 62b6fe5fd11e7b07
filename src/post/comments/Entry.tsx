/*
 * Draws one comment or reply: the writer's picture with a thin line beneath it, name and date, the
 * text, the media and a row of buttons. It declares no state itself: the name comes from
 * `useWriter`, the like from `useCommentLikes`, and presses go out through `actions`. Whether
 * `parent` is set tells a reply from a comment. `FeedComment` hands in its toggle and its list of
 * replies as children, and that list draws further entries.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { SeeMoreLessText } from '@/core/text/SeeMoreLessText';
import { getSmartBold } from '@/core/text/smartBold';
import { SmallPicture } from '@/ui/images/SmallPicture';
import { UserProfileImage } from '@/ui/images/UserProfileImage';

import type { Comment } from '../types';
import { CommentButton } from './CommentButton';
import { useCommentLikes } from './commentLikes';
import { FeedCommentMedia } from './FeedCommentMedia';
import { LikeHeart } from './LikeHeart';
import type { CommentActions, ListedComment } from './useCommentsFromFeed';
import { useWriter } from './useWriter';

interface Props {
  comment: ListedComment;
  /** Of a reply. */
  parent?: Comment;
  /**
   * Of the top-level comment, for a reply too: `ReplyList` hands on the position of the comment
   * above it.
   */
  index: number;
  /**
   * Shared by a comment and its replies. Most calls take the parent as well, which is undefined
   * for a comment; `reply` takes none, since only a comment has that button.
   */
  actions: CommentActions;
  /** Stands below the buttons. */
  children?: ReactNode;
}

const LINES = 4;
/**
 * Also the line height of name and date, which makes the header as tall as the picture beside it.
 */
const PICTURE = percentOfWidth(6);

/** Who wrote a comment or reply, what it says, and what one can do with it. */
export function Entry({ comment, parent, index, actions, children }: Props) {
  // Media that are left out become an empty list, so that their length can be read below. While
  // `isUnderWay` is set, the entry is faint and has no buttons, so nobody can like, edit, delete
  // or answer it from here.
  const { user_data: author, media_data: media = [], isUnderWay } = comment;
  const { name, username, image } = useWriter(comment, !!parent);
  // Anything but a 1, a missing value included, hides Delete and Edit.
  const isOwn = comment.commented_by_user === 1;
  // Counts as of now: a record with 3 likes, the viewer's among them, shows 2 once that like is
  // taken back (3 + 0 - 1).
  const { isLiked, likes } = useCommentLikes(comment);
  // Stays undefined without an author, so that picture and name get no press handler.
  const openAuthor = author && (() => actions.openAuthor(author));

  return (
    <View style={[styles.entry, isUnderWay && styles.faint]}>
      <View style={styles.side}>
        <UserProfileImage name={name} url={image} size={PICTURE} onPress={openAuthor} />
        <View style={styles.line} />
      </View>
      <View style={styles.main}>
        <View style={styles.header}>
          <Text style={[styles.detail, styles.author]} numberOfLines={1} onPress={openAuthor}>
            <Text style={styles.name}>{name}</Text>
            {!!username && ` @${username}`}
          </Text>
          {!!comment.created_date && (
            <Text style={[styles.detail, styles.date]}>{` • ${comment.created_date}`}</Text>
          )}
        </View>
        <SeeMoreLessText lines={LINES} style={styles.text}>
          {getSmartBold(
            { ...comment, body: comment.body.trim() },
            {
              fontSize: fontRatio(12),
              // The text is drawn from a copy with a trimmed body, but the action gets the record
              // itself.
              onBoldPress: (pressed) => actions.pressName(pressed, index, comment, parent),
            },
          )}
        </SeeMoreLessText>
        {media.length > 0 && <FeedCommentMedia media_data={media} />}
        {!isUnderWay && (
          <View style={styles.buttons}>
            <CommentButton
              label={`${likes} ${likes > 1 ? 'likes' : 'like'}`}
              icon={<LikeHeart isLiked={isLiked} />}
              isOn={isLiked}
              onPress={() => actions.like(comment, parent)}
            />
            {isOwn && (
              <CommentButton
                label={strings.lblDelete}
                icon={<SmallPicture source={imageRegistry.deletePostProfile} style={styles.icon} />}
                onPress={() => actions.remove(comment, parent)}
              />
            )}
            {!parent && (
              <CommentButton
                label={strings.lblReplay}
                icon={<SmallPicture source={imageRegistry.imgReply} style={styles.icon} />}
                onPress={() => actions.reply(comment)}
              />
            )}
            {isOwn && (
              <View style={styles.right}>
                <CommentButton
                  label={strings.lblEdit}
                  icon={
                    <SmallPicture source={imageRegistry.editPostProfile2} style={styles.icon} />
                  }
                  onPress={() => actions.edit(comment, parent)}
                />
              </View>
            )}
          </View>
        )}
        {children}
      </View>
    </View>
  );
}

/**
 * The side column stretches to the height of the main one, so its line runs on beside the replies.
 * In the header only the author shrinks: a long name is cut before the date is.
 */
const styles = StyleSheet.create({
  entry: { flexDirection: 'row', gap: fontRatio(8) },
  faint: { opacity: 0.5 },
  side: { alignItems: 'center', gap: fontRatio(4) },
  line: { flex: 1, width: 1, backgroundColor: colorPalette.newLightGrey },
  main: { flex: 1 },
  header: { flexDirection: 'row' },
  detail: { ...textStyles.detail, lineHeight: PICTURE },
  author: { flexShrink: 1 },
  date: { flexShrink: 0 },
  name: { color: colorPalette.black },
  text: { fontSize: fontRatio(12), lineHeight: fontRatio(20) },
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(16),
    marginTop: fontRatio(4),
  },
  right: { marginLeft: 'auto' },
  icon: { width: fontRatio(14), height: fontRatio(14) },
});
