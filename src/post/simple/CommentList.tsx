/*
 * Draws the post, handed in as `children`, at the head of one long list whose rows are its
 * comments, so that both scroll together. The foot shows the loading and empty states, and
 * reaching the end is passed to the paging hook. The list's controls are shared through a ref with
 * `useShowWritten`, whose returned function runs at each layout of the wrapping view.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import type { AppNavigation } from '@/core/navigation/screens';
import { useEndReached } from '@/core/paging/useEndReached';
import type { FeedPost } from '@/core/store/socialTypes';
import { postShownEventsOnItemChanged } from '@/feed/events/restaurantEvents';
import { ShareZeroState } from '@/feed/ShareZeroState';
import { LongList } from '@/platform/longList/LongList';
import type { LongListControls } from '@/platform/longList/types';
import { ListFoot } from '@/ui/loader/ListFoot';
import { PeopleSearchItemSkelton } from '@/ui/skeletons/PeopleSearchItemSkelton';

import { FeedComment } from '../comments/FeedComment';
import type { useCommentsFromFeed } from '../comments/useCommentsFromFeed';
import { useShowWritten } from '../comments/useShowWritten';

/**
 * Derived from the hook, so that the props below follow what it returns.
 */
type Thread = ReturnType<typeof useCommentsFromFeed>;

/** Without the text that is being written: nothing here is drawn again while somebody types. */
interface Props extends Pick<Thread, 'comments' | 'written' | 'actions'> {
  post: FeedPost;
  /**
   * Goes to both share prompts. The one above the comments needs at least one loaded comment; the
   * other is the foot's empty state.
   */
  isSelfPost: boolean;
  /**
   * While this is false the list gets no `onShown`, so a page out of view sends no events about
   * shown rows.
   */
  isVisible: boolean;
  /**
   * Used by the empty state's prompt; the one above the comments gets no handler.
   */
  onShare: () => void;
  /** The post. */
  children: ReactElement;
}

/** A post with the comments under it. */
export function CommentList({
  post,
  isSelfPost,
  isVisible,
  comments,
  written,
  actions,
  onShare,
  children,
}: Props) {
  const navigation = useNavigation<AppNavigation>();
  const list = useRef<LongListControls>(null);
  const onEndReached = useEndReached(comments);
  const showAgain = useShowWritten({ comments, written }, list);

  return (
    <View onLayout={showAgain} style={styles.fill}>
      <LongList
        ref={list}
        data={comments.items}
        keyExtractor={({ id }) => String(id)}
        above={
          <>
            {children}
            {comments.items.length > 0 && (
              <ShareZeroState type="POST" tooltip isSelf={isSelfPost} />
            )}
          </>
        }
        renderItem={({ item, index }) => (
          <FeedComment comment={item} index={index} actions={actions} />
        )}
        below={
          <ListFoot
            list={comments}
            skeleton={<PeopleSearchItemSkelton />}
            firstSkeletons={3}
            empty={<ShareZeroState type="POST" isCTA isSelf={isSelfPost} onPress={onShare} />}
          />
        }
        onEndReached={onEndReached}
        onEndReachedThreshold={2}
        onShown={
          isVisible
            ? (rows) => postShownEventsOnItemChanged(rows, navigation, post, 'all')
            : undefined
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
