/*
 * Makes two cards out of a feed, one of well-liked lists and one of the restaurants its posts name
 * most, and sets them between the posts of a page. withCurated takes the city from the feed, has
 * cardsFor build both cards, and leaves out those whose key is among world.closedCards.
 */
import type { CuratedCard } from '@/feed/curatedCard';

import { coverPicture } from '../../data/pictures';
import { restaurants, type Restaurant } from '../../data/restaurants';
import type { Person } from '../../records/people';
import type { Post } from '../../records/posts';
import type { Sent } from '../../sent';
import type { World } from '../../world';
import { collagePicture } from '../pages/collage';
import { likesOf } from './likers';

/** Reports number the cards themselves. */
type Card = Omit<Sent<CuratedCard>, 'post_type' | 'index'>;

const CELLS = 8;
/** A new edition comes back to those who have closed the old one. */
const VERSION = 3;

/** Where each card stands among the posts. */
const PLACES = { curated_lists: 3, curated_restaurants: 8 } as const;

/**
 * The key under which a closed card is remembered, such as "7/talk-of-the-town/3". Everybody
 * without an account shares the 0. A closing has to be stored in exactly this form, or withCurated
 * won't find it.
 */
export const closingOf = (person: Person | null, slug: string, version: string | number): string =>
  `${person?.id ?? 0}/${slug}/${version}`;

export function cardsFor(world: World, feed: readonly Post[], city: string): Card[] {
  // filter gives a new array, so sorting it leaves the order of the feed alone.
  const lists = feed
    .filter(({ type, restaurants: places }) => type === 'list' && places.length >= 4)
    .sort((a, b) => likesOf(b) - likesOf(a))
    .slice(0, CELLS);
  // Counted by eatery id, not by the restaurant's own id, over the posts of the whole feed and not
  // just the page.
  const mentions = new Map<number, number>();
  for (const id of feed.flatMap((post) => post.restaurants)) {
    mentions.set(id, (mentions.get(id) ?? 0) + 1);
  }
  const named = (restaurant: Restaurant) => mentions.get(restaurant.eateryId) ?? 0;
  const loved = restaurants
    .filter((one) => one.locality.city === city && named(one) > 0)
    .sort((a, b) => named(b) - named(a))
    .slice(0, CELLS);
  return [
    {
      id: 'curated_lists',
      slug: 'lists-worth-saving',
      version: VERSION,
      restaurants: null,
      title: 'Lists worth saving',
      sub_title: 'Put together by people with a good memory for food',
      lists: lists.map((post) => {
        const author = world.personWithId(post.author);
        return {
          slug: post.slug,
          image_url: collagePicture(post.restaurants),
          body: post.body,
          user_name: author?.displayName ?? '',
          user_data: { image_url: author?.imageUrl ?? '' },
        };
      }),
    },
    {
      id: 'curated_restaurants',
      slug: 'talk-of-the-town',
      version: VERSION,
      lists: null,
      title: 'Talk of the town',
      sub_title: 'Named most often by your neighbours',
      restaurants: loved.map((restaurant) => ({
        id: restaurant.eateryId,
        image_url: coverPicture(restaurant),
        name: restaurant.name,
        cuisines: [...restaurant.kitchen.cuisines],
        cost_for_two: restaurant.spend,
        mentions_data: { count: named(restaurant) },
      })),
    },
  ];
}

/** Puts the cards that a person hasn't closed between the posts of the first page. */
export function withCurated<Entry>(
  page: readonly Entry[],
  world: World,
  person: Person | null,
  feed: readonly Post[],
): (Entry | Card)[] {
  // The first post decides the city for all. An empty feed has none, and the page goes back as a
  // copy without cards.
  const city = feed[0]?.quarter.city;
  if (!city) return [...page];
  const mixed: (Entry | Card)[] = [...page];
  // The order matters, as each card shifts what follows. With both, the second lands at 8 after
  // seven posts and the first card; if the first is closed, eight posts precede it. On a page too
  // short for its place, a card goes to the end.
  for (const card of cardsFor(world, feed, city)) {
    const isClosed = world.closedCards.has(closingOf(person, card.slug, VERSION));
    if (!isClosed) mixed.splice(PLACES[card.id], 0, card);
  }
  return mixed;
}
