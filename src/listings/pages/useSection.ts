import { useIsFocused } from '@react-navigation/native';
import { startTransition, useEffect, useEffectEvent, useRef, useState } from 'react';

import { useLatestOnly } from '@/core/paging/latestOnly';
import { useReconnection } from '@/platform/reachability/useReconnection';

interface Options {
  /** What the answer depends on. A new one takes the place of the old as soon as it is there. */
  query?: string;
  /** Asked for anew whenever the screen comes to the front, not only while it is missing. */
  isRefreshed?: boolean;
  /** Drawn after what else has arrived: for sections that most people have to scroll to. */
  canWait?: boolean;
}

export interface Section<Value> {
  /** Undefined until it could be had. */
  value: Value | undefined;
  /** There was an answer, if only a failure. */
  isAnswered: boolean;
  /** Asks anew, for a button or a pull. */
  refresh: () => void;
  /** Asks again for what has failed. */
  retry: () => void;
}

/**
 * The data of one section of a page. A failure costs that section only: it is asked for again when
 * the screen comes to the front, and once there is a connection again.
 */
export function useSection<Value>(
  load: (signal: AbortSignal) => Promise<Value | null>,
  { query = '', isRefreshed = false, canWait = false }: Options = {},
): Section<Value> {
  const isFocused = useIsFocused();
  const turns = useLatestOnly();
  const [answer, setAnswer] = useState<{ query?: string; value?: Value; isAnswered: boolean }>({
    isAnswered: false,
  });

  const asked = useRef<string>(undefined);
  const isMissing = useEffectEvent(() => isRefreshed || answer.query !== query);
  const ask = () => {
    asked.current = query;
    const signal = turns.next();
    void load(signal).then((value) => {
      if (signal.aborted) return;
      const take = () =>
        setAnswer((before) =>
          value === null ? { ...before, isAnswered: true } : { query, value, isAnswered: true },
        );
      if (canWait) startTransition(take);
      else take();
    });
  };
  const refresh = () => {
    // Who asks for what failed sees that it is on its way.
    setAnswer((before) => (before.value === undefined ? { isAnswered: false } : before));
    ask();
  };
  const retry = () => {
    if (answer.isAnswered && answer.query !== query) refresh();
  };

  const request = useEffectEvent(ask);
  useEffect(() => {
    // Also while something lies over the screen: it may be seen under it, or on the way back.
    const isNew = asked.current !== query;
    if (isNew || (isFocused && isMissing())) request();
  }, [isFocused, query]);

  useReconnection(retry);

  return { value: answer.value, isAnswered: answer.isAnswered, refresh, retry };
}
