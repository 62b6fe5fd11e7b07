/*
 * Draws five pages and cards side by side over a small backend kept in memory, makes one change
 * and compares everything they say with what is expected. Reads are answered at once from the
 * backend's state, while writes wait in a queue until the test accepts or refuses them. A write
 * alters that state only when it is accepted, so a page that reads again too early still gets the
 * old state. Each case runs twice, once with every request accepted and once with every request
 * refused.
 */
import { act, screen, within } from '@testing-library/react-native';
import { View } from 'react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderOnScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer, type SentRequest } from '@/core/net/testBackend';
import { takePiece } from '@/core/outbox/outbox';
import { endSession } from '@/core/session/sessionEnd';
import { setUserProfile } from '@/core/store/cartSlice';
import { readFeedPost, type FeedPost } from '@/core/store/socialTypes';
import { store } from '@/core/store/store';
import { toggleFollow } from '@/feed/follow/toggleFollow';
import { expectPosts, postOf } from '@/feed/postRecords';
import { toggleLike } from '@/feed/toggleLike';
import { SaveRestaurant } from '@/listings/SaveRestaurant';
import MyPostList from '@/lists/details/MyPostList';
import { bodyOfDraft, draftOfList, newDraft, withoutRestaurant } from '@/lists/draftRules';
import { makeList } from '@/lists/makeList';
import CuratedListScreen from '@/lists/profile/CuratedListScreen';
import { saveRestaurant } from '@/lists/save/saveRestaurant';
import { sendVisit } from '@/lists/track/sendVisit';
import { updateList } from '@/lists/updateList';
import OwnProfileScreen from '@/profile/OwnProfileScreen';
import WishlistScreen from '@/profile/places/WishlistScreen';

/** What is changed on one page, all others list and count: here they stand side by side, over one backend. */

const NAMES: Record<number, string> = { 1: 'Idli Corner', 2: 'Dosa Den', 3: 'Vada Point' };
/**
 * The id is also part of the paths that read() recognises, so the two have to change together.
 */
const ME = { id: 51, name: 'Priya', profile_completed: true };
const MORNINGS = 'mornings-5';

/**
 * A list as the backend keeps it, with its restaurants as bare ids. toPost() turns it into what a
 * reply carries.
 */
interface Stored {
  id: number;
  slug: string;
  body: string;
  is_public: boolean;
  liked_by_user: 0 | 1;
  places: number[];
}
/** What the backend has. */
let town: { wishlist: unknown[]; beenTo: unknown[]; follows: number; lists: Stored[] };

/**
 * Only this user likes anything here, so the total of likes equals their own 0 or 1. The places
 * are taken out of the list and come back as mentions under their ids: [1, 2] gives the keys 1 and
 * 2 with their names.
 */
const toPost = ({ places, ...list }: Stored) => ({
  ...{ post_type: 'list', tag_names: [''], user_data: ME, total_likes: list.liked_by_user },
  ...list,
  mentions_data: {
    Restaurant: Object.fromEntries(places.map((id) => [id, { id, name: NAMES[id] }])),
  },
});

