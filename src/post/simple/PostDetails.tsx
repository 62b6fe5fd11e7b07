/*
 * Shows one simple post as a page among others: the post, its comments, a field for a new one and
 * the dialogs for deleting. The outer component looks up the record; the inner one holds the hooks
 * and shares their state among list, composer and dialogs. Posts with media get a layout of their
 * own and others the plain frame, both around the same list and composer. Likes and news from the
 * comments start one follow nudge, and the opening reports wait until the page has been in view.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { mayTakePart } from '@/auth/socialGate';
import type { AppNavigation } from '@/core/navigation/screens';
import { useIsViewer } from '@/core/session/viewer';
import type { FeedPost } from '@/core/store/socialTypes';
import { strings } from '@/core/tables/strings';
import { DeletePostModel } from '@/feed/DeletePostModel';
import { countInteraction } from '@/feed/postActions';
import { usePost } from '@/feed/postRecords';
import { toggleLike } from '@/feed/toggleLike';
import { useShareFromPage } from '@/feed/useShareFromPage';
import { useEver } from '@/ui/frame/useEver';

import { AddComment } from '../comments/AddComment';
import { DeleteCommentModel } from '../comments/DeleteCommentModel';
import { openCommentAuthor } from '../comments/openFromComment';
import { showRefusal } from '../comments/showRefusal';
import { useCommentsFromFeed } from '../comments/useCommentsFromFeed';
import { hasMedia } from '../hasMedia';
import { CornerButton, PostFrame } from '../page/PostFrame';
import { reportFoundPost } from '../page/reportFoundPost';
import { useFollowNudge } from '../page/useFollowNudge';
import type { PostPageProps } from '../types';
import { CommentList } from './CommentList';
import { PostBlock } from './PostBlock';
import { PostWithMediaDetails } from './PostWithMediaDetails';
import { reportNamedRestaurants, reportPostLike } from './simplePostEvents';

export default function PostDetails(props: PostPageProps) {
  const post = usePost(props.slug);
  // `SimplePost` is mounted only while there is a record, so its hooks can rely on `post`. In a
  // single component they couldn't come after an early return.
  return post && <SimplePost {...props} post={post} />;
}

/** What somebody has to say about food, and what others say to that. */
function SimplePost(props: PostPageProps & { post: FeedPost }) {
  const { slug, post, params, position } = props;
  const navigation = useNavigation<AppNavigation>();
  /** What a story shows: the photos, or the words. */
  const story = useRef<View>(null);
  // Decides the layout and also where the `story` ref goes: around the whole media view, or on the
  // text block inside the list. It must sit on one of them at a time.
  const showsMedia = hasMedia(post);
  const { share, sheet } = useShareFromPage(post, story, 'Post details');
  const [isDeleting, setIsDeleting] = useState(false);
  const { user_data: author } = post;
  const isSelfPost = useIsViewer(author?.id);
  // The page at position 0 is the one that was pressed. What `params` says about focus and the
  // media index holds for it alone: with an `index` of 2 it starts at 2, while the page at
  // position 1 starts at 0.
  const isPressed = position === 0;

  const nudge = useFollowNudge(slug, 'Post detail');
  const { comments, written, actions, writing, deletion } = useCommentsFromFeed({
    slug,
    type: 'simple_post',
    shouldFocus: isPressed && params.shouldFocus,
    onNews(news) {
      // Writing or liking a comment invites a follow just as liking the post does; other news
      // doesn't.
      if (news === 'created' || news === 'liked') nudge.start();
    },
  });
  useOpenedEvents(props);

  // Without an author the press does nothing.
  const onUserProfilePress = () => author && openCommentAuthor(navigation, author);
  const editPost = () => navigation.navigate('CreatePost', { isEditPost: true, slug });
  const onLike = () => {
    // Comes first, so that for somebody who may not take part nothing is counted and no like is
    // sent.
    if (!mayTakePart(navigation)) return;
    countInteraction(post);
    // Not awaited, since the outcome arrives through the callbacks. The report gets the post as it
    // was before the like.
    void toggleLike(slug, {
      onLiked(before) {
        reportPostLike(before);
        nudge.start();
      },
      onRefused: showRefusal,
    });
  };

  // Built once and placed in either layout. The post travels inside it as the list's head, so in
  // the media layout, too, the words scroll with the comments.
  const list = (
    <CommentList
      post={post}
      comments={comments}
      written={written}
      actions={actions}
      isSelfPost={isSelfPost}
      isVisible={props.isVisible}
      onShare={share}
    >
      <PostBlock
        post={post}
        nudge={nudge}
        view={showsMedia ? undefined : story}
        onUserProfilePress={onUserProfilePress}
        onLike={onLike}
        onComment={writing.focus}
        onShare={share}
      />
    </CommentList>
  );
  // The plain frame takes this element as it is; the media layout wants a function that returns
  // it.
  const composer = <AddComment writing={writing} placeholder={strings.lblAddComment} />;

  return (
    <>
      {showsMedia ? (
        <View ref={story} collapsable={false} style={styles.fill}>
          <PostWithMediaDetails
            post={post}
            isVisible={props.isVisible}
            isSelfPost={isSelfPost}
            childComponent={list}
            renderFooter={() => composer}
            onUserProfilePress={onUserProfilePress}
            onLike={onLike}
            onComment={writing.focus}
            onShare={share}
            editPost={editPost}
            setIsVisiblePostDeletePopup={setIsDeleting}
            turnPage={props.turnPage}
            activeMedia={isPressed ? (params.index ?? 0) : 0}
            postSectionClicked={params.postSection}
            keyboardFocus={writing.focusRequests > 0}
            nudge={nudge}
          />
        </View>
      ) : (
        <PostFrame
          corner={
            isSelfPost && (
              <>
                <CornerButton
                  label="Delete post"
                  icon="deletePostProfile"
                  onPress={() => setIsDeleting(true)}
                />
                <CornerButton label="Edit post" icon="editPostProfile2" onPress={editPost} />
              </>
            )
          }
          composer={composer}
        >
          {list}
        </PostFrame>
      )}
      {sheet}
      <DeletePostModel
        isShowModal={isDeleting}
        slug={slug}
        isFromProfile={params.isFromProfile}
        navigation={navigation}
        onRequestClose={setIsDeleting}
      />
      <DeleteCommentModel {...deletion} />
    </>
  );
}

/**
 * Sends two reports for a page that has been in view: one on the opened post, one on the
 * restaurants it names. They are separate effects because the second has to run again when the
 * names change.
 */
function useOpenedEvents({
  post,
  params,
  position,
  isVisible,
}: PostPageProps & { post: FeedPost }): void {
  const navigation = useNavigation<AppNavigation>();
  // Effects compare strings by value. The keys 12 and 34 give "12,34" on every render, while a new
  // array of keys would start the effect each time. Without mentions it is an empty string.
  const restaurants = Object.keys(post.mentions_data?.Restaurant ?? {}).join();
  // Effect events read the latest post and params without being dependencies. A like changes
  // `post`, and that alone must not send a report again.
  const reportOpened = useEffectEvent(() => reportFoundPost(post, params, position));
  const reportRestaurants = useEffectEvent(() => reportNamedRestaurants(post, navigation));
  // The neighbours of the page in view are there, too.
  const wasSeen = useEver(isVisible);
  // `wasSeen` is the sole dependency, so an edit of the post doesn't repeat this report.
  useEffect(() => {
    if (wasSeen) reportOpened();
  }, [wasSeen]);
  // An edit may name others.
  useEffect(() => {
    if (wasSeen) reportRestaurants();
  }, [wasSeen, restaurants]);
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
