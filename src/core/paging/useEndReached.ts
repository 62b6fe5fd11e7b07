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

  // Where more rows have come meanwhile, the list says again whether its end is near.
  useEffect(() => callOff.current?.(), [items]);

  // The list says only once that its end is near.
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