/** Does what a request asks for. */
function write({ path, body }: SentRequest): object {
  // Values typed as never fit wherever they are put, which spares a cast for each field.
  const sent = body as Record<string, never>;
  // Undefined when the path names no known list, which the last branch takes as a new one.
  const list = town.lists.find(({ slug }) => path.includes(slug));
  if (path.endsWith('/wishlist')) {
    const { entity_id: id, event_type } = sent;
    // The id is taken out before it is added, so saving a place twice still counts it once.
    const others = town.wishlist.filter((one) => one !== id);
    town.wishlist = event_type === 'add' ? [...others, id] : others;
  } else if (path.endsWith('/been_to')) {
    town.beenTo.push(sent.restaurant_id);
    // A visit also takes the place off the wishlist: with [1, 2], a visit to 1 leaves [2].
    town.wishlist = town.wishlist.filter((one) => one !== sent.restaurant_id);
    return { restaurant_id: sent.restaurant_id };
  } else if (path.endsWith('follow')) {
    // A path that ends in "unfollow" ends in "follow" too, so this branch gets both and tells them
    // apart here. Likes work the same way.
    town.follows += path.endsWith('unfollow') ? -1 : 1;
  } else if (path.endsWith('like')) {
    list!.liked_by_user = path.endsWith('unlike') ? 0 : 1;
  } else {
    const { body: name, is_public, list_mentions = {} } = sent;
    // The restaurants are the keys of the mentions. Keys are strings, so they become numbers again
    // below, as toPost() looks up names by number.
    const places = Object.keys((list_mentions as FeedPost['list_mentions'])!.Restaurant ?? {});
    const said = { body: name!, is_public: is_public!, places: places.map(Number) };
    // An existing list keeps its id, slug and like, since only what was sent is written over it. A
    // new one goes to the front, where the reply below finds it as the first.
    if (list) Object.assign(list, said);
    else town.lists.unshift({ id: 9, slug: 'new-9', liked_by_user: 0, ...said });
    return toPost(list ?? town.lists[0]!);
  }
  return {};
}

/**
 * The order matters: a path that ends in a list's slug is answered with that list before any other
 * rule is tried. Paths that nothing matches get empty posts and comments.
 */
function read({ path }: SentRequest): object {
  const lists = town.lists.map(toPost);
  const list = lists.find(({ slug }) => path.endsWith(slug));
  if (list) return list;
  // The last entry is no list: it only carries the number of places on the wishlist.
  if (path.endsWith('user_lists')) return [...lists, { count: town.wishlist.length }];
  if (path === 'v2/feed/profiles/51/posts') return { posts: lists, total_results: lists.length };
  if (path.endsWith('/wishlist')) {
    const wishlist = town.wishlist.map((id) => ({
      ...{ restaurant_id: id, status: 'wishlist' },
      restaurant: { name: NAMES[Number(id)] },
    }));
    return { wishlist, total_results: wishlist.length };
  }
  // Counted from the state at each read, so the profile's numbers change only after a write has
  // been accepted and the page has asked again.
  const profile = {
    wishlist: { count: town.wishlist.length },
    been_to: { count: town.beenTo.length },
    ...{ total_lists: lists.length, total_following: town.follows, total_follows: 0 },
  };
  return path.endsWith('/51') ? { ...ME, profile } : { posts: [], comments: [] };
}

/** What has been sent to change something, while its reply is late. */
let late: ((isDone: boolean) => void)[];

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/**
 * Lets four seconds of fake time pass in eight steps. Each step is an act of its own, so what one
 * step draws or requests can be carried on by the next.
 */
const settle = async () => {
  for (let part = 0; part < 8; part += 1) await pass(500);
};

/**
 * Reads what one of the pages says, looking only inside the view with that test id, since the same
 * names stand on several pages.
 */
function zone(name: string) {
  const found = within(screen.getByTestId(name));
  const text = (pattern: RegExp) => found.queryAllByText(pattern).map((one) => one.props.children);
  return {
    text: (pattern: RegExp) => text(pattern).flat().join(''),
    // Rows that a list draws again stand anywhere among the others.
    names: (pattern: RegExp) => text(pattern).toSorted().join(', '),
    // Finds the row by the start of its button's name, and in it the one text that is made of
    // digits alone.
    count: (row: string) =>
      within(found.getByRole('button', { name: new RegExp(`^${row}`) })).getByText(/^\d+$/).props
        .children,
    // Undefined when nothing has such a label, so a missing card fails the comparison instead of
    // throwing here.
    label: (pattern: RegExp) => found.queryByLabelText(pattern)?.props.accessibilityLabel,
    isPressed: (name: RegExp) =>
      found.queryAllByRole('button', { name }).map((one) => one.props['aria-pressed']),
  };
}

