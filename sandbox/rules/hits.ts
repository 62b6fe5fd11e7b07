/*
 * Shapes posts and people as search hits, told apart by record_type. A post stores its age in
 * hours, not a date, so its moment is counted back from now.
 */
import type { IndiaTime } from '../clock';
import type { Post } from '../data/posts';
import { findRestaurant } from '../data/restaurants';
import type { Person } from '../records';
import type { FeedSearchHit } from '../types/search';

/** "2 hours ago" */
function ago(hours: number): string {
  // Days are rounded down: 23 gives "23 hours ago", 47 gives "1 day ago".
  const [count, unit] = hours < 24 ? [hours, 'hour'] : [Math.floor(hours / 24), 'day'];
  return `${count} ${unit}${count === 1 ? '' : 's'} ago`;
}

export const placedAt = (post: Post, now: IndiaTime): IndiaTime =>
  now.plusMinutes(-60 * post.hoursOld);

/** The text as people read it, with the names of the restaurants in it. */
export const plainText = (post: Post): string =>
  post.body
    .replace(/<!Restaurant-(\d+)>/g, (_token, id: string) => findRestaurant(Number(id))?.name ?? '')
    .replaceAll('*', '');

/**
 * Only a question reports how many restaurants it has; other types report 0. The title is the
 * whole body, without tokens and asterisks.
 */
export const postHit = (post: Post): FeedSearchHit => ({
  record_type: 'Post',
  post_type: post.type,
  title: plainText(post),
  total_recommendations: post.type === 'question' ? post.restaurants.length : 0,
  format_created_at: ago(post.hoursOld),
  slug: post.slug,
});

export const personHit = (person: Person): FeedSearchHit => ({
  record_type: 'User',
  user_id: person.id,
  display_name: person.displayName,
  username: person.username,
  image_url: person.imageUrl,
});
