/*
 * Draws the top of a list's page, from its author down to the row for likes, comments and shares.
 * Liking and commenting pass `mayTakePart` first, while sharing is left to `useShareFromPage`,
 * which also supplies the sheet drawn at the end. The nudge to follow the author belongs to the
 * page and is handed in: a like made here starts it, and the block and the author's row both
 * reflect it.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { mayTakePart } from '@/auth/socialGate';
import type { AppNavigation } from '@/core/navigation/screens';
import type { FeedPost } from '@/core/store/socialTypes';
import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { namedRestaurants } from '@/core/text/mentions';
import { FeedHeader } from '@/feed/cards/FeedHeader';
import { RemovedNotice } from '@/feed/cards/RemovedNotice';
import { SocialState } from '@/feed/cards/SocialState';
import { TagRow } from '@/feed/cards/TagRow';
import { ShareZeroState } from '@/feed/ShareZeroState';
import { toggleLike } from '@/feed/toggleLike';
import { useShareFromPage } from '@/feed/useShareFromPage';
import { openCommentAuthor } from '@/post/comments/openFromComment';
import { showRefusal } from '@/post/comments/showRefusal';
import { NudgedBlock } from '@/post/page/NudgedBlock';
import { openLikers } from '@/post/page/openLikers';
import { authorProps, type FollowNudge } from '@/post/page/useFollowNudge';
import { DashBorder } from '@/ui/widgets/DashBorder';

import { reportListComments, reportListLike } from './listPageEvents';
import { VisibilityAndDescription } from './VisibilityAndDescription';

interface Props {
  post: FeedPost;
  /** The viewer made the list. */
  isSelf: boolean;
  /**
   * Owned by the page, because coming back from the comments starts it as well as a like.
   */
  nudge: FollowNudge;
}

/** What a list is about and who made it. Private ones can't be liked or shared. */
export function ListHeader({ post, isSelf, nudge }: Props) {
  const navigation = useNavigation<AppNavigation>();
  // Goes to the share hook and to `NudgedBlock` alike, which ties sharing to the block drawn here.
  // It is null before the block is mounted.
  const block = useRef<View>(null);
  const { share, sheet } = useShareFromPage(post, block, 'List details');
  // A missing `is_public` counts as private: the dashed rule replaces the social row, and
  // `ShareZeroState` is left out.
  const { id, slug, user_data: author, is_public: isPublic } = post;

  const onMakeLikePost = () => {
    // Asked before anything else, so a viewer who is turned away sends no like, reports nothing
    // and starts no nudge.
    if (!mayTakePart(navigation)) return;
    // Nothing waits for the result here; it comes back through the callbacks. `onLiked` gets the
    // record from before the like, reports it and then starts the nudge. A refusal goes to
    // `showRefusal` and does neither.
    void toggleLike(slug, {
      onLiked(before) {
        reportListLike(before);
        nudge.start();
      },
      onRefused: showRefusal,
    });
  };
  const onCommentClick = () => {
    if (!mayTakePart(navigation)) return;
    // Reported past the gate and before the page is left. The next screen finds the record by
    // `slug`.
    reportListComments(post);
    navigation.navigate('ListComments', { slug, feedId: id });
  };

  // Blank tags are dropped first: `['']` trims to an empty string, which is falsy, so `TagRow`
  // gets an empty array. A list without `user_data` has no profile to open, and the press then
  // does nothing.
  return (
    <>
      <NudgedBlock view={block} isNudging={nudge.isOn}>
        <FeedHeader
          {...authorProps(post, nudge)}
          onOpenProfile={() => author && openCommentAuthor(navigation, author)}
        />
        <Text accessibilityRole="header" style={styles.name}>
          {post.body}
        </Text>
        <VisibilityAndDescription
          isPublic={isPublic}
          count={namedRestaurants(post).length}
          description={post.description}
        />
        <View style={styles.tags}>
          <TagRow
            tags={post.tag_names.filter((tag) => tag.trim())}
            onPress={(tagData) => navigation.navigate('FeedSearch', { tagData })}
          />
        </View>
        {post.status === 'rejected' && <RemovedNotice post={post} />}
        {isPublic ? (
          <SocialState
            item={post}
            onFollow={onMakeLikePost}
            onComment={onCommentClick}
            onShare={share}
            onLikedUserPress={() => openLikers(navigation, post)}
          />
        ) : (
          <DashBorder styles={styles.rule} />
        )}
      </NudgedBlock>
      {isPublic && <ShareZeroState type="LIST" tooltip isSelf={isSelf} />}
      {sheet}
    </>
  );
}

const styles = StyleSheet.create({
  name: { ...textStyles.pageTitle, marginTop: fontRatio(14), marginBottom: fontRatio(4) },
  tags: { marginTop: fontRatio(10) },
  rule: { marginTop: fontRatio(4) },
});
