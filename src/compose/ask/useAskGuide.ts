import { useEffect, useState } from 'react';

import { afterInteractions } from '@/core/afterInteractions';
import { dismissKeyboard } from '@/platform/keyboard/keyboard';
import { keyValueStore } from '@/platform/keyValueStore';

const KEY = 'showReccoOnboarding';

/** The guide for who asks for the first time since signing in. */
export function useAskGuide() {
  const [guide, setGuide] = useState<'unseen' | 'open' | 'closed'>('unseen');

  useEffect(() => {
    let isGone = false;
    void (async () => {
      const isKnown = (await keyValueStore.get(KEY)) === 'true';
      if (isKnown || isGone) return;
      void keyValueStore.set(KEY, 'true');
      // An iPhone may not show a window that opens while its screen still slides in.
      afterInteractions(() => {
        if (isGone) return;
        dismissKeyboard();
        setGuide('open');
      });
    })();
    return () => {
      isGone = true;
    };
  }, []);

  return {
    isVisible: guide === 'open',
    wasClosed: guide === 'closed',
    close: () => setGuide('closed'),
  };
}
