/*
 * Runs the list hook in a bare component against prepared answers and looks at the rows, the
 * requested pages and the zero states. Answers are used up in order, one for each request, so a
 * test has to supply as many as it causes. The helpers read the list at the moment they are
 * called, after the latest render.
 */
import { act } from '@testing-library/react-native';

import { renderOnScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { setRestaurantAddedInBeenToList } from '@/core/store/homeSlice';
import { store } from '@/core/store/store';
import { eventBus } from '@/core/util/eventBus';

import { startSelection } from './exploreSelection';
import { useExploreList } from './useExploreList';

const page = (...ids: number[]): Answer => ({
  status: 200,
  body: { results: ids.map((id) => ({ id, match_score: 6 })), has_next_page: true },
});

async function openList(...answers: Answer[]) {
  const requests = answerRequests(() => answers.shift()!);
  const setZeroStateData = jest.fn();
  const props = { filters: startSelection, sortValue: 'rating', setZeroStateData };
  let list!: ReturnType<typeof useExploreList>;
  function List() {
    list = useExploreList(props);
    return null;
  }
  const screen = renderOnScreen(<List />);
  await act(async () => {});
  return {
    ...screen,
    setZeroStateData,
    pages: () => requests.map(({ query }) => query.get('page_no')),
    badges: () =>
      list.items.map(({ id, ratingBadgeData: { value, subtitle, isLocked } }) => [
        ...[id, value, subtitle, isLocked],
      ]),
    more: () => act(async () => list.loadNext()),
  };
}

test('a later page that is refused empties the list and says why', async () => {
  const reason = { error: 'Nothing here', error_code: 'no_tracked_restaurants_in_location' };
  const { badges, more, pages, setZeroStateData } = await openList(
    ...[page(1), { status: 500 }, page(2), { status: 422, body: reason }],
  );
  // The first call gets the 500 and the second asks for page 2 again, hence the two 2s among the
  // expected pages.
  await more();
  await more();
  expect(badges().map(([id]) => id)).toEqual([1, 2]);
  // Page 3 is refused with a 422, which takes away the rows of pages 1 and 2 as well.
  await more();
  expect(badges()).toEqual([]);
  expect(pages()).toEqual(['1', '2', '2', '3']);
  expect(setZeroStateData).toHaveBeenLastCalledWith(reason);
});

test('an empty list asks again on the return: friends may have been pinned', async () => {
  const nobody = { error: 'Nobody', error_code: 'no_pinned_friends' };
  const { badges, cover, uncover, pages, setZeroStateData } = await openList(
    { status: 422, body: nobody },
    page(1),
  );
  // Covering and uncovering the screen stands for leaving and coming back; the empty act lets a
  // pending answer arrive.
  const comeBack = async () => {
    cover();
    uncover();
    await act(async () => {});
  };
  await comeBack();
  expect(badges()).toHaveLength(1);
  await comeBack();
  // The second return finds a row in the list, so no third request goes out.
  expect(pages()).toEqual(['1', '1']);
  expect(setZeroStateData).toHaveBeenLastCalledWith({});
});

test('a visit locks the score of its restaurant until the game has found one', async () => {
  const { badges } = await openList(page(1, 2));
  const tell = (...ids: (number | string)[]) =>
    act(async () => {
      // Earlier visits are passed on as the same objects, because the hook tells new ones from old
      // by reference and not by restaurant_id.
      const known = store.getState().homeReducer.restaurantAddedInBeenToList;
      const fresh = ids.map((restaurant_id) => ({ restaurant_id }));
      store.dispatch(setRestaurantAddedInBeenToList([...known, ...fresh]));
    });
  await tell('1');
  // The visit gave its id as text, yet it finds the row with the number 1. The value 6 stays in
  // the badge while it is locked.
  expect(badges()[0]).toEqual([1, 6, 'unlock rating', true]);
  await act(async () => eventBus.emit('gameCompletion', { id: '1', score: 8.1, name: 'Toit' }));
  // A score of 0 counts as none: restaurant 2 keeps its match score of 6 below.
  await act(async () => eventBus.emit('gameCompletion', { id: 2, score: 0, name: 'Corner' }));
  // The next visit leaves the score of the last one alone.
  await tell(5);
  expect(badges()).toEqual([
    [1, 8.1, 'Your rating', false],
    [2, 6, 'Match score', false],
  ]);
});
