/*
 * Shows a strip of post cards, with a card about the people who posted behind them when their
 * count is above zero. Movement of the strip goes to useSeenTiles, whose callback tells the media
 * run which cards are in view and reports newly seen posts. The run answers with the active card
 * and the item to show on it, and both go back down to the cards as props.
 */
import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { FeedPost } from '@/core/store/socialTypes';
import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { CardStrip } from '@/listings/cards/CardStrip';
import { useInSight } from '@/ui/carousel/useInSight';

import { useSeenTiles } from '../cards/useSeenTiles';
import { usePosts } from '../postRecords';
import { reportCardViewed } from './mediaPostEvents';
import { MediaPostItem } from './MediaPostItem';
import { MediaUsersCard } from './MediaUsersCard';
import { LARGE_STRIP, SMALL_STRIP } from './stripSizes';
import type { MediaPosts } from './useMediaPostData';
import { useMediaRun } from './useMediaRun';

interface Props {
  /** Of `useMediaPostData`. */
  media: MediaPosts;
  /**
   * Takes effect from three posts on; the users card doesn't count towards them.
   */
  showSlider?: boolean;
  small?: boolean;
  /** On the card behind the posts, which leads to a post of one's own. */
  btnTitle: string;
  headerTitle?: string;
}

/** Recent photos and videos of the community, card by card. Without any there is nothing. */
export function MediaPostList(props: Props) {
  const posts = usePosts(props.media.slugs);
  // Strip is a component of its own so that its hooks, with their watching and timing, exist only
  // while there are posts.
  return posts.length > 0 && <Strip {...props} posts={posts} />;
}

function Strip({
  posts,
  media: { users },
  showSlider = false,
  small = false,
  btnTitle,
  headerTitle = '',
}: Props & { posts: readonly FeedPost[] }) {
  const { width, gap, edge } = small ? SMALL_STRIP : LARGE_STRIP;
  // The users card comes last, so positions of posts are the same in both arrays. Three posts and
  // a user_count of 12 make four cards, with the users at position 3.
  const cards = users && users.user_count > 0 ? [...posts, users] : posts;

  // Sits on a plain View with collapsable={false}, since Android may otherwise flatten that view
  // away and leave nothing to measure.
  const strip = useRef<View>(null);
  const isInSight = useInSight(strip);
  // The hook call has to stand first: behind the && it would be skipped while the strip is out of
  // sight, and React needs the same hooks in every render.
  const isSeen = useIsFocused() && isInSight;
  // How many items each post has, by position; 0 for a post without media.
  const counts = posts.map(({ media_data: media }) => media?.length ?? 0);
  const [run, showCards] = useMediaRun(counts, isSeen);

  const onMove = useSeenTiles(
    {
      count: cards.length,
      edge,
      width,
      step: width + gap,
      shownWhen: { share: 0.75, stayMs: 200 },
    },
    (news, inView) => {
      showCards(inView);
      for (const position of news) {
        const post = posts[position];
        // The position of the users card has no entry in posts, so nothing is reported for it.
        if (post) reportCardViewed(post, position);
      }
    },
  );

  return (
    <View>
      {headerTitle !== '' && (
        <Text accessibilityRole="header" style={[styles.title, { marginHorizontal: edge }]}>
          {headerTitle}
        </Text>
      )}
      <View ref={strip} collapsable={false}>
        <CardStrip
          data={cards}
          keyOf={(_, position) => position}
          itemWidth={width}
          gap={gap}
          edge={edge}
          hasSlider={showSlider && posts.length >= 3}
          onMove={onMove}
          renderItem={(card, position) =>
            'slug' in card ? (
              <MediaPostItem
                postData={card}
                position={position}
                mediaIndex={position === run.active ? run.media : 0}
                isPlaying={isSeen && position === run.active}
                small={small}
              />
            ) : (
              <MediaUsersCard users={card} btnTitle={btnTitle} small={small} />
            )
          }
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { ...textStyles.heading, marginBottom: fontRatio(12) },
});
