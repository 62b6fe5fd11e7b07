import { useLayoutEffect } from 'react';

import { useLoader } from './LoaderProvider';

/**
 * Shows the app's overlay while `loading`. It clears the overlay when it goes, even when a `Loader`
 * on a screen below still asks for it.
 */
export function Loader({ loading }: { loading: boolean }) {
  const { setLoading } = useLoader();
  // Whoever sees what has come can press and type at once.
  useLayoutEffect(() => {
    setLoading(loading);
    return () => setLoading(false);
  }, [loading, setLoading]);
  return null;
}
