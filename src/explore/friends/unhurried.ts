import type { LoadPage } from '@/core/paging/page';
import { wait } from '@/platform/wait';

const PAUSE_MS = 1000;

/** Pages after the first one wait a moment: who only scrolls past doesn't fetch the whole community. */
export const unhurried =
  <Item>(load: LoadPage<Item>): LoadPage<Item> =>
  async (page, signal, before) => {
    if (page > 1) await wait(PAUSE_MS);
    return signal.aborted ? null : load(page, signal, before);
  };
