import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer, type SentRequest } from '@/core/net/testBackend';
import { endSession } from '@/core/session/sessionEnd';
import { setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import { toasts } from '@/core/util/toast';
import { nextReplies, sentFiles } from '@/platform/files/filesInMemory';

import { Contributions } from '../contributions/Contributions';
import { readRestaurantDetails } from '../types';
import { PhotoList } from './PhotoList';

// Jest lifts these calls above the imports, so the factories load what they need themselves.
jest.mock('expo-file-system', () => jest.requireActual('@/platform/files/filesInMemory'));
jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn() }));
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: {},
  manipulateAsync: async (uri: string) => ({ uri, width: 4, height: 3 }),
}));
/**
 * The very function that the code under test calls, so each test can be given its picture through
 * it.
 */
const picker: { launchImageLibraryAsync: jest.Mock } = jest.requireMock('expo-image-picker');

// What the dialogs of phones end in.
const ask: jest.SpyInstance = jest
  .spyOn(jest.requireActual('react-native').Alert, 'alert')
  .mockImplementation();
const told: (string | null)[] = [];
toasts.listen(({ title, message }) => told.push(title || message));
const onAdded = jest.fn();

/**
 * In the backend's form. pageOf reads it into details, and one test sends it raw as a reply.
 */
const recordOf = (id: number, photos: string[]) => ({
  id,
  name: `Place ${id}`,
  restaurant_medias: {
    user_restaurant_media_detail: photos.map((address) => ({
      user_details: { id: 5, name: 'Anu', profile: { username: 'anu' } },
      user_restaurant: { attribute_name: 'photos', attribute_value: [address] },
    })),
  },
});
/** The page of a restaurant with so many photos. */
const pageOf = (id: number, count: number) => {
  const photos = Array.from({ length: count }, (_, index) => `https://a.b/${index}`);
  const details = readRestaurantDetails(recordOf(id, photos))!;
  // Contributions has to surround the list, as the upload runs through it. Binding the id to
  // onAdded tells which of several pages was notified.
  return (
    <Contributions onAdded={() => onAdded(id)}>
      <PhotoList restaurant={details} />
    </Contributions>
  );
};

/**
 * Timers are faked, so three seconds pass at once. The async variant also lets promises settle in
 * between.
 */
const wait = () => act(() => jest.advanceTimersByTimeAsync(3000));

let requests: SentRequest[];
/** The answer to what is filed, unless it is fine. */
let answer: Answer | Promise<Answer> | null;
/**
 * Filing is the last step, after the signed address and the upload, and the one that must not
 * happen twice.
 */
const filed = () => requests.filter(({ path }) => path === 'v2/feed/user_restaurants');

beforeEach(() => {
  jest.useFakeTimers();
  endSession();
  // The lists are emptied in place, because the listener above and the files in memory hold on to
  // the same arrays.
  told.length = 0;
  ask.mockClear();
  store.dispatch(setUserProfile({ id: 7, profile_completed: true } as never));
  sentFiles.length = 0;
  nextReplies.length = 0;
  onAdded.mockClear();
  answer = null;
  // The answer is read anew at each request, so a test can change it between two tries. It serves
  // every request except the one for a signed address.
  requests = answerRequests(({ path }) =>
    path.endsWith('signed_urls')
      ? {
          status: 200,
          body: { presigned_urls: [{ presigned_url: 'https://store/a.jpg?key=1' }] },
        }
      : (answer ?? { status: 200, body: { approved: false } }),
  );
  picker.launchImageLibraryAsync.mockResolvedValue({
    assets: [
      {
        uri: 'file:///a.jpg',
        type: 'image',
        mimeType: 'image/jpeg',
        fileSize: 9,
        width: 4,
        height: 3,
      },
    ],
  });
});
afterEach(() => jest.useRealTimers());

/**
 * Ends with the upload under way, or further along if a reply was queued before.
 */
async function pickPhoto() {
  fireEvent.press(screen.getByText('UPLOAD'));
  fireEvent.press(screen.getByText('Gallery'));
  await wait();
}

test('a photo is filed once, with the restaurant on whose page it was picked', async () => {
  // The page of another one lies below.
  renderScreen(
    { Home: () => pageOf(71, 0), RestaurantInfo: () => pageOf(72, 0) },
    'RestaurantInfo',
  );
  await wait();
  await pickPhoto();
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();
  // No status was queued, so the upload has been hanging until this reply.
  await act(async () => sentFiles[0]!.reply(200));
  // The filed address is the signed one without its query.
  expect(filed().map(({ body }) => body)).toEqual([
    {
      user_restaurants: expect.objectContaining({
        restaurant_id: 72,
        approved: false,
        media: { type: 'photos', url: 'https://store/a.jpg' },
      }),
    },
  ]);
  // The page of 71 is mounted too, and must hear nothing.
  expect(onAdded.mock.calls).toEqual([[72]]);
  expect(screen.getByText('Photo uploaded successfully')).toBeOnTheScreen();
  await wait();
  await wait();
  expect(screen.queryByText('Photo uploaded successfully')).toBeNull();
});

