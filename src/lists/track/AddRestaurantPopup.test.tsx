/*
 * Drives the visit form from the rating to the page that follows, against a backend played by the
 * test. Replies to a visit are held until `answer` gives them, so a test can close the form, move
 * on or sign out in between. The store, the marks and the toasts outlive a single test, which is
 * why each one starts by signing out and in again and emptying `told`. The clock is fake and has
 * to be moved with `pass`.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { hasBeenTo } from '@/core/marks/marks';
import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { endSession } from '@/core/session/sessionEnd';
import { signOut } from '@/core/session/signOut';
import { setUserProfile } from '@/core/store/cartSlice';
import { setBeenToRestaurantAddInList } from '@/core/store/homeSlice';
import { store } from '@/core/store/store';
import { toasts } from '@/core/util/toast';

import AddRestaurantPopup from './AddRestaurantPopup';

jest.mock('react-native-maps', () => ({ __esModule: true, default: () => null }));
// Each pick from the gallery yields one image of 30,000,000 bytes, which the form has to refuse as
// too large.
jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: async () => ({
    assets: [{ uri: 'file:///cache/thali.jpg', type: 'image', fileSize: 30_000_000 }],
  }),
}));
/**
 * Keeps dialogs from opening and records their titles.
 */
const alert: jest.SpyInstance = jest
  .spyOn(jest.requireActual('react-native').Alert, 'alert')
  .mockImplementation(() => undefined);

/**
 * Collects the toasts in order, each by its message, or by its title if the message is missing or
 * empty.
 */
const told: unknown[] = [];
toasts.listen(({ title, message }) => told.push(message || title));

const cafe = { id: 71014, restaurant_id: 71014, name: 'Bun Maska Bureau', location: 'Fort' };
/**
 * The form counts up to five liked restaurants: 2 leave “Add 3 more”, and 4 further down leave
 * “Add 1 more”.
 */
const accepted = { restaurant_id: 71014, liked_been_to_count: 2 };
/**
 * What is told when a failed request brings no words of its own.
 */
const unclear = 'Something went wrong\nTry again later';

/** What the backend says of a list. */
let answerList: Answer = { status: 200, body: {} };

/** The form over Home. What it sends waits for `answer`. */
function openForm(merchant: object = cafe) {
  // Held replies in the order of their requests. Other paths, such as those of a list, are
  // answered at once with `answerList`.
  const waiting: ((answer: Answer) => void)[] = [];
  const requests = answerRequests(({ path }) =>
    path.endsWith('been_to') ? new Promise((resolve) => waiting.push(resolve)) : answerList,
  );
  // Home lies beneath the form, so that closing it has a page to go back to.
  renderScreen({ Home: null, AddRestaurantPopup, SideBar: null, Auth: null });
  act(() => navigate('AddRestaurantPopup', { merchant: merchant as typeof cafe }));
  return {
    requests,
    // Settles the oldest request still waiting, then gives the form 10 ms to react. It throws if
    // nothing was sent, so a missing request can't go unnoticed.
    answer: async (body: object | undefined, status = 200) => {
      await act(async () => waiting.shift()!({ status, body }));
      await pass(10);
    },
  };
}

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const page = () => navigationRef.getCurrentRoute()?.name;
const rate = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));
const note = () => screen.getByLabelText('Things to remember');
/**
 * Whether the page that follows an accepted visit is showing.
 */
const isTold = () => screen.queryByText('is now on your territory') !== null;

async function save() {
  // The loader may lie over it already.
  const hidden = { includeHiddenElements: true };
  // Looks for the text first and then for the label, so the button is found in either form.
  const button = screen.queryByText('SAVE', hidden) ?? screen.getByLabelText('SAVE', hidden);
  // Pressed twice on purpose: a quick second press must not send the visit again.
  fireEvent.press(button);
  fireEvent.press(button);
  await pass(600);
}

beforeEach(async () => {
  jest.useFakeTimers();
  // Clears what the test before left behind, so it has to come before the next person is set.
  await signOut('logout');
  store.dispatch(setUserProfile({ id: 7, profile_completed: true } as never));
  told.length = 0;
});
afterEach(() => jest.useRealTimers());

