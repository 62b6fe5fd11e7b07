/*
 * Runs `useSection` in a small component whose text tells its state: the value, 'nothing' after a
 * failure, or 'skeleton' before any answer. Each request adds a function to `replies`, so a test
 * decides when and in which order requests are answered, and the length of `replies` tells how
 * often the hook has asked. Covering the screen, reconnecting, pressing and changing the query are
 * the ways to make it ask again.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';

import { renderOnScreen } from '@/core/navigation/renderScreen';
import { settle } from '@/core/net/settle';
import { reachability } from '@/platform/reachability/reachability';

import { useSection } from './useSection';

/** A section whose replies wait for the test. */
function openSection(isRefreshed = false) {
  // Index 0 is the request made on mount, and null stands for a failed load.
  const replies: ((value: string | null) => Promise<void>)[] = [];
  let setQuery = (_: string) => {};
  function Section() {
    const [query, change] = useState('Bandra');
    setQuery = change;
    const { value, isAnswered, refresh } = useSection<string>(
      () =>
        new Promise((resolve) =>
          replies.push(async (reply) => {
            resolve(reply);
            // The hook stores the answer in a `then`, so the test waits here until the text has
            // caught up.
            await settle();
          }),
        ),
      { query, isRefreshed },
    );
    return <Text onPress={refresh}>{value ?? (isAnswered ? 'nothing' : 'skeleton')}</Text>;
  }
  const { cover, uncover } = renderOnScreen(<Section />);
  // Covering takes the focus away and asks for nothing. Uncovering brings it back, and that runs
  // the check for a missing answer.
  const comeBack = () => {
    cover();
    uncover();
  };
  return { replies, comeBack, move: (to: string) => act(() => setQuery(to)) };
}

test('what failed is asked for again when the screen comes to the front, and then no more', async () => {
  const { replies, comeBack } = openSection();
  screen.getByText('skeleton');
  await replies[0]!(null);
  screen.getByText('nothing');

  comeBack();
  await replies[1]!('banners');
  screen.getByText('banners');
  comeBack();
  // The value now belongs to the current query, so the second return made no third request.
  expect(replies).toHaveLength(2);
});

test('what failed comes once there is a connection again', async () => {
  const subscribe = jest.spyOn(reachability, 'subscribe');
  jest.spyOn(reachability, 'current').mockReturnValue(true);
  const { replies } = openSection();
  // Calls the listeners that the hook registered, as a change of connection would.
  const connect = () => act(() => subscribe.mock.calls.forEach(([listener]) => listener()));
  // Nothing has been answered yet, so this must not ask a second time. Otherwise the count at the
  // end would be 3.
  connect();
  await replies[0]!(null);
  connect();
  screen.getByText('skeleton');
  await replies[1]!('banners');
  connect();
  screen.getByText('banners');
  expect(replies).toHaveLength(2);
});

test('who asks again for what failed sees that it is on its way', async () => {
  const { replies } = openSection();
  await replies[0]!(null);
  fireEvent.press(screen.getByText('nothing'));
  screen.getByText('skeleton');
  await replies[1]!('banners');
  // With a value in place, a refresh keeps it on screen, and the failure that follows doesn't
  // remove it.
  fireEvent.press(screen.getByText('banners'));
  screen.getByText('banners');
  await replies[2]!(null);
  screen.getByText('banners');
});

test('the old value stands until the new one comes, and late replies for the old place are dropped', async () => {
  const { replies, move } = openSection();
  await replies[0]!('Bandra');
  move('Colaba');
  move('Powai');
  screen.getByText('Bandra');
  // Replies come in reverse: Powai was asked for last and is answered first. Colaba's reply then
  // finds its signal aborted and is ignored.
  await replies[2]!('Powai');
  await replies[1]!('Colaba');
  screen.getByText('Powai');
});

test('a section that is kept fresh shows what it has when a refresh fails', async () => {
  const { replies, comeBack } = openSection(true);
  await replies[0]!('picks');
  comeBack();
  await replies[1]!(null);
  screen.getByText('picks');
});
