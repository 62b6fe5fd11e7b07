/*
 * Checks that an action comes out the same when its token is refused midway as when nothing is
 * refused. `live` signs in to a new sandbox backend, presses, and turns away requests with a token
 * from a chosen one on. If that ends the session, it signs in again and presses once more, unless
 * the action goes out by itself. Then it reads from the backend what has come of it. The test
 * compares this with an undisturbed run and moves the refusal one request further each time, until
 * none is left to refuse.
 */
import { startSession } from '@/auth/session';
import { answerRequests } from '@/core/net/testBackend';
import { takePiece } from '@/core/outbox/outbox';
import { signOut } from '@/core/session/signOut';
import { viewer } from '@/core/session/viewer';
import type { FeedPost } from '@/core/store/socialTypes';
import { fetchPost } from '@/feed/fetchPost';
import { toggleFollow } from '@/feed/follow/toggleFollow';
import { performVoteAction } from '@/feed/performVoteAction';
import { postOf } from '@/feed/postRecords';
import { toggleLike } from '@/feed/toggleLike';
import { makeList } from '@/lists/makeList';
import { saveRestaurant } from '@/lists/save/saveRestaurant';
import { sendVisit } from '@/lists/track/sendVisit';
import { createAddressWriter } from '@/location/addressForm/createAddressWriter';
import { deleteAddress } from '@/location/api';
import type { AddressFields } from '@/location/types';
import { repeatOrder } from '@/menu/repeatOrder';
import { markAllAsRead } from '@/notifications/api';
import { postReview } from '@/orders/reviews/api';
import { sendComment } from '@/post/comments/api';
import { toggleCommentLike } from '@/post/comments/commentLikes';
import { beginDraft } from '@/post/comments/composer';
import type { Comment } from '@/post/types';
import { sendVote } from '@/rewards/game/api';

import { addresses } from '../../sandbox/features/addresses';
import { auth } from '../../sandbox/features/auth';
import { carts } from '../../sandbox/features/carts';
import { comments } from '../../sandbox/features/comments';
import { feed } from '../../sandbox/features/feed';
import { game } from '../../sandbox/features/game';
import { lists } from '../../sandbox/features/lists';
import { notifications } from '../../sandbox/features/notifications';
import { orders } from '../../sandbox/features/orders';
import { people } from '../../sandbox/features/people';
import { profiles } from '../../sandbox/features/profiles';
import { reactions } from '../../sandbox/features/reactions';
import { reviews } from '../../sandbox/features/reviews';
import { tokens } from '../../sandbox/features/tokens';
import { visits } from '../../sandbox/features/visits';
import { writing } from '../../sandbox/features/writing';
import { deliveredTo } from '../../sandbox/rules/orders/orders';
import { commentsOn } from '../../sandbox/rules/social/comments';
import { openBackend } from './openBackend';
import { rest, stopClock } from './time';

const FEATURES = [
  ...[auth, profiles, feed, people, reactions, comments, writing, lists, visits],
  ...[addresses, carts, orders, reviews, notifications, game, tokens],
];
/**
 * The clock is stopped at this moment before each test, and each backend is opened with it.
 */
const NOON = Date.parse('2027-03-05T12:30:00+05:30');

type Backend = Awaited<ReturnType<typeof openBackend>>;

/** What Priya presses, and where the backend tells what it has come to. */
interface Wish {
  /**
   * May be called twice in one run, and its result is not awaited. What both presses must share is
   * therefore made outside it.
   */
  press: () => unknown;
  /**
   * Read with GET at the end. At least one answer must differ between pressing and not pressing,
   * or the test fails.
   */
  paths: string[];
  /** Once she is back it does its work by itself. */
  goesOutAgain?: boolean;
}

/** What she sees of the sandbox: nobody has touched any of it. */
function thingsOf({ world }: Backend) {
  // Each `find` here relies on the sandbox holding a match. The `!` checks nothing at run time, so
  // a change to the sandbox's data can leave one of these undefined.
  const priya = world.people.find(({ mobile }) => mobile === '9876543210')!;
  const untouched = [...world.posts.values()].filter(
    ({ author, isPublic, isRejected, likedBy }) =>
      author !== priya.id && isPublic && !isRejected && !likedBy.includes(priya.id),
  );
  const isUnliked = ({ likedBy }: { likedBy: number[] }) => !likedBy.includes(priya.id);
  // The post must have a comment that she hasn't liked, or the search for `comment` below would
  // find none.
  const post = untouched.find(
    (one) => one.type === 'simple_post' && commentsOn(world, one).some(isUnliked),
  )!;
  const comment = commentsOn(world, post).find(isUnliked)!;
  const question = untouched.find(
    ({ type, recommendations }) =>
      type === 'question' && recommendations.some(({ votedBy }) => !votedBy.includes(priya.id)),
  )!;
  const recommended = question.recommendations.find(({ votedBy }) => !votedBy.includes(priya.id))!;
  const stranger = world.people.find(
    ({ id, username }) => username && id !== priya.id && !priya.following.includes(id),
  )!;
  // Neither on her wishlist nor among her visits, since both saving and telling of a visit use
  // this place and each has to change something.
  const place = untouched
    .flatMap(({ restaurants }) => restaurants)
    .find(
      (id) => !priya.wishlist.includes(id) && !priya.beenTo.some(({ eateryId }) => eateryId === id),
    )!;
  const list = [...world.posts.values()].find(
    ({ type, author }) => type === 'list' && author === priya.id,
  )!;
  const order = deliveredTo(world, priya).find(({ review }) => !review)!;
  // Changed by one wish and deleted by another. They don't meet, as each run opens its own
  // backend.
  const savedAddress = priya.addresses[0]!.id;
  const shared = { post, comment, question, recommended, list };
  return { ...shared, priya, stranger, place, order, savedAddress };
}

