/*
 * Presses a banner in a small navigator with a faked backend and checks where the app ends up and
 * what it asked for. `pressBanner` sets up the screens and the answer, then hands back the list of
 * recorded requests. The press goes on asynchronously, so each test has to wait for `settle`
 * before it looks at the route.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { settle } from '@/core/net/settle';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { globalSession } from '@/core/session/globalSession';
import { store } from '@/core/store/store';

import type { HomeBanner } from './banner';
import { HomeBanners } from './HomeBanners';

/**
 * `found(8, 9)` answers with the restaurants R8 and R9.
 */
const found = (...ids: number[]): Answer => ({
  status: 200,
  body: { merchants: ids.map((id) => ({ id, name: `R${id}` })) },
});
const filters = { cuisines: [3, 7] };

function pressBanner(banner: Partial<HomeBanner>, answer: Answer) {
  // Anything but 0 will do: a press at latitude 0 is ignored.
  globalSession.latitude = 19.06;
  const requests = answerRequests(async () => answer);
  // The given fields come last, so a row of the table can override `is_clickable`.
  const banners = [{ id: 5, title: 'Dosa week', is_clickable: true, ...banner }];
  renderScreen({
    Home: () => <HomeBanners banners={banners} orderType="take_away" />,
    RestaurantsDetails: null,
    CuisinesScreen: null,
    Feed: null,
  });
  fireEvent.press(screen.getByLabelText('Dosa week'));
  return requests;
}

test.each<[string, Partial<HomeBanner>, Answer, string, object | undefined]>([
  ['one restaurant', { filters }, found(8), 'RestaurantsDetails', { merchantId: 8 }],
  ['several', { filters }, found(8, 9), 'CuisinesScreen', { filters }],
  ['what can’t be looked up', { filters }, 'offline', 'CuisinesScreen', { filters }],
  ['everything', {}, found(8), 'CuisinesScreen', { filters: {} }],
  ['nothing', { filters, is_clickable: false }, found(8), 'Home', undefined],
])('a banner for %s', async (_, banner, answer, name, params) => {
  const requests = pressBanner(banner, answer);
  await settle();
  // Params are compared only where a row names them; the banner that leads nowhere has none.
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name, ...(params && { params }) });
  if (name === 'RestaurantsDetails') {
    expect(store.getState().cartReducer.orderingType).toBe('take_away');
  }
  const asked = requests.map(({ query }) => [query.get('cuisines'), query.get('order_type')]);
  // One request is expected if the banner has filters and can be clicked, even when the backend is
  // offline. The list [3, 7] has to arrive as "3,7".
  expect(asked).toEqual(banner.filters && name !== 'Home' ? [['3,7', 'take_away']] : []);
});

test('who has gone on before the restaurants were found isn’t called back', async () => {
  pressBanner({ filters }, found(8));
  // Has to come before `settle`, while the answer is still on its way.
  act(() => navigate('Feed'));
  await settle();
  expect(navigationRef.getCurrentRoute()?.name).toBe('Feed');
});
