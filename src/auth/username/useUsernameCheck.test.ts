/*
 * Tests the username rules as the two forms apply them, and the hook that checks a name while it
 * is typed. The hook's test uses fake timers and holds back each reply until it is called for, so
 * that replies can come late or in the wrong order.
 */
import { act, renderHook } from '@testing-library/react-native';

import { profileUsername, signUpUsername, usernameProblem } from './usernames';
import { useUsernameCheck } from './useUsernameCheck';

const LENGTH = 'Username should be 3-20 characters long';
const SPACES = 'Username can’t have spaces';
const CHARACTERS = 'Username can only have alphabets, numbers, underscore (_)';

// An empty message is still a refusal, only one without words: undefined alone means that the name
// passes.
test.each([
  ['', LENGTH, ''],
  ['a b', SPACES, SPACES],
  ['a ', LENGTH, SPACES],
  ['a'.repeat(21), LENGTH, LENGTH],
  ['a-b', CHARACTERS, CHARACTERS],
  ['añb', CHARACTERS, CHARACTERS],
  ['Biryani_3', undefined, undefined],
])('"%s" as the forms see it', (name, inSignUp, inProfile) => {
  expect(usernameProblem(signUpUsername, name)).toBe(inSignUp);
  expect(usernameProblem(profileUsername, name)).toBe(inProfile);
});

test('only the name that is in the field is judged, whenever replies arrive', async () => {
  jest.useFakeTimers();
  // The open questions by name. Its keys also show which names got as far as being asked about.
  const replies = new Map<string, (reply: unknown) => void>();
  const ask = (name: string) => new Promise((resolve) => replies.set(name, resolve));
  const { result } = renderHook(() => useUsernameCheck(signUpUsername, ask));
  const type = (name: string, ms: number) =>
    act(async () => {
      void result.current.check(name);
      await jest.advanceTimersByTimeAsync(ms);
    });
  const reply = (name: string, isFree: unknown) => act(async () => replies.get(name)!(isFree));

  await type('asha', 100);
  await type('asha_', 200);
  // "asha" had waited only 100 ms when "asha_" took over, so it ended after its pause without a
  // question.
  expect([...replies.keys()]).toEqual(['asha_']);
  await type('as', 200);
  // "as" was refused without a question but took a turn all the same, which makes this reply too
  // late to count.
  await reply('asha_', true);
  expect(result.current.verdict).toEqual({ name: 'as', status: 'refused', message: LENGTH });

  await type('asha_r', 200);
  await type('asha_rao', 200);
  // The newer name is answered first; the older one's "free" must not replace that.
  await reply('asha_rao', false);
  await reply('asha_r', true);
  expect(result.current.verdict).toMatchObject({ name: 'asha_rao', status: 'taken' });

  // The field keeps its message while the same name is asked about again, as when back online.
  await type('asha_rao', 200);
  expect(result.current.verdict.status).toBe('taken');
  await reply('asha_rao', true);
  // The verdict is replaced as a whole, so the message of the earlier "taken" goes with it.
  expect(result.current.verdict).toEqual({ name: 'asha_rao', status: 'free' });
  jest.useRealTimers();
});
