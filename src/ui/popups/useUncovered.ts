import { useState } from 'react';

import { useWatched } from '@/platform/watched';

import { openLayers } from './layers';

/**
 * For a pop-up that comes unasked: whether it may show. It waits until the person has closed what they have
 * opened, and stays once it is there.
 */
export function useUncovered(isWanted: boolean): boolean {
  const isFree = useWatched(openLayers) === 0;
  const [isOpen, setIsOpen] = useState(false);
  const mayShow = isWanted && (isOpen || isFree);
  if (mayShow !== isOpen) setIsOpen(mayShow);
  return mayShow;
}
