/*
 * Takes a person through the screens on which a list is made or edited, and checks the page, the
 * draft, the toasts and the requests that result. `backend` has to be set up before the screens
 * are rendered. It answers at once or holds a request until the test calls `answer`, which
 * releases the oldest held one first. The clock is fake, so pauses and delays end only when `pass`
 * moves it. The draft, the store and `told` outlive a test and are set anew before the next.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer, type SentRequest } from '@/core/net/testBackend';
import { setUserProfile } from '@/core/store/cartSlice';
import { readFeedPost } from '@/core/store/socialTypes';
import { store } from '@/core/store/store';
import { toasts } from '@/core/util/toast';
import { expectPosts, postOf } from '@/feed/postRecords';

import { beginList, listDraft } from '../draft';
import { openEditRestaurants, openListSettings } from '../editSavedList';
import type { ListPostBody } from '../types';
import AddRestaurantScreen from './AddRestaurantScreen';
import ListSettingsScreen from './ListSettingsScreen';
import NameYourListScreen from './NameYourListScreen';

/**
 * Keeps the arguments of each dialog, so that a test can press a button by calling its `onPress`.
 */
const ask: jest.SpyInstance = jest.spyOn(jest.requireActual('react-native').Alert, 'alert');
const told: unknown[] = [];
// Subscribed once for all tests. The listener holds on to this one array, which is why it is
// emptied in place between tests.
toasts.listen(({ message }) => told.push(message));

const idli = { restaurant_id: 71002, name: 'Idli Corner', locality: 'Fort', merchant_id: 1002 };
const buns = { restaurant_id: 71014, name: 'Bun Maska Bureau', merchant_id: 1014 };
/**
 * Has a `place_id` and no `restaurant_id`, so ticking it starts a lookup of its details.
 */
const cats = { place_id: 'cats', name: 'Cat on the Counter' };

/**
 * What the lookup of the place answers. The name is the same, but from then on the draft knows it
 * by the key 80001.
 */
const found = { restaurant_id: 80001, name: 'Cat on the Counter', merchant_id: 900 };

/**
 * Carries a note, to show that an edit of the restaurants sends it along again.
 */
const noted = { id: 71002, ...idli, restaurant_notes: { id: 3, body: 'Early!' } };
const saved = {
  ...{ id: 5, slug: 'mornings-5', post_type: 'list', body: 'Mornings' },
  ...{ tag_names: ['Breakfast'], is_public: true },
  mentions_data: { Restaurant: { 71002: noted, 71020: { id: 71020, name: 'Dosa Den' } } },
};

/**
 * With `from_places` false and a text to search for, the page offers to load more from the map
 * service.
 */
const known = (...restaurants: object[]) => ({ restaurants, from_places: false });

/** Answers searches and saves at once, and what `isHeld` names when the test says so. `lists` are the saved ones. */
function backend(
  isHeld: (request: SentRequest) => boolean = () => false,
  lists: readonly object[] = [saved],
) {
  // Resolvers of the held requests in the order they were sent.
  const held: ((answer: Answer) => void)[] = [];
  const reply = ({ method, path, query, body }: SentRequest): object => {
    if (path.endsWith('feed/restaurants')) {
      // Asked before the text is looked at, because a search for places carries a text too.
      if (query.get('from_places')) return { restaurants: [cats], from_places: true };
      return query.get('query') ? known(buns) : known(idli, buns);
    }
    if (path.endsWith('details')) return found;
    // The lists come first and the last element is a bare count. This has to stand before the
    // general `get`, which would answer with a single list.
    if (path.endsWith('user_lists')) return [...lists, { count: 4 }];
    if (method === 'get') return lists[0]!;
    // A list is sent with `list_mentions` but comes back with `mentions_data`, so the answer
    // renames them.
    const { list_mentions, ...post } = body as ListPostBody;
    const slug = method === 'post' ? 'made-9' : 'mornings-5';
    return { ...post, id: 9, slug, mentions_data: list_mentions };
  };
  const requests = answerRequests((request) =>
    isHeld(request)
      ? new Promise((resolve) => held.push(resolve))
      : { status: 200, body: reply(request) },
  );
  return {
    requests,
    // Filters anew at each call, so it also sees saves sent after `backend` returned.
    saves: () =>
      requests.filter(({ path, method }) => path.startsWith('v1/feed/posts') && method !== 'get'),
    answer: async (body: object, status = 200) => {
      // With nothing held, `shift` gives undefined and the call throws, so a request that was
      // never sent fails the test here.
      await act(async () => held.shift()!({ status, body }));
      await pass(10);
    },
  };
}

