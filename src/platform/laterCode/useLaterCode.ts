import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useReconnection } from '../reachability/useReconnection';
import { startAnew } from '../startAnew';

/**
 * Fetches code that a component can't do without, unless it is there. A failed try can be made again,
 * and is with the next connection. Who fails twice may have an old version of the website, whose files
 * are gone: they get the new one.
 */
export function useLaterCode(isThere: boolean, fetchCode: () => Promise<void>) {
  const [state, setState] = useState<'loading' | 'failed' | 'ready'>(isThere ? 'ready' : 'loading');
  const isSecondTry = useRef(false);

  const load = useEffectEvent(fetchCode);
  useEffect(() => {
    if (state !== 'loading') return;
    let isGone = false;
    load().then(
      () => !isGone && setState('ready'),
      () => {
        if (isGone) return;
        if (isSecondTry.current) void startAnew();
        isSecondTry.current = true;
        setState('failed');
      },
    );
    return () => {
      isGone = true;
    };
  }, [state]);

  useReconnection(() => {
    if (state !== 'failed') return;
    // That there was none says nothing against this version.
    isSecondTry.current = false;
    setState('loading');
  });

  return { state, tryAgain: () => setState('loading') };
}
