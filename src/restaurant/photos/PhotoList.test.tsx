import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type SentRequest } from '@/core/net/testBackend';
import { setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import { nextReplies, sentFiles } from '@/platform/files/filesInMemory';

import { Contributions } from '../contributions/Contributions';
import { readRestaurantDetails } from '../types';
import { PhotoList } from './PhotoList';

jest.mock('expo-file-system', () => jest.requireActual('@/platform/files/filesInMemory'));
jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn() }));
const picker: { launchImageLibraryAsync: jest.Mock } = jest.requireMock('expo-image-picker');

const onAdded = jest.fn();

/** The page of a restaurant with so many photos. */
const pageOf = (id: number, count: number) => {
  const photo = (index: number) => ({
    user_details: { id: 5, name: 'Anu', profile: { username: 'anu' } },
    user_restaurant: { attribute_name: 'photos', attribute_value: [`https://a.b/${index}`] },
  });
  const details = readRestaurantDetails({
    id,
    name: `Place ${id}`,
    restaurant_medias: {
      user_restaurant_media_detail: Array.from({ length: count }, (_, i) => photo(i)),
    },
  })!;
  return (
    <Contributions onAdded={() => onAdded(id)}>
      <PhotoList restaurant={details} />
    </Contributions>
  );
};

const wait = () => act(() => jest.advanceTimersByTimeAsync(3000));

let requests: SentRequest[];
const filed = () => requests.filter(({ path }) => path === 'v2/feed/user_restaurants');

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch(setUserProfile({ id: 7, profile_completed: true } as never));
  sentFiles.length = 0;
  nextReplies.length = 0;
  onAdded.mockClear();
  requests = answerRequests(({ path }) => ({
    status: 200,
    body: path.endsWith('signed_urls')
      ? { presigned_urls: [{ presigned_url: 'https://store/a.jpg?key=1' }] }
      : { approved: false },
  }));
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
  await act(async () => sentFiles[0]!.reply(200));
  expect(filed().map(({ body }) => body)).toEqual([
    {
      user_restaurants: expect.objectContaining({
        restaurant_id: 72,
        approved: false,
        media: { type: 'photos', url: 'https://store/a.jpg' },
      }),
    },
  ]);
  expect(onAdded.mock.calls).toEqual([[72]]);
  expect(screen.getByText('Photo uploaded successfully')).toBeOnTheScreen();
  await wait();
  await wait();
  expect(screen.queryByText('Photo uploaded successfully')).toBeNull();
});

test('who leaves during the upload files nothing, and neither does a failed one', async () => {
  renderScreen({ Home: null, RestaurantInfo: () => pageOf(72, 0) }, 'RestaurantInfo');
  await wait();
  nextReplies.push(500);
  await pickPhoto();
  expect(screen.queryByLabelText('Loading')).toBeNull();

  await pickPhoto();
  act(() => navigationRef.goBack());
  expect(sentFiles[1]!.signal.aborted).toBe(true);
  await wait();
  expect(filed()).toEqual([]);
  expect(onAdded).not.toHaveBeenCalled();
});

test('a guest signs in first', () => {
  store.dispatch(setUserProfile(null));
  renderScreen({ Home: () => pageOf(71, 0), Auth: null });
  fireEvent.press(screen.getByText('UPLOAD'));
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'Auth',
    params: { leadsBack: true },
  });
});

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