/** All that the screens say about it. */
const shown = () => ({
  card: zone('card').label(/^(Wishlist|You have been there)/),
  wishlist: `${zone('wishlist').text(/^Wishlist \(/)}: ${zone('wishlist').names(/^(Idli|Dosa|Vada) /)}`,
  profile: ['My been-to list', 'My Wishlist', 'Curated list'].map(zone('profile').count).join(),
  following: zone('profile').label(/following$/),
  lists: `${zone('lists').text(/^Curated List \(/)}: ${zone('lists').names(/^(Mornings|Dawn|Nights)$/)}`,
  list: `${zone('list').text(/^(Mornings|Dawn)$/)}, ${zone('list').text(/^Public|^Private/)}`,
  hearts: ['lists', 'list'].map((name) => zone(name).isPressed(/^Like/).join()).join(),
});

/**
 * Follows from the state set up below. The profile's '0,2,1' stands for no visits, two places on
 * the wishlist and one list. The hearts are those of the lists page and of the list's own page.
 */
const BEFORE = {
  card: 'Wishlist Vada Point',
  wishlist: 'Wishlist (2): Dosa Den, Idli Corner',
  profile: '0,2,1',
  following: '4 following',
  lists: 'Curated List (1): Mornings',
  list: 'Mornings, Public • 2 restaurants',
  hearts: 'false,false',
};

beforeEach(async () => {
  jest.useFakeTimers();
  act(() => endSession());
  late = [];
  const mornings = { id: 5, slug: MORNINGS, body: 'Mornings', is_public: true, places: [1, 2] };
  town = { wishlist: [1, 2], beenTo: [], follows: 4, lists: [{ ...mornings, liked_by_user: 0 }] };
  // Each write puts a function into the queue. Called with true it changes the state and answers
  // 200; called with false it answers 422 and the state stays as it was.
  answerRequests((request): Answer | Promise<Answer> => {
    if (request.method === 'get') return { status: 200, body: read(request) };
    return new Promise((resolve) =>
      late.push((isDone) =>
        resolve(isDone ? { status: 200, body: write(request) } : { status: 422 }),
      ),
    );
  });
  store.dispatch(setUserProfile(ME as never));
  // Hands the list to the post records before the pages are drawn; mornings() looks it up there by
  // its slug.
  expectPosts()([readFeedPost(toPost(town.lists[0]!))!]);

  const params = { userId: ME.id, isSelfProfile: true };
  const common = { navigation: navigationRef as never, route: { key: 'here', params } as never };
  const page = { slug: MORNINGS, params: { slug: MORNINGS, type: 'list' as const }, position: 0 };
  renderOnScreen(
    <>
      <View testID="card">
        <SaveRestaurant merchantData={{ id: 3, restaurant_id: 3, name: NAMES[3] }} />
      </View>
      <View testID="wishlist">
        <WishlistScreen {...common} />
      </View>
      <View testID="lists">
        <CuratedListScreen {...common} />
      </View>
      <View testID="list">
        <MyPostList isVisible turnPage={() => {}} {...page} />
      </View>
      <View testID="profile">
        <OwnProfileScreen {...common} />
      </View>
    </>,
  );
  // The pages load first, so that each test begins with what BEFORE describes.
  await settle();
});
afterEach(() => jest.useRealTimers());

const visited = { name: NAMES[1]!, listSave: null };
const place = (id: number) => ({ id, restaurant_id: id, name: NAMES[id] });
/**
 * A function, because the record exists only once the setup has run, while the cases are built
 * when the module loads.
 */
const mornings = () => postOf(MORNINGS)!;

/**
 * Only what differs from BEFORE is named. The rest is compared as well, so a change that reaches a
 * page it shouldn't fails the test.
 */
interface Case {
  change: () => unknown;
  /** What shows while the reply is late. A refusal takes it back. */
  atOnce?: Partial<typeof BEFORE>;
  /** What shows once the backend has it. */
  landed: Partial<typeof BEFORE>;
}

