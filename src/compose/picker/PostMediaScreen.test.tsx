/*
 * Runs the picker inside real navigation and the real store, with the phone's gallery, files and
 * system picker replaced by mocks. Each test sets up `mockDevice`, opens the page, ticks or
 * presses as a user would, and then checks the selected media in the store and the current route.
 * Timers are fake, so nothing that waits moves on until `settle` advances the clock.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { setUserProfile } from '@/core/store/cartSlice';
import { setPostSelectedMedia } from '@/core/store/feedSlice';
import { store } from '@/core/store/store';
import { toasts } from '@/core/util/toast';

import PostMediaScreen from './PostMediaScreen';

/** The phone's gallery, the latest photo first, and what the system lets the app see of it. */
const mockDevice = {
  access: { granted: true, canAskAgain: true, accessPrivileges: 'all' },
  answer: { granted: true, canAskAgain: true, accessPrivileges: 'all' },
  sizes: {} as Record<string, number | null>,
};

// Jest lifts this call above the imports, and lets its factory name an outer variable only if that
// begins with "mock". `mockDevice` is read inside the functions, not while the factory runs, so it
// is set by then and each test can change it.
jest.mock('expo-media-library', () => ({
  AssetField: {},
  MediaType: {},
  getPermissionsAsync: async () => mockDevice.access,
  requestPermissionsAsync: async () => mockDevice.answer,
  Query: class {
    /**
     * These return the query itself so that calls can be chained. Nothing is filtered, sorted or
     * cut: the photos come in the order of the keys in `sizes`, which is why "Photo 1" is a.jpg.
     */
    eq = () => this;
    orderBy = () => this;
    limit = () => this;
    exe = async () =>
      Object.keys(mockDevice.sizes).map((uri) => ({
        id: uri.replace('.jpg', ''),
        // For a name with "cloud" in it the promise never settles, like a photo that is still
        // being fetched.
        getInfo: async () =>
          uri.includes('cloud') ? new Promise(() => undefined) : { uri, width: 4, height: 3 },
      }));
  },
}));
jest.mock('expo-file-system', () => ({
  Paths: { cache: { uri: 'file:///cache/' } },
  // A plain function, because an arrow function can't be called with `new`. The object it returns
  // then stands in for the new instance.
  File: function (path: string) {
    return { type: 'image/jpeg', size: mockDevice.sizes[path] };
  },
}));
jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn() }));
const picker: { launchImageLibraryAsync: jest.Mock } = jest.requireMock('expo-image-picker');

const refused = (canAskAgain: boolean) => ({
  granted: false,
  canAskAgain,
  accessPrivileges: 'none',
});
const all = { granted: true, canAskAgain: true, accessPrivileges: 'all' };
/**
 * Still granted, but for some of the photos only: `accessPrivileges` alone tells it from `all`.
 */
const limited = { ...all, accessPrivileges: 'limited' };

/**
 * Builds the same paths as the keys of `sizes`, so b.jpg held by the composer and b.jpg in the
 * gallery are one photo.
 */
const file = (name: string) => ({
  fileName: name,
  path: `file:///${name}`,
  type: 'image' as const,
});
const selected = () =>
  store.getState().feedReducer.postSelectedMedia.map(({ fileName }) => fileName);
const route = () => navigationRef.getCurrentRoute()?.name;
const routes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

/**
 * The async variant lets promises resolve between timers, and `act` lets React apply the updates
 * they cause. Even 0 ms lets pending promises go on.
 */
const settle = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = async (name: string | RegExp) => {
  // A sheet lies behind the page.
  fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);
  await settle(3000);
};
/**
 * Counts photos from 1 and doesn't wait between presses. Naming a photo twice ticks it and unticks
 * it again.
 */
const tick = (...photos: number[]) =>
  photos.forEach((photo) =>
    fireEvent.press(screen.getByRole('checkbox', { name: `Photo ${photo}` })),
  );

/**
 * With held photos the page is reached from the composer with `addMore`, as when adding to a post.
 * Without them it is the first page shown. The selection in the store is set either way, so none
 * is left over from an earlier test.
 */
async function open(held: string[] = []) {
  store.dispatch(setPostSelectedMedia(held.map(file)));
  if (held.length > 0) {
    renderScreen({ Feed: null, CreatePost: null, PostMediaScreen }, 'CreatePost');
    act(() => navigationRef.navigate('PostMediaScreen', { addMore: true }));
  } else renderScreen({ Feed: null, CreatePost: null, PostMediaScreen }, 'PostMediaScreen');
  await settle(2000);
}

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch(setUserProfile({ id: 7, name: 'Priya', profile_completed: true }));
  // Access is granted from the start. A test that needs a refusal must replace these before it
  // calls `open`, as the page asks when it mounts.
  mockDevice.access = mockDevice.answer = all;
  mockDevice.sizes = {
    'file:///a.jpg': 10,
    'file:///b.jpg': 10,
    'file:///c.jpg': 10,
    'file:///big.jpg': 25_000_001,
  };
});
afterEach(() => jest.useRealTimers());