test('a visit is told once, joins the picked list, and ticks the restaurant off everywhere', async () => {
  const { requests, answer } = openForm();
  // There is nothing to save until a rating is chosen.
  expect(screen.queryByText('SAVE')).toBeNull();
  rate('Loved it');
  expect(screen.getByText('Select')).toBeOnTheScreen();
  const list = { id: 1, slug: 'best/buns', post_type: 'list', body: 'Best buns' };
  // The backend's copy already holds restaurant 7, which the picked list doesn't mention. The
  // update must keep it beside 71014.
  answerList = { status: 200, body: { ...list, mentions_data: { Restaurant: { 7: { id: 7 } } } } };
  const restaurant = { id: 71014, restaurant_id: 71014, name: 'Café' };
  const listSave = { ...list, name: 'Best buns', restaurant };
  act(() => void store.dispatch(setBeenToRestaurantAddInList(listSave)));
  expect(screen.getByText('Best buns')).toBeOnTheScreen();
  fireEvent.changeText(note(), 'More butter');

  // Four presses in all, and still a single visit may go out while its reply is awaited.
  await save();
  await save();
  expect(requests.map(({ body }) => body)).toEqual([
    { restaurant_id: 71014, comment: 'More butter', rating: 'liked', media_data: [] },
  ]);
  // The tick waits for the backend's word, unlike a save, which shows at once.
  expect(hasBeenTo({ restaurant_id: 71014 })).toBe(false);

  await answer(accepted);
  // The third request, after the visit and the reading of the list. The slash in the slug has to
  // be encoded, or it would split the path.
  expect(requests[2]).toMatchObject({
    method: 'put',
    path: 'v1/feed/posts/best%2Fbuns',
    // With what it has gained since it was picked.
    body: { body: 'Best buns', list_mentions: { Restaurant: { 7: {}, 71014: {} } } },
  });
  expect(hasBeenTo({ restaurant_id: 71014 })).toBe(true);
  expect(isTold()).toBe(true);
  expect(screen.getByText('Add 3 more restaurants you like!')).toBeOnTheScreen();

  // The picked list is forgotten on closing, so it can't slip into the next visit.
  press('Close');
  expect(page()).toBe('Home');
  expect(store.getState().homeReducer.beenToRestaurantAddInList).toBeNull();
});

test('a list that can’t take up the restaurant is named', async () => {
  const { answer } = openForm();
  rate('Loved it');
  const listSave = { id: 1, slug: 'buns', name: 'Best buns', restaurant: cafe };
  act(() => void store.dispatch(setBeenToRestaurantAddInList(listSave)));
  await save();
  // Replaces the backend while the visit is still held by the first one: the visit is accepted,
  // but each request about the list fails. The visit must count all the same.
  answerRequests(async () => ({ status: 500, body: {} }));
  await answer(accepted);
  expect(told).toEqual(['Your list “Best buns” couldn’t be updated.']);
  expect(isTold()).toBe(true);
});

test('a place of the map service joins no list, and is known as a restaurant from then on', async () => {
  const { requests, answer } = openForm({ id: 'gp-7', place_id: 'gp-7', name: 'Cat Café' });
  rate('Disliked it');
  expect(screen.queryByText('Add to list')).toBeNull();
  await save();
  // With no restaurant's id yet, the place's id is sent in both fields.
  expect(requests[0]!.body).toMatchObject({ restaurant_id: 'gp-7', place_id: 'gp-7' });
  await answer({ ...accepted, restaurant_id: 80123 });
  // The reply brought the id 80123, and from then on the visit is found by either id.
  expect([{ place_id: 'gp-7' }, { restaurant_id: 80123 }].map(hasBeenTo)).toEqual([true, true]);
});

// A refusal can come with status 200, told by a null `restaurant_id` and a message, or as an error
// without a body.
test.each<[string, object | undefined, number, string]>([
  ['with a reason', { restaurant_id: null, message: 'Too many today.' }, 200, 'Too many today.'],
  ['by an error', undefined, 500, unclear],
])('a visit that is refused %s stays in the form', async (_, body, status, message) => {
  const { answer } = openForm();
  rate('It was okay');
  fireEvent.changeText(note(), 'More butter');
  await save();
  await answer(body, status);
  expect(told).toEqual([message]);
  expect(isTold()).toBe(false);
  expect(note().props.value).toBe('More butter');
  expect(hasBeenTo(cafe)).toBe(false);

  // The form must be free to send again after a refusal.
  await save();
  await answer(accepted);
  expect(isTold()).toBe(true);
});

test('a photo that is too large is named, and nothing is lost', async () => {
  const { requests } = openForm();
  rate('Loved it');
  fireEvent.changeText(note(), 'More butter');
  press('Add media');
  press('Gallery');
  // Gives the picker time to hand over the photo before saving.
  await pass(3000);
  await save();
  // The size is checked before anything is sent, so no request exists and both the note and the
  // button are still there.
  expect(alert.mock.lastCall[0]).toBe('Media file(s) too large');
  expect(requests).toEqual([]);
  expect(note().props.value).toBe('More butter');
  expect(screen.getByText('SAVE')).toBeOnTheScreen();
});

test('who has left the form stays where they are, and the visit counts', async () => {
  const { answer } = openForm();
  rate('Loved it');
  await save();
  press('Close');
  act(() => navigate('SideBar'));
  // The reply comes when another page is on top. It must set the mark without moving anybody.
  await answer(accepted);
  expect(page()).toBe('SideBar');
  expect(hasBeenTo(cafe)).toBe(true);
});

