/*
 * Answers the app's requests for the social feed: the paged feed, single posts, a short snapshot,
 * a media strip, nudge counts and tag categories. The feed and the strip both start from feedFor,
 * and posts leave through toFeedPost together with the viewer, except in the snapshot, which has
 * its own shape. Two routes write to the shared world: one remembers which posts a person has
 * seen, the other which cards were closed.
 */
import type { NudgeStatus } from '@/core/store/types';
import type { MediaUsers } from '@/feed/mediaStrip/useMediaPostData';

import { IndiaTime } from '../clock';
import { findEatery, quarters } from '../data/eateries';
import { cuisineId } from '../data/kitchens';
import { posts } from '../data/posts';
import { pageOf } from '../http/paging';
import { isOn, text, type Query } from '../http/query';
import { signedIn } from '../http/session';
import { cuisineList } from '../rules/restaurants/cuisines';
import { closingOf, withCurated } from '../rules/social/curated';
import { feedFor, pointOf, quarterTag } from '../rules/social/feedOrder';
import { commentCount, mediaOf, toFeedPost } from '../rules/social/feedPosts';
import { likesOf } from '../rules/social/likers';
import { findPost } from '../rules/social/postAccess';
import type { Feature, Sandbox } from '../sandbox';
import type { Sent } from '../sent';
import type { FeedSnapshotPost, MentionedRestaurant, TagCategory } from '../types/feed';

const SNAPSHOTS = 6;
const STRIP = 15;

/**
 * Gives a list of one snapshot, or an empty one when the world no longer has the post, so that the
 * caller's flatMap drops it silently. The author and every restaurant of an existing post must be
 * known: the assertions check nothing at run time, and a missing one would throw.
 */
function toSnapshot({ world }: Sandbox, slug: string): FeedSnapshotPost[] {
  const post = world.posts.get(slug);
  if (!post) return [];
  const author = world.personWithId(post.author)!;
  // The faces beside the view count are picked, not recorded: up to three people with a picture,
  // never the author. The post's id sets the start, so a post keeps its faces while the people
  // stay the same. Id 10 gives 10 % 4 = 2 and takes positions 2, 3 and 4.
  const viewers = world.people.filter(({ id, imageUrl }) => imageUrl && id !== post.author);
  // Used twice below: as a list, and as an object keyed by id for the mentions in the body.
  const restaurants = post.restaurants.map((id): MentionedRestaurant => {
    const { name, picture } = findEatery(id)!;
    return { id, name, image_url: picture };
  });
  return [
    {
      id: post.id,
      slug: post.slug,
      post_type: post.type,
      body: post.body,
      mentions_data: { Restaurant: Object.fromEntries(restaurants.map((one) => [one.id, one])) },
      media_data: mediaOf(post).map(({ media_type, media_url, thumbnail_url }) => ({
        media_type: media_type === 'video' ? 'video' : 'image',
        media_url,
        thumbnail_url,
      })),
      restaurant_details: restaurants,
      views: {
        count: post.views,
        profile_images: viewers.slice(post.id % 4, (post.id % 4) + 3).map((p) => p.imageUrl),
      },
      created_date_and_time: new IndiaTime(post.at).stamp,
      tag_names: [...post.tags],
      total_likes: likesOf(post),
      total_comments: commentCount(world, post),
      user_details: { id: author.id, username: author.username },
    },
  ];
}

/**
 * The keys are the values of tag_type that the route below understands. Both lists are built once,
 * when the module loads.
 */
const tagCategories: Record<string, TagCategory[]> = {
  cuisine: cuisineList.map(({ name, image }) => ({ id: cuisineId(name), name, image_url: image })),
  location: quarters.map((quarter) => ({
    id: quarterTag(quarter),
    name: quarter.name,
    image_url: '',
  })),
};