test('ticked photos go to the composer, the latest tick in front', async () => {
  const said: unknown[] = [];
  const stop = toasts.listen(({ title }) => said.push(title));
  await open();
  // Ticks a and b, tries big.jpg, which is refused with a toast, then unticks a and ticks it
  // again. That makes a the latest, hence a before b below.
  tick(1, 2, 4, 1, 1);
  stop();
  expect(said).toEqual(['File too large']);
  await press(/CONTINUE WITH SELECTION/);
  expect(selected()).toEqual(['a.jpg', 'b.jpg']);
  expect(route()).toBe('CreatePost');
  expect(routes()).toEqual(['Feed', 'CreatePost']);
});

test('more photos join those of the composer, up to five and each of them once', async () => {
  await open(['b.jpg', 'x.jpg', 'y.jpg', 'z.jpg']);
  // The composer holds four, b among them. Ticking b, a and c must put a in front, keep b once and
  // leave c out, since five are the most.
  tick(2, 1, 3);
  await press(/CONTINUE WITH SELECTION/);
  expect(selected()).toEqual(['a.jpg', 'b.jpg', 'x.jpg', 'y.jpg', 'z.jpg']);
  expect(routes()).toEqual(['Feed', 'CreatePost']);
});

test('a large file from the gallery keeps all of them away, and a late one moves nobody', async () => {
  const picked = (fileSize: number) => ({
    assets: [{ uri: 'file:///new.jpg', type: 'image', fileSize, width: 4, height: 3 }],
  });
  await open();
  picker.launchImageLibraryAsync.mockResolvedValueOnce(picked(25_000_001));
  await press('View Gallery');
  expect([selected(), route()]).toEqual([[], 'PostMediaScreen']);

  // The promise's executor runs at once and puts `resolve` in here, so the test can decide when
  // the gallery answers: after the page has been left.
  let answer = (_: unknown) => {};
  picker.launchImageLibraryAsync.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  await press('View Gallery');
  await press('Go back');
  answer(picked(10));
  await settle(1000);
  expect([selected(), route()]).toEqual([[], 'Feed']);
});

// Each row gives the access at the start, the system's answer to the request, and a text or label
// that must then be on the page. Partial access given in answer to the request leads to the steps
// for the settings, while partial access held from the start shows the photos, as the next test
// checks.
test.each([
  ['asked and allowed', refused(true), all, 'Photo 1'],
  ['asked and refused', refused(true), refused(false), 'Follow these steps'],
  ['asked and allowed in part', refused(true), limited, 'Follow these steps'],
])('%s', async (_, access, answer, then) => {
  mockDevice.access = access;
  mockDevice.answer = answer;
  await open();
  await press('ENABLE MEDIA');
  // The steps are found by their text, a photo only by its label. `getByLabelText` throws when
  // there is no match, so the test fails if neither is there.
  expect(screen.queryByText(then) ?? screen.getByLabelText(then)).toBeTruthy();
});

test('allowed in part is enough, blocked leads to the settings or on without photos', async () => {
  mockDevice.access = limited;
  await open();
  // big.jpg is among the four: its size counts when it is ticked, not when it is listed.
  expect(screen.getAllByRole('checkbox')).toHaveLength(4);
  // Takes the first page away, so that the second one mounts afresh and reads the changed access.
  screen.unmount();

  mockDevice.access = refused(false);
  await open();
  await press('CONTINUE WITHOUT MEDIA');
  expect(route()).toBe('CreatePost');
});

test('a photo that the cloud is slow to hand out keeps back no other', async () => {
  // A fifth photo whose details never arrive. The other four must show all the same.
  mockDevice.sizes['file:///cloud.jpg'] = 10;
  await open();
  await settle(1000);
  expect(screen.getAllByRole('checkbox')).toHaveLength(4);
});

test('a guest may look and tick, and signs in before writing', async () => {
  store.dispatch(setUserProfile(null));
  renderScreen({ Feed: null, Auth: null, CreatePost: null, PostMediaScreen }, 'PostMediaScreen');
  await settle(500);
  tick(1);
  await press(/CONTINUE WITH SELECTION/);
  expect(route()).toBe('Auth');

  store.dispatch(setUserProfile({ id: 7, name: 'Priya', profile_completed: true }));
  // The picker has stayed mounted beneath the sign-in, so the tick from before is still there and
  // the second press needs no new one.
  act(() => navigationRef.goBack());
  await press(/CONTINUE WITH SELECTION/);
  expect([selected(), route()]).toEqual([['a.jpg'], 'CreatePost']);
});
