import { useState } from 'react';

import { useBriefly } from '@/ui/frame/useBriefly';

const SHOWN_MS = 3000;

/** What `MinimumOrderNotice` says for a moment after each call of `tell`; null at all other times. */
export function useMinimumOrderNotice(): [notice: string | null, tell: (text: string) => void] {
  const [text, setText] = useState('');
  const [isShown, show] = useBriefly(SHOWN_MS);

  const tell = (reason: string) => {
    setText(reason);
    show();
  };
  return [isShown ? text : null, tell];
}
