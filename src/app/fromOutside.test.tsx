/*
 * Plays the system's part towards the app: notifications that are opened, pushed or heard, links,
 * and a link passed through the event bus. mockSystem keeps the callbacks the app registers, so
 * the test can call them as the system would, and gathers what the app asks to have shown. It is
 * one long test whose steps build on each other, as the route one step reaches is where the next
 * begins.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { answerRequests } from '@/core/net/testBackend';
import { globalSession } from '@/core/session/globalSession';
import { signOut } from '@/core/session/signOut';
import { storeToken } from '@/core/session/tokenStorage';
import { eventBus } from '@/core/util/eventBus';
import { keyValueStore } from '@/platform/keyValueStore';
import { addLayer } from '@/ui/popups/layers';

import { Root } from './Root';

type Opened = { notification: { date: number; request: object } };

/**
 * The name has to begin with mock: Jest lifts the mock factories above the imports and lets them
 * use outer variables with that prefix only.
 */
const mockSystem = {
  opened: null as Opened | null,
  open: (_opened: Opened) => {},
  hear: (_notification: object) => {},
  handler: {} as { handleNotification: (notification: object) => Promise<object> },
  shown: [] as { content: object; trigger: object }[],
};

jest.mock('expo-location', () => ({
  getForegroundPermissionsAsync: async () => ({ granted: false, canAskAgain: true }),
}));
jest.mock('expo-notifications', () => ({
  getPermissionsAsync: async () => ({ status: 'granted' }),
  getDevicePushTokenAsync: async () => ({ data: 'push-token' }),
  // Reads the field when called, so the test can set the opened notification after the mock is in
  // place and before the app starts.
  getLastNotificationResponse: () => mockSystem.opened,
  clearLastNotificationResponse: () => (mockSystem.opened = null),
  // Keeps the callback for the test in place of the empty one above; the object it returns passes
  // for the subscription.
  addNotificationResponseReceivedListener: (open: typeof mockSystem.open) =>
    Object.assign(mockSystem, { open }),
  addNotificationReceivedListener: (hear: typeof mockSystem.hear) =>
    Object.assign(mockSystem, { hear }),
  setNotificationHandler: (handler: object) => Object.assign(mockSystem, { handler }),
  scheduleNotificationAsync: async (request: never) => mockSystem.shown.push(request),
  // Empties the same array instead of replacing it, which lets the end of the test see the
  // notifications disappear.
  dismissAllNotificationsAsync: async () => (mockSystem.shown.length = 0),
}));

const system = jest.requireActual('react-native');

const asha = { id: 7, name: 'Asha Rao', email: 'asha@example.com', mobile: '9123456780' };
const place = {
  lat: '12.97',
  lon: '77.59',
  city: 'Bengaluru',
  serviceable: true,
  isCurrentLocationServiceable: true,
};

/**
 * Title and body are null in the content, so the app has to take them from the payload. The
 * identifier is the payload as text, which gives unlike payloads unlike identifiers.
 */
const push = (payload: object) => ({
  date: 1,
  request: {
    identifier: JSON.stringify(payload),
    content: { title: null, body: null, data: {} },
    trigger: { type: 'push', payload },
  },
});
const aps = { alert: { title: 'News', body: 'Have a look' } };

const settle = () => act(() => jest.advanceTimersByTimeAsync(3000));
const route = () => navigationRef.getCurrentRoute();