const cases: Record<string, Case> = {
  'a place that is saved': {
    change: () => saveRestaurant({ action: 'Save', restaurant: place(3) }),
    atOnce: { card: 'Wishlisted Vada Point' },
    landed: {
      card: 'Wishlisted Vada Point',
      wishlist: 'Wishlist (3): Dosa Den, Idli Corner, Vada Point',
      profile: '0,3,1',
    },
  },
  'a place that is saved with a list': {
    // The place goes to the wishlist and into the list. While replies are late only the card shows
    // it; the list goes from 2 to 3 restaurants once the backend agrees.
    change: () => saveRestaurant({ action: 'Save', restaurant: place(3) }, mornings()),
    atOnce: { card: 'Wishlisted Vada Point' },
    landed: {
      card: 'Wishlisted Vada Point',
      wishlist: 'Wishlist (3): Dosa Den, Idli Corner, Vada Point',
      profile: '0,3,1',
      list: 'Mornings, Public • 3 restaurants',
    },
  },
  'a place that leaves the wishlist': {
    // The wishlist page drops the row and counts 1 at once, while the profile still says 2 until
    // the backend has it.
    change: () => saveRestaurant({ action: 'Unsave', restaurant: place(1) }),
    atOnce: { wishlist: 'Wishlist (1): Dosa Den' },
    landed: { wishlist: 'Wishlist (1): Dosa Den', profile: '0,1,1' },
  },
  'a visit': {
    // Nothing shows early. Afterwards Idli Corner has moved from the wishlist to the visits, which
    // turns '0,2,1' into '1,1,1'. The card shows another place and stays as it was.
    change: () =>
      sendVisit({ restaurant_id: 1, restaurant_name: NAMES[1]!, rating: 'liked' }, visited),
    landed: { wishlist: 'Wishlist (1): Dosa Den', profile: '1,1,1' },
  },
  'a list that loses a restaurant': {
    change: () =>
      updateList(MORNINGS, (list) => bodyOfDraft(withoutRestaurant(draftOfList(list), '1'))),
    landed: { list: 'Mornings, Public • 1 restaurant' },
  },
  'a list with another name, for its maker alone': {
    // A private list shows no Like button on either page. Both hearts are then empty texts, and
    // joined they leave just the comma.
    change: () =>
      updateList(MORNINGS, (list) => ({
        ...bodyOfDraft({ ...draftOfList(list), body: 'Dawn', is_public: false }),
      })),
    landed: {
      list: 'Dawn, Private • 2 restaurants',
      lists: 'Curated List (1): Dawn',
      hearts: ',',
    },
  },
  'a new list': {
    // The profile counts two lists, but the hearts stay at two values: the new list brings no Like
    // button, or there would be a third.
    change: () =>
      makeList(
        takePiece<null, FeedPost>('new list', () => null),
        bodyOfDraft(newDraft('Nights')),
        '',
      ),
    landed: {
      lists: 'Curated List (2): Mornings, Nights',
      profile: '0,2,2',
      hearts: 'false,false',
    },
  },
  'a like': {
    change: () => toggleLike(MORNINGS),
    atOnce: { hearts: 'true,true' },
    landed: { hearts: 'true,true' },
  },
  'a person who is followed': {
    // The count waits for the backend, so 4 becomes 5 only after the reply.
    change: () => toggleFollow(11),
    landed: { following: '5 following' },
  },
};

describe.each(Object.entries(cases))('%s', (_, { change, atOnce = {}, landed }) => {
  it('shows everywhere', async () => {
    expect(shown()).toEqual(BEFORE);
    act(() => void change());
    await settle();
    expect(shown()).toEqual({ ...BEFORE, ...atOnce });
    // Replies go out in the order of the requests. The queue is looked at again after each, since
    // one reply can lead to a further request.
    while (late.length > 0) {
      act(() => late.shift()!(true));
      await settle();
    }
    // Compared with BEFORE and landed alone, so what showed at once has to be repeated in landed
    // if it is to stay.
    expect(shown()).toEqual({ ...BEFORE, ...landed });
  });

  it('is taken back everywhere by a refusal', async () => {
    act(() => void change());
    await settle();
    while (late.length > 0) {
      act(() => late.shift()!(false));
      await settle();
    }
    // The refused writes never touched the state, so a page that reads again gets the old values
    // too.
    expect(shown()).toEqual(BEFORE);
  });
});
