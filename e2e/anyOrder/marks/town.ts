/*
 * Opens the sandbox backend as a small town for stories about follows, likes, votes and lists, and
 * hands back ways to change and measure it. Setup picks a few people and posts, arranges what they
 * follow, save and recommend, deletes posts that aren't needed and then takes a snapshot.
 * Afterwards `turn` and `friendLikes` change the town, `has` reads the records directly, and
 * `truth` also asks the backend what pages would show. They share the same record objects, so
 * `putBack` writes the snapshot into those objects instead of replacing them.
 */
import type { FeedPost } from '@/core/store/socialTypes';
import type { Comment } from '@/post/types';

import { findEatery } from '../../../sandbox/data/eateries';
import { comments } from '../../../sandbox/features/comments';
import { feed } from '../../../sandbox/features/feed';
import { friends } from '../../../sandbox/features/friends';
import { lists } from '../../../sandbox/features/lists';
import { people } from '../../../sandbox/features/people';
import { profiles } from '../../../sandbox/features/profiles';
import { reactions } from '../../../sandbox/features/reactions';
import { visits } from '../../../sandbox/features/visits';
import { writing } from '../../../sandbox/features/writing';
import type { Person } from '../../../sandbox/records/people';
import type { Post } from '../../../sandbox/records/posts';
import { commentsOn } from '../../../sandbox/rules/social/comments';
import { openBackend } from '../openBackend';
import type { Subjects, Tells } from './pages/page';
import { wordHeld, wordLike, wordPostLike, wordVotes } from './pages/wording';

/**
 * `openBackend` sorts the routes by how many parameters they have. That sort is stable, so the
 * order here decides only between routes that have equally many.
 */
const FEATURES = [profiles, feed, people, friends, reactions, comments, writing, lists, visits];

/** Some pages full. */
const MANY = 45;

interface SentProfile {
  is_following: boolean;
  profile: { total_follows: number; total_following: number; total_lists: number };
}

