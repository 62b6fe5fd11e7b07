/*
 * Checks how marks on restaurants and people settle when replies, presses and the end of a session
 * cross each other. Most tests ask with `expectMarks`, press with `markSaved` or `markFollowed`,
 * and then deliver reply and outcome in a chosen order. They read the result from the store
 * through `isSaved` and its siblings; the last one counts renders of a hook.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { endSession } from '@/core/session/sessionEnd';
import { store } from '@/core/store/store';

import {
  expectMarks,
  hasBeenTo,
  isFollowed,
  isSaved,
  markFollowed,
  markSaved,
  useIsSaved,
  type MarkedRestaurant,
} from './marks';

const CAFE = { merchant_id: 5 };
/**
 * Asks and answers in one step, so nothing can come between. Tests about late replies call
 * `expectMarks` themselves and keep its function.
 */
const reply = (...restaurants: MarkedRestaurant[]) => expectMarks()({ restaurants });

// Marks live in module state and in the store, so each test starts by ending the session that the
// one before it used.
beforeEach(endSession);

describe('a reply', () => {
  it('leaves what was changed after it was asked for, until a later one comes', () => {
    const late = expectMarks();
    markSaved(CAFE, true)(true);
    // Say this was asked for at moment 1 and the press settled at moment 2: the older word on
    // saving is dropped. Having been there is a mark of its own, not yet known, so that field is
    // taken.
    late({ restaurants: [{ ...CAFE, is_saved: false, is_been_to: true }] });
    expect([isSaved(CAFE), hasBeenTo(CAFE)]).toEqual([true, true]);

    reply({ ...CAFE, is_saved: 0 });
    expect(isSaved(CAFE)).toBe(false);
  });

  it('doesn’t undo what one that was asked for later has brought', () => {
    const [first, second] = [expectMarks(), expectMarks()];
    // The id is text here and a number below; both make the same name, so they concern one person.
    second({ people: [{ id: '7', isFollowed: 1 }] });
    first({ people: [{ id: 7, isFollowed: 0 }] });
    expect(isFollowed(7)).toBe(true);
  });

  it('says nothing with a field that it lacks', () => {
    reply({ ...CAFE, is_saved: true });
    reply(CAFE);
    expect(isSaved(CAFE)).toBe(true);
  });

  it('of a session that has ended counts for nothing, nor does what was on its way', () => {
    const late = expectMarks();
    const settle = markSaved(CAFE, true);
    endSession();
    expect(isSaved(CAFE)).toBe(false);
    late({ restaurants: [{ ...CAFE, is_saved: true }] });
    // The marks were cleared with the session, so this change is no longer found and settling it
    // does nothing.
    settle(true);
    expect(isSaved(CAFE)).toBe(false);
  });
});

describe('a change', () => {
  it('shows while it is on its way, whatever arrives, and a refusal takes it back', () => {
    const settle = markSaved(CAFE, true);
    reply({ ...CAFE, is_saved: false });
    expect(isSaved(CAFE)).toBe(true);
    settle(false);
    expect(isSaved(CAFE)).toBe(false);
  });

  // Each row gives two endings as the index of the change and whether it was done, then what
  // shows. In the second row the follow succeeds and the unfollow is refused, so the person stays
  // followed. In the last, the yes to the unfollow has already removed the earlier follow, whose
  // own yes then counts for nothing.
  it.each([
    ['the first one’s refusal', [0, false], [1, true], false],
    ['the second one’s refusal', [0, true], [1, false], true],
    ['two refusals', [1, false], [0, false], false],
    ['the first one’s late yes', [1, true], [0, true], false],
  ] as const)('followed by its opposite ends right after %s', (_, one, other, outcome) => {
    const settle = [markFollowed(7, true), markFollowed(7, false)];
    expect(isFollowed(7)).toBe(false);
    for (const [which, isDone] of [one, other]) settle[which]!(isDone);
    expect(isFollowed(7)).toBe(outcome);
  });
});

describe('the ids of a restaurant', () => {
  const dosa = { restaurant_id: 905 };
  const place = { place_id: 'ChIJ1' };

  it('are told apart by their kind, and 0 is none', () => {
    markSaved({ merchant_id: 5 }, true)(true);
    expect(isSaved({ restaurant_id: 5 })).toBe(false);
    // If 0 counted as an id, both records would share a name and the second would show as saved.
    reply(
      { merchant_id: 0, restaurant_id: 1, is_saved: true },
      { merchant_id: 0, restaurant_id: 2 },
    );
    expect(isSaved({ restaurant_id: 2 })).toBe(false);
  });

  it('are one once a record has named them together, also for a change under way', () => {
    reply({ ...CAFE, is_saved: false }, { ...dosa, is_been_to: true });
    const settle = markSaved(CAFE, true);
    expect([isSaved(dosa), hasBeenTo(CAFE)]).toEqual([false, false]);

    // The first record joins merchant 5 with restaurant 905, the second joins 905 with the place.
    // All three ids then share one mark, including the save still under way.
    reply({ ...CAFE, ...dosa }, { ...dosa, ...place });
    expect([isSaved(dosa), isSaved(place), hasBeenTo(CAFE)]).toEqual([true, true, true]);
    settle(false);
    expect([CAFE, dosa, place].map(isSaved)).toEqual([false, false, false]);
  });

  it('take the latest of what was known of each', () => {
    reply({ ...CAFE, is_saved: true }, { ...dosa, is_saved: true });
    // This settles later than the reply above, so its "not saved" wins over the "saved" known of
    // the café when the two marks merge.
    markSaved(dosa, false)(true);
    reply({ ...CAFE, ...dosa });
    expect(isSaved(CAFE)).toBe(false);
  });
});

test('a mark redraws only what shows it', () => {
  let drawn = 0;
  const { result } = renderHook(
    () => {
      drawn += 1;
      return useIsSaved(CAFE);
    },
    { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> },
  );
  // Another restaurant changes the store, but the hook's selector still gives false for the café,
  // so nothing is drawn again.
  act(() => void markSaved({ merchant_id: 6 }, true));
  expect(drawn).toBe(1);
  act(() => void markSaved(CAFE, true));
  expect([drawn, result.current]).toEqual([2, true]);
});
