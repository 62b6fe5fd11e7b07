/*
 * Reads, writes, edits, deletes and likes comments, and pages the restaurants that a question's
 * answers recommend. Comments form a tree: a top one has parent null and stands in the list from
 * commentsOn, a reply stands in its parent's replies. Adding, editing and deleting run through one
 * helper that notes which places were named before and lets the recommendations follow after.
 * Routes that look a comment up under a post call commentsOn first.
 */
import type { Comment as CommentRecord } from '@/post/types';

import type { SentMedia } from '../data/postSeed';
import { pageOf } from '../http/paging';
import type { Query } from '../http/query';
import { text } from '../http/query';
import { notFound, Refusal } from '../http/refusal';
import { signedIn } from '../http/session';
import type { Person } from '../records/people';
import type { Comment, Post } from '../records/posts';
import { rewardMentions } from '../rules/people/game';
import { tellOfComment, tellOfCommentLike } from '../rules/people/news';
import { earn } from '../rules/people/tokens';
import { ranked, toRecommended } from '../rules/restaurants/eateries';
import { withKnownPlaces } from '../rules/restaurants/namedPlaces';
import { commentsOn, findComment, toComment } from '../rules/social/comments';
import { findPost } from '../rules/social/postAccess';
import { defaultSuggestions, followAnswers, namedSoFar } from '../rules/social/recommendations';
import { toggled } from '../rules/social/toggled';
import { uploadedMedia } from '../rules/social/uploads';
import type { Feature } from '../sandbox';
import type { Sent } from '../sent';

/**
 * Shared by three kinds of request: writing reads all of it, editing only body, liking only slug.
 */
interface CommentForm {
  /** The post that it stands under, also for a reply. */
  slug?: string;
  /**
   * Only 'Comment' makes a reply. 'Post' on a question is how an answer of the daily game is told
   * from an ordinary one.
   */
  entity?: 'Post' | 'Question' | 'Comment';
  /** The post's slug, or the number of the comment that it replies to. */
  entity_id?: string | number;
  body?: string;
  media_data?: SentMedia[];
}

/**
 * Page size for replies; the other lists here use the default of pageOf.
 */
const REPLIES = 5;

