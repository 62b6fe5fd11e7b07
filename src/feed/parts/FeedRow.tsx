/*
 * Renders one entry of the feed, which is either the slug of a post or a curated card. A post is
 * looked up by its slug, and its post_type picks the component that draws it. The index, host and
 * actions pass through untouched to that component, while the media strip, if there is one, goes
 * above the post in the same row.
 */
import { StyleSheet, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { percentOfHeight } from '@/core/tables/windowShare';
import { memo } from '@/platform/memo';

import { CuratedComponent } from '../cards/CuratedComponent';
import { postCards } from '../cards/postCards';
import type { CuratedCard } from '../curatedCard';
import type { FeedEntry } from '../feedPage';
import { MediaPostList } from '../mediaStrip/MediaPostList';
import type { MediaPosts } from '../mediaStrip/useMediaPostData';
import { usePost } from '../postRecords';
import { ProgressiveCard } from '../progressive/ProgressiveCard';
import type { PostActions, PostCardProps, PostHost } from '../types';

interface Props {
  entry: FeedEntry;
  index: number;
  host: PostHost;
  actions: PostActions;
  closeCurated: (card: CuratedCard) => void;
  /** What others ate, to be shown above a post. */
  media?: MediaPosts;
}

/** A post, or what else the backend put into the feed. */
export const FeedRow = memo(function FeedRow({ entry, closeCurated, ...row }: Props) {
  // A string is a slug; anything else is a curated card, whose close handler gets the entry
  // itself.
  return typeof entry === 'string' ? (
    <PostRow slug={entry} {...row} />
  ) : (
    <View style={styles.row}>
      <CuratedComponent key={entry.id} itemObj={entry} onClickClose={() => closeCurated(entry)} />
    </View>
  );
});

interface PostRowProps extends Omit<PostCardProps, 'post'> {
  slug: string;
  media?: MediaPosts;
}

function PostRow({ slug, media, ...row }: PostRowProps) {
  const post = usePost(slug);
  // Somebody has deleted it.
  if (!post) return null;
  // postCards needs an entry for each post_type that can arrive, or there is nothing to render.
  const Card = postCards[post.post_type];
  return (
    <View style={styles.row}>
      {media && media.slugs.length > 0 && (
        <View style={[styles.row, styles.card]}>
          <MediaPostList
            showSlider
            media={media}
            headerTitle="See what others are eating"
            btnTitle="Share recent visit"
          />
        </View>
      )}
      <View style={styles.card}>
        <Card post={post} {...row} />
      </View>
      <ProgressiveCard index={row.index} />
    </View>
  );
}

/**
 * The strip's wrapper takes row as well, so a border parts it from the post below.
 */
const styles = StyleSheet.create({
  row: {
    borderBottomWidth: percentOfHeight(1),
    borderBottomColor: colorPalette.ligthGrey,
  },
  card: { paddingVertical: percentOfHeight(2) },
});
