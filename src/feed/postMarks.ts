import type { MarkedPerson, MarkedRestaurant } from '@/core/marks/marks';
import type { FeedPost } from '@/core/store/socialTypes';
import { namedRestaurants, type MarkedText } from '@/core/text/mentions';

/** What the restaurants that texts name tell the store of marks. Their `id` is the restaurant's. */
export const mentionMarks = (texts: readonly MarkedText[]): MarkedRestaurant[] =>
  texts.flatMap((one) =>
    namedRestaurants(one).map((named) => ({
      ...named,
      restaurant_id: named.id,
    })),
  );

/** What posts tell the store of marks, with the people who wrote them. */
export const postMarks = (posts: readonly FeedPost[]) => ({
  restaurants: [...mentionMarks(posts), ...posts.flatMap(({ merchants = [] }) => merchants)],
  people: posts.flatMap(({ user_data: author, poster_followed: isFollowed }): MarkedPerson[] =>
    author ? [{ id: author.id, isFollowed }] : [],
  ),
});
