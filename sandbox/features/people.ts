/*
 * Answers the reading side of the social feed: whom to follow, who follows whom, what a profile
 * has commented or posted, and who likes a post. The paged handlers gather the full list from the
 * sandbox's world, let pageOf cut one page out of it, and only then turn that page's items into
 * what the app reads. The asking person travels along to that last step, and may be null when
 * nobody is signed in.
 */
import type { FollowUser } from '@/profile/types';

import { pageOf } from '../http/paging';
import { text, type Query } from '../http/query';
import type { Person } from '../records/people';
import { findProfile, followedBy, followersOf, toListed } from '../rules/people/profiles';
import { commentsBy, toProfileComment } from '../rules/social/commentsBy';
import { toFeedPost } from '../rules/social/feedPosts';
import { likersOf, likesOf } from '../rules/social/likers';
import { newestFirst } from '../rules/social/newestFirst';
import { findPost, maySee } from '../rules/social/postAccess';
import type { Feature } from '../sandbox';
import type { Sent } from '../sent';

/**
 * Goes to pageOf and also divides the total into pages, so both must use the same number: 41
 * followers make 3 pages, and none make 0.
 */
const ROWS = 20;
const SUGGESTED = 12;

/** Who likes and follows whom, and what somebody has posted. */
export const people: Feature = async (app, { sandbox }) => {
  /** Friends of friends first, then those who write most. */
  const suggestedTo = (person: Person | null): Person[] => {
    const { world } = sandbox;
    // Without a signed-in person this holds only undefined, which equals no id, so nobody is left
    // out on this ground.
    const known = new Set([person?.id, ...(person?.following ?? [])]);
    // Points by person id. Somebody whom two of the followed people follow, with 4 posts and a
    // portrait, gets 2 × 3 + 4 + 40 = 50. Five such followers and 9 posts without a portrait give
    // only 24.
    const count = new Map<number, number>();
    const raise = (id: number, by: number) => count.set(id, (count.get(id) ?? 0) + by);
    for (const id of person?.following ?? []) {
      for (const other of world.personWithId(id)?.following ?? []) raise(other, 3);
    }
    for (const { author } of world.posts.values()) raise(author, 1);
    // People rather follow a face than a plate.
    for (const { id, imageUrl } of world.people) {
      if (imageUrl.startsWith('/pictures/people/')) raise(id, 40);
    }
    // The filter makes a new array, so the sort leaves the order of world.people alone. Equal
    // points keep that order, as the sort is stable, and people without points count as 0.
    return world.people
      .filter(({ id, username, mobile, isRemoved }) => {
        return username && !mobile && !isRemoved && !known.has(id);
      })
      .sort((a, b) => (count.get(b.id) ?? 0) - (count.get(a.id) ?? 0))
      .slice(0, SUGGESTED);
  };
  for (const name of ['suggest_people_to_follow_on_feeds', 'onboarding_followers']) {
    app.get(`/v1/feed/profiles/${name}`, async ({ person }): Promise<Sent<FollowUser>[]> =>
      suggestedTo(person).map(toListed(person)),
    );
  }

  for (const [name, listOf] of [
    ['followers', followersOf],
    ['following', followedBy],
  ] as const) {
    // The pattern lets only digits through as an id, so a word in that place never reaches this
    // handler.
    app.get<{ Params: { id: string }; Querystring: Query }>(
      `/v1/feed/profiles/:id(^\\d+$)/${name}`,
      async ({ params, query, person }) => {
        const { world } = sandbox;
        const found = listOf(world, findProfile(world, params.id));
        const page = pageOf(found, query, ROWS);
        return {
          users: page.items.map(toListed(person)),
          current_page: page.number,
          total_pages: Math.ceil(found.length / ROWS),
          total_results: found.length,
          has_next_page: page.hasNext,
          suggested_users: suggestedTo(person).map(toListed(person)),
        };
      },
    );
  }

  app.get<{ Params: { id: string }; Querystring: Query }>(
    '/v1/feed/profiles/:id(^\\d+$)/comments',
    async ({ params, query, person }) => {
      const { world } = sandbox;
      // Any other value of filter_by, or none, counts as not asking for likes.
      const isLiked = text(query, 'filter_by') === 'like_by_user';
      const found = commentsBy(world, findProfile(world, params.id), isLiked);
      const page = pageOf(found, query);
      return {
        comments: page.items.map((comment) => toProfileComment(world, comment, person)),
        has_next_page: page.hasNext,
      };
    },
  );

  /** Both versions answer the same. */
  for (const version of ['v1', 'v2']) {
    app.get<{ Params: { id: string }; Querystring: Query }>(
      `/${version}/feed/profiles/:id(^\\d+$)/posts`,
      async ({ params, query, person }) => {
        const { world } = sandbox;
        const owner = findProfile(world, params.id);
        const type = text(query, 'post_type');
        const isLiked = text(query, 'filter_by') === 'like_by_user';
        // What the asker may see is sifted out first, so total_results counts no hidden posts, and
        // two people can get different totals for the same profile. Then either the posts that the
        // owner likes remain, or those that the owner wrote.
        const found = [...world.posts.values()]
          .filter((post) => maySee(post, person) && (!type || post.type === type))
          .filter((post) => (isLiked ? post.likedBy.includes(owner.id) : post.author === owner.id))
          .sort(newestFirst);
        const page = pageOf(found, query);
        return {
          posts: page.items.map((post) => toFeedPost(world, post, person)),
          total_results: found.length,
          has_next_page: page.hasNext,
        };
      },
    );
  }

  app.get<{ Querystring: Query }>('/v1/feed/likes', async ({ query, person }) => {
    const { world } = sandbox;
    const post = findPost(world, text(query, 'slug'), person);
    const page = pageOf(likersOf(world, post, likesOf(post)), query, ROWS);
    return {
      users: page.items.map(toListed(person)),
      has_next_page: page.hasNext,
      current_page: page.number,
    };
  });
};
