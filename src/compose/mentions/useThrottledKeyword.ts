import { useEffect, useState } from 'react';

/** The keyword once it has rested for `delay` ms. */
export function useThrottledKeyword<Keyword extends string | null | undefined>(
  keyword: Keyword,
  delay = 300,
): Keyword {
  const [rested, setRested] = useState(keyword);
  useEffect(() => {
    const timer = setTimeout(() => setRested(keyword), delay);
    return () => clearTimeout(timer);
  }, [keyword, delay]);
  return rested;
}
