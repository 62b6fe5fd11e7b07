import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { useLatestOnly, type LatestOnly } from '@/core/paging/latestOnly';
import { latestPress, presentPress } from '@/ui/buttons/presses';
import { layerOpens } from '@/ui/popups/layers';

const over = new AbortController();
over.abort();

/**
 * For a press that opens, closes or covers something after a wait. Its turn ends when the person has gone
 * on: with the next press of its kind, when the page is left, and when they open a pop-up. A late reply then
 * moves nobody. What the press has done is told all the same.
 *
 *     const turns = useTurns();
 *     …
 *     const turn = turns.next();
 *     const order = await fetchOrder(id);
 *     if (turn.aborted) return;
 *     navigation.navigate('OrderDetails', { order });
 */
export function useTurns(): LatestOnly {
  const navigation = useNavigation();
  const turns = useLatestOnly();
  const begunBy = useRef(0);
  const coveredBy = useRef(0);
  const latestOfKind = useRef(0);

  useEffect(() => navigation.addListener('blur', turns.stop), [navigation, turns]);
  useEffect(
    () =>
      layerOpens.listen(() => {
        coveredBy.current = latestPress();
        // What the press itself opens, or what comes unasked, isn't the person's next step.
        if (coveredBy.current > begunBy.current) turns.stop();
      }),
    [turns],
  );

  return {
    next() {
      // A button may wait before it acts: the person may have gone on by then, or pressed another of its kind.
      const press = presentPress();
      if (press < latestOfKind.current) return over.signal;
      latestOfKind.current = press;
      const turn = turns.next();
      if (coveredBy.current > press || !navigation.isFocused()) turns.stop();
      begunBy.current = latestPress();
      return turn;
    },
    stop: turns.stop,
  };
}
