import { useEffect, useLayoutEffect, useState } from 'react';

import type { ShownRow } from './types';

const STAY_MS = 250;

interface Watch<Item> {
  /** Undefined while the whole list is hidden, which neither shows a row nor takes it away. */
  inView: () => ShownRow<Item>[] | undefined;
  keyOf: (row: ShownRow<Item>) => string;
  tell?: (rows: ShownRow<Item>[]) => void;
}

/** Tells the rows that have come into view and stayed. */
export function watchShownRows<Item>() {
  let watch: Watch<Item>;
  let before = new Set<string>();
  let told = new Set<string>();
  let timer: ReturnType<typeof setTimeout> | undefined;

  function check(): void {
    timer = undefined;
    const { inView, keyOf, tell } = watch;
    const rows = inView();
    if (!rows) return;
    const stayed = rows.filter((row) => before.has(keyOf(row)));
    const news = stayed.filter((row) => !told.has(keyOf(row)));
    before = new Set(rows.map(keyOf));
    told = new Set(stayed.map(keyOf));
    if (stayed.length < rows.length) wake();
    if (news.length > 0) tell?.(news);
  }

  /** To be called after each move of the list. */
  function wake(): void {
    timer ??= setTimeout(check, STAY_MS);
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

/** The same for a component. Returns `wake`. */
export function useShownRows<Item>(watch: Watch<Item>): () => void {
  const [shown] = useState(watchShownRows<Item>);
  useLayoutEffect(() => shown.use(watch));
  useEffect(() => shown.stop, [shown]);
  return shown.wake;
}
