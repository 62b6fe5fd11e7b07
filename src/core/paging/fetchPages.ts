import type { LoadPage, Page } from './page';

const AT_ONCE = 4;

interface Wanted {
  first: number;
  /** Asked for each page: whoever scrolls on meanwhile wants more. */
  last: () => number;
  /** Each page is told what stands before it. */
  needsBefore: boolean;
  signal: AbortSignal;
}

/** Several pages, a few at a time, up to the end of the list if that comes first. Null stands for a failure. */
export async function fetchPages<Item>(
  load: LoadPage<Item>,
  { first, last, needsBefore, signal }: Wanted,
): Promise<(Page<Item> | null)[]> {
  const pages: (Page<Item> | null)[] = [];
  let next = first;
  let end = Infinity;

  async function fetchSome(): Promise<void> {
    while (next <= Math.min(end, last()) && !signal.aborted) {
      const page = next++;
      const before = needsBefore ? pages.flatMap((one) => one?.items ?? []) : [];
      const reply = await load(page, signal, before);
      pages[page - first] = reply;
      const isLast = reply ? !reply.hasNextPage : needsBefore;
      if (isLast) end = Math.min(end, page);
    }
  }
  await Promise.all(Array.from({ length: needsBefore ? 1 : AT_ONCE }, fetchSome));
  return pages.slice(0, end - first + 1);
}
