/*
 * Follows route changes through the half-second wait to the calls that the services receive. The
 * `hasExploredSocial` mark is set before each test, so that the one-time social event stays out of
 * the page views; the last test clears the store to see that event.
 */
import { keyValueStore } from '@/platform/keyValueStore';
import { listenToServices } from '@/platform/services/testCalls';

import { combinedPageViewEvent } from './pageViews';

/**
 * Each reading gives the calls since the one before, so a test can check step by step.
 */
const heard = listenToServices();

const visit = (name: string, previous?: string, params?: object) =>
  combinedPageViewEvent({ name, params }, previous ? { name: previous } : undefined);

/** What one of the services heard, by default the one that hears of every page. */
async function heardBy(service = 'CleverTap') {
  const calls = await heard();
  return calls.filter(([call]) => call.startsWith(service)).map(([, ...args]) => args);
}

beforeEach(async () => {
  jest.useFakeTimers();
  await keyValueStore.set('hasExploredSocial', 'true');
});

afterEach(() => jest.useRealTimers());

test('of a burst of changes only the last page counts, once it has stood for half a second', async () => {
  visit('Home', 'Landing');
  jest.advanceTimersByTime(150);
  visit('RestaurantsDetails', 'Home');
  jest.advanceTimersByTime(150);
  visit('CartScreen', 'RestaurantsDetails');
  // Each visit restarts the 500 ms, so the first two, due at 500 and 650, are dropped and the
  // third is 1 ms short.
  jest.advanceTimersByTime(499);
  expect(await heardBy()).toEqual([]);

  jest.advanceTimersByTime(1);
  // The source is the route just before, even though the menu itself didn't stay long enough to be
  // counted.
  const view = ['Page Viewed', { Page_name: 'Cart screen', Page_source: 'Menu screen' }];
  expect(await heard()).toEqual([
    ['Mixpanel track', ...view],
    ['CleverTap recordEvent', ...view],
    ['Firebase Analytics logEvent', 'Page_Viewed', view[1]],
    ['Singular eventWithArgs', ...view],
    ['UserExperior startScreen', 'CartScreen'],
  ]);
});

test('pages without a name are no views; pages that report to Mixpanel themselves are not told twice', async () => {
  visit('VideoPlayer', 'Feed');
  jest.advanceTimersByTime(500);
  expect(await heard()).toEqual([]);

  visit('Feed', 'VideoPlayer');
  jest.advanceTimersByTime(500);
  const calls = await heard();
  expect(calls.map(([call]) => call.split(' ')[0])).not.toContain('Mixpanel');
  // The source is there but undefined, which `toEqual` treats like a missing property.
  expect(calls[0]).toEqual([
    'CleverTap recordEvent',
    'Page Viewed',
    { Page_name: 'Social feed' }, // The page before has no name.
  ]);
});

test('the first visit to the social side is an event of its own, later ones are not', async () => {
  await keyValueStore.clear();
  // Mixpanel hears page views as well, so the event is picked out by its name.
  const explored = async () =>
    (await heardBy('Mixpanel')).filter(([event]) => event === 'Social explored');

  // Home isn't on the social side, so it neither sends the event nor uses up the first visit.
  visit('Home');
  jest.advanceTimersByTime(500);
  expect(await explored()).toEqual([]);

  visit('HorizontalFeed', 'OwnProfile', { slug: 'best-dosa' });
  jest.advanceTimersByTime(500);
  expect(await explored()).toEqual([
    [
      'Social explored',
      { Page_name: 'HorizontalFeed', Page_source: 'Own profile screen', Slug: 'best-dosa' },
    ],
  ]);

  // The other route that counts as social; it stays quiet because the visit before has set the
  // mark.
  visit('RestaurantInfo', 'Feed');
  jest.advanceTimersByTime(500);
  expect(await explored()).toEqual([]);
});
