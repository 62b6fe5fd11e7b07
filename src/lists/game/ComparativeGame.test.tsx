/*
 * Plays whole games on the rendered component, with fake timers and a backend that holds each
 * question back until the test answers it. `asked` collects the choices that were sent, and `told`
 * what reached the event bus, the host and the toasts, in order. Most checks compare these two, so
 * a press that should not count shows up as an extra question.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { answerRequests, type Answer } from '@/core/net/testBackend';
import { store } from '@/core/store/store';
import { eventBus } from '@/core/util/eventBus';
import { toasts } from '@/core/util/toast';

import { ComparativeGame } from './ComparativeGame';

const merchant = { id: 7, name: 'Toit', score: 1 };
const side = (restaurant_id: number, restaurant_name: string) => ({
  restaurant_id,
  restaurant_name,
  location: '',
});
const toit = side(7, 'Toit');
/**
 * A round that goes on has a right side and no score; the last one has a score and no right side.
 */
const against = (id: number, name: string): Answer => ({
  status: 200,
  body: { left: toit, right: side(id, name), score: null, score_generated: false },
});
const ranked: Answer = {
  status: 200,
  body: { left: toit, right: null, score: 8.4, score_generated: true },
};
const lost: Answer = { status: 500, body: {} };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The async form also lets promises settle between timers, so `pass(0)` is enough to let a request
 * or its answer through.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/** Every question of the game waits until the test answers it. */
async function openGame() {
  const asked: unknown[] = [];
  const waiting: ((answer: Answer) => void)[] = [];
  answerRequests(({ path, body }) => {
    if (!path.endsWith('comparative_game')) return { status: 200, body: {} };
    asked.push((body as { selected_restaurant: unknown }).selected_restaurant);
    return new Promise((resolve) => waiting.push(resolve));
  });
  const told: unknown[] = [];
  const offBus = eventBus.on('gameCompletion', ({ score }) => told.push(['bus', score]));
  const offToasts = toasts.listen(({ message }) => told.push(['toast', message]));
  const { unmount } = render(
    <Provider store={store}>
      <ComparativeGame
        merchant={merchant}
        containerWidth={300}
        containerHeight={150}
        onGameCompletion={({ score }) => told.push(['host', score])}
      />
    </Provider>,
  );
  await pass(0);
  return {
    asked,
    told,
    unmount,
    // Answers the oldest open question, so there must be one. The 1000 ms outlast the 500 of the
    // cards' entrance and the 500 before a score is told.
    answer: async (answer: Answer) => {
      waiting.shift()!(answer);
      await pass(0);
      await pass(1000);
    },
    choose: (name: string) => fireEvent.press(screen.getByRole('button', { name })),
    close: () => [offBus, offToasts].forEach((off) => off()),
  };
}

test('each choice brings the next pair, until there is a score', async () => {
  const { asked, told, answer, choose, close } = await openGame();
  // Pressed before the first answer, so it doesn't count: the first choice in `asked` is 8.
  choose('Toit');
  await answer(against(8, 'Truffles'));
  choose('Truffles');
  // Neither the other card nor the same one counts any more.
  choose('Toit');
  choose('Truffles');
  // Longer than the 1250 ms from a choice to its question. The next press falls while that
  // question is open and is ignored too.
  await pass(2000);
  choose('Toit');
  await answer(against(9, 'Koshy’s'));
  choose('Toit');
  await pass(2000);
  expect([asked, told]).toEqual([[null, 8, 7], []]);

  await answer(ranked);
  // The bus hears first, because `complete` emits before it calls the host.
  expect(told).toEqual([
    ['bus', 8.4],
    ['host', 8.4],
  ]);
  expect(asked).toHaveLength(3);
  close();
});

test('after a failure one can choose again', async () => {
  const { asked, told, answer, choose, close } = await openGame();
  await answer(lost);
  // The left card is there even though the first question failed, so choosing it sends 7 in place
  // of the first null.
  choose('Toit');
  await pass(2000);
  await answer(against(8, 'Truffles'));
  choose('Truffles');
  await pass(2000);
  // An answer that says nothing is none.
  await answer({ status: 200, body: {} });
  choose('Toit');
  await pass(2000);
  await answer(ranked);
  expect(asked).toEqual([null, 7, 8, 7]);
  const trouble = ['toast', 'Something went wrong\nTry again later'];
  expect(told).toEqual([trouble, trouble, ['bus', 8.4], ['host', 8.4]]);
  close();
});

// At 200 ms the chosen card is still in its first 300 ms of motion, so 8 is never asked. At 2000
// ms it has been asked, and its answer comes after the unmount.
test.each([
  ['while a card is chosen', 200, [null]],
  ['while the next pair is on its way', 2000, [null, 8]],
])('who leaves %s hears no more of it', async (_, ms, questions) => {
  const { asked, told, answer, choose, unmount, close } = await openGame();
  await answer(against(8, 'Truffles'));
  choose('Truffles');
  await pass(ms);
  unmount();
  // In the first case no question is open, and there would be nothing to answer.
  if (questions.length > 1) await answer(ranked);
  await pass(3000);
  expect([asked, told]).toEqual([questions, []]);
  close();
});
