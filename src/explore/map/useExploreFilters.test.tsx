/*
 * Checks what happens to a wish to choose while the filters are late, refused, or arrive after the
 * person has left. Requests stay open until the test answers them by index.
 */
import { act } from '@testing-library/react-native';

import { renderOnScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer } from '@/core/net/testBackend';

import { useExploreFilters } from './useExploreFilters';

test('who wants to choose early waits for the one answer that is on its way, unless they leave', async () => {
  const waiting: ((answer: Answer) => void)[] = [];
  answerRequests(() => new Promise((resolve) => waiting.push(resolve)));
  let filters!: ReturnType<typeof useExploreFilters>;
  function Chips() {
    filters = useExploreFilters();
    return null;
  }
  const { cover, uncover } = renderOnScreen(<Chips />);
  const open = jest.fn();
  const press = () => act(async () => void filters.choose(open));
  const answer = (index: number, status: number) =>
    act(async () => waiting[index]!({ status, body: { filters: [], sorts: [] } }));

  await press();
  await answer(0, 500);
  // The press joined the request made on mounting, so there is still just one.
  expect([open.mock.calls.length, waiting.length]).toEqual([0, 1]);
  await press();
  cover();
  await answer(1, 200);
  uncover();
  expect(open).not.toHaveBeenCalled();
  await press();
  // The answer that came while the screen was covered was kept, so this press opens at once
  // without a third request.
  expect([open.mock.calls.length, waiting.length]).toEqual([1, 2]);
});