export const feed: Feature = async (app, { sandbox }) => {
  // The order and choice come from the fixed data, the content from the world. Six slugs are taken
  // before missing posts drop out, so the answer can hold fewer than six.
  app.get('/v1/feed/feeds/snapshot', async () => ({
    snapshot_data: posts.slice(0, SNAPSHOTS).flatMap(({ slug }) => toSnapshot(sandbox, slug)),
  }));

  app.get('/v1/feed/feeds/nudges', async ({ person }): Promise<Sent<NudgeStatus>> => {
    // Guests and people who follow nobody count as new, and get a count of 0.
    const isNew = !person || person.following.length === 0;
    return { count: isNew ? 0 : 4, dot: false, new_user: isNew };
  });

  app.get<{ Querystring: Query }>('/v1/feed/feeds', async ({ query, person }) => {
    const { world } = sandbox;
    const found = feedFor(world, person, query, pointOf(query));
    const { items, number, hasNext } = pageOf(found, query);
    const page = items.map((post) => toFeedPost(world, post, person));
    // Curated cards join only the first page, only on request, and not when the feed is narrowed
    // to one type of post. They are chosen with the whole result at hand, not just this page.
    const isCurated = number === 1 && isOn(query, 'curated_content') && !text(query, 'post_type');
    return {
      feeds: isCurated ? withCurated(page, world, person, found) : page,
      has_next_page: hasNext,
      feed_algo_type: text(query, 'sort_by') || 'recommended',
    };
  });

  app.get<{ Params: { slug: string } }>('/v1/feed/posts/:slug', async ({ params, person }) => {
    const { world } = sandbox;
    return toFeedPost(world, findPost(world, params.slug, person), person);
  });

  /** For the strip of what others are eating. */
  app.get('/v1/feed/feeds/media_posts', async ({ person }) => {
    const { world } = sandbox;
    // The caller's query plays no part here: the type is fixed, and the place is the person's
    // first address, or null without one. Posts with neither media nor photos drop out, as do the
    // viewer's own. A guest has no id, so no author is excluded.
    const found = feedFor(
      world,
      person,
      { post_type: 'simple_post' },
      person?.addresses[0] ?? null,
    ).filter(({ author, media, photos }) => author !== person?.id && media.length + photos > 0);
    // The set keeps authors in the order of their first post. The count covers all of them, while
    // at most five are shown: 20 posts by 8 authors give a count of 8, five users and 15 posts.
    const authors = [...new Set(found.map(({ author }) => author))];
    const users: Sent<MediaUsers> = {
      user_count: authors.length,
      user_data: authors.slice(0, 5).flatMap((id) => {
        const author = world.personWithId(id);
        return author ? [{ name: author.displayName, image_url: author.imageUrl }] : [];
      }),
    };
    return {
      posts: found.slice(0, STRIP).map((post) => toFeedPost(world, post, person)),
      media_users: users,
    };
  });

  // An unknown or missing tag_type gets an empty list, not a refusal.
  app.get<{ Querystring: Query }>(
    '/v1/feed/tag_categories',
    async ({ query }) => tagCategories[text(query, 'tag_type')] ?? [],
  );

  /** What somebody has scrolled past comes later next time. */
  app.post<{ Body: { post_ids?: unknown[] } }>(
    '/v1/feed/posts/bulk_update_status_of_the_post_as_viewed',
    async (request) => {
      const { id } = signedIn(request);
      const { seenPosts } = sandbox.world;
      // Ids may arrive as text: "12" becomes 12, while "abc" becomes NaN and is dropped. A body
      // without post_ids counts as an empty list.
      const ids = (request.body.post_ids ?? []).map(Number).filter(Number.isFinite);
      // The new ids are merged with those seen before; storing only the new ones would forget
      // earlier visits. Ids sent twice are kept once.
      seenPosts.set(id, new Set([...(seenPosts.get(id) ?? []), ...ids]));
      return { message: 'Thank you.' };
    },
  );

  app.post<{ Params: { slug: string }; Querystring: Query }>(
    '/v1/feed/posts/:slug/unpin',
    async ({ params, query, person }) => {
      // No sign-in is demanded, so the person may be absent when the key is made. The version is
      // part of what is handed over for the key, next to the person and the slug.
      sandbox.world.closedCards.add(closingOf(person, params.slug, text(query, 'version')));
      return { message: 'We won’t show it again.' };
    },
  );
};
