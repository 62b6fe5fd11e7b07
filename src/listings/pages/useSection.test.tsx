import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';

import { renderOnScreen } from '@/core/navigation/renderScreen';
import { reachability } from '@/platform/reachability/reachability';

import { useSection } from './useSection';

const settle = () => act(async () => new Promise((resolve) => setTimeout(resolve, 5)));

/** A section whose replies wait for the test. */
function openSection(isRefreshed = false) {
  const replies: ((value: string | null) => Promise<void>)[] = [];
  let setQuery = (_: string) => {};
  function Section() {
    const [query, change] = useState('Bandra');
    setQuery = change;
    const { value, isAnswered, retry } = useSection<string>(
      () =>
        new Promise((resolve) =>
          replies.push(async (reply) => {
            resolve(reply);
            await settle();
          }),
        ),
      { query, isRefreshed },
    );
    return <Text onPress={retry}>{value ?? (isAnswered ? 'nothing' : 'skeleton')}</Text>;
  }
  const { cover, uncover } = renderOnScreen(<Section />);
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
  expect(replies).toHaveLength(2);
});

test('another try shows at once that something is on its way, and so does a connection', async () => {
  const subscribe = jest.spyOn(reachability, 'subscribe');
  jest.spyOn(reachability, 'current').mockReturnValue(true);
  const { replies } = openSection();
  const connect = () => act(() => subscribe.mock.calls.forEach(([listener]) => listener()));
  connect();
  await replies[0]!(null);
  fireEvent.press(screen.getByText('nothing'));
  screen.getByText('skeleton');
  await replies[1]!(null);
  connect();
  screen.getByText('skeleton');
  await replies[2]!('banners');
  connect();
  fireEvent.press(screen.getByText('banners'));
  expect(replies).toHaveLength(3);
});

test('the old value stands until the new one comes, and late replies for the old place are dropped', async () => {
  const { replies, move } = openSection();
  await replies[0]!('Bandra');
  move('Colaba');
  move('Powai');
  screen.getByText('Bandra');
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
