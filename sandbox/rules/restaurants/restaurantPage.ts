/*
 * Puts together the page of one place for one viewer. The posts about it are gathered once,
 * already limited to what the viewer may see, and then feed the tag counts, the featured posts and
 * the photo strip. Facts, ratings, offers and people's additions come from their own modules and
 * are merged into the same object.
 */
import { isChain, type Eatery } from '../../data/eateries';
import { outletsOf } from '../../data/restaurants';
import { tagNamed } from '../../data/tags';
import { hash } from '../../random';
import type { Person } from '../../records/people';
import type { Additions, Post } from '../../records/posts';
import type { RestaurantPage, SentAddedMedia } from '../../types/restaurants';
import type { World } from '../../world';
import { offersFor, withoutRepeats } from '../cart/offers';
import { toFeedPost } from '../social/feedPosts';
import { newestFirst } from '../social/newestFirst';
import { photoStrip } from '../social/photoStrip';
import { maySee } from '../social/postAccess';
import { mentionsIn } from '../social/postTexts';
import { additionsTo } from './additions';
import { factsOf } from './eateryFacts';
import { ratingsOf } from './ratings';

/** What people have said about a place, or about any outlet of a chain, the latest first. */
function postsAbout(world: World, eatery: Eatery, viewer: Person | null): Post[] {
  // A single place has no outlets to add, so only its own id is looked for. The assertion relies
  // on a chain always having a restaurant.
  const outlets = isChain(eatery) ? outletsOf(eatery.restaurant!) : [];
  const ids = new Set([eatery.id, ...outlets.map(({ eateryId }) => eateryId)]);
  return [...world.posts.values()]
    .filter((post) => maySee(post, viewer))
    .filter(({ restaurants, recommendations }) =>
      [...restaurants, ...recommendations.map((one) => one.restaurantId)].some((id) => ids.has(id)),
    )
    .sort(newestFirst);
}

function tagCounts(posts: readonly Post[]): RestaurantPage['post_tags_with_count'] {
  const counts = new Map<string, number>();
  for (const { tags, body } of posts) {
    // Tags may stand in the post's list, in its text or in both.
    const inText = Object.values(mentionsIn(body, null).Tag ?? {}).map(({ name }) => name);
    // The Set lets a post count once per tag: one that lists "Biryani" and also mentions it in the
    // text adds 1, not 2.
    for (const name of new Set([...tags, ...inText])) counts.set(name, (counts.get(name) ?? 0) + 1);
  }
  // Tags with equal counts keep the order in which they were first met, so those of later posts
  // come first. A name without a known tag gets its hash as id.
  return [...counts]
    .sort(([, a], [, b]) => b - a)
    .map(([name, count]) => ({ id: tagNamed(name)?.id ?? hash(name), name, count }));
}

function toAddedMedia(
  world: World,
  { author, at, file }: Additions['media'][number],
): SentAddedMedia {
  // The author has to exist among the people, or this destructuring throws.
  const { id, displayName, username, imageUrl } = world.personWithId(author)!;
  // Whatever isn't an image is sent as a video. The value changes its form with it: a list of
  // addresses for photos, an object with a thumbnail for a video.
  const isPhoto = file.media_type === 'image';
  return {
    user_details: { id, name: displayName, image_url: imageUrl, profile: { username } },
    user_restaurant: {
      attribute_name: isPhoto ? 'photos' : 'video',
      attribute_value: isPhoto
        ? [file.media_url]
        : { video_url: file.media_url, thumbnail_url: file.thumbnail_url },
      created_at: new Date(at).toISOString(),
    },
  };
}

/** All that the platform and its people know about a place to eat. */
export function toRestaurantPage(
  world: World,
  eatery: Eatery,
  viewer: Person | null,
): RestaurantPage {
  const { id, restaurant } = eatery;
  const posts = postsAbout(world, eatery, viewer);
  const show = (post: Post) => toFeedPost(world, post, viewer);
  // A post can have a number of photos without any listed media, so either is enough: no media and
  // 2 photos qualify.
  const pictured = posts.filter(
    ({ type, media, photos }) => type === 'simple_post' && media.length + photos > 0,
  );
  const photos = photoStrip(additionsTo(world, eatery).media, pictured);
  return {
    ...factsOf(eatery),
    ...ratingsOf(world, eatery, viewer),
    is_saved: viewer?.wishlist.includes(id) ?? false,
    user_restaurants: additionsTo(world, eatery).details,
    offers: restaurant
      ? withoutRepeats(offersFor(restaurant, viewer, 'delivery')).map((offer) => ({
          id: offer.id,
          title: offer.title,
        }))
      : [],
    post_tags_with_count: tagCounts(posts),
    featured_data: posts.map(show),
    restaurant_medias:
      photos.added.length + photos.posts.length > 0
        ? {
            user_restaurant_media_detail: photos.added.map((one) => toAddedMedia(world, one)),
            post_restaurant_photos_detail: photos.posts.map(show),
          }
        : null,
  };
}
