import { quarters } from '../../data/eateries';
import { cuisineId, kitchens } from '../../data/kitchens';
import { nearestLocality, type Locality, type Point } from '../../data/places';
import { list, text, type Query } from '../../http/query';
import { hash } from '../../random';
import type { Person } from '../../records/people';
import type { Post } from '../../records/posts';
import type { World } from '../../world';
import { likesOf } from './likers';
import { newestFirst } from './newestFirst';
import { maySee } from './postAccess';

const HOUR = 3_600_000;
/** How long one's own newest posts lead. */
const LEADS_FOR = 24 * HOUR;

/** The numbers of quarters as tags lie above those of the cuisines. */
const FIRST_QUARTER = 1001;
export const quarterTag = (quarter: Locality): number => FIRST_QUARTER + quarters.indexOf(quarter);

const cuisineTags = new Map(
  kitchens.map(({ key, cuisines }) => [key, cuisines.map(cuisineId)] as const),
);

/** Where somebody is, as far as a request tells. */
export function pointOf(query: Query): Point | null {
  const [lat, lon] = [text(query, 'lat'), text(query, 'lon')].map(
    (value) => value && Number(value),
  );
  return lat && lon ? { lat, lon } : null;
}

/** Within a group of tags one is enough; a cuisine and a quarter have to suit both. */
function filterFor(query: Query, point: Point | null): (post: Post) => boolean {
  const type = text(query, 'post_type');
  const tags = list(query, 'tag_category_ids').map(Number);
  const wantedQuarters = tags.filter((tag) => tag >= FIRST_QUARTER);
  const wantedCuisines = tags.filter((tag) => tag < FIRST_QUARTER);
  const here = point && nearestLocality(point).locality.city;
  // Where nobody has written yet, people read what others eat elsewhere.
  const city = quarters.some((quarter) => quarter.city === here) ? here : null;
  return (post) =>
    (!type || post.type === type) &&
    (wantedQuarters.length > 0
      ? wantedQuarters.includes(quarterTag(post.quarter))
      : !city || post.quarter.city === city) &&
    (wantedCuisines.length === 0 ||
      post.kitchens.some((key) =>
        cuisineTags.get(key)?.some((cuisine) => wantedCuisines.includes(cuisine)),
      ));
}

/** The lower, the sooner: news first, what people like or whom one follows moves up. */
function distanceFromTop(post: Post, now: number, person: Person | null): number {
  const hours = (now - post.at) / HOUR + 1;
  const taste = 0.85 + (hash(`${post.id} for ${person?.id}`) % 30) / 100;
  const followed = person?.following.includes(post.author) ? 0.6 : 1;
  return (hours * taste * followed) / (1 + Math.log10(1 + likesOf(post)) / 2);
}

/** The whole feed of a person, in the order asked for. Their own newest posts lead wherever they are. */
export function feedFor(
  world: World,
  person: Person | null,
  query: Query,
  point: Point | null,
): Post[] {
  const suits = filterFor(query, point);
  const visible = [...world.posts.values()].filter((post) => maySee(post, person));
  const sort = text(query, 'sort_by') || 'recommended';
  if (sort === 'created_at') return visible.filter(suits).sort(newestFirst);
  if (sort === 'most_popular') {
    return visible.filter(suits).sort((a, b) => likesOf(b) - likesOf(a) || newestFirst(a, b));
  }

  const now = world.clock.now.epoch;
  const type = text(query, 'post_type');
  const isOwnNews = (post: Post) =>
    post.author === person?.id && now - post.at < LEADS_FOR && (!type || post.type === type);
  const seen = world.seenPosts.get(person?.id ?? 0);
  const places = new Map(
    visible
      .filter((post) => !isOwnNews(post) && suits(post))
      .map((post) => [post, distanceFromTop(post, now, person)] as const),
  );
  const rest = [...places.keys()].sort(
    (a, b) =>
      Number(seen?.has(a.id) ?? false) - Number(seen?.has(b.id) ?? false) ||
      places.get(a)! - places.get(b)!,
  );
  return [...visible.filter(isOwnNews).sort(newestFirst), ...rest];
}
