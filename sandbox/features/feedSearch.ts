/*
 * Offers two searches over community posts: a general one with mixed hits, and one that finds
 * earlier questions like the one being typed. Both pass the search text and the viewer to the
 * social rules and report how many matches there were in total. The first is paged, the second is
 * simply cut to a few.
 */
import type { PastQuestion } from '@/compose/ask/api';
import type { FeedSearchPage } from '@/feed/search/hits';

import { IndiaTime } from '../clock';
import { findEatery } from '../data/eateries';
import { pageOf } from '../http/paging';
import { text, type Query } from '../http/query';
import { ranked } from '../rules/restaurants/eateries';
import { searchFeed, similarQuestions } from '../rules/social/feedSearch';
import { plainText } from '../rules/social/postTexts';
import type { Feature } from '../sandbox';
import type { Sent } from '../sent';

const PAGE = 30;
const ALIKE = 5;

export const feedSearch: Feature = async (app, { sandbox }) => {
  app.get<{ Querystring: Query }>(
    '/v1/feed/feeds/feed_search',
    async ({ query, person }): Promise<Sent<FeedSearchPage>> => {
      const found = searchFeed(sandbox.world, text(query, 'search_query'), person);
      // Only the items are taken from the page. The total comes from the full result, so it stays
      // the same from page to page.
      const { items } = pageOf(found, query, PAGE);
      return { feeds: items, total_results: found.length };
    },
  );

  /** What others have asked before, for somebody who is about to ask. */
  app.get<{ Querystring: Query }>(
    '/v1/feed/feeds/search',
    async ({ query, person }): Promise<{ total_results: number; feeds: Sent<PastQuestion>[] }> => {
      // The total counts every match although at most five are sent: 12 similar questions give a
      // total of 12 and five entries.
      const found = similarQuestions(sandbox.world, text(query, 'search_query'), person);
      return {
        total_results: found.length,
        feeds: found.slice(0, ALIKE).map((post) => ({
          id: post.id,
          title: plainText(post.body),
          updated_at: new IndiaTime(post.at).iso,
          slug: post.slug,
          restaurant_details: ranked(post).flatMap(({ id, restaurantId }) => {
            // A recommendation whose eatery can't be found is left out, and the question itself
            // stays. In the result, id belongs to the recommendation and restaurant_id to the
            // eatery.
            const eatery = findEatery(restaurantId);
            if (!eatery) return [];
            const { name, picture } = eatery;
            return [{ id, restaurant_id: restaurantId, name, image_url: picture }];
          }),
        })),
      };
    },
  );
};