/** The sandbox, and what of it the stories are about. */
export async function openTown(now: number) {
  const { world, answer } = await openBackend(FEATURES, now);
  const accounts = world.people.filter(({ mobile, username }) => mobile && username);
  const priya = accounts.find(({ mobile }) => mobile === '9876543210')!;
  const other = accounts.find((one) => one !== priya)!;
  const posts = [...world.posts.values()];
  // Filtering makes a new array, so the sort by date below leaves `posts` in its own order.
  const byOthers = (type: Post['type']) =>
    posts.filter(
      (one) =>
        one.type === type &&
        ![priya.id, other.id].includes(one.author) &&
        one.isPublic &&
        !one.isRejected,
    );
  // The newest simple post that has a comment: the first comment is taken right after, so there
  // must be one.
  const post = byOthers('simple_post')
    .sort((a, b) => b.at - a.at)
    .find((one) => commentsOn(world, one).length > 0)!;
  const comment = commentsOn(world, post)[0]!;
  const question = byOthers('question')[0]!;
  const list = posts.find((one) => one.type === 'list' && one.author === priya.id)!;
  const author = world.personWithId(post.author)!;
  // A fourth person, distinct from the three above. The comparison is by object, which works
  // because all of them come from the same world.
  const friendOfAuthor = world.people.find(
    (one) => ![priya, other, author].includes(one) && !one.isRemoved && one.username,
  )!;
  // Read before the list is cut to two below, so none of these ids was ever in the full list.
  const named = [...new Set(posts.flatMap(({ restaurants }) => restaurants))].filter(
    (id) => findEatery(id) && !list.restaurants.includes(id),
  );
  const inList = list.restaurants[0]!;
  // These can also be ordered from.
  const [place, further] = named.filter((id) => findEatery(id)!.restaurant) as [number, number];
  // The wishlist and the visits of `priya` are filled from these alone. At the start she has
  // therefore neither saved nor been to `inList`, `place` or `further`, and the first `turn` of a
  // save adds it.
  const elsewhere = named.filter((id) => id !== place && id !== further);

  friendOfAuthor.following = [author.id];
  priya.following = priya.following.filter((id) => id !== author.id);
  priya.wishlist = elsewhere.slice(0, MANY);
  priya.beenTo = priya.beenTo.filter(({ eateryId }) => elsewhere.includes(eateryId)).slice(0, 2);
  list.restaurants = list.restaurants.slice(0, 2);
  // `priya` begins with a vote for `further` only: turning that vote takes it back, while turning
  // one for `inList` or `place` adds it.
  question.recommendations = [
    { id: 9001, restaurantId: inList, votes: 2, votedBy: [] },
    { id: 9002, restaurantId: place, votes: 1, votedBy: [] },
    { id: 9003, restaurantId: further, votes: 0, votedBy: [priya.id] },
  ];
  const subjects: Subjects = {
    author: author.id,
    authorName: author.username!,
    friendOfAuthor: friendOfAuthor.id,
    post: post.slug,
    question: question.slug,
    list: list.slug,
    comment: comment.id,
    places: [place, inList],
  };

  // A small town answers fast.
  for (const [slug, one] of world.posts) {
    // Everything by `priya` stays, which includes the list. A Map may lose entries while it is
    // being iterated. The array `posts` is a copy and still holds the deleted ones.
    if (![post, question].includes(one) && one.author !== priya.id) world.posts.delete(slug);
  }

  // Taken once the setup is done, and cloned deeply so that later changes inside the arrays don't
  // reach it. `putBack` matches entries by position, so the order of people and posts must be the
  // same in both places.
  const begun = structuredClone({
    people: [priya, other, author, friendOfAuthor].map(
      ({ following, pinned, wishlist, beenTo }) => ({ following, pinned, wishlist, beenTo }),
    ),
    posts: [post, question, list].map(
      ({ likedBy, recommendations, restaurants, list: notes, body, tags, isPublic }) => ({
        ...{ likedBy, recommendations, restaurants, list: notes, body, tags, isPublic },
      }),
    ),
  });

  const send = (person: Person, method: 'get' | 'post', path: string, more: object = {}) =>
    answer({ method, path: `/${path}`, token: world.tokenOf(person), ...more });
  const read = async <Body>(person: Person, path: string, query = {}): Promise<Body> =>
    (await send(person, 'get', `v1/feed/${path}`, { query })).body as Body;

  /** What the backend has of all that a person can wish. */
  function has({ id, following, pinned, wishlist, beenTo }: Person): Record<string, unknown> {
    const isVoted = (restaurant: number) =>
      question.recommendations.some(
        ({ restaurantId, votedBy }) => restaurantId === restaurant && votedBy.includes(id),
      );
    // The keys are the words that `turn` takes, such as "follow" or "save 12". Values are read
    // from the records at each call, without a request, so nothing can change in between.
    return {
      follow: following.includes(author.id),
      pin: pinned.includes(author.id),
      like: post.likedBy.includes(id),
      'like comment': comment.likedBy.includes(id),
      'list name': list.body,
      'new lists': [...world.posts.values()].filter(({ body }) => body === NEW_LIST).length,
      ...Object.fromEntries(
        [inList, place, further].flatMap((restaurant) => [
          [`vote ${restaurant}`, isVoted(restaurant)],
          [`save ${restaurant}`, wishlist.includes(restaurant)],
          [`been to ${restaurant}`, beenTo.some(({ eateryId }) => eateryId === restaurant)],
          [`in list ${restaurant}`, list.restaurants.includes(restaurant)],
        ]),
      ),
    };
  }

  return {
    ...{ world, answer, subjects, priya, other, inList, place, further, has },

    /** What pages would show of it if all of them had been read now. */
    async truth(person: Person): Promise<Tells> {
      // Nothing here depends on another answer, so all six are asked for at once.
      const [own, theirs, one, asked, mine, thread] = await Promise.all([
        read<SentProfile>(person, `profiles/${person.id}`),
        read<SentProfile>(person, `profiles/${author.id}`),
        read<FeedPost>(person, `posts/${post.slug}`),
        read<FeedPost>(person, `posts/${question.slug}`),
        read<{ posts: FeedPost[] }>(person, `profiles/${person.id}/posts`, {
          post_type: 'list',
          filter_by: 'posted_by_user',
        }),
        read<{ comments: Comment[] }>(person, `posts/${post.slug}/comments`),
      ]);
      const talk = thread.comments.find(({ id }) => id === comment.id)!;
      // Read after the answers have come. Inside this method it hides the `now` that `openTown`
      // was given.
      const now = has(person);
      // A pin counts only for somebody who is followed. A wishlist stored as 3, 8 is told as 8, 3,
      // on a copy. The ids in "list holds" are sorted as text, so their order in the list makes no
      // difference. In the hearts a visit wins over a save: `place` visited and `inList` only
      // saved gives "been,true".
      return {
        follows: theirs.is_following,
        friend: !theirs.is_following ? 'stranger' : now.pin ? 'pinned' : 'followed',
        followers: theirs.profile.total_follows,
        like: wordPostLike(one),
        'comment like': wordLike(talk.liked_by_user === 1, talk.total_likes),
        votes: wordVotes(asked.merchants),
        recommendations: asked.total_recommendations,
        wishlist: person.wishlist.toReversed().map(String),
        'wishlist count': person.wishlist.length,
        'been to': person.beenTo
          .toSorted((a, b) => b.at - a.at)
          .map(({ eateryId }) => String(eateryId)),
        'been to count': person.beenTo.length,
        following: own.profile.total_following,
        'lists count': own.profile.total_lists,
        lists: mine.posts.map((entry) => `${entry.body}: ${wordHeld(entry)}`).join('; '),
        'list holds': list.restaurants.map(String).sort().join(' '),
        'list name': list.body,
        hearts: subjects.places
          .map((id) => (now[`been to ${id}`] ? 'been' : now[`save ${id}`]))
          .join(),
      };
    },

    /** Their other phone turns something on, or off. */
    async turn(person: Person, what: string): Promise<void> {
      // The aim is the opposite of what the backend has now, so two turns in a row undo each
      // other.
      const isOn = !has(person)[what];
      // "save 12" gives 12. For "follow" and "like" this is NaN, which their branches don't use.
      // Words without a branch below, such as "pin", change nothing.
      const id = Number(what.split(' ').at(-1));
      const post_ = (path: string, body: object = {}) => send(person, 'post', path, { body });
      if (what === 'follow') {
        await post_(`v1/feed/profiles/${author.id}/${isOn ? 'follow' : 'unfollow'}`);
      } else if (what === 'like') {
        await post_(`v1/feed/posts/${post.slug}/${isOn ? 'like' : 'unlike'}`);
      } else if (what.startsWith('vote')) {
        const action = isOn ? 'upvote_restaurant' : 'downvote_restaurant';
        await post_(`v1/feed/questions/${question.slug}/${action}`, { restaurant_id: id });
      } else if (what.startsWith('save')) {
        const event_type = isOn ? 'add' : 'remove';
        const body = { entity_id: id, entity_class: 'Restaurant', event_type };
        await post_('v2/track_restaurants/wishlist', body);
      } else if (what.startsWith('in list') && person === priya) {
        // Changed in the record itself, without a request, and only for the list's owner. Taking
        // the id out first keeps it from being there twice; an added one goes last.
        const others = list.restaurants.filter((one) => one !== id);
        list.restaurants = isOn ? [...others, id] : others;
      }
    },
    // Taking the earlier like out first means that calling this again still leaves one like.
    friendLikes(): void {
      post.likedBy = [...post.likedBy.filter((id) => id !== other.id), other.id];
    },

    /** All as it was at first. */
    putBack(): void {
      // Cloned again each time: otherwise the records would share arrays with the snapshot, and
      // the next story could change it.
      const { people: persons, posts: written } = structuredClone(begun);
      [priya, other, author, friendOfAuthor].forEach((one, at) => Object.assign(one, persons[at]));
      [post, question, list].forEach((one, at) => Object.assign(one, written[at]));
      // Comments aren't in the snapshot, so the likes of this one are simply emptied.
      comment.likedBy = [];
      for (const [slug, { body }] of world.posts) if (body === NEW_LIST) world.posts.delete(slug);
      world.news.length = 0;
    },
  };
}

/**
 * Lists made during a story are known by this name alone: `has` counts the posts that bear it and
 * `putBack` deletes them.
 */
export const NEW_LIST = 'Dosas';
