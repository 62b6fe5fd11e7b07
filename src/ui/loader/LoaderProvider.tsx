import { createContext, useContext, useState, type ReactNode } from 'react';

import { LoaderUI } from './LoaderUI';

interface LoadingRecord {
  isLoading: boolean;
  setLoading: (isLoading: boolean) => void;
}

const LoadingContext = createContext<LoadingRecord>({
  isLoading: false,
  setLoading: () => undefined,
});

/** The one overlay of the app. Whoever writes it last decides. */
export const useLoader = (): LoadingRecord => useContext(LoadingContext);

/** Wraps the whole app, so that its overlay lies over every screen. */
export function LoaderProvider({ children }: { children: ReactNode }) {
  const [isLoading, setLoading] = useState(false);
  return (
    <LoadingContext value={{ isLoading, setLoading }}>
      {children}
      {isLoading && <LoaderUI />}
    </LoadingContext>
  );
}
