/*
 * Serves what belongs to a person's lists: the lists themselves, the notes on their restaurants,
 * and the dishes that can be named for a place. Notes live inside the list posts of the world, and
 * the note routes reach them through `listsBy`, which yields only the person's own lists. Dishes
 * come from two sources, a restaurant's menu and the ones that people add by hand, and both are
 * brought into the same shape before they are searched and paged.
 */
import type { ListDish } from '@/core/text/mentions';

import { findEatery } from '../data/eateries';
import { findRestaurant } from '../data/restaurants';
import { pageOf } from '../http/paging';
import { text, type Query } from '../http/query';
import { notFound, Refusal } from '../http/refusal';
import { signedIn } from '../http/session';
import type { Person } from '../records/people';
import type { CustomDish, ListNote } from '../records/posts';
import { dishesOf } from '../rules/cart/dishes';
import { knownEatery } from '../rules/restaurants/namedPlaces';
import { toFeedPost } from '../rules/social/feedPosts';
import { newestFirst } from '../rules/social/newestFirst';
import type { Feature } from '../sandbox';
import type { Sent } from '../sent';

const DISHES = 20;

/**
 * The fields arrive unchecked: ids pass through Number before they are compared, and the body
 * through `noteText`.
 */
interface NoteForm {
  user_id?: unknown;
  restaurant_id?: unknown;
  feed_post_id?: unknown;
  body?: unknown;
}

/**
 * A menu dish goes by its posId and an added one by its own id. The two numbers can coincide, so
 * `type` and `item_configured_for` tell the kinds apart.
 */
const toMenuDish = ({ posId, name }: { posId: number; name: string }): Sent<ListDish> => ({
  id: posId,
  item_name: name,
  name,
  item_configured_for: 'menu_items',
  type: 'Item',
});

const toCustomDish = ({ id, name }: CustomDish): Sent<ListDish> => ({
  id,
  item_name: name,
  name,
  item_configured_for: 'custom_items',
  type: 'RestaurantItem',
});

/**
 * Only the type is checked: an empty string passes as a note.
 */
function noteText(body: unknown): string {
  if (typeof body !== 'string') throw new Refusal(422, 'A note needs a body.');
  return body;
}

/** What lists hold beyond a post: `writing` makes and changes them. */
export const lists: Feature = async (app, { sandbox }) => {
  // Spreading the posts into a new array lets the sort leave the world's own order alone.
  const listsBy = (person: Person) =>
    [...sandbox.world.posts.values()]
      .filter(({ author, type }) => author === person.id && type === 'list')
      .sort(newestFirst);

  /** The last element counts the wishlist. */
  app.get<{ Querystring: Query }>('/v1/feed/posts/user_lists', async (request) => {
    const person = signedIn(request);
    const { query } = request;
    if (!['wishlist', 'been_to'].includes(text(query, 'list_type'))) {
      throw new Refusal(422, 'list_type is "wishlist" or "been_to".');
    }
    const merchant = text(query, 'merchant_id');
    // Lists hold eatery ids, so a merchant is first translated into its eatery. When both ids are
    // given, the merchant wins.
    const held = merchant
      ? findRestaurant(Number(merchant))?.eateryId
      : Number(text(query, 'restaurant_id'));
    const isNarrow = Boolean(merchant || text(query, 'restaurant_id'));
    // An unknown merchant leaves `held` undefined, and 0 is then looked for instead. The reply has
    // no lists in that case, as long as no eatery has the id 0, rather than falling back to the
    // whole collection.
    const found = listsBy(person).filter(
      ({ restaurants }) => !isNarrow || restaurants.includes(held ?? 0),
    );
    return [
      ...found.map((post) => toFeedPost(sandbox.world, post, person)),
      { count: person.wishlist.length },
    ];
  });

  /** One for each restaurant of a list: a second one takes the place of the first. */
  app.post<{ Body: NoteForm }>('/v1/feed/restaurant_notes', async (request): Promise<ListNote> => {
    const person = signedIn(request);
    const { user_id: writer, restaurant_id: id, feed_post_id: post, body } = request.body;
    if (Number(writer) !== person.id) throw new Refusal(403, 'Only the list’s owner may do that.');
    const found = listsBy(person).find((one) => one.id === Number(post));
    if (!found?.restaurants.includes(Number(id))) throw notFound('This restaurant of your list');
    const notes = found.list!.notes;
    // A note that replaces another keeps its id, so an app that knows the old id can still change
    // it. A new id is drawn only for the restaurant's first note in this list.
    const note = {
      id: notes.get(Number(id))?.id ?? sandbox.world.nextId('note'),
      body: noteText(body),
    };
    notes.set(Number(id), note);
    return note;
  });

  app.patch<{ Params: { id: string }; Body: NoteForm }>(
    '/v1/feed/restaurant_notes/:id',
    async (request): Promise<ListNote> => {
      const note = listsBy(signedIn(request))
        .flatMap(({ list }) => [...list!.notes.values()])
        .find(({ id }) => id === Number(request.params.id));
      if (!note) throw notFound('This note');
      // This is the very object in the list's map, so the change needs no storing. `noteText`
      // throws before the assignment, and a bad body leaves the old text in place.
      note.body = noteText(request.body.body);
      return note;
    },
  );

  /** The menu, then what people have added. */
  app.get<{ Querystring: Query }>('/v1/feed/items', async ({ query }) => {
    const eatery = findEatery(Number(text(query, 'restaurant_id')));
    if (!eatery) throw notFound('This restaurant');
    // With nothing to search for this is empty, and since every string includes the empty one, no
    // dish is filtered out.
    const wanted = text(query, 'search_query').trim().toLowerCase();
    const found = [
      ...(eatery.restaurant ? dishesOf(eatery.restaurant).map(toMenuDish) : []),
      ...(sandbox.world.customDishes.get(eatery.id) ?? []).map(toCustomDish),
    ].filter(({ name }) => name!.toLowerCase().includes(wanted));
    // Paging comes after the search, so that a page is filled with matches, up to DISHES of them.
    const page = pageOf(found, query, DISHES);
    return { items: page.items, has_next_page: page.hasNext };
  });

  app.post<{ Body: { restaurant_id?: unknown; item_name?: string } }>(
    '/v1/feed/restaurant_items',
    async (request) => {
      signedIn(request);
      const { world } = sandbox;
      const eatery = knownEatery(world, request.body.restaurant_id);
      if (!eatery) throw notFound('This restaurant');
      const name = (request.body.item_name ?? '').trim();
      if (!name) throw new Refusal(422, 'A dish needs a name.');
      const dishes = world.customDishes.get(eatery.id) ?? [];
      // Case and outer spaces don't make a new dish: after "Masala Dosa", adding " masala dosa"
      // gives back the first one with its id and spelling.
      const known = dishes.find((dish) => dish.name.toLowerCase() === name.toLowerCase());
      const dish = known ?? { id: world.nextId('dish'), name };
      // The array may be the fresh fallback, which the map doesn't hold yet, so it has to be set
      // and not merely pushed to.
      if (!known) world.customDishes.set(eatery.id, [...dishes, dish]);
      return toCustomDish(dish);
    },
  );
};
