/*
 * Puts together the community part of the hub from a single feed sorted by creation time. The same
 * result supplies the latest posts, the city and the material for the curated cards.
 */
import { type Query } from '../http/query';
import { cardsFor } from '../rules/social/curated';
import { pointOf, feedFor } from '../rules/social/feedOrder';
import { toFeedPost } from '../rules/social/feedPosts';
import type { Feature } from '../sandbox';

const NEWEST = 6;

/** What the hub shows of the community. */
export const landing: Feature = async (app, { sandbox }) => {
  app.get<{ Querystring: Query }>('/v2/homepage_listings', async ({ query, person }) => {
    const { world } = sandbox;
    const found = feedFor(world, person, { sort_by: 'created_at' }, pointOf(query));
    // The city is that of the first post found. With no posts the default steps in, so cardsFor
    // still gets a string.
    const [city = ''] = found.map(({ quarter }) => quarter.city);
    const cards = cardsFor(world, found, city);
    return {
      curated_lists: cards.flatMap(({ lists }) => lists ?? []),
      curated_restaurants: cards.flatMap(({ restaurants }) => restaurants ?? []),
      latest_buzz: found.slice(0, NEWEST).map((post) => toFeedPost(world, post, person)),
    };
  });
};
