/*
 * Checks what reaches the token state when replies are incomplete, late or held back. A stubbed
 * backend answers tokenService, which dispatches to the shared store, and the tests read
 * `tokenReducer` back from there.
 */
import { answerRequests } from '@/core/net/testBackend';
import { personIs } from '@/core/session/person';
import { endSession } from '@/core/session/sessionEnd';
import { store } from '@/core/store/store';

import { roundDownNearest, tokenService } from './tokenService';

test('settings that a reply leaves out or sends empty stay as they were', async () => {
  const setting = {
    title: 'First follows',
    no_of_tokens: 10,
    status: 'active',
    event: 'follow_first_x_people',
    no_of_events: 5,
    name: 'Follows',
  };
  // The first reply fills the state and the others must leave it alone. A rate of 0 is falsy, so
  // fetchTokenSettings skips it like a missing one.
  const replies: { status: number; body?: unknown }[] = [
    {
      status: 200,
      body: {
        percentage_token_value_user_can_redeem: '50%',
        token_to_rupees_conversation_in_percentage: 20,
        token_settings: [setting],
      },
    },
    { status: 200, body: { token_to_rupees_conversation_in_percentage: 0, token_settings: {} } },
    { status: 200 },
    { status: 500 },
  ];
  for (const reply of replies) {
    answerRequests(() => reply);
    await tokenService.fetchTokenSettings();
    await tokenService.fetchTokens();
    expect(store.getState().tokenReducer).toMatchObject({
      maxRedemptionTokenPercentage: '50%',
      tokenToRupeesConversationInPercentage: 20,
      tokenEventMapping: { follow_first_x_people: { tokens: 10, eventsCount: 5 } },
    });
  }
});

test('a late answer doesn’t take back what was earned since', async () => {
  const answers: ((total_tokens: number) => void)[] = [];
  answerRequests(
    () =>
      new Promise((resolve) =>
        answers.push((total_tokens) => resolve({ status: 200, body: { total_tokens } })),
      ),
  );
  const asked: Promise<void>[] = [];
  // The pause lets each request reach the backend before the next call aborts it. Without it the
  // first call would return early and `answers[0]` would not exist.
  while (asked.length < 2) {
    asked.push(tokenService.fetchTokens());
    await new Promise((resolve) => setTimeout(resolve, 5));
  }
  // The newer request is answered first, so the older total of 100 arrives last and must be
  // dropped.
  answers[1]!(107);
  answers[0]!(100);
  await Promise.all(asked);
  expect(store.getState().tokenReducer.tokens).toBe(107);
});

test('whose token was refused has no other number of tokens until they are back', async () => {
  const tokens = () => {
    const { areTokensKnown, tokens: total } = store.getState().tokenReducer;
    return areTokensKnown ? total : null;
  };
  // As a guest has them.
  let held = 0;
  answerRequests(() => ({ status: 200, body: { total_tokens: held } }));
  personIs(7);
  endSession('rejected');
  const asked = tokenService.fetchTokens();
  // Time enough for a request sent too early to bring the guest's 0 into the state.
  await new Promise((resolve) => setTimeout(resolve, 5));
  expect(tokens()).toBeNull();

  // Set before the person returns, because the waiting call sends its request only then.
  held = 940;
  personIs(7);
  await asked;
  expect(tokens()).toBe(940);
});

// 125 / 10 is 12.5, rounded down to 12, times 10 is 120.
test.each([
  [125, 120],
  [120, 120],
  [9, 0],
])('%d tokens are worth whole rupees up to %d', (tokens, whole) => {
  expect(roundDownNearest(tokens, 10)).toBe(whole);
});
