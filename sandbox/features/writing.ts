/*
 * Publishes, changes and deletes what signed-in people write. New and edited posts pass through
 * the same function, which checks the form and derives restaurants, kitchens and quarter from it,
 * so an edit brings these up to date with the text. Publishing adds the fields that begin at zero
 * and stores the post under its slug; an edit writes over the derived fields and leaves the rest
 * alone. Changes and deletions first look the post up as the person's own.
 */
import type { PostType } from '@/core/store/socialTypes';

import { CENTRE, type Point } from '../data/places';
import { slugOf } from '../data/postSeed';
import type { SentMedia } from '../data/postSeed';
import { Refusal } from '../http/refusal';
import { signedIn } from '../http/session';
import type { Person } from '../records/people';
import type { Post } from '../records/posts';
import { earn } from '../rules/people/tokens';
import { withKnownPlaces } from '../rules/restaurants/namedPlaces';
import { mediaOf, toFeedPost } from '../rules/social/feedPosts';
import { gather } from '../rules/social/lists';
import { findOwnPost } from '../rules/social/postAccess';
import { plainText, restaurantsIn } from '../rules/social/postTexts';
import { kitchensIn, quarterOf } from '../rules/social/topics';
import { uploadedMedia } from '../rules/social/uploads';
import type { Feature, Sandbox } from '../sandbox';

/**
 * One form for posts, questions and lists. Its fields are optional, and a missing one falls back
 * to a default when publishing and to the stored value when editing.
 */
interface PostForm extends Partial<Point> {
  post_type?: PostType;
  body?: string;
  tag_names?: string[];
  is_public?: boolean;
  media_data?: SentMedia[];
  /** Of a list, as the next. */
  description?: string;
  list_mentions?: unknown;
}

const NAMES = { simple_post: 'post', question: 'question', list: 'list' } as const;

/** What somebody has written, and what follows from it. Of a list, what stays away stays as it was. */
function written({ world }: Sandbox, type: PostType, form: PostForm, before?: Post) {
  // Places are handled before anything is read from the text, since restaurants, plain text and
  // slug are all taken from the resulting body.
  const body = withKnownPlaces(world, (form.body ?? '').trim());
  const media = uploadedMedia(world, form.media_data);
  // Text or media is enough; only a form with neither is refused. Text of nothing but spaces
  // counts as none.
  if (!body && media.length === 0) throw new Refusal(422, 'Please write something first.');
  // A list brings its restaurants from its entries, and the earlier post lets it keep what the
  // form leaves out. Other types take theirs from the body.
  const gathered = type === 'list' ? gather(world, form, before) : null;
  const restaurants = gathered?.restaurants ?? restaurantsIn(body);
  const text = plainText(body);
  // Zero counts as missing here as well, so a latitude of 0 becomes that of CENTRE.
  const at = { lat: form.lat || CENTRE.lat, lon: form.lon || CENTRE.lon };
  // A question stores no restaurants, yet those in its text still help to decide its kitchens and
  // quarter. A post is public unless the form says false outright, so leaving the field out
  // publishes it.
  return {
    body,
    media,
    restaurants: type === 'question' ? [] : restaurants,
    tags: (form.tag_names ?? []).filter((tag) => tag.trim()),
    kitchens: kitchensIn(text, restaurants),
    quarter: quarterOf(text, restaurants, at),
    isPublic: form.is_public !== false,
    list: gathered && gathered.list,
  };
}

/** Posts, questions and lists of people with an account. */
export const writing: Feature = async (app, { sandbox }) => {
  // The content is checked first, so a refused form uses up no id and stores nothing under a slug.
  const publish = (person: Person, type: PostType, form: PostForm) => {
    const { world } = sandbox;
    const content = written(sandbox, type, form);
    // Ids given out here start beyond 50,000: a counter at 7 gives 50,007. The slug is made from
    // this id and the body.
    const id = 50_000 + world.nextId('post');
    const post: Post = {
      ...content,
      id,
      slug: slugOf(id, content.body),
      type,
      author: person.id,
      at: world.clock.now.epoch,
      photos: 0,
      likes: 0,
      likedBy: [],
      comments: 0,
      views: 0,
      recommendations: [],
      isPinned: false,
      isRejected: false,
    };
    world.posts.set(post.slug, post);
    return post;
  };

  app.post<{ Body: PostForm }>('/v1/feed/posts', async (request) => {
    const person = signedIn(request);
    const { world } = sandbox;
    // Anything but a list is taken as a simple post, even a question, which has its own route.
    const type = request.body.post_type === 'list' ? 'list' : 'simple_post';
    const post = publish(person, type, request.body);
    // A list counts as a list even with media. For a post, the media that were accepted decide,
    // not those in the form.
    const event =
      type === 'list'
        ? 'public_list_creation'
        : post.media.length > 0
          ? 'public_post_creation_with_media'
          : 'public_post_creation';
    // A private post earns 0, and earn is not called for it.
    return {
      ...toFeedPost(world, post, person),
      tokens_earned: post.isPublic ? earn(world, person, event) : 0,
    };
  });

  app.post<{ Body: PostForm }>('/v1/feed/questions', async (request) => {
    const person = signedIn(request);
    return toFeedPost(sandbox.world, publish(person, 'question', request.body), person);
  });

  app.put<{ Params: { slug: string }; Body: PostForm }>('/v1/feed/posts/:slug', async (request) => {
    const person = signedIn(request);
    const post = findOwnPost(sandbox.world, request.params.slug, person);
    const { body } = request;
    // What stays away stays as it is.
    const form: PostForm = {
      body: body.body ?? post.body,
      tag_names: body.tag_names ?? [...post.tags],
      is_public: body.is_public ?? post.isPublic,
      media_data: body.media_data ?? mediaOf(post),
      description: body.description,
      list_mentions: body.list_mentions,
      lat: body.lat ?? post.quarter.lat,
      lon: body.lon ?? post.quarter.lon,
    };
    // Must be read before the post is overwritten below, as it holds the earlier media by address
    // for the files that stay.
    const shown = new Map(mediaOf(post).map((file) => [file.media_url, file]));
    const now = written(sandbox, post.type, form, post);
    // What was there already keeps its still; the photos of its first day are now among these.
    const media = now.media.map((file) => shown.get(file.media_url) ?? file);
    // Id, slug, author, time and likes are not among the new values, so they survive. The slug
    // stays even when the text changes, and the post remains under its key in the map.
    Object.assign(post, now, { media, photos: 0 });
    return toFeedPost(sandbox.world, post, person);
  });

  // Both paths delete by slug in the same way. The message goes by the type of the post, not by
  // the path.
  for (const kind of ['posts', 'questions']) {
    app.delete<{ Params: { slug: string } }>(`/v1/feed/${kind}/:slug`, async (request) => {
      const post = findOwnPost(sandbox.world, request.params.slug, signedIn(request));
      sandbox.world.posts.delete(post.slug);
      return { message: `Your ${NAMES[post.type]} was deleted.` };
    });
  }
};