/**
 * The async variant lets promise callbacks run between timers, which code that awaits an answer
 * and then sets another timer depends on.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const row = (name: RegExp) => screen.getByRole('checkbox', { name });
const tick = (name: RegExp) => fireEvent.press(row(name));
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const searchFor = (text: string) =>
  fireEvent.changeText(screen.getByLabelText('Search for a restaurant'), text);
const page = () => navigationRef.getCurrentRoute();
const picked = (slug?: string) => listDraft(slug).restaurants.map(({ key }) => key);

async function pressTwice(name: string): Promise<void> {
  // The loader may lie over it already, and its words give way to the spinner.
  const hidden = { includeHiddenElements: true };
  // Looked up once for both presses: after the first, the words may be gone.
  const button = screen.queryByText(name, hidden) ?? screen.getByLabelText(name, hidden);
  fireEvent.press(button);
  fireEvent.press(button);
  await pass(600);
}

const routes = {
  Feed: null,
  HorizontalFeed: null,
  NameYourList: NameYourListScreen,
  AddRestaurant: AddRestaurantScreen,
  EditRestaurant: AddRestaurantScreen,
  ListSettings: ListSettingsScreen,
};

/** The page on which restaurants are picked, with those that come without a search. */
async function openNewList(): Promise<void> {
  renderScreen(routes, 'NameYourList');
  await pass(1600);
  // The spaces around the name are gone by the time a new list is sent: the first test expects
  // "Mornings".
  fireEvent.changeText(screen.getByLabelText('Name your list'), ' Mornings ');
  await pressTwice('PROCEED TO SELECT RESTAURANTS');
  // Longer than the second for which the loader lingers after the first rows have come.
  await pass(1100);
}

const savedList = () => postOf('mornings-5')!;
async function openSavedList(open: typeof openListSettings): Promise<void> {
  // The post must be in the records before anything opens, since `savedList` reads it from there.
  expectPosts()([readFeedPost(saved)!]);
  renderScreen(routes);
  act(() => open(navigationRef as never, savedList()));
  await pass(1100);
}

beforeEach(() => {
  jest.useFakeTimers();
  told.length = 0;
  // The draft lives outside the screens, so what one test picked would show up in the next.
  beginList('');
  store.dispatch(setUserProfile({ id: 7, name: 'Asha', profile_completed: true }));
});
afterEach(() => jest.useRealTimers());

const isDetails = ({ path }: SentRequest) => path.endsWith('details');
const isSave = ({ path, method }: SentRequest) =>
  path.startsWith('v1/feed/posts') && method !== 'get';

/** Ticks a place that only the map service knows. */
async function tickPlace(): Promise<void> {
  // Typing counts after a pause of one second, hence 1100 ms. Places are the second page of the
  // same search, so they come only after LOAD MORE.
  searchFor('cat');
  await pass(1100);
  press('LOAD MORE >');
  await pass(1100);
  tick(/Cat on the Counter/);
  await pass(10);
}

test('a list is made once, with its place known as a restaurant, in place of the pages that made it', async () => {
  const { saves, answer } = backend((request) => isDetails(request) || isSave(request));
  await openNewList();
  tick(/Idli Corner/);
  await tickPlace();
  // The place counts as picked although its lookup is still held.
  expect(screen.getByText('2 RESTAURANTS ADDED')).toBeOnTheScreen();
  await pressTwice('CONFIRM SELECTION');
  // Confirming waits for the held lookup, so the page changes only once `found` has been answered.
  expect(page()?.name).toBe('AddRestaurant');
  await answer(found);
  expect(page()).toMatchObject({ name: 'ListSettings', params: { from: 'New' } });

  fireEvent.changeText(screen.getByLabelText('Description'), 'Before nine');
  press(/^Private/);
  // Two restaurants are fewer than the five that make a list public by default. The second
  // confirmation would turn it private if this choice weren't remembered.
  fireEvent.press(screen.getByRole('radio', { name: /^Public/ }));
  // A step back and forth loses nothing, least of all who may see the list.
  act(() => navigationRef.goBack());
  await pass(600);
  await pressTwice('CONFIRM SELECTION');
  expect(screen.getByLabelText('Description').props.value).toBe('Before nine');

  await pressTwice('SAVE LIST');
  await pressTwice('SAVE LIST');
  // Four presses while the first save is held make one request.
  expect(saves()).toHaveLength(1);
  const body = saves()[0]!.body as ListPostBody;
  expect(body).toMatchObject({ body: 'Mornings', description: 'Before nine', is_public: true });
  // Keys that are whole numbers come in ascending order, whatever the order of picking. The place
  // stands under its restaurant id.
  expect(Object.keys(body.list_mentions.Restaurant!)).toEqual(['71002', '80001']);

  // A refusal shows the backend's own words and leaves the page open for another try.
  await answer({ message: 'Not today.' }, 422);
  expect([page()?.name, told]).toEqual(['ListSettings', ['Not today.']]);
  await pressTwice('SAVE LIST');
  await answer({ id: 9, slug: 'mornings-9', post_type: 'list', body: 'Mornings' });
  expect(page()).toMatchObject({ name: 'HorizontalFeed', params: { slug: 'mornings-9' } });
  // The three steps stood after Feed, so only the routes before them are kept and the new page
  // follows.
  expect(navigationRef.getRootState()!.routes.map(({ name }) => name)).toEqual([
    'Feed',
    'HorizontalFeed',
  ]);
  await pass(2000);
  expect(listDraft().body).toBe('');
});

