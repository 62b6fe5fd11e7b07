import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';

import { announce } from '@/platform/announce/announce';

/** Has screen readers say what comes up by itself, and whatever takes its place. A covered page keeps silent. */
export function useAnnounced(text: string | null | undefined): void {
  const navigation = useContext(NavigationContext);
  const say = useEffectEvent(() => {
    if (navigation?.isFocused() !== false) announce(text);
  });
  useEffect(() => say(), [text]);
}
