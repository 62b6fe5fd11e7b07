/*
 * Turns the given posts into cards of a looping carousel. Removed posts drop out, fields from the
 * feed's own records replace those that were passed in, and the result is reshaped into snapshots.
 * If no snapshot remains, the heading goes too.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import type { FeedPost } from '@/core/store/socialTypes';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { percentOfWidth } from '@/core/tables/windowShare';
import { usePosts, useWithoutRemoved } from '@/feed/postRecords';
import { toSnapshots } from '@/feed/snapshots/snapshot';
import { SnapshotCard } from '@/feed/snapshots/SnapshotCard';
import { LoopingCarousel } from '@/ui/carousel/LoopingCarousel';

import { BlockHeading } from './BlockHeading';

/** The newest posts, one after another. The feed opens with the one that is pressed. */
export function LatestBuzz({ posts = [] }: { posts?: readonly FeedPost[] }) {
  const navigation = useNavigation();
  /** Edited since, perhaps. */
  const known = usePosts(posts.map(({ slug }) => slug));
  // The known record is spread last, so its fields win. For a post without one, find gives
  // undefined, and spreading that changes nothing.
  const latest = useWithoutRemoved(posts).map((post) => ({
    ...post,
    ...known.find(({ slug }) => slug === post.slug),
  }));
  // Takes merchants out of the post and puts them back in as restaurant_details.
  const snapshots = toSnapshots(
    latest.map(({ merchants, ...post }) => ({ ...post, restaurant_details: namesOf(merchants) })),
  );
  if (snapshots.length === 0) return null;
  return (
    <View style={styles.block}>
      <BlockHeading title="JOIN THE CONVERSATION" picture={imageRegistry.morsleTribe} />
      <LoopingCarousel
        width={percentOfWidth(100)}
        height={percentOfWidth(75)}
        data={snapshots.map((snapshot) => (
          <SnapshotCard
            key={snapshot.post.slug}
            data={snapshot}
            onPress={({ post }) =>
              navigation.navigate('FeedTab', {
                screen: 'Feed',
                params: { latestBuzz: post.slug },
              })
            }
          />
        ))}
      />
    </View>
  );
}

/**
 * A post without merchants gives undefined, not an empty list. Number turns an id that is text,
 * such as '42', into 42.
 */
const namesOf = (merchants: FeedPost['merchants']) =>
  merchants?.map(({ restaurant_id: id, name, image_url }) => ({ id: Number(id), name, image_url }));

const styles = StyleSheet.create({ block: { marginTop: fontRatio(24) } });
