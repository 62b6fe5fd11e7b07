/*
 * Checks how the thank-you pop-up closes and when it lets go of the flag that holds other pop-ups
 * back. Each test starts with that flag raised in the real store, opens the pop-up over the Feed
 * route and ends in expectClosed.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { store } from '@/core/store/store';
import { setTokenEarnedModalVisible } from '@/core/store/tokenSlice';

import TokensEarnedScreen from './TokensEarnedScreen';

const isAnnounced = () => store.getState().tokenReducer.isTokenEarnedModalVisible;

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch(setTokenEarnedModalVisible(true));
});
afterEach(() => jest.useRealTimers());

function open(title: string) {
  renderScreen({ Feed: null, TokensEarnedModal: TokensEarnedScreen }, 'TokensEarnedModal', {
    title,
    tokens: 5,
  });
}

function expectClosed() {
  expect(navigationRef.getCurrentRoute()?.name).toBe('Feed');
  // Other pop-ups wait until this one has left.
  act(() => jest.advanceTimersByTime(450));
  // The screen waits 500 ms after it unmounts: at 450 the flag still stands, and 100 more make
  // 550, by which time it has fallen.
  expect(isAnnounced()).toBe(true);
  act(() => jest.advanceTimersByTime(100));
  expect(isAnnounced()).toBe(false);
}

test('thanks until it is closed, and then lets other pop-ups go on', () => {
  open('Your mention is a valuable contribution.');
  screen.getByText('Your mention is a valuable contribution.');
  screen.getByLabelText("Here's a 5 token thank you.");
  act(() => jest.advanceTimersByTime(5000));
  expect(isAnnounced()).toBe(true);

  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expectClosed();
});

// A title of a single blank counts as empty, so the screen goes back without a press.
test('with nothing to say it closes by itself', () => {
  open(' ');
  expectClosed();
});
