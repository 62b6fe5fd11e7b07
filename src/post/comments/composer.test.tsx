/*
 * Follows the text in the comment field through failed sends, changes of what is written to,
 * closed pages and changes of person. `openThread` takes a function that answers what is written;
 * one that returns an open promise lets a test type on while a send is under way. Unsent texts
 * outlive an unmounted page, so several tests close the thread and open it again to see what waits
 * there.
 */
import { act, screen } from '@testing-library/react-native';

import { settle } from '@/core/net/settle';
import type { Answer } from '@/core/net/testBackend';
import { personIs } from '@/core/session/person';
import { endSession } from '@/core/session/sessionEnd';
import { setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import { toasts } from '@/core/util/toast';

import { begin, comment, field, navigation, openThread, press, said, write } from './testThread';

beforeEach(begin);

test('a text that fails waits until the next one is sent', async () => {
  // In the order of the requests: the first belongs to "First", the second to "Second".
  const replies: ((answer: Answer) => void)[] = [];
  await openThread(() => new Promise((resolve) => replies.push(resolve)));
  write('First');
  await press('POST');
  write('Second');
  // Fails while the field holds another text, which must not be overwritten.
  replies[0]!('offline');
  await settle();
  expect(field()).toHaveTextContent('Second');
  await press('POST');
  // Once "Second" has arrived the field is free, and the failed text returns by itself.
  replies[1]!({ status: 200, body: comment(5) });
  await settle();
  expect(field()).toHaveTextContent('First');

  // It may have arrived where it was meant for: it goes nowhere else.
  await press('Reply', 1);
  expect(screen.getByText('Replying to Asha')).toBeOnTheScreen();
  expect(field()).toHaveTextContent('');
  // Brings back the failed text that was kept out of the reply.
  await press('Show');
  expect(field()).toHaveTextContent('First');
});

test('what was half-written or has failed is never out of sight for good', async () => {
  const replies: ((answer: Answer) => void)[] = [];
  await openThread(() => new Promise((resolve) => replies.push(resolve)));
  write('Half a thought');
  // Editing takes over the field although something half-written stands in it.
  await press('Edit');
  expect(field()).toHaveTextContent('Comment 1');
  await press('Show');
  expect(field()).toHaveTextContent('Half a thought');

  await press('POST');
  // While it is sent, the text stands among the comments and the field is free for another.
  expect(screen.getByText('Half a thought')).toBeOnTheScreen();
  write('Another');
  replies[0]!('offline');
  await settle();
  // The post may also be open in another tab.
  act(() => navigation.navigate('Same post'));
  // The field of this page is empty, so the failed text fills it; the first page keeps what was
  // typed there.
  expect(field()).toHaveTextContent('Half a thought');
  act(() => navigation.navigate('Post'));
  expect(field()).toHaveTextContent('Another');

  write('');
  // The failed text no longer stands among the comments, so Show is the way back to it. Show goes
  // away when nothing else waits.
  expect(screen.queryByText('Half a thought')).toBeNull();
  await press('Show');
  expect(field()).toHaveTextContent('Half a thought');
  expect(screen.queryByText('Show')).toBeNull();
});

test('a comment that fails behind its writer waits for them, also after a refused token', async () => {
  const told: unknown[] = [];
  const stop = toasts.listen(({ message }) => told.push(message));
  // Replaced as soon as the request goes out; until then it does nothing.
  let reply = (_: Answer): void => {};
  const { view } = await openThread(() => new Promise((resolve) => (reply = resolve)));
  personIs(7);
  write('Crisp!');
  await press('POST');
  // With the page gone, no field can take the text back, so the failure is told by a toast.
  view.unmount();
  reply({ status: 422 });
  await settle();
  expect(told).toEqual([expect.stringMatching(/^Your comment could not be sent/)]);
  stop();

  // A rejected session keeps the text for person 7, who finds it after coming back; person 8 then
  // finds an empty field.
  endSession('rejected');
  personIs(7);
  const again = await openThread(() => 'offline');
  expect(field()).toHaveTextContent('Crisp!');
  again.view.unmount();
  personIs(8);
  await openThread(() => 'offline');
  expect(field()).toHaveTextContent('');
});

test('the text of a guest waits for the return from the sign-in', async () => {
  store.dispatch(setUserProfile(null));
  const { view, written } = await openThread(() => ({ status: 200 }));
  write('Try @[Bademiya](12)');
  await press('POST');
  // Posting as a guest leads to the sign-in, and no request goes out.
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'Auth',
    params: { leadsBack: true },
  });
  expect(written()).toEqual([]);
  view.unmount();

  await openThread(() => ({ status: 200 }));
  // The text has kept its mention, which the field shows by its name only.
  expect(field()).toHaveTextContent('Try @Bademiya');
});

test('an unsent text waits for its writer, and for nobody else', async () => {
  const { view } = await openThread(() => ({ status: 200 }));
  write('Half a thought');
  view.unmount();
  const again = await openThread(() => ({ status: 200 }));
  expect(field()).toHaveTextContent('Half a thought');

  // Ended without a reason, unlike the rejected session above: what was written before is dropped,
  // and so is what the open page still takes afterwards.
  act(() => endSession());
  write('Half a thought more');
  again.view.unmount();
  await openThread(() => ({ status: 200 }));
  expect(field()).toHaveTextContent('');
});

test.each([
  ['corrects it on the spot', () => undefined, 'put v1/feed/comments/8'],
  [
    'says something new after another screen',
    () => {
      // Leaving the screen and coming back ends the correcting, as emptying the field does: what
      // is written next counts as a new comment.
      act(() => navigation.navigate('Auth'));
      act(() => navigation.navigate('Post'));
    },
    'post v1/feed/comments',
  ],
  ['says something new once the field was empty', () => write(''), 'post v1/feed/comments'],
])('whose comment arrived although its reply got lost %s', async (_, goOn, request) => {
  // Stores comment 8 and then times out, so the comment is there while its writer sees a failure.
  const { written } = await openThread(({ body }) => {
    const mentions_data = { Restaurant: { 12: { id: 12, name: 'Podi' } } };
    said.unshift({
      ...comment(8),
      ...(body as object),
      mentions_data,
      post_info: { slug: 'dosa' },
    });
    return 'timeout';
  });
  // Restaurants 12 and 13 have the same name, so only the id in the markup tells this text from
  // the next.
  write('At @[Podi](12)');
  await press('POST');
  goOn();
  // The same chain has another outlet there.
  write('At @[Podi](13)');
  await press('POST');
  // For something new one press isn't enough: the first sends no further request, and the second
  // posts the text.
  if (request.startsWith('post')) {
    expect(written()).toHaveLength(1);
    await press('POST');
  }
  const body = expect.objectContaining({ body: 'At <!Restaurant-13> ' });
  // The first request is the one whose reply got lost. The expected one is split into method and
  // path, as in "put" and "v1/feed/comments/8".
  expect(written().slice(1)).toEqual([[...request.split(' '), body]]);
});
