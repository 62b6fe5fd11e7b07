/*
 * Makes the content of three kinds of post: an opinion, a question and a list. Questions and lists
 * select restaurants by city and kitchen, order them by distance or at random, and keep one per
 * name; an opinion starts from a given restaurant and may add another close by. All chance comes
 * from the Random that the caller passes in.
 */
import type { Random } from '../random';
import { detailsOf } from './listNotes';
import { kilometres, type Locality, type Point } from './places';
import type { PostSeed } from './postSeed';
import { restaurants, type Restaurant } from './restaurants';
import { asTag, HASHTAG, tagNamed } from './tags';
import { readAbout, readLines, type About } from './textFiles';
import { videosOf } from './videos';

/** What a post says, before somebody has posted it. */
export type Draft = Omit<PostSeed, 'id' | 'slug' | 'author' | 'likes' | 'views' | 'hoursOld'>;

/** A restaurant, or a place that only the map service knew. */
type Place = Pick<Restaurant, 'eateryId' | 'name' | 'kitchen' | 'locality' | 'lat' | 'lon'>;

/** How many film, of those who could. */
const FILMED = 0.35;

const asides = readLines('asides').map(readAbout);

/**
 * Draws one number per item before sorting, so that comparisons stay consistent during the sort.
 * The given array keeps its order.
 */
export const shuffled = <T>(items: readonly T[], random: Random): T[] =>
  items
    .map((item) => [random.next(), item] as const)
    .sort(([a], [b]) => a - b)
    .map(([, item]) => item);

export const placesOf = (city: string, kitchens: readonly string[]): Restaurant[] =>
  restaurants.filter(
    ({ locality, kitchen }) => locality.city === city && kitchens.includes(kitchen.key),
  );

/** Of a chain, people mean the first. */
const uniqueByName = (places: readonly Restaurant[]): Restaurant[] =>
  places.filter((one, place) => places.findIndex(({ name }) => name === one.name) === place);

const nearest = (places: readonly Restaurant[], to: Point): Restaurant[] =>
  places.toSorted((a, b) => kilometres(a, to) - kilometres(b, to));

const mention = ({ eateryId }: Place) => `<!Restaurant-${eateryId}>`;

/** Marks tags and addresses up as the app does when somebody posts them. */
const marked = (text: string): string =>
  text
    .replace(/ ?¶/g, '\n')
    .replace(HASHTAG, (_tag, name: string) => `<!Tag-${tagNamed(name)!.id}>`)
    .replace(/https?:\/\/\S+/g, (address) => `<!Link-[${address}]>`);

/** Something to add, perhaps with another place that one walks over to. */
function asideAfter(restaurant: Place, random: Random): { text: string; next: Restaurant[] } {
  const { kitchens, text } = random.pick(asides);
  if (kitchens.length === 0) return { text, next: [] };
  // Leaves out places of the same name, so a chain never sends people on to its own next outlet.
  // An aside with kitchens needs another restaurant of such a kitchen in the city, because the
  // next line counts on finding one.
  const [next] = nearest(placesOf(restaurant.locality.city, kitchens), restaurant).filter(
    ({ name }) => name !== restaurant.name,
  );
  return { text: text.replace('@', mention(next!)), next: [next!] };
}

export function draftOpinion(text: string, restaurant: Place, random: Random): Draft {
  const aside = random.chance(0.4) ? asideAfter(restaurant, random) : undefined;
  const body = text.replaceAll('@', mention(restaurant));
  const gap = random.chance(0.3) ? '\n\n' : ' ';
  const videos = videosOf(restaurant.kitchen.key);
  // A kitchen without videos skips the draw altogether. Filmed posts then go without photos more
  // often, at 0.6 against 0.16.
  const isFilmed = videos.length > 0 && random.chance(FILMED);
  return {
    type: 'simple_post',
    body: marked(aside ? body + gap + aside.text : body),
    restaurants: [restaurant, ...(aside?.next ?? [])].map(({ eateryId }) => eateryId),
    media: isFilmed ? [random.pick(videos)] : [],
    photos: random.chance(isFilmed ? 0.6 : 0.16) ? 0 : random.pick([1, 1, 1, 2, 2, 3, 3, 4]),
    tags: [],
    kitchens: [restaurant.kitchen.key],
    quarter: restaurant.locality,
    comments: random.whole(0, 6),
  };
}

export function draftQuestion({ kitchens, text }: About, quarter: Locality, random: Random): Draft {
  // Sorting comes before removing repeated names, so the outlet of a chain that stays is the
  // nearest one. At least one must remain, since the tags read the first.
  const near = uniqueByName(nearest(placesOf(quarter.city, kitchens), quarter));
  // Nobody has an answer to some.
  const answered = random.chance(0.12) ? 0 : random.whole(1, 9);
  // With 0 answered, the comments are 0 too; with 4, they are 4 plus a draw.
  return {
    type: 'question',
    body: text.replace('{quarter}', quarter.name),
    restaurants: near.slice(0, answered).map(({ eateryId }) => eateryId),
    media: [],
    photos: 0,
    tags: [asTag(near[0]!.kitchen.cuisines[0]), asTag(quarter.name)].slice(0, random.whole(0, 2)),
    kitchens,
    quarter,
    comments: answered && answered + random.whole(0, 6),
  };
}

export function draftList({ kitchens, text }: About, city: string, random: Random): Draft {
  const [name, description = ''] = text.split(' | ');
  // Shuffled first, so that chance decides which outlet of a chain is kept.
  const places = uniqueByName(shuffled(placesOf(city, kitchens), random));
  // A city with fewer places gives a shorter list, but it needs one at least: the quarter is taken
  // from the first.
  const gathered = places.slice(0, random.whole(3, 14));
  const cuisines = gathered.slice(0, random.whole(0, 2)).map(({ kitchen }) => kitchen.cuisines[0]);
  return {
    type: 'list',
    body: name!,
    list: detailsOf(name!, description, gathered),
    restaurants: gathered.map(({ eateryId }) => eateryId),
    media: [],
    photos: 0,
    tags: [...new Set(cuisines.map(asTag))],
    kitchens,
    quarter: gathered[0]!.locality,
    comments: random.whole(0, 4),
  };
}
