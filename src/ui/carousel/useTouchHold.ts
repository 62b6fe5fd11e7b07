import { useEffect, useRef, useState } from 'react';
import type { ViewProps } from 'react-native';

const RESUME_AFTER_MS = 100;

/** Tells whether a finger or a pressed mouse button rests on a view, and for a moment after. */
export function useTouchHold(): [isHeld: boolean, handlers: ViewProps] {
  const [isHeld, setIsHeld] = useState(false);
  const resume = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(resume.current), []);

  const hold = () => {
    clearTimeout(resume.current);
    setIsHeld(true);
  };
  const release = () => {
    clearTimeout(resume.current);
    resume.current = setTimeout(() => setIsHeld(false), RESUME_AFTER_MS);
  };
  const handlers = {
    onTouchStart: hold,
    onTouchEnd: release,
    onTouchCancel: release,
    // Only browsers report these.
    onMouseDown: hold,
    onMouseUp: release,
    onMouseLeave: release,
  };
  return [isHeld, handlers];
}