const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await wait();
};
const openPage = async () => {
  renderScreen({ Home: null, RestaurantInfo: () => pageOf(72, 0), Auth: null }, 'RestaurantInfo');
  await wait();
};
const comeBack = async () => {
  act(() => navigate('RestaurantInfo'));
  await wait();
};

test('a photo that could not be added waits, and is uploaded once', async () => {
  await openPage();
  // The first upload fails. The retry uploads with 200 but loses the reply to its filing, and the
  // second retry only files again.
  nextReplies.push(500, 200);
  await pickPhoto();
  expect(screen.queryByLabelText('Loading')).toBeNull();
  expect(screen.getByText('This photo hasn’t been added yet.')).toBeVisible();

  // Only the reply is lost.
  answer = 'offline';
  await press('Try again');
  answer = null;
  await press('Try again');
  // Two uploads for three tries: what has been uploaded once is kept for the next filing.
  expect(sentFiles).toHaveLength(2);
  expect(filed().map(({ body }) => body)).toEqual([filed()[0]!.body, filed()[0]!.body]);
  expect(onAdded.mock.calls).toEqual([[72]]);
  expect(screen.queryByText(/hasn’t been added/)).toBeNull();
});

test('a photo that the page shows although its reply got lost isn’t added again', async () => {
  await openPage();
  nextReplies.push(200);
  answer = 'offline';
  await pickPhoto();
  // The retry now gets the restaurant's record, which already has the photo. It is recognised by
  // its path, though the host is missing here.
  answer = { status: 200, body: recordOf(72, ['/a.jpg']) };
  await press('Try again');
  expect(filed()).toHaveLength(1);
  // The page is told all the same, since the photo did get there.
  expect(onAdded.mock.calls).toEqual([[72]]);
  expect(screen.queryByText(/hasn’t been added/)).toBeNull();
});

test('who leaves during the upload is asked first, and then files nothing', async () => {
  await openPage();
  await pickPhoto();
  act(() => navigationRef.goBack());
  // The buttons are the third argument of Alert.alert.
  const [, , buttons] = ask.mock.lastCall!;
  act(() => buttons.find(({ text }: { text: string }) => text === 'Leave').onPress());
  expect(sentFiles[0]!.signal.aborted).toBe(true);
  await wait();
  expect(filed()).toEqual([]);
  await comeBack();
  expect(screen.queryByText(/hasn’t been added/)).toBeNull();
});

test('a photo that fails behind somebody waits on the page, until they give it up', async () => {
  await openPage();
  let refuse = (_: Answer) => {};
  // The executor runs at once, so refuse is the real resolver before anything is filed.
  answer = new Promise((resolve) => (refuse = resolve));
  nextReplies.push(200);
  await pickPhoto();
  act(() => navigationRef.goBack());
  // The upload is over and just the filing is open, so leaving needs no question. In the test
  // before, the upload itself would have been cut off.
  expect(ask).not.toHaveBeenCalled();
  refuse({ status: 500 });
  await wait();
  // Nobody is on the page to see the failure, so a toast tells of it.
  expect(told).toEqual([expect.stringContaining('It waits on the restaurant’s page.')]);

  await comeBack();
  expect(screen.getByText('This photo hasn’t been added yet.')).toBeVisible();
  await press('Remove');
  expect(screen.queryByText(/hasn’t been added/)).toBeNull();
});

test('whose session has run out signs in, and finds the photo there', async () => {
  await openPage();
  nextReplies.push(200);
  answer = Promise.resolve().then(() => {
    endSession('rejected');
    return { status: 401, body: {} };
  });
  await pickPhoto();
  // The end of the session leads to the sign-in by itself, and the photo has to outlast that.
  expect(navigationRef.getCurrentRoute()?.name).toBe('Auth');
  act(() => navigationRef.goBack());
  expect(screen.getByText('This photo hasn’t been added yet.')).toBeVisible();
});

test('a guest signs in first', () => {
  store.dispatch(setUserProfile(null));
  renderScreen({ Home: () => pageOf(71, 0), Auth: null });
  fireEvent.press(screen.getByText('UPLOAD'));
  // The sign-in takes the place of the choice between sources, and leadsBack is set for the way
  // back.
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'Auth',
    params: { leadsBack: true },
  });
});

// Tiles count from 0 in the order they are rendered. Of five photos the columns hold 0 and 1, 2
// and 3, then 4, so tile 3 has to open photo 3.
test.each([
  [3, 2, 2],
  // Two rows, filled column by column.
  [5, 3, 3],
])('of %d photos, tile %d opens the viewer at its own', (count, tile, currentIndex) => {
  renderScreen({ Home: () => pageOf(71, count), PreviewImage: null });
  fireEvent.press(screen.getAllByRole('button', { name: 'Photo' })[tile]!);
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'PreviewImage',
    params: { restaurantId: 71, currentIndex },
  });
});
