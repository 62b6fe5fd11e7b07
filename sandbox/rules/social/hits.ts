/*
 * Shapes posts and people as search results that can share one list, since record_type tells them
 * apart.
 */
import type { PersonHit, PostHit } from '@/feed/search/hits';

import type { IndiaTime } from '../../clock';
import type { Person } from '../../records/people';
import type { Post } from '../../records/posts';
import type { Sent } from '../../sent';
import { plainText } from './postTexts';
import { ago } from './postTimes';

/**
 * The title is the whole body as plain text, and the time is told relative to the given now.
 */
export const postHit = (post: Post, now: IndiaTime): Sent<PostHit> => ({
  record_type: 'Post',
  post_type: post.type,
  title: plainText(post.body),
  total_recommendations: post.recommendations.length,
  format_created_at: ago(post.at, now),
  slug: post.slug,
});

export const personHit = (person: Person): Sent<PersonHit> => ({
  record_type: 'User',
  user_id: person.id,
  display_name: person.displayName,
  username: person.username,
  image_url: person.imageUrl,
});
