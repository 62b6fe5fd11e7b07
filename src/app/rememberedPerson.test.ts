/*
 * Checks what outlives the end of a session. `things` gives, for each kind of data, a way to begin
 * it and a way to ask whether it is there; the table of tests then ends the session of 7 and signs
 * somebody in. After "rejected" the same id finds its things again and another id doesn't; after
 * "logout" not even the same id does. The last test covers replies that were asked for as a guest.
 * The state is shared, so each test starts with a logout.
 */
import {
  isFollowed,
  isLiked,
  isSaved,
  markFollowed,
  markLiked,
  markSaved,
  expectMarks,
} from '@/core/marks/marks';
import { takePiece } from '@/core/outbox/outbox';
import { personIs } from '@/core/session/person';
import { signOut } from '@/core/session/signOut';
import { setActiveMerchant, setCartId } from '@/core/store/cartSlice';
import { setPostSelectedMedia } from '@/core/store/feedSlice';
import { setPreOrderFilter } from '@/core/store/filterSlice';
import type { SessionEnd } from '@/core/store/sessionEnded';
import { readFeedPost, type FeedPost } from '@/core/store/socialTypes';
import { store } from '@/core/store/store';
import { setShouldRedeemTokens } from '@/core/store/tokenSlice';
import { expectPosts, postOf } from '@/feed/postRecords';
import { changeActiveLocation } from '@/location/activeLocation';
import { keyValueStore } from '@/platform/keyValueStore';

import { keepOrder } from './startUp/keepOrder';

keepOrder();

const CAFE = { merchant_id: 5 };
const post = (change: Partial<FeedPost> = {}) =>
  readFeedPost({ id: 4, slug: 'dosa', post_type: 'list', body: 'Dosas', ...change })!;
/**
 * Reads the store anew at each call, since a state object kept from before a dispatch would go on
 * showing the old values.
 */
const state = () => store.getState();
/**
 * Takes the piece by the same key each time, so what was written before the sign-out is what is
 * looked for after it.
 */
const writing = () => takePiece('under dosa', () => '');

/** What the app shows of a person, and what they have begun. */
const things: Record<string, { begin: () => unknown; isThere: () => unknown }> = {
  'a saved restaurant': { begin: () => markSaved(CAFE, true)(true), isThere: () => isSaved(CAFE) },
  'a follow': { begin: () => markFollowed(7, true)(true), isThere: () => isFollowed(7) },
  'a like': { begin: () => markLiked(3, true)(true), isThere: () => isLiked(3) },
  'a list of theirs': { begin: () => expectPosts()([post()]), isThere: () => postOf('dosa') },
  'a half-written comment': {
    begin: () => {
      const piece = writing();
      const release = piece.hold();
      piece.write('Going there tonight');
      release();
    },
    isThere: () => writing().current().content,
  },
  'photos for a post': {
    begin: () => store.dispatch(setPostSelectedMedia([{ uri: 'heart.jpg' }] as never)),
    isThere: () => state().feedReducer.postSelectedMedia.length > 0,
  },
  'a time chosen on FOOD': {
    begin: () => store.dispatch(setPreOrderFilter({ date: 'tomorrow' } as never)),
    isThere: () => state().filterReducer.preOrderFilter,
  },
  'tokens kept for later': {
    begin: () => store.dispatch(setShouldRedeemTokens(false)),
    // Turned round, because the choice begun here is `false`: the flag has to be true again once
    // the choice is forgotten.
    isThere: () => !state().tokenReducer.shouldRedeemTokens,
  },
  'a chosen place': {
    begin: () => changeActiveLocation({ id: 3, lat: 19.06, lon: 72.83 } as never, 'delivery'),
    isThere: () => state().addressReducer.activeLocation[0],
  },
  'a cart': {
    begin: () => {
      store.dispatch(setActiveMerchant(1014));
      store.dispatch(setCartId(51));
    },
    isThere: () => state().cartReducer.cartId,
  },
  'what the device has stored': {
    begin: () => keyValueStore.set('merchant_cart_map', '[1]'),
    isThere: () => keyValueStore.get('merchant_cart_map'),
  },
};

/**
 * A timer fires after the promise callbacks that are already waiting, so work that the sign-in set
 * off without being awaited gets its turn.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

test.each(
  Object.keys(things).flatMap((thing) =>
    (
      [
        ['rejected', 7, true],
        ['rejected', 8, false],
        ['logout', 7, false],
      ] as const
    ).map((way): [string, SessionEnd, number, boolean] => [thing, ...way]),
  ),
)('%s of 7: after "%s" and the sign-in of %i it is there: %s', async (thing, end, next, stays) => {
  const { begin, isThere } = things[thing]!;
  // Clears what earlier rows left. The check for `false` below then shows that it is `begin` that
  // brings the thing about.
  await signOut('logout');
  personIs(7);
  expect(Boolean(await isThere())).toBe(false);
  await begin();
  expect(Boolean(await isThere())).toBe(true);
  await signOut(end);
  personIs(next);
  await settle();
  expect(Boolean(await isThere())).toBe(stays);
});

test('what a guest is told meanwhile changes nothing of theirs, also when it comes late', async () => {
  await signOut('logout');
  personIs(7);
  expectPosts()([post({ liked_by_user: 1, total_likes: 5 })]);
  markSaved(CAFE, true)(true);
  await signOut('rejected');

  // Both are called while nobody is signed in, which marks their replies as a guest's. One reply
  // comes before 7 is back and one after, and neither may change what is 7's.
  const [keepPosts, keepMarks] = [expectPosts(), expectMarks()];
  keepPosts([post({ liked_by_user: 0, total_likes: 6 })]);
  personIs(7);
  keepMarks({ restaurants: [{ ...CAFE, is_saved: 0 }] });
  // The like is 7's own and stays 1, though the guest's reply said 0. The total belongs to the
  // post and moves from 5 to 6.
  expect(postOf('dosa')).toMatchObject({ liked_by_user: 1, total_likes: 6 });
  expect(isSaved(CAFE)).toBe(true);

  // The same reply counts when it is asked for after the sign-in, so now the saved mark goes.
  expectMarks()({ restaurants: [{ ...CAFE, is_saved: 0 }] });
  expect(isSaved(CAFE)).toBe(false);
});
