export interface Page<Item> {
  items: readonly Item[];
  hasNextPage: boolean;
  /** How long the whole list is, where its pages tell. */
  total?: number;
}

/** Fetches a page, which follows the items `before` it. Null stands for a failure. */
export type LoadPage<Item> = (
  page: number,
  signal: AbortSignal,
  before: readonly Item[],
) => Promise<Page<Item> | null>;