test('notifications and links open their pages, from the start on', async () => {
  jest.useFakeTimers();
  // An iPhone's token comes from another service.
  jest.replaceProperty(system.Platform, 'OS', 'android');
  const tokens: string[] = [];
  eventBus.on('TokenUpdate', (token) => tokens.push(token));
  answerRequests(({ path }) => {
    if (path === 'v1/users/info') return { status: 200, body: asha };
    if (path === 'v1/feed/profiles/7') return { status: 200, body: { profile_completed: true } };
    return { status: 404 };
  });
  await keyValueStore.set('userInfo', JSON.stringify(asha));
  await keyValueStore.set('current_active_address', JSON.stringify(place));
  await storeToken(7, 'ashas-token');
  // Has to be in place before the render, as the calls it records hold the listeners that follow
  // uses later.
  const hearLinks = jest.spyOn(system.Linking, 'addEventListener');
  // Set before the render, this stands for an app that was started by a tap on a notification.
  mockSystem.opened = { notification: push({ aps, page: 'posts', slug: '9-vada-pav' }) };

  render(<Root />);
  await settle();
  await settle();
  expect(route()).toMatchObject({ name: 'HorizontalFeed', params: { slug: '9-vada-pav' } });
  expect(tokens).toEqual(['push-token']);
  expect(globalSession.DeviceToken).toBe('push-token');

  // In front of the app nothing opens by itself.
  const cuisines = { page: 'filter', notification_info: '{"cuisines":[12]}' };
  // The push itself gets no banner. The app schedules a notification of its own instead, and the
  // route stays until that one is opened.
  expect(await mockSystem.handler.handleNotification(push({ aps, ...cuisines }))).toMatchObject({
    shouldShowBanner: false,
  });
  await settle();
  expect(route()?.name).toBe('HorizontalFeed');
  const [request] = mockSystem.shown;
  expect(request).toMatchObject({ content: { title: 'News', body: 'Have a look' } });
  // Dresses the scheduled request as the system would hand it back. The handler has to let this
  // one through, or nothing would ever be shown.
  const shown = { date: 2, request: { identifier: 'shown', ...request } };
  expect(await mockSystem.handler.handleNotification(shown)).toMatchObject({
    shouldShowBanner: true,
  });
  act(() => mockSystem.open({ notification: shown }));
  await settle();
  expect(route()).toMatchObject({
    name: 'CuisinesScreen',
    params: { objFilterData: { arrCuisine: [12], arrOptions: [] } },
  });

  // Android asks the handler about none that lacks a part for the system.
  const remote = (notification: object | null, data: object = {}) => ({
    date: 3,
    request: {
      identifier: 'remote',
      content: {},
      trigger: {
        type: 'push',
        remoteMessage: { data, notification },
      },
    },
  });
  // Of the three messages heard here just the last may lead to a notification: this one has a
  // notification part already, and the next has neither title nor body.
  mockSystem.hear(remote({ title: 'Tea' }));
  mockSystem.hear(remote(null, { page: 'tokens' }));
  const phone = jest.replaceProperty(system.Platform, 'OS', 'android');
  mockSystem.hear(remote(null, { title: 'Tea', body: 'Is ready', image: 'https://a.in/tea.jpg' }));
  await settle();
  phone.restore();
  // Skips the notification from the earlier step; the match also checks the length, so exactly one
  // may have been added.
  expect(mockSystem.shown.slice(1)).toMatchObject([
    { content: { title: 'Tea', body: 'Is ready', data: { picture: 'https://a.in/tea.jpg' } } },
  ]);

  // A pop-up would hide what opens.
  const close = jest.fn();
  addLayer(close);
  // The navigation library listens, too.
  const follow = (url: string) => hearLinks.mock.calls.forEach(([, hear]: any) => hear({ url }));
  follow('https://morsle.app/gourmet');
  await settle();
  expect(route()).toMatchObject({ name: 'ExploreListScreen', params: { listType: 'Gourmet' } });
  expect(close).toHaveBeenCalledTimes(1);
  follow('https://morsle.app/restaurants/x');
  await settle();
  // This address opens nothing, so the page from the link before stays.
  expect(route()?.name).toBe('ExploreListScreen');

  const offers = 'https://morsle.app/offer';
  // Both are set, as the value remains in the session until it is used; null afterwards shows that
  // it can't open a second time.
  globalSession.singularLinkData = offers;
  eventBus.emit('singularDeepLink', offers);
  await settle();
  expect(route()?.name).toBe('OffersDealsScreen');
  expect(globalSession.singularLinkData).toBeNull();

  // Whoever writes is called away, and finds the text again.
  const field = () => screen.getByLabelText('Type your post here...');
  follow('https://morsle.app/create_recco');
  await settle();
  fireEvent.changeText(field(), 'Where do they fry vada all night?');
  follow('https://morsle.app/offer');
  await settle();
  expect(route()?.name).toBe('OffersDealsScreen');
  follow('https://morsle.app/posts/9-vada-pav');
  await settle();
  expect(route()).toMatchObject({ name: 'HorizontalFeed', params: { slug: '9-vada-pav' } });
  act(() => navigationRef.goBack());
  // Going back from the post skips the offers and leads to the screen with the text.
  expect(route()?.name).toBe('AskRecommendation');
  expect(field()).toHaveTextContent('Where do they fry vada all night?');

  // Makes sure there is something to clear, as the empty list after signing out would otherwise
  // prove nothing.
  expect(mockSystem.shown).not.toEqual([]);
  act(() => void signOut('logout'));
  await settle();
  expect(mockSystem.shown).toEqual([]);
});