/**
 * Serves for adding and for changing: only the id given to `createAddressWriter` tells the two
 * apart.
 */
const address = {
  address_type: 'Other',
  address_name: 'Aunt',
  house: 'Flat 3B',
  building_name: 'Sea Breeze',
  delivery_area: 'Hill Road',
  pincode: '400050',
  lat: 19.06,
  lon: 72.83,
} as AddressFields;

/**
 * The keys complete the names of the tests. Each function is called once per run, after signing
 * in, so pieces, drafts and writers are new in each run but shared by both presses within it.
 */
const wishes: Record<string, (things: ReturnType<typeof thingsOf>) => Wish> = {
  'likes a post': ({ post }) => ({
    press: () => toggleLike(post.slug),
    paths: [`v1/feed/posts/${post.slug}`],
  }),
  'votes for a restaurant': ({ question, recommended }) => ({
    // 0 fits `recommended`, which was chosen because she isn't among its voters.
    press: () =>
      performVoteAction(question.slug, {
        restaurant_id: recommended.restaurantId,
        user_has_upvoted: 0,
        total_upvotes: 2,
      }),
    paths: [`v1/feed/posts/${question.slug}`],
  }),
  'follows somebody': ({ stranger }) => ({
    press: () => toggleFollow(stranger.id),
    paths: [`v1/feed/profiles/${stranger.id}`],
  }),
  'likes a comment': ({ post, comment }) => ({
    press: () =>
      toggleCommentLike(comment as never, { slug: post.slug, type: 'simple_post', isReply: false }),
    paths: [`v1/feed/posts/${post.slug}/comments`],
  }),
  'saves a restaurant, also in a list': ({ place, list }) => ({
    // One press saves in two places, and both are read afterwards, so a save that reached only one
    // of them shows.
    press: () =>
      saveRestaurant(
        { action: 'Save', restaurant: { id: place, restaurant_id: place, name: 'Dosa Corner' } },
        postOf(list.slug),
      ),
    paths: ['v1/feed/posts/user_lists?list_type=wishlist', `v1/feed/posts/${list.slug}`],
  }),
  'tells of a visit': ({ priya, place }) => {
    const visit = { restaurant_id: place, comment: 'Go early', rating: 'liked', media_data: [] };
    return {
      press: () => sendVisit(visit as never, { name: 'Dosa Corner', listSave: null }),
      paths: [`v1/feed/profiles/${priya.id}/been_to`],
    };
  },
  'comments on a post': ({ post }) => {
    // Piece and draft are made before the press, so pressing again sends the same ones. Made
    // inside `press`, they would be new each time.
    const piece = takePiece<object, Comment>('under it', () => ({}));
    const target = { slug: post.slug, entity: 'Post', entity_id: post.slug } as const;
    const written = beginDraft({ text: 'Going there tonight' });
    return {
      press: () => sendComment(piece, { target, ...written, media_data: [] }, 'Not sent.'),
      paths: [`v1/feed/posts/${post.slug}/comments`],
    };
  },
  'makes a list': () => {
    const piece = takePiece<object, FeedPost>('new list', () => ({}));
    const body = { post_type: 'list', body: 'Cats and coffee', tag_names: [], is_public: false };
    return {
      press: () => makeList(piece, { ...body, list_mentions: {} } as never, 'Not made.'),
      paths: ['v1/feed/posts/user_lists?list_type=wishlist'],
    };
  },
  'adds an address': () => {
    // Both presses go through this one writer, so whatever it remembers of the first is there for
    // the second.
    const write = createAddressWriter();
    return { press: () => write(address), paths: ['v1/user_address'] };
  },
  'changes an address': ({ savedAddress }) => {
    const write = createAddressWriter(savedAddress);
    return { press: () => write(address), paths: ['v1/user_address'] };
  },
  'deletes an address': ({ savedAddress }) => ({
    press: () => deleteAddress(savedAddress),
    paths: ['v1/user_address'],
  }),
  'repeats an order': ({ order }) => ({
    press: () => repeatOrder(order.id, order.restaurantId),
    paths: ['v1/orders/listing_page_active_orders'],
  }),
  'reviews an order': ({ order }) => {
    const dishes = { comment: '', media_data: [], order_item_reviews: [] };
    return {
      press: () => postReview({ visit_id: order.id, rating: 'liked', ...dishes }),
      paths: ['v1/orders'],
    };
  },
  'votes in the daily game': ({ question, recommended }) => {
    const vote = { post_slug: question.slug, restaurant_id: recommended.restaurantId };
    return {
      // After a refusal nobody presses this again. If the vote didn't go out by itself after
      // signing in, the answers would differ from those of the undisturbed run.
      press: () => sendVote({ ...vote, skip: false, award_token: true }),
      goesOutAgain: true,
      paths: ['v1/token_transactions/total', `v1/feed/posts/${question.slug}`],
    };
  },
  'marks all notifications as read': ({ priya }) => ({
    press: () => markAllAsRead(priya.id),
    paths: [`v1/notification_histories?user_id=${priya.id}&page_no=1`],
  }),
};

