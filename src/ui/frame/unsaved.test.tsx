import { CommonActions } from '@react-navigation/native';
import { act } from '@testing-library/react-native';

import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import type { DialogButton } from '@/platform/dialogs/types';

import { backUnasked, useUnsaved } from './unsaved';

// What the dialogs of phones end in.
const ask: jest.SpyInstance = jest
  .spyOn(jest.requireActual('react-native').Alert, 'alert')
  .mockImplementation();
beforeEach(() => ask.mockClear());

function open(isUnsaved: boolean): void {
  const Form = () => {
    useUnsaved(isUnsaved);
    return null;
  };
  renderScreen({ Feed: null, AskRecommendation: Form, Home: null }, 'AskRecommendation');
}

const page = () => navigationRef.getCurrentRoute()?.name;
const answer = (text: string) => {
  const buttons = ask.mock.lastCall![2] as DialogButton[];
  act(() => buttons.find((button) => button.text === text)!.onPress?.());
};

test('who goes back from what is half-written decides whether it may go', () => {
  open(true);
  act(() => navigationRef.goBack());
  expect(page()).toBe('AskRecommendation');
  answer('Stay');
  expect(page()).toBe('AskRecommendation');

  act(() => navigationRef.goBack());
  // Something has led on meanwhile: that stays.
  act(() => navigate('Home'));
  answer('Leave');
  expect(page()).toBe('Home');
  act(() => navigationRef.goBack());
  expect(page()).toBe('AskRecommendation');

  act(() => navigationRef.goBack());
  answer('Leave');
  expect(page()).toBe('Feed');
});

test('nobody is asked about nothing, after the text was sent, or while the app itself leads on', () => {
  open(false);
  act(() => navigationRef.goBack());
  expect(page()).toBe('Feed');

  for (const action of [
    backUnasked,
    CommonActions.reset({ index: 0, routes: [{ name: 'Feed' }] }),
    CommonActions.navigate('Feed', undefined, { pop: true }),
  ]) {
    open(true);
    act(() => navigationRef.dispatch(action));
    expect(page()).toBe('Feed');
  }
  expect(ask).not.toHaveBeenCalled();
});
