import { useEffect, useRef } from 'react';

/** Whether the page is still open, perhaps below others, for what goes on after a wait. */
export function useIsHere(): () => boolean {
  const isHere = useRef(false);
  useEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
    };
  }, []);
  return () => isHere.current;
}