test('a visit that fails behind somebody waits at its own restaurant', async () => {
  const { answer } = openForm();
  rate('It was okay');
  fireEvent.changeText(note(), 'More butter');
  await save();
  press('Close');
  // Nobody sees the form any more, so the message has to name the restaurant.
  await answer(undefined, 500);
  expect(told).toEqual([
    expect.stringMatching(/^Your visit to Bun Maska Bureau could not be saved/),
  ]);

  const open = (merchant: typeof cafe) => act(() => navigate('AddRestaurantPopup', { merchant }));
  // Another restaurant opens with an empty form, without even a rating; the draft comes back only
  // with its own.
  open({ ...cafe, id: 71015, name: 'Steam & Pleat' });
  expect(screen.queryByText('SAVE')).toBeNull();
  press('Close');
  open(cafe);
  expect(note().props.value).toBe('More butter');
  await save();
  await answer(accepted);
  expect(isTold()).toBe(true);
});

test('whose session has run out signs in, and finds the form as it was', async () => {
  const { answer } = openForm();
  rate('Loved it');
  fireEvent.changeText(note(), 'More butter');
  const listSave = { id: 1, slug: 'buns', name: 'Best buns', restaurant: cafe };
  act(() => void store.dispatch(setBeenToRestaurantAddInList(listSave)));
  await save();
  // The session ends while the visit is still on its way, and the 401 comes after.
  act(() => endSession('rejected'));
  await answer({}, 401);
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'Auth',
    params: { leadsBack: true },
  });
  // Coming back from signing in, the note and the picked list must both be there.
  act(() => navigationRef.goBack());
  expect(note().props.value).toBe('More butter');
  expect(screen.getByText('Best buns')).toBeOnTheScreen();
});

test('nothing of a person who signs out stays, nor comes back with a late reply', async () => {
  const { requests, answer } = openForm();
  rate('Loved it');
  const listSave = { id: 1, slug: 'buns', name: 'Best buns', restaurant: cafe };
  act(() => void store.dispatch(setBeenToRestaurantAddInList(listSave)));
  await save();
  act(() => navigate('SideBar'));
  await act(() => signOut('logout'));
  expect(screen.queryByText('Loved it')).toBeNull();
  // The visit is accepted only after signing out. The count of one request shows that the list
  // wasn't touched for somebody who has gone, and the marks and the store stay empty.
  await answer(accepted);
  expect(requests).toHaveLength(1);
  expect(hasBeenTo(cafe)).toBe(false);
  expect(store.getState().homeReducer).toMatchObject({
    beenToRestaurantAddInList: null,
    restaurantAddedInBeenToList: [],
  });
  // The form must not reappear on the way back.
  act(() => navigationRef.goBack());
  await pass(10);
  expect(page()).toBe('Home');
});

const ordered = [
  { id: 71015, name: 'Steam & Pleat' },
  { id: 71016, name: 'Dum & Degh' },
];

test('asks about what was ordered before, whatever is said of each', async () => {
  const { requests, answer } = openForm();
  rate('Loved it');
  await save();
  // After a liked visit, restaurants ordered from earlier are asked about one by one, here two of
  // them.
  await answer({
    ...accepted,
    eligible_for_restaurant_review: false,
    past_ordered_restaurants: ordered,
  });
  expect(screen.getByText('1/2')).toBeOnTheScreen();

  rate('It was okay');
  await save();
  // Compared whole: these short questions send the name, but neither a comment nor media.
  expect(requests.at(-1)!.body).toEqual({
    restaurant_id: 71015,
    restaurant_name: 'Steam & Pleat',
    rating: 'neutral',
  });
  await answer({ ...accepted, restaurant_id: 71015 });
  expect(screen.getByText('2/2')).toBeOnTheScreen();
  expect(screen.queryByText(/personalised ratings/)).toBeNull();
  // The second question starts without a rating, so the first one's answer hasn't been carried
  // over.
  expect(screen.queryByText('SAVE')).toBeNull();

  rate('Loved it');
  await save();
  // The last reply decides what is shown: its restaurant's name, and 4 liked, which leaves one, in
  // the singular.
  await answer({ ...accepted, restaurant_id: 71016, liked_been_to_count: 4 });
  expect(screen.queryByText(/^How was/)).toBeNull();
  expect(screen.getByText('Dum & Degh')).toBeOnTheScreen();
  expect(screen.getByText('Add 1 more restaurant you like!')).toBeOnTheScreen();
  expect(hasBeenTo({ restaurant_id: 71015 })).toBe(true);
});

test('who didn’t like it is asked nothing more', async () => {
  const { answer } = openForm();
  rate('It was okay');
  await save();
  // The same reply as in the test before; only the rating differs, and it alone keeps the
  // questions away.
  await answer({
    ...accepted,
    eligible_for_restaurant_review: false,
    past_ordered_restaurants: ordered,
  });
  expect(isTold()).toBe(true);
  expect(screen.queryByText(/^How was/)).toBeNull();
});

test('who closes the game is asked once whether they mean it', async () => {
  const { answer } = openForm();
  rate('Loved it');
  await save();
  await answer({ ...accepted, liked_been_to_count: 7, eligible_for_restaurant_review: true });
  expect(screen.queryByText('Do it later')).toBeNull();
  // The first press only brings up the question and stays on the page; “Do it later” then leaves.
  press('Close');
  expect(page()).toBe('AddRestaurantPopup');
  press('Do it later');
  expect(page()).toBe('Home');
});
