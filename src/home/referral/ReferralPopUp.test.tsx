/*
 * Runs the lazy pop-up against the real store, with only the clipboard mocked, through a failed
 * copy and then a successful one.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { renderScreen } from '@/core/navigation/renderScreen';
import { setReferralDetail } from '@/core/store/homeSlice';
import { store } from '@/core/store/store';

import { LazyReferralPopUp } from './LazyReferralPopUp';

/**
 * Jest lifts the mock call above the imports, and the wrapping arrow function puts off reading
 * mockCopy until a copy really happens.
 */
const mockCopy = jest.fn(async (_text: string) => true);
jest.mock('expo-clipboard', () => ({ setStringAsync: (text: string) => mockCopy(text) }));

/**
 * Waits in real time inside act, so that state updates and timers of the sheet are settled before
 * the next expectation.
 */
const wait = (ms: number) => act(async () => new Promise((resolve) => setTimeout(resolve, ms)));

test('a referral pops up over Home, and one press copies its code and closes it', async () => {
  renderScreen({ Home: LazyReferralPopUp });
  await wait(10);
  expect(screen.queryByText('PRIYA100')).toBeNull();

  act(() => {
    store.dispatch(setReferralDetail({ referralCode: 'PRIYA100', offerSavings: 100 }));
  });
  // Its code is fetched first.
  expect(await screen.findByText('PRIYA100', {}, { timeout: 20_000 })).toBeTruthy();
  // Who has to copy it by hand goes on seeing it.
  mockCopy.mockResolvedValueOnce(false);
  // This press uses up the single false result; the next one falls back to true.
  fireEvent.press(screen.getByText('COPY CODE'));
  await wait(400);
  expect(screen.getByText('PRIYA100')).toBeTruthy();

  fireEvent.press(screen.getByText('COPY CODE'));
  await wait(400);
  expect(mockCopy).toHaveBeenLastCalledWith('PRIYA100');
  expect(store.getState().homeReducer.referralDetail).toEqual({});
  expect(screen.queryByText('PRIYA100')).toBeNull();
});
