import { useEffect, useState } from 'react';

/** So many new markers a slow phone draws between two frames of a map that moves. */
const PART = 40;

/** What stays stays at once. */
function withNextPart<Item>(shown: readonly Item[], wanted: readonly Item[]): readonly Item[] {
  const known = new Set(shown);
  let left = PART;
  return wanted.filter((item) => known.has(item) || left-- > 0);
}

const isSame = <Item>(one: readonly Item[], other: readonly Item[]): boolean =>
  one.length === other.length && one.every((item, index) => item === other[index]);

/** A long list, drawn part by part: all at once it would hold up the page. */
export function useInParts<Item>(wanted: readonly Item[]): readonly Item[] {
  const [shown, setShown] = useState<readonly Item[]>([]);
  const isShort = wanted.length <= PART;

  useEffect(() => {
    if (isSame(shown, wanted)) return;
    const frame = requestAnimationFrame(() =>
      setShown(isShort ? wanted : withNextPart(shown, wanted)),
    );
    return () => cancelAnimationFrame(frame);
  }, [shown, wanted, isShort]);

  return isShort ? wanted : shown;
}
