import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { afterInteractions } from '../afterInteractions';
import type { PagedListControls } from './usePagedList';

/**
 * The `onEndReached` of a list on a screen: fetches the next page once the rows there are have been
 * drawn.
 */
export function useEndReached({
  items,
  loadAhead,
}: Pick<PagedListControls<unknown>, 'items' | 'loadAhead'>): () => void {
  const navigation = useNavigation();
  const isPutOff = useRef(false);
  const callOff = useRef<() => void>(undefined);

  // More rows have come before it ran: the list says anew whether its end is near.
  useEffect(() => callOff.current?.(), [items]);

  // Of an end that came near under another screen the list says nothing more.
  useEffect(
    () =>
      navigation.addListener('focus', () => {
        if (isPutOff.current) void loadAhead();
        isPutOff.current = false;
      }),
    [navigation, loadAhead],
  );

  return () => {
    // Under another screen the next page can wait.
    isPutOff.current = !navigation.isFocused();
    if (isPutOff.current) return;
    callOff.current?.();
    callOff.current = afterInteractions(() => void loadAhead());
  };
}