test('a list that arrived although nobody said so becomes what its maker has made of it since', async () => {
  // The backend keeps this very array, so a list put in later appears in its next answers.
  const lists: object[] = [saved];
  const { saves, answer } = backend(isSave, lists);
  await openNewList();
  tick(/Idli Corner/);
  await pressTwice('CONFIRM SELECTION');
  await pressTwice('SAVE LIST');
  const made = { id: 9, slug: 'mornings-9', post_type: 'list', body: 'Mornings' };
  // After a 502 nobody can tell whether the list was made, so the next save has to look before it
  // posts again.
  await answer({}, 502);
  expect(page()?.name).toBe('ListSettings');

  // The backend needs a moment to name it.
  setTimeout(() => lists.unshift(made), 900);
  fireEvent.changeText(screen.getByLabelText('Description'), 'Before nine');
  await pressTwice('SAVE LIST');
  // With the 600 ms of `pressTwice` this makes 2100 ms, well past the 900 after which the list
  // shows up.
  await pass(1500);
  // The list is found among the saved ones, so the second save changes it instead of making a
  // twin.
  expect(saves().map(({ method, path }) => [method, path])).toEqual([
    ['post', 'v1/feed/posts'],
    ['put', 'v1/feed/posts/mornings-9'],
  ]);
  // The empty object matches whatever is sent for that restaurant.
  expect(saves()[1]!.body).toMatchObject({
    description: 'Before nine',
    list_mentions: { Restaurant: { 71002: {} } },
  });
  await answer({ ...made, description: 'Before nine' });
  expect(page()).toMatchObject({ name: 'HorizontalFeed', params: { slug: 'mornings-9' } });
});

test('a list that could not be saved waits for who makes the next one, unless they leave it', async () => {
  const { answer } = backend(isSave);
  await openNewList();
  tick(/Idli Corner/);
  await pressTwice('CONFIRM SELECTION');
  await pressTwice('SAVE LIST');
  await answer({}, 502);
  const startAnew = async () => {
    // As a link does.
    act(() => navigationRef.reset({ index: 0, routes: [{ name: 'Feed' }] }));
    act(() => navigate('NameYourList'));
    await pass(1600);
  };
  await startAnew();
  expect(screen.getByLabelText('Name your list').props.value).toBe('Mornings');
  await pressTwice('PROCEED TO SELECT RESTAURANTS');
  expect(screen.getByText('1 RESTAURANT ADDED')).toBeOnTheScreen();

  // The first step back leads to the name, and the second would leave the making, so it asks.
  act(() => navigationRef.goBack());
  act(() => navigationRef.goBack());
  const [, , buttons] = ask.mock.lastCall;
  act(() => buttons.find(({ text }: { text: string }) => text === 'Leave').onPress());
  // Leaving by the dialog gives up the draft as well, unlike the reset before.
  await startAnew();
  expect(screen.getByLabelText('Name your list').props.value).toBe('');
});

test('a place without a restaurant is taken out again, and its owner sees what is left', async () => {
  const { answer } = backend(isDetails);
  await openNewList();
  tick(/Idli Corner/);
  await tickPlace();
  await pressTwice('CONFIRM SELECTION');
  // Two were picked before the wait and one is left after it. The counts differ, so the page
  // stays.
  await answer({}, 404);
  expect(page()?.name).toBe('AddRestaurant');
  expect(told).toEqual(['Something went wrong\nTry again later']);
  expect(picked()).toEqual(['71002']);

  tick(/Cat on the Counter/);
  await pass(10);
  // Taken out while its lookup is under way: the answer that comes later must not bring it back.
  press('Remove Cat on the Counter');
  await answer(found);
  expect(picked()).toEqual(['71002']);
});

