import { useEffect, useRef, useState } from 'react';

/**
 * A wrapper that runs the action once, with the arguments of the last call, when no call has come
 * for `delay` ms. A waiting call is dropped when the component goes away.
 */
export function useDebounce<Args extends unknown[]>(
  action: (...args: Args) => void,
  delay: number,
): (...args: Args) => void {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return (...args) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => action(...args), delay);
  };
}

/** A value that follows what was last set once nothing else has been set for `delay` ms. */
export function useSearchDebounce<Value = string>(
  delay = 350,
): [debounced: Value | null, set: (value: Value | null) => void] {
  const [value, setValue] = useState<Value | null>(null);
  const [debounced, setDebounced] = useState<Value | null>(null);

  useEffect(() => {
    const timer = setTimeout(() => setDebounced(value), delay);
    return () => clearTimeout(timer);
  }, [value, delay]);

  return [debounced, setValue];
}
