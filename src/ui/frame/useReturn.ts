import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useWhenStale } from './useWhenStale';

/**
 * Calls back whenever the page is seen again after another screen was in front, and when the app comes back
 * after a while. `isVisible`: for one of several pages of a screen; others pass `useIsFocused()`.
 */
export function useReturn(isVisible: boolean, onReturn: () => void): void {
  const navigation = useNavigation();
  const wasCovered = useRef(false);
  const comeBack = useEffectEvent(onReturn);

  useEffect(
    () =>
      navigation.addListener('blur', () => {
        wasCovered.current = true;
      }),
    [navigation],
  );
  useEffect(() => {
    if (!isVisible || !wasCovered.current) return;
    wasCovered.current = false;
    comeBack();
  }, [isVisible]);
  useWhenStale(
    () => {
      if (isVisible) onReturn();
    },
    { isNewOnFocus: true },
  );
}
