import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { afterInteractions } from '../afterInteractions';
import type { Pager } from './pager';

/**
 * The `onEndReached` of a list on a screen: fetches the next page once the rows there are have been
 * drawn.
 */
export function useEndReached({ loadAhead }: Pick<Pager<unknown>, 'loadAhead'>): () => void {
  const navigation = useNavigation();
  const isPutOff = useRef(false);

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
    // A browser hides the screens below the one in view, and a hidden list is always at its end.
    isPutOff.current = !navigation.isFocused();
    if (!isPutOff.current) afterInteractions(() => void loadAhead());
  };
}
