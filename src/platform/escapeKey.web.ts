import { useEffect, useEffectEvent } from 'react';

/** Runs at every press of Escape that isn't meant for something above. */
export function useEscapeKey(onPress: () => void): void {
  const meet = useEffectEvent(({ key }: KeyboardEvent) => {
    if (key === 'Escape' && !document.querySelector('[aria-modal="true"], dialog[open]')) onPress();
  });
  useEffect(() => {
    const listen = (event: KeyboardEvent) => meet(event);
    window.addEventListener('keydown', listen);
    return () => window.removeEventListener('keydown', listen);
  }, []);
}
