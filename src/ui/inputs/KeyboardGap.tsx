import { useEffect, useRef, useState } from 'react';
import { Dimensions, Platform, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { onKeyboardChange } from '@/platform/keyboard/keyboard';

/**
 * The last thing in an Android form, or in a sheet with a field. Android 15 and later lay the keyboard
 * over the window where older ones shrink it, so this takes just the room that the keyboard covers:
 * none where the window has shrunk.
 */
export function KeyboardGap() {
  const gap = useRef<View>(null);
  const [height, setHeight] = useState(0);
  const insets = useSafeAreaInsets();
  // An iPhone counts its keyboard's height from the edge of the screen.
  const bottom = Platform.OS === 'android' ? insets.bottom : 0;

  useEffect(
    () =>
      onKeyboardChange((keyboard) => {
        if (keyboard.height === 0) {
          setHeight(0);
          return;
        }
        const keyboardTop = Dimensions.get('screen').height - bottom - keyboard.height;
        gap.current?.measureInWindow((_x, y, _width, own) =>
          setHeight(Math.max(0, y + own - keyboardTop)),
        );
      }),
    [bottom],
  );

  return <View ref={gap} collapsable={false} style={{ height }} />;
}
