import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { closeApp, onBackButton } from '@/platform/backButton/backButton';

interface Props {
  /** What the screen's own way back does, where that is more. */
  goBack?: () => void;
}

/**
 * Keeps Android's back button inside the screen's own stack: back by one screen, and out of the
 * app at the bottom, never into another stack. Other screens' presses are left alone.
 */
export function OnBackPress({ goBack }: Props) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();

  const press = useEffectEvent(() => {
    if (goBack) goBack();
    else if ((navigation.getState()?.index ?? 0) > 0) navigation.goBack();
    else closeApp();
  });
  useEffect(() => {
    if (!isFocused) return;
    return onBackButton(() => {
      press();
      return true;
    });
  }, [isFocused]);

  return null;
}
