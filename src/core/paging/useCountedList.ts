import type { Page } from './page';
import { usePagedList, type PagedListControls, type PagedListOptions } from './usePagedList';

/** A page that also tells how long the whole list is. */
export type CountedPage<Item> = Page<Item> & { total: number };

export type CountedList<Item> = PagedListControls<Item> & { total: number };

interface Options<Item> extends PagedListOptions<Item> {
  load: (page: number, signal: AbortSignal) => Promise<CountedPage<Item> | null>;
}

/** `usePagedList` with the length of the whole list. It is 0 until that is known. */
export function useCountedList<Item>(options: Options<Item>): CountedList<Item> {
  const list = usePagedList<Item>(options);
  return { ...list, total: list.total ?? 0 };
}
