import { Dimensions, Keyboard, Platform, TextInput, type KeyboardEvent } from 'react-native';

import type { OnKeyboardChange } from './types';

/** While it closes, the frame keeps its height and moves below the screen. */
function heightOnScreen({ endCoordinates }: KeyboardEvent): number {
  const covered = Dimensions.get('screen').height - endCoordinates.screenY;
  return Math.max(0, Math.min(endCoordinates.height, covered));
}

/** iPhones tell before the keyboard moves, Android when it has moved. */
export const onKeyboardChange: OnKeyboardChange = (listener) => {
  const subscriptions =
    Platform.OS === 'ios'
      ? [
          Keyboard.addListener('keyboardWillChangeFrame', (event) =>
            listener({ height: heightOnScreen(event), duration: event.duration }),
          ),
        ]
      : [
          Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
            listener({ height: endCoordinates.height, duration: 0 }),
          ),
          Keyboard.addListener('keyboardDidHide', () => listener({ height: 0, duration: 0 })),
        ];
  return () => subscriptions.forEach((subscription) => subscription.remove());
};

export const dismissKeyboard = (): void => Keyboard.dismiss();

/** Whether a text field has the focus. */
export const isTyping = (): boolean => Boolean(TextInput.State.currentlyFocusedInput());

/** Whether the keyboard takes room from the page. */
export const coversPage = (): boolean => true;
