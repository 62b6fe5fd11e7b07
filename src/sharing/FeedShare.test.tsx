/*
 * Presses the ways to share in a rendered sheet and checks what leaves the app, and whether the
 * sheet is still open. The clipboard, the opening of addresses, the system's sheet and the dialogs
 * are replaced by recorders that write to three shared lists, and a test backend stands for the
 * link service. Time is faked, because one way waits before it opens anything.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState, type ComponentProps } from 'react';

import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { setInstalledApps } from '@/core/store/homeSlice';
import { store } from '@/core/store/store';

import { FeedShare } from './FeedShare';

/**
 * Jest lifts the mock below above the imports, and lets its factory use an outer variable only
 * when the name begins with `mock`.
 */
const mockCopied: string[] = [];
jest.mock('expo-clipboard', () => ({
  // `push` returns the new length, so this resolves to true.
  setStringAsync: async (text: string) => mockCopied.push(text) > 0,
}));

const { Alert, Linking, Share } = jest.requireActual('react-native');
const opened: string[] = [];
const dialogs: unknown[] = [];
beforeEach(() => {
  jest.useFakeTimers();
  // Emptied in place, since the recorders keep hold of these very arrays.
  for (const list of [mockCopied, opened, dialogs]) list.length = 0;
  jest
    .spyOn(Linking, 'openURL')
    .mockImplementation(async (address) => opened.push(String(address)));
  jest
    .spyOn(Share, 'share')
    .mockImplementation(async (content) =>
      opened.push(`system: ${(content as { message: string }).message}`),
    );
  // Keeps the title and the message; the buttons are functions and could not be compared.
  jest.spyOn(Alert, 'alert').mockImplementation((...words) => dialogs.push(words.slice(0, 2)));
  store.dispatch(setInstalledApps(['instagram', 'facebook', 'twitter', 'whatsapp']));
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const OLD = 'https://morsle.app/posts/7-dosa';
/**
 * As a plain replacement string, `$&` would put the old address back in. The link has to come
 * through letter by letter.
 */
const NEW = 'https://morsle.app/n?a=$&b';
const MESSAGE = `Look & eat: ${OLD} 👀`;

type Props = Partial<ComponentProps<typeof FeedShare>>;

function show(props: Props): void {
  renderScreen({
    Home: () => {
      // Plays the opener: the sheet only goes when this state changes, as it would in a real
      // screen.
      const [isOpen, setIsOpen] = useState(true);
      return (
        <FeedShare
          headerTitle="Share it"
          message={MESSAGE}
          isShowModal={isOpen}
          onRequestClose={() => setIsOpen(false)}
          {...props}
        />
      );
    },
  });
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const isOpen = () => screen.queryByText('Share it') !== null;

const post: Props = { feedData: { slug: '7-dosa' } };
const profile: Props = { profileData: { profile: { username: 'asha.eats' } } };
const whole = encodeURIComponent(MESSAGE.replace(OLD, () => NEW));

// The button, what is shared, the entity and channel that are sent, and what goes out. Without an
// entity no request is made, and the link already in the message is used.
test.each<[string, Props, object | null, string[]]>([
  ['Copy Link', post, { entity_id: '7-dosa', entity_name: 'post', channel: 'copy' }, [NEW]],
  [
    'More',
    profile,
    { entity_id: 'asha.eats', entity_name: 'profile', channel: 'other' },
    [`system: ${NEW}`],
  ],
  [
    'WhatsApp',
    post,
    { entity_id: '7-dosa', entity_name: 'post', channel: 'whatsapp' },
    [`whatsapp://send?text=${whole}`],
  ],
  [
    'X',
    post,
    { entity_id: '7-dosa', entity_name: 'post', channel: 'others' },
    [`https://x.com/intent/post?text=${whole}`],
  ],
  ['WhatsApp', {}, null, [`whatsapp://send?text=${encodeURIComponent(MESSAGE)}`]],
  ['Copy Link', {}, null, [OLD]],
])('"%s" of %j', async (way, shared, asked, given) => {
  const requests = answerRequests(() => ({ status: 200, body: { deep_link: NEW } }));
  show(shared);
  press(way);
  // The second press must add neither a request nor a hand-over.
  press(way);
  await pass(10);
  // Outlasts the second that "More" waits for the sheet to go.
  await pass(1500);
  expect(requests.map(({ body }) => body)).toEqual(asked ? [{ user_singular_link: asked }] : []);
  expect([...mockCopied, ...opened]).toEqual(given);
  expect(isOpen()).toBe(false);
});

test.each<[string, Answer, string]>([
  ['refused', { status: 422, body: { error: 'This post has gone.' } }, 'This post has gone.'],
  ['answered without one', { status: 200, body: {} }, 'Something went wrong!'],
  ['lost on the way', 'offline', 'Something went wrong!'],
])('a request for a link that is %s leaves the sheet open', async (_, answer, words) => {
  answerRequests(() => answer);
  show(post);
  press('Copy Link');
  await pass(60_000);
  expect(dialogs).toEqual([['', words]]);
  expect(mockCopied).toEqual([]);
  expect(isOpen()).toBe(true);
});

test('who closes the sheet before the link has come shares nothing', async () => {
  let reply = (_: Answer) => {};
  // Keeps the request open until the test calls `reply`.
  answerRequests(() => new Promise((resolve) => (reply = resolve)));
  show(post);
  press('More');
  await pass(10);
  press('CANCEL');
  await pass(10);
  // Closing has aborted the request, so this link must lead to nothing, even after the delay of
  // the system's sheet.
  reply({ status: 200, body: { deep_link: NEW } });
  await pass(2000);
  expect([opened, dialogs, isOpen()]).toEqual([[], [], false]);
});
