import { useEffect, useLayoutEffect, useState } from 'react';

import type { ShownRow, ShownWhen } from './types';

const LOOK_EVERY_MS = 250;

export const AT_ALL: ShownWhen = { share: 0, stayMs: LOOK_EVERY_MS };

interface Watch<Item> {
  /** Undefined while the whole list is hidden, which neither shows a row nor takes it away. */
  inView: () => ShownRow<Item>[] | undefined;
  keyOf: (row: ShownRow<Item>) => string;
  /** Left out while nobody sees the list, whatever lies in view. */
  tell?: (rows: ShownRow<Item>[], inView: ShownRow<Item>[]) => void;
  stayMs?: number;
}

/** Tells the rows that have come into view and stayed. */
export function watchShownRows<Item>() {
  let watch: Watch<Item>;
  /** For how long each row has been in view, as far as is known. */
  let stays = new Map<string, number>();
  let timer: ReturnType<typeof setTimeout> | undefined;

  function check(): void {
    timer = undefined;
    const { inView, keyOf, tell, stayMs = LOOK_EVERY_MS } = watch;
    const rows = tell && inView();
    if (!rows) return;
    const before = stays;
    const stayBefore = (row: ShownRow<Item>) => before.get(keyOf(row)) ?? -LOOK_EVERY_MS;
    const stayOf = (row: ShownRow<Item>) => stayBefore(row) + LOOK_EVERY_MS;
    stays = new Map(rows.map((row) => [keyOf(row), stayOf(row)]));

    const stayed = rows.filter((row) => stayOf(row) >= stayMs);
    const news = stayed.filter((row) => stayBefore(row) < stayMs);
    if (stayed.length < rows.length) wake();
    if (news.length > 0) tell(news, stayed);
  }

  /** To be called after each move of the list. */
  function wake(): void {
    timer ??= setTimeout(check, LOOK_EVERY_MS);
  }

  return {
    wake,
    use(next: Watch<Item>): void {
      watch = next;
    },
    stop(): void {
      clearTimeout(timer);
      timer = undefined;
    },
  };
}

/** Tells a component the rows that have come into view and stayed. Returns `wake`. */
export function useShownRows<Item>(watch: Watch<Item>): () => void {
  const [shown] = useState(watchShownRows<Item>);
  useLayoutEffect(() => shown.use(watch));
  // Its views go with the same commit: a later end would leave time to look for them.
  useLayoutEffect(() => shown.stop, [shown]);
  const isSeen = watch.tell !== undefined;
  useEffect(() => {
    if (isSeen) shown.wake();
  }, [isSeen, shown]);
  return shown.wake;
}
