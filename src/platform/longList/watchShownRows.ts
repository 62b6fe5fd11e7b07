import type { ShownRow } from './types';

const STAY_MS = 250;

interface Watch<Item> {
  inView: () => ShownRow<Item>[];
  keyOf: (row: ShownRow<Item>) => string;
  tell: (rows: ShownRow<Item>[]) => void;
}

/** Tells the rows that have come into view and stayed. After each move of the list, `wake` it. */
export function watchShownRows<Item>({ inView, keyOf, tell }: Watch<Item>) {
  let before = new Set<string>();
  let told = new Set<string>();
  let timer: ReturnType<typeof setTimeout> | undefined;

  const check = () => {
    const rows = inView();
    const stayed = rows.filter((row) => before.has(keyOf(row)));
    const news = stayed.filter((row) => !told.has(keyOf(row)));
    before = new Set(rows.map(keyOf));
    told = new Set(stayed.map(keyOf));
    timer = stayed.length < rows.length ? setTimeout(check, STAY_MS) : undefined;
    if (news.length > 0) tell(news);
  };

  return {
    wake: () => {
      timer ??= setTimeout(check, STAY_MS);
    },
    stop: () => clearTimeout(timer),
  };
}
