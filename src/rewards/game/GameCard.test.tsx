/*
 * Tests when the card shows a game, the question banner or nothing, and where a press on it leads.
 * GameManager and the navigation run for real, while the backend's answers and the clock are set
 * by the tests.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import { keyValueStore } from '@/platform/keyValueStore';

import { GameCard } from './GameCard';
import { GameManager } from './GameManager';

beforeEach(async () => {
  jest.useFakeTimers();
  await keyValueStore.clear();
});
afterEach(() => jest.useRealTimers());

/**
 * The async form lets promises settle as well, so even pass(0) carries a look through to its
 * result.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const shown = () => {
  if (screen.queryByText('Play & win')) return 'game';
  return screen.queryByText('GET COMMUNITY RECOMMENDATIONS') ? 'question' : 'nothing';
};
const reccos = (value: unknown): Answer => ({ status: 200, body: { reccos: value } });

test('it stays away when there is no game, and as it was when nobody knows', async () => {
  // Read anew at every request, which is how look changes the answer between visits.
  let answer: Answer = { status: 500 };
  const requests = answerRequests(() => answer);
  const Page = () => <GameCard />;
  renderScreen({ Feed: Page, GameScreen: () => null }, 'Feed');
  // Leaving the Feed and coming back gives it focus again, and that makes the card look once more.
  const look = async (next: Answer) => {
    answer = next;
    act(() => navigationRef.navigate('GameScreen'));
    await pass(0);
    act(() => navigationRef.goBack());
    await pass(0);
    return shown();
  };
  // The order counts, as an unclear answer keeps the result before it. A failure at first means no
  // game, a list brings the game even when empty, and being offline keeps it; null is a clear no.
  expect(await look({ status: 500 })).toBe('question');
  expect(await look(reccos([]))).toBe('game');
  expect(await look('offline')).toBe('game');
  expect(await look(reccos(null))).toBe('question');
  expect(await look(reccos(true))).toBe('game');

  // After today's game the card must not even ask the backend, so the number of requests stays the
  // same.
  const asked = requests.length;
  await GameManager.playedToday();
  expect(await look(reccos(true))).toBe('question');
  expect(requests).toHaveLength(asked);
  // One day in milliseconds: on the next date the game can be played again.
  jest.setSystemTime(Date.now() + 86_400_000);
  expect(await look(reccos(true))).toBe('game');
});

test('below an order it shows a game or nothing; a guest signs in first', async () => {
  answerRequests(() => reccos(true));
  const Page = () => <GameCard fromOrderStatus />;
  renderScreen({ Feed: Page, GameScreen: () => null, Auth: () => null }, 'Feed');
  // Nothing stands here before the first answer either, not even the placeholder.
  expect(shown()).toBe('nothing');
  await pass(0);
  const open = async () => {
    fireEvent.press(screen.getByText('Play & win'));
    await pass(500);
    return navigationRef.getCurrentRoute();
  };
  expect(await open()).toMatchObject({ name: 'Auth' });
  act(() => navigationRef.goBack());
  await pass(0);

  act(() => void store.dispatch(setUserProfile({ id: 51 } as never)));
  // Finished in another tab since the card was drawn.
  await GameManager.playedToday();
  // The card still offers the game, but the press asks GameManager again and passes on that it is
  // already played.
  expect(await open()).toMatchObject({
    name: 'GameScreen',
    params: { hasUserPlayedAlready: true },
  });
});

test('a game that ends after midnight leaves the new day its own', async () => {
  // Two minutes before midnight. The game is launched and finished on this day, which uses the day
  // up.
  jest.setSystemTime(new Date(2027, 0, 8, 23, 58));
  GameManager.launched();
  await GameManager.playedToday();
  expect(await GameManager.canPlay()).toBe(false);
  jest.setSystemTime(new Date(2027, 0, 9, 0, 3));
  // Finished at three past midnight, this still belongs to the day of the launch, so the new day
  // stays playable.
  await GameManager.playedToday();
  expect(await GameManager.canPlay()).toBe(true);
});
