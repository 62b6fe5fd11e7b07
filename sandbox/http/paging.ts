import { text, type Query } from './query';

const PAGE = 10;

export interface Page<Item> {
  items: Item[];
  number: number;
  hasNext: boolean;
}

/** The page that `page_no` asks for, the first when it is away. */
export function pageOf<Item>(items: readonly Item[], query: Query, size = PAGE): Page<Item> {
  const number = Math.max(1, Math.floor(Number(text(query, 'page_no'))) || 1);
  const end = number * size;
  return { items: items.slice(end - size, end), number, hasNext: items.length > end };
}
