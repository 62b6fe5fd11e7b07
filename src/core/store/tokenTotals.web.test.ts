/*
 * Dispatches totals to the real store and checks which properties reach the analytics service.
 * Each step builds on the totals that the step before it left, so their order matters.
 */
import { listenToServices } from '@/platform/services/testCalls';

import { sessionEnded } from './sessionEnded';
import { store } from './store';
import { setTokensData } from './tokenSlice';

const heard = listenToServices();

async function pushed(
  total_tokens: number,
  total_earned_tokens: number,
  total_redeemed_tokens = 0,
) {
  store.dispatch(setTokensData({ total_tokens, total_earned_tokens, total_redeemed_tokens }));
  const calls = await heard();
  return calls
    .filter(([call]) => call === 'Mixpanel people.set')
    .map(([, properties]) => properties);
}

test('only totals that changed reach the people profile', async () => {
  // The store starts with zeros, so zeros are no change.
  expect(await pushed(0, 0)).toEqual([]);
  expect(await pushed(25, 30, 5)).toEqual([
    { Tokens_earned: 30 },
    { Tokens_redeemed: 5 },
    { Token_balance: 25 },
  ]);
  expect(await pushed(25, 30, 5)).toEqual([]);
  // Earned stays at 30 and isn't sent again.
  expect(await pushed(20, 30, 10)).toEqual([{ Tokens_redeemed: 10 }, { Token_balance: 20 }]);

  // The totals fall back to 0 in the store, while the profile keeps its last values.
  store.dispatch(sessionEnded('logout'));
  expect(await heard()).toEqual([]);
});
