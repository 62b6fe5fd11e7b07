/*
 * Runs the form against a simulated keyboard, once with the platform's default of an iPhone and
 * once as Android. Nothing is laid out or measured for real here, so each test supplies the
 * numbers itself: it emits keyboard events, fires layout events and replaces the measuring calls.
 * It then checks where the footer is sent or how far the form scrolls.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import {
  Animated,
  DeviceEventEmitter,
  Dimensions,
  Platform,
  ScrollView,
  Text,
  TextInput,
  View,
  type HostInstance,
} from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { percentOfHeight } from '@/core/tables/windowShare';

import { KeyboardAvoidingView } from './KeyboardAvoidingView';

const screenHeight = Dimensions.get('screen').height;
type MeasureLayout = (left: number, top: number, width: number, height: number) => void;

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: screenHeight },
  insets: { top: 47, right: 0, bottom: 34, left: 0 },
};

// A keyboard move is waited out by advancing the clock, which works only on fake timers.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** The keyboard keeps its height while it moves off the screen. */
const moveKeyboard = (top: number) =>
  act(() => {
    // The height stays 336 even when the keyboard leaves, so closing shows only in `screenY`
    // reaching the screen's height.
    DeviceEventEmitter.emit('keyboardWillChangeFrame', {
      duration: 250,
      endCoordinates: { screenX: 0, screenY: top, width: 390, height: 336 },
    });
    jest.advanceTimersByTime(260);
  });

test('the footer of an iPhone form rides on the keyboard and leaves the form room to scroll', () => {
  const onKeyboardStatusChange = jest.fn();
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <KeyboardAvoidingView
        stickyFooter={<Text>SAVE</Text>}
        onKeyboardStatusChange={onKeyboardStatusChange}
      >
        <Text>form</Text>
      </KeyboardAvoidingView>
    </SafeAreaProvider>,
  );
  // The footer reports its height through `onLayout`, and the form adds it to its bottom padding.
  fireEvent(screen.getByText('SAVE').parent!, 'layout', {
    nativeEvent: { layout: { height: 60 } },
  });
  expect(screen.UNSAFE_getByType(ScrollView).props.contentContainerStyle.paddingBottom).toBe(
    60 + percentOfHeight(2),
  );

  // Above a tab bar.
  jest
    .spyOn(View.prototype, 'measureInWindow')
    .mockImplementation((tell) => tell(0, screenHeight - 92, 0, 0));
  // The movement itself runs outside JavaScript: what counts is where it is sent.
  const move = jest.spyOn(Animated, 'timing');
  moveKeyboard(screenHeight - 336);
  expect(move).toHaveBeenCalledTimes(1);
  // The form ends 92 above the screen's bottom and the keyboard covers 336, so the footer rises by
  // 336 - 92 = 244; up is negative.
  expect(move.mock.calls[0]![1]).toMatchObject({ toValue: -(336 - 92), duration: 250 });

  const drop = jest.spyOn(Animated.Value.prototype, 'setValue');
  moveKeyboard(screenHeight);
  // Going down is a jump to 0, not a second animation, so the count of `timing` calls stays at
  // one.
  expect(drop).toHaveBeenCalledWith(0);
  expect(move).toHaveBeenCalledTimes(1);
  expect(onKeyboardStatusChange.mock.calls).toEqual([[true], [false]]);
});

test('an Android form scrolls on until what opens under its field can be seen', () => {
  const system = jest.replaceProperty(Platform, 'OS', 'android');
  const field = { measureLayout: (_form: unknown, tell: MeasureLayout) => tell(0, 400, 300, 120) };
  jest
    .spyOn(TextInput.State, 'currentlyFocusedInput')
    .mockReturnValue(field as unknown as HostInstance);
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <KeyboardAvoidingView roomBelowField={150}>
        <Text>form</Text>
      </KeyboardAvoidingView>
    </SafeAreaProvider>,
  );
  const area = screen.UNSAFE_getByType(ScrollView);
  const scrollTo = jest.spyOn(area.instance, 'scrollTo');
  const layOut = (height: number) =>
    fireEvent(area, 'layout', { nativeEvent: { layout: { height } } });
  // The first layout only records the height; scrolling needs a later, lower one.
  layOut(700);
  expect(scrollTo).not.toHaveBeenCalled();
  layOut(360);
  expect(scrollTo).toHaveBeenCalledWith({ y: 400 + 120 + 150 - 360 });

  // The keyboard of a turned phone leaves less room than that: the field itself stays in sight.
  const window = Dimensions.get('window');
  act(() => Dimensions.set({ window: { ...window, width: 844, height: 390 } }));
  layOut(180);
  // Of the 180 left, the field takes 120, so only 60 of the 150 below it count: 400 + 120 + 60 -
  // 180 = 400, which puts the field's top at the upper edge.
  expect(scrollTo).toHaveBeenLastCalledWith({ y: 400 });
  act(() => Dimensions.set({ window }));
  system.restore();
});
