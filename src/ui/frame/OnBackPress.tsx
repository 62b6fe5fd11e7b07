import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { closeApp, onBackButton } from '@/platform/backButton/backButton';

/**
 * Keeps Android's back button inside the screen's own stack: back by one screen, and out of the
 * app at the bottom, never into another stack. Other screens' presses are left alone.
 */
export function OnBackPress() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!isFocused) return;
    return onBackButton(() => {
      if ((navigation.getState()?.index ?? 0) > 0) navigation.goBack();
      else closeApp();
      return true;
    });
  }, [isFocused, navigation]);

  return null;
}
