/*
 * Plays a start without a connection against a faked backend and the real store. Each visit to a
 * tab yields the paths it asked for, so the lists show when a fact is asked for again and when no
 * more.
 */
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { store } from '@/core/store/store';

import { fetchMissing } from './fetchMissing';

const answers: Record<string, Answer> = {
  'v1/listings/static_urls': { status: 200, body: { faq_page: 'https://example.com/faq' } },
  'v1/token_settings': { status: 200, body: { token_settings: [{ event: 'post_created' }] } },
  'v1/listings/sorts_and_filters': {
    status: 200,
    body: { filters: [{ id: 'cuisines', options: [{ id: 3, name: 'Goan' }] }] },
  },
};

test('what a start without a connection lacks is asked for until it is there', async () => {
  let isOnline = false;
  // A path that has no entry in the answers is offline as well, even once the connection is back.
  const requests = answerRequests(({ path }) => (isOnline && answers[path]) || 'offline');
  const visitTab = async () => {
    fetchMissing();
    // The second call calls off the first, so each path is expected once.
    fetchMissing();
    await new Promise((resolve) => setTimeout(resolve, 500));
    return requests.splice(0).map(({ path }) => path);
  };
  const all = Object.keys(answers);
  expect(await visitTab()).toEqual(all);
  isOnline = true;
  // The failed requests left the store empty, so all three facts still count as missing.
  expect(await visitTab()).toEqual(all);
  const { cartReducer, filterReducer, tokenReducer } = store.getState();
  expect(cartReducer.staticUrl.faq_page).toBe('https://example.com/faq');
  expect(tokenReducer.settings).toHaveLength(1);
  expect(filterReducer.arrCuisines).toMatchObject([{ name: 'Goan' }]);
  expect(await visitTab()).toEqual([]);
});
