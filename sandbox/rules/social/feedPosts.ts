/*
 * Turns a stored post into what one viewer gets to see. toFeedPost joins the author, the texts,
 * the likes and the viewer's own relation to the post, with mediaOf choosing the pictures and
 * likesPreview the faces beside the likes. commentCount reads world.comments without filling it,
 * so showing a feed doesn't create comments.
 */
import type { Author, FeedPost } from '@/core/store/socialTypes';

import { IndiaTime } from '../../clock';
import { findEatery } from '../../data/eateries';
import { platesNamed } from '../../data/plates';
import { photosFor, withoutMarks } from '../../data/postPhotos';
import { photo } from '../../data/postSeed';
import type { PostMedia } from '../../data/postSeed';
import { filmedIn } from '../../data/videos';
import { hash } from '../../random';
import type { Person } from '../../records/people';
import type { Post } from '../../records/posts';
import type { Sent } from '../../sent';
import type { World } from '../../world';
import { pageOfPost } from '../pages/webPages';
import { ranked, toRecommended } from '../restaurants/eateries';
import { toAuthor } from './authors';
import { likeLine, likersOf, likesOf } from './likers';
import { mentionsOfList } from './lists';
import { mentionsIn, plainText } from './postTexts';
import { ago, dateOf } from './postTimes';

/** How many recommended restaurants a question shows before it is opened. */
const SHOWN = 8;
const FACES = 3;

/**
 * What people film stands now before, now after their first photo. Who writes of one dish doesn't show a video of
 * another: a photo takes its place.
 */
export function mediaOf(post: Post): PostMedia[] {
  const named = platesNamed(withoutMarks(post.body));
  // A file stays if the text names no known dish, if no dish is known for the file, or if they
  // share one. A clip of idli under a text about dosa drops out.
  const media = post.media.filter((one) => {
    const filmed = filmedIn(one);
    return !named.length || !filmed.length || filmed.some((dish) => named.includes(dish));
  });
  // The post's own number of photos wins. Only when it is 0 does each dropped file get a photo
  // instead: two files with one dropped give 1, and none dropped give 0.
  const count = post.photos || post.media.length - media.length;
  const photos = photosFor(post.slug, post.body, post.kitchens, count).map(photo);
  // Either 0 or 1. With photos p1 and p2 and a clip v, post 40 shows v, p1, p2 and post 41 shows
  // p1, v, p2.
  const before = post.id % 2;
  return [...photos.slice(0, before), ...media, ...photos.slice(before)];
}

function likesPreview(
  world: World,
  post: Post,
  viewer: Person | null,
): Sent<FeedPost>['user_likes_to_show_on_feed_post_image'] {
  // One more than is shown, so that three faces are left when the viewer is among them.
  const likers = likersOf(world, post, FACES + 1);
  // Compares the objects themselves, so the viewer has to be the same record that likersOf
  // returns. If nobody else has liked the post, the viewer's own face is shown and the line is
  // about "you".
  const others = likers.filter((one) => one !== viewer);
  return {
    users: (others.length ? others : likers).slice(0, FACES).map((one) => ({
      user_id: one.id,
      image_url: one.imageUrl,
      display_name: one.displayName,
    })),
    content: likeLine(others[0]?.displayName ?? (likers[0] && 'you'), likesOf(post)),
  };
}

/** `comments` counts those that nobody has read yet. */
export const commentCount = (world: World, post: Post): number =>
  world.comments.get(post)?.length ?? post.comments;

/** A post as somebody sees it. */
export function toFeedPost(
  world: World,
  post: Post,
  viewer: Person | null,
): Sent<Omit<FeedPost, 'list_mentions'>> & { user: Sent<Author> } {
  // Throws if the post's author isn't among the people.
  const author = toAuthor(world.personWithId(post.author)!);
  const { now } = world.clock;
  const liked = viewer !== null && post.likedBy.includes(viewer.id);
  const follows = viewer?.following.includes(post.author) ?? false;
  // Decides between a value and null for the fields about recommendations and follows: a question
  // without answers sends 0, another kind of post null.
  const isQuestion = post.type === 'question';
  const text = plainText(post.body);
  // Only the first restaurant gives the post its position. Without one, 0 is looked up, and lat
  // and lon are null if that finds nothing.
  const place = findEatery(post.restaurants[0] ?? 0);
  return {
    id: post.id,
    slug: post.slug,
    post_type: post.type,
    body: post.body,
    description: post.list?.description ?? null,
    title: post.type === 'simple_post' ? null : text,
    tag_names: [...post.tags],
    tags: [...post.tags],
    user_data: author,
    user: author,
    created_date: ago(post.at, now),
    created_date_and_time: new IndiaTime(post.at).stamp,
    format_created_at: dateOf(post.at),
    status: post.isRejected ? 'rejected' : 'published',
    is_pinned: post.isPinned,
    is_public: post.isPublic,
    liked_by_user: liked ? 1 : 0,
    total_likes: likesOf(post),
    total_comments: commentCount(world, post),
    user_likes_to_show_on_feed_post_image: likesPreview(world, post, viewer),
    // Now and then, somebody asks for a first like.
    show_pulse_like: !liked && hash(post.slug) % 61 === 0,
    show_profile_follow_nudge: !follows && hash(post.slug) % 4 === 0,
    poster_followed: follows ? 1 : 0,
    merchants: isQuestion
      ? ranked(post)
          .slice(0, SHOWN)
          .flatMap((one) => toRecommended(one, viewer) ?? [])
      : null,
    total_recommendations: isQuestion ? post.recommendations.length : null,
    followed_by_user: isQuestion ? 0 : null,
    total_follows: isQuestion ? post.likes % 12 : null,
    mentions_data: post.list
      ? mentionsOfList(post.restaurants, post.list, viewer)
      : mentionsIn(post.body, viewer),
    media_data: mediaOf(post),
    share_message_content: text,
    deep_link_url: pageOfPost(post),
    lat: place?.lat ?? null,
    lon: place?.lon ?? null,
  };
}
