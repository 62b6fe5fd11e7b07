import { useEffect, useEffectEvent } from 'react';

/** Runs at every press of Escape, unless a dialog above has answered it. */
export function useEscapeKey(onPress: () => void): void {
  const meet = useEffectEvent(({ key }: KeyboardEvent) => {
    if (key === 'Escape') onPress();
  });
  useEffect(() => {
    // Dialogs listen on the document, and let no press of theirs come up here.
    const listen = (event: KeyboardEvent) => meet(event);
    window.addEventListener('keydown', listen);
    return () => window.removeEventListener('keydown', listen);
  }, []);
}
