import { BackHandler, DeviceEventEmitter } from 'react-native';

/**
 * Android's back button. A handler that returns true has dealt with the press; otherwise it goes
 * to the handler registered before it, and last to the navigation, which leaves the screen.
 * Returns the function that ends the subscription.
 */
export function onBackButton(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}

/** Hands on a press that only the window in front was told of. */
export const pressBackButton = (): void => DeviceEventEmitter.emit('hardwareBackPress');

/** The navigation library listens to the button itself. */
export const leaveScreensWithBackButton = (_goBack: () => boolean): void => undefined;

/** Needed in a browser only: see `backButton.web.ts`. */
export const expectPresses = (_screens: number): void => undefined;

/** Puts the app away, as the button does on the last screen. Call it from a handler only. */
export const closeApp = (): void => BackHandler.exitApp();
