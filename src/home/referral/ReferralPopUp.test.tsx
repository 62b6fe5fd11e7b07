import { act, fireEvent, screen } from '@testing-library/react-native';

import { renderScreen } from '@/core/navigation/renderScreen';
import { setReferralDetail } from '@/core/store/homeSlice';
import { store } from '@/core/store/store';

import { LazyReferralPopUp } from './LazyReferralPopUp';

const mockCopied: string[] = [];
jest.mock('expo-clipboard', () => ({
  setStringAsync: async (text: string) => mockCopied.push(text) > 0,
}));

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
  fireEvent.press(screen.getByText('COPY CODE'));
  expect(mockCopied).toEqual(['PRIYA100']);
  expect(store.getState().homeReducer.referralDetail).toEqual({});
  await wait(400);
  expect(screen.queryByText('PRIYA100')).toBeNull();
});
