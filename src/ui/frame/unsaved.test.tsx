/*
 * Tests the question that guards a half-written page, with `Alert.alert` replaced by a spy that
 * shows nothing. `open` draws a form above Feed, `navigationRef` plays the person who goes back,
 * and `answer` presses a button of the last question. The expectations read the current route and
 * the promise that the form gets from `useUnsaved`.
 */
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

/** Answers with what the form asks before it sends something. */
function open(isUnsaved: boolean, onLeave?: () => void): () => Promise<boolean> {
  // Form replaces this at each draw. The function returned below looks it up when called, so it
  // gets the latest one.
  let stays = async () => false;
  const Form = () => {
    stays = useUnsaved(isUnsaved, onLeave);
    return null;
  };
  renderScreen({ Feed: null, AskRecommendation: Form, Home: null }, 'AskRecommendation');
  return () => stays();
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
  // Home is in front now, so “Leave” settles the question but neither calls `onLeave` nor
  // dispatches the step back.
  answer('Leave');
  expect(page()).toBe('Home');
  act(() => navigationRef.goBack());
  expect(page()).toBe('AskRecommendation');

  act(() => navigationRef.goBack());
  answer('Leave');
  expect(page()).toBe('Feed');
});

test('nothing goes out while the question stands, and nothing after “Leave”', async () => {
  const onLeave = jest.fn();
  const stays = open(true, onLeave);
  expect(await stays()).toBe(true);

  act(() => navigationRef.goBack());
  const goesOn = jest.fn();
  const first = stays().then(goesOn);
  // Gives a promise that is already settled the chance to go on; without this wait the check below
  // would prove nothing.
  await Promise.resolve();
  expect(goesOn).not.toHaveBeenCalled();
  answer('Stay');
  await first;
  expect(goesOn).toHaveBeenCalledWith(true);

  act(() => navigationRef.goBack());
  const second = stays();
  expect(onLeave).not.toHaveBeenCalled();
  answer('Leave');
  expect(await second).toBe(false);
  // The question is cleared by now. This false comes from `useIsHere`, as the form has been taken
  // away.
  expect(await stays()).toBe(false);
  expect(onLeave).toHaveBeenCalledTimes(1);
});

test('nobody is asked about nothing, after the text was sent, or while the app itself leads on', () => {
  open(false);
  act(() => navigationRef.goBack());
  expect(page()).toBe('Feed');

  // The first is a step back, but its payload is the one that `isWayBack` exempts. The types of
  // the other two aren't among the ways back, though the last one does pop to Feed.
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
