/*
 * Shows the comments under a list, with a field to write one and a dialog to delete one. The slug
 * from the route leads to the stored record; while there is none, `PendingPost` stands in, and the
 * comments take its place once the record is there. A single thread from `useCommentsFromFeed`
 * feeds the rows, the field, the foot and the dialog, so they share one state. What happens in the
 * thread is also noted for the list's own page, which asks for it when the reader comes back.
 */
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { useEndReached } from '@/core/paging/useEndReached';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { postShownEventsOnItemChanged } from '@/feed/events/restaurantEvents';
import { viewabilityConfig } from '@/feed/events/viewabilityConfig';
import { usePost } from '@/feed/postRecords';
import { LongList } from '@/platform/longList/LongList';
import type { LongListControls } from '@/platform/longList/types';
import { AddComment } from '@/post/comments/AddComment';
import { DeleteCommentModel } from '@/post/comments/DeleteCommentModel';
import { FeedComment } from '@/post/comments/FeedComment';
import { useCommentsFromFeed } from '@/post/comments/useCommentsFromFeed';
import { useShowWritten } from '@/post/comments/useShowWritten';
import { PendingPost } from '@/post/page/PendingPost';
import { PostFrame } from '@/post/page/PostFrame';
import { ListFoot } from '@/ui/loader/ListFoot';
import { PeopleSearchItemSkelton } from '@/ui/skeletons/PeopleSearchItemSkelton';

import { rememberTalk } from './listTalk';

/** What people say about a list. */
export default function ListCommentsScreen(props: ScreenProps<'ListComments'>) {
  const { slug } = props.route.params;
  // Links and notifications bring nothing but the slug.
  return usePost(slug) ? (
    <ListComments {...props} />
  ) : (
    <PendingPost isVisible isTalk slug={slug} type="list" />
  );
}

/**
 * Mounted when the record exists, so the hooks below don't run for a list that is still pending.
 * The record is read again here instead of being passed down, and its type allows for a missing
 * one, hence `post?.body`.
 */
function ListComments({ navigation, route: { params } }: ScreenProps<'ListComments'>) {
  const { slug } = params;
  const post = usePost(slug);
  // Null until `LongList` is mounted. `useShowWritten` gets the same ref, so both work on one
  // list.
  const list = useRef<LongListControls>(null);
  const thread = useCommentsFromFeed({
    slug,
    type: 'list',
    shouldFocus: true,
    // Any news but a deletion leaves a mark for this slug. The list's page takes that mark in its
    // `useReturn` callback and starts the follow nudge, so taking a comment away doesn't ask the
    // reader to follow anybody.
    onNews(news) {
      if (news !== 'deleted') rememberTalk(slug);
    },
  });
  // Paging, the rows and the foot all go by the same `thread.comments`; they would disagree if one
  // of them got another source.
  const onEndReached = useEndReached(thread.comments);
  // Serves as the `onLayout` handler of the view around the list, so it runs once that view is
  // laid out and again when its size or place changes.
  const showAgain = useShowWritten(thread, list);

  return (
    <>
      <PostFrame
        title="Comments"
        composer={<AddComment writing={thread.writing} placeholder={strings.lblAddComment} />}
      >
        <Text numberOfLines={1} style={styles.name}>
          {post?.body}
        </Text>
        <View onLayout={showAgain} style={styles.list}>
          <LongList
            ref={list}
            data={thread.comments.items}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item, index }) => (
              <FeedComment comment={item} index={index} actions={thread.actions} />
            )}
            below={
              <ListFoot
                list={thread.comments}
                skeleton={<PeopleSearchItemSkelton />}
                empty={
                  <View style={styles.empty}>
                    <Text style={textStyles.label}>No comments yet</Text>
                    <Text style={styles.invitation}>Be the first to say what you think.</Text>
                  </View>
                }
              />
            }
            onEndReached={onEndReached}
            onEndReachedThreshold={2}
            onShown={(rows) => postShownEventsOnItemChanged(rows, navigation, post, 'all')}
            shownWhen={viewabilityConfig}
          />
        </View>
      </PostFrame>
      <DeleteCommentModel {...thread.deletion} />
    </>
  );
}

/**
 * `list` takes the height left under the title, which is also the area whose layout `showAgain`
 * hears of.
 */
const styles = StyleSheet.create({
  /** Where the title begins. */
  name: { ...textStyles.label, marginHorizontal: percentOfWidth(15), color: colorPalette.eggPlant },
  list: { flex: 1 },
  empty: { alignItems: 'center', gap: fontRatio(4), padding: percentOfWidth(10) },
  invitation: { ...textStyles.strongBody, textAlign: 'center' },
});