/** Comments, answers and the restaurants that answers recommend. */
export const comments: Feature = async (app, { sandbox }) => {
  const find = (id: unknown): Comment => {
    const comment = findComment(sandbox.world, Number(id));
    if (!comment) throw notFound('This comment');
    return comment;
  };

  // Compares the post objects themselves, so findPost must hand out the very object that comments
  // point to. A comment of another post gets the same answer as one that doesn't exist.
  const findUnder = (post: Post, id: unknown): Comment => {
    const comment = find(id);
    if (comment.post !== post) throw notFound('This comment');
    return comment;
  };

  const findOwn = (id: unknown, person: Person): Comment => {
    const comment = find(id);
    if (comment.author !== person.id) throw new Refusal(403, 'Only its author may do that.');
    return comment;
  };

  /** Does something to an answer, and lets the question's recommendations follow. Tells how many are new. */
  const changing = (post: Post, person: Person, change: () => void): number => {
    const { world } = sandbox;
    // Must be taken before the change, or there would be nothing to tell new places from. If
    // answers named A and B and this one adds C, one is new. Posts that are no questions give 0.
    const before = namedSoFar(world, post, person.id);
    change();
    return post.type === 'question' ? followAnswers(world, post, person.id, before) : 0;
  };

  // One handler under two paths; kind shapes only the address.
  for (const kind of ['posts', 'questions']) {
    app.get<{ Params: { slug: string }; Querystring: Query }>(
      `/v1/feed/${kind}/:slug/comments`,
      async ({ params, query, person }) => {
        const { world } = sandbox;
        const page = pageOf(commentsOn(world, findPost(world, params.slug, person)), query);
        return {
          comments: page.items.map((comment) => toComment(world, comment, person)),
          has_next_page: page.hasNext,
          current_page: page.number,
        };
      },
    );
  }

  app.get<{ Params: { slug: string }; Querystring: Query }>(
    '/v1/feed/questions/:slug/recommendations',
    async ({ params, query, person }) => {
      const post = findPost(sandbox.world, params.slug, person);
      // Goes by recommendations, not by answers: a question whose answers name no restaurant still
      // gets the default suggestions.
      const isUnanswered = post.recommendations.length === 0;
      const page = pageOf(isUnanswered ? defaultSuggestions(post) : ranked(post), query);
      // Entries for which toRecommended gives nothing are dropped after paging, so a page can be
      // shorter than its size while has_next_page still holds.
      return {
        recommendations: page.items.flatMap((one) => toRecommended(one, person) ?? []),
        default_recommendations: isUnanswered,
        has_next_page: page.hasNext,
        current_page: page.number,
      };
    },
  );

  app.get<{ Querystring: Query }>('/v1/feed/comments/replies', async ({ query, person }) => {
    const { world } = sandbox;
    const post = findPost(world, text(query, 'slug'), person);
    // Called for its effect alone, as the result isn't used; it has to precede the lookup below.
    commentsOn(world, post);
    const page = pageOf(findUnder(post, text(query, 'entity_id')).replies, query, REPLIES);
    return {
      comments: page.items.map((reply) => toComment(world, reply, person)),
      has_next_page: page.hasNext,
      current_page: page.number,
    };
  });

  app.post<{ Body: CommentForm }>('/v1/feed/comments', async (request) => {
    const person = signedIn(request);
    const { world } = sandbox;
    const { slug = '', entity, entity_id: target, body = '', media_data: media } = request.body;
    const post = findPost(world, slug, person);
    const thread = commentsOn(world, post);
    // Blank text is fine if there is media; only a comment with neither is refused.
    if (!body.trim() && !media?.length) throw new Refusal(422, 'Please write something first.');
    // Looked up under the same post, so a reply can't join the thread of another.
    const parent = entity === 'Comment' ? findUnder(post, target) : null;
    const comment: Comment = {
      id: world.nextId('comment'),
      post,
      parent,
      author: person.id,
      body: withKnownPlaces(world, body),
      at: world.clock.now.epoch,
      media: uploadedMedia(world, media),
      likes: 0,
      likedBy: [],
      replies: [],
    };
    // Pushes onto the living list, the parent's replies or the post's thread; a copy would lose
    // the comment. The news goes out afterwards, when the comment is in place.
    const fresh = changing(post, person, () => (parent?.replies ?? thread).push(comment));
    tellOfComment(world, comment);
    // Who names a restaurant that nobody had thought of earns something.
    const earned = () => (fresh > 0 ? earn(world, person, 'new_restaurant_mention') : 0);
    // The daily game sends its answers as comments on a post, and pays for every mention.
    const isOfGame = entity === 'Post' && post.type === 'question';
    // earned is a function so that its earn runs only outside the game. Called beforehand, it
    // would pay an answer of the game a second time.
    return {
      ...toComment(world, comment, person),
      tokens_earned: isOfGame ? rewardMentions(world, person, post, comment.body) : earned(),
      post_data: { type: post.type },
    };
  });

  app.put<{ Params: { id: string }; Body: CommentForm }>(
    '/v1/feed/comments/:id(^\\d+$)',
    async (request): Promise<Sent<CommentRecord>> => {
      const person = signedIn(request);
      const comment = findOwn(request.params.id, person);
      const { body = '' } = request.body;
      if (!body.trim()) throw new Refusal(422, 'Please write something first.');
      // The count of new places is dropped: naming a restaurant by an edit earns nothing. Media
      // stays as it was.
      changing(comment.post, person, () => (comment.body = withKnownPlaces(sandbox.world, body)));
      return toComment(sandbox.world, comment, person);
    },
  );

  app.delete<{ Params: { id: string } }>('/v1/feed/comments/:id(^\\d+$)', async (request) => {
    const person = signedIn(request);
    const comment = findOwn(request.params.id, person);
    // Has to be the list that holds the comment. If indexOf gave -1, splice would take out the
    // last sibling instead. Replies go along, since they hang on the deleted comment.
    const siblings = comment.parent?.replies ?? commentsOn(sandbox.world, comment.post);
    changing(comment.post, person, () => siblings.splice(siblings.indexOf(comment), 1));
    return { message: 'Your comment was deleted.' };
  });

  for (const action of ['like', 'unlike']) {
    app.post<{ Params: { id: string }; Body: CommentForm }>(
      `/v1/feed/comments/:id(^\\d+$)/${action}`,
      async (request) => {
        const person = signedIn(request);
        const { world } = sandbox;
        const post = findPost(world, request.body.slug ?? '', person);
        commentsOn(world, post);
        const comment = findUnder(post, request.params.id);
        // Hands over the wanted state, not a flip, and the result replaces the list.
        comment.likedBy = toggled(comment.likedBy, person.id, action === 'like');
        // Taking a like back sends no news.
        if (action === 'like') tellOfCommentLike(world, comment, person);
        return toComment(world, comment, person);
      },
    );
  }
};