/** Presses, and signs in and presses once more if a token was refused. The answer is what has come of it. */
async function live(name: string, refusedAt: number, isPressed = true) {
  // `refusedAt` is the number of requests with a token that still pass after the press: 0 refuses
  // the first, Infinity none. Without `isPressed` the run shows what the backend holds if nothing
  // is done. The app's modules stay loaded between runs, so the last session is ended first.
  await signOut('logout');
  const backend = await openBackend(FEATURES, NOON);
  const things = thingsOf(backend);
  const { id, name: called, email, mobile } = things.priya;
  const token = backend.world.tokenOf(things.priya);
  let left = Infinity;
  answerRequests(async ({ method, path, query, body, headers }) => {
    const sent = headers.Authorization as string | undefined;
    // Requests without a token are neither counted nor refused. With `left` at 1, the first brings
    // it to 0 and passes, the second to -1 and gets a 401, as do all later ones until `signIn`
    // sets it back.
    if (sent && (left -= 1) < 0) return { status: 401, body: { status: 'signed_out' } };
    const call = { method, path: `/${path}`, query: Object.fromEntries(query), body, token: sent };
    return backend.answer(call);
  });
  const signIn = async () => {
    // Comes before the session starts, or requests sent on signing in again would be refused too.
    // The token stays the same: the count decides, not the token.
    left = Infinity;
    void startSession({ id, name: called, email, mobile, token } as never);
    await rest();
  };
  await signIn();
  const { press, paths, goesOutAgain = false } = wishes[name]!(things);
  // Brings in the posts that the wishes name by their slug, such as the list that `postOf` looks
  // up. This happens before the countdown is set, so these requests can't be the refused ones.
  await fetchPost(things.post.slug);
  await fetchPost(things.question.slug);
  await fetchPost(things.list.slug);
  await rest();

  // Set only once everything has settled, so that the count begins with what the press sends.
  left = refusedAt;
  if (isPressed) void press();
  await rest();
  // The test never signs out after the press, so a missing viewer means that the app ended the
  // session over a 401.
  const isRefused = viewer() === null;
  if (isRefused) {
    await signIn();
    if (!goesOutAgain) void press();
    await rest();
  }
  // Asks the backend directly, past the countdown and whatever the app remembers.
  const told = await Promise.all(
    paths.map((path) => {
      // `URL` needs a base for a relative path. 'v1/feed/posts/user_lists?list_type=wishlist'
      // becomes the path '/v1/feed/posts/user_lists' and the query { list_type: 'wishlist' }.
      const { pathname, searchParams } = new URL(path, 'http://backend');
      const query = Object.fromEntries(searchParams);
      return backend.answer({ method: 'get', path: pathname, query, token });
    }),
  );
  // The number of a cart tells when it was begun.
  const has = JSON.parse(JSON.stringify(told).replaceAll(/"id":\d{10}/g, '"id":0'));
  return { isRefused, has };
}

beforeEach(() => stopClock(NOON));
afterEach(() => jest.useRealTimers());

test.each(Object.keys(wishes))(
  'who %s does so once, whichever of its requests is refused',
  async (name) => {
    const plain = await live(name, Infinity);
    // If pressing changed nothing in these answers, the comparisons below would hold even for an
    // action that got lost.
    expect(plain.has).not.toEqual((await live(name, Infinity, false)).has);
    // Has no upper limit, as the number of requests differs between wishes. For one that sends
    // two, 0 refuses the first, 1 the second, and 2 refuses nothing, which ends the loop.
    for (let at = 0; ; at += 1) {
      const { isRefused, has } = await live(name, at);
      // Ending at 0 would mean that the press sent no request with a token, and so that no refusal
      // was tried.
      if (!isRefused) return expect(at).toBeGreaterThan(0);
      // Catches both an action that was lost and one done twice, as far as the answers show it.
      expect(has).toEqual(plain.has);
    }
  },
);