test('the newest search decides what shows, and a failed one leaves it', async () => {
  // Holds these two searches only, so the first rows, found without a text, are there at once.
  const { answer } = backend(({ query }) => ['id', 'bun'].includes(query.get('query') ?? ''));
  await openNewList();
  searchFor('id');
  await pass(1100);
  searchFor('bun');
  await pass(1100);
  expect(row(/Idli Corner/)).toBeOnTheScreen();
  // Releases the older search, for "id", whose rows must not show now that "bun" is asked for.
  await answer(known(idli));
  expect(screen.getByText('SEARCHING FOR "BUN"')).toBeOnTheScreen();
  await answer(known(buns));
  expect(screen.queryByRole('checkbox', { name: /Idli Corner/ })).toBeNull();

  searchFor('id');
  await pass(1100);
  // The text has moved on to "id", yet the rows found for "bun" stay.
  await answer({}, 500);
  expect(row(/Bun Maska/)).toBeOnTheScreen();
});

test('the restaurants of a saved list change, and all else that it says stays', async () => {
  const { saves, answer } = backend(isSave);
  await openSavedList(openEditRestaurants);
  // The two that the list holds lead. The search finds Idli Corner as well, but it is left out
  // there, so only Bun Maska Bureau follows.
  expect(screen.getAllByRole('checkbox').map((one) => one.props.accessibilityLabel)).toEqual([
    'Idli Corner, Fort',
    'Dosa Den',
    'Bun Maska Bureau',
  ]);
  tick(/Dosa Den/);
  tick(/Bun Maska/);
  // Out and in again: it must come back with its note.
  tick(/Idli Corner/);
  tick(/Idli Corner/);
  await pressTwice('CONFIRM SELECTION');
  await pressTwice('CONFIRM SELECTION');
  expect(saves()).toHaveLength(1);
  const { body, path } = saves()[0]!;
  expect(path).toBe('v1/feed/posts/mornings-5');
  expect(body).toMatchObject({ body: 'Mornings', tag_names: ['Breakfast'], is_public: true });
  // The saved list has no description, and a save of restaurants adds none.
  expect(body).not.toHaveProperty('description');
  const { Restaurant } = (body as ListPostBody).list_mentions;
  expect(Restaurant).toMatchObject({ 71002: { restaurant_notes: { body: 'Early!' } }, 71014: {} });
  // `toMatchObject` lets further keys pass, so the count is what shows that Dosa Den is gone.
  expect(Object.keys(Restaurant!)).toHaveLength(2);

  // The loader leaves the way back open, and who has gone on by then stays there.
  press('Go back');
  expect(page()?.name).toBe('Feed');
  act(() => navigate('NameYourList'));
  const { list_mentions: mentions_data, ...post } = body as ListPostBody;
  await answer({ ...post, id: 5, slug: 'mornings-5', mentions_data });
  // The save ends while another page has the focus, so it takes no step back, but the records
  // still change.
  expect(page()?.name).toBe('NameYourList');
  expect(Object.keys(savedList().mentions_data!.Restaurant!)).toEqual(['71002', '71014']);
});

test('the settings of a saved list change what its owner has touched, and nothing else', async () => {
  // What the backend holds by now differs from the record in the store in three fields.
  const elsewhere = { body: 'Dawn', description: 'Before nine', is_public: false };
  const { saves } = backend(undefined, [{ ...saved, ...elsewhere }]);
  await openSavedList(openListSettings);
  const name = screen.getByLabelText('Name');
  fireEvent.changeText(name, '  ');
  expect(screen.getByRole('button', { name: 'SAVE LIST' })).toBeDisabled();
  fireEvent.changeText(name, 'Early birds ');
  await pressTwice('SAVE LIST');
  // Only the name comes from the form. The description and the visibility are those of the
  // backend, not of the older record. The space at the end of the name stays here.
  expect(saves().map(({ body }) => body)).toEqual([
    {
      post_type: 'list',
      body: 'Early birds ',
      description: 'Before nine',
      tag_names: ['Breakfast'],
      is_public: false,
      list_mentions: savedList().list_mentions,
    },
  ]);
  expect(page()?.name).toBe('Feed');
  expect(savedList().body).toBe('Early birds ');
});
