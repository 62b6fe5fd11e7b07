/*
 * Plays one contribution from tick to thanks, through the real sheets, store and request code,
 * with only the backend's answers made up. The first attempt is refused and the second accepted,
 * which shows that the ticks outlive both the closed sheet and the failure.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { setUserProfile } from '@/core/store/cartSlice';
import { setReastaurantFilters } from '@/core/store/filterSlice';
import { store } from '@/core/store/store';

import { readRestaurantDetails } from '../types';
import { Contributions } from './Contributions';
import { RestaurantFacts } from './RestaurantFacts';

/**
 * One second lets the reply arrive, yet is shorter than the thanks stay (3000 ms plus fades), so
 * the message can still be found at the end.
 */
const wait = () => act(() => jest.advanceTimersByTimeAsync(1000));
const press = (name: string, role: 'button' | 'checkbox' = 'button') =>
  fireEvent.press(screen.getByRole(role, { name }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('cuisines go out in the order of the ticks, and stay ticked after a refusal', async () => {
  store.dispatch(setUserProfile({ id: 7, profile_completed: true } as never));
  // The ids are the positions: North Indian 0, Thai 1, Indo-Chinese 2.
  const options = ['North Indian', 'Thai', 'Indo-Chinese'].map((name, id) => ({ id, name }));
  store.dispatch(setReastaurantFilters([{ id: 'cuisines', name: '', filters: {}, options }]));
  // Used up in this order, one for each request.
  const answers: Answer[] = [{ status: 500 }, { status: 200, body: {} }];
  const requests = answerRequests(() => answers.shift()!);
  const onAdded = jest.fn();
  renderScreen({
    Home: () => (
      <Contributions onAdded={onAdded}>
        <RestaurantFacts restaurant={readRestaurantDetails({ id: 71, name: 'Spice Hub' })!} />
      </Contributions>
    ),
  });

  press('+ Add cuisines');
  // Capitals don't matter: 'IND' keeps North Indian and Indo-Chinese.
  fireEvent.changeText(screen.getByLabelText('Search for cuisines'), 'IND');
  expect(screen.queryByText('Thai')).toBeNull();
  press('Indo-Chinese', 'checkbox');
  // All are back for the next one.
  press('Thai', 'checkbox');
  press('North Indian', 'checkbox');
  // The second press takes Thai out again, which leaves Indo-Chinese and North Indian: [2, 0].
  press('Thai', 'checkbox');
  press('ADD CUISINES');
  await wait();
  expect(onAdded).not.toHaveBeenCalled();

  // Nothing is ticked this time; the selection from before is sent as it stands.
  press('+ Add cuisines');
  press('ADD CUISINES');
  await wait();
  // Both requests carry the same body, in the order of ticking and not of the list.
  expect(requests.map(({ body }) => body)).toEqual(
    Array(2).fill({
      user_restaurants: expect.objectContaining({
        restaurant_id: 71,
        attribute_name: 'cuisines',
        attribute_value: [2, 0],
      }),
    }),
  );
  expect(onAdded).toHaveBeenCalledTimes(1);
  expect(screen.getByText('2 cuisines added to Spice Hub')).toBeOnTheScreen();
});
