import { isMerchant, type AskReccoNudge, type ListingMerchant } from '@/listings/merchantTypes';

/** A row among the restaurants. */
export type PlacedRow =
  | { type: 'restaurant'; merchant: ListingMerchant }
  /** The category at `index`, on a ground of its own colour. */
  | { type: 'category'; index: number; color: string }
  /** The way to all restaurants with the lowest-price promise. */
  | { type: 'explore_all' };

/** Rows above the restaurants. They are always there, with or without something to show. */
export const TOP_ROWS = [
  { type: 'explore' },
  { type: 'cuisines' },
  { type: 'snapshots' },
  { type: 'banners' },
  { type: 'recommended' },
  { type: 'categories' },
  { type: 'heading' },
] as const;

export type SectionName = Exclude<(typeof TOP_ROWS)[number]['type'], 'categories' | 'heading'>;

export type ListingRowData = PlacedRow | (typeof TOP_ROWS)[number] | { type: 'invitation' };

export interface RowLayout {
  /** Categories stand between the restaurants rather than together above them. */
  spreadsCategories: boolean;
  /** How many there are. */
  categories: number;
  /** Where the first stands and how far apart they are. Without it, every tenth place has one. */
  positions?: { first_position?: number; position_interval?: number };
  colors?: readonly string[];
}

const FIRST_PLACE = 5;
const EVERY = 10;
const COLOR = '#FCF8D6';

/** The category that comes before the restaurant at a place, if any. */
function categoryAt(place: number, layout: RowLayout): PlacedRow[] {
  const { spreadsCategories, categories, positions, colors } = layout;
  const { first_position: first, position_interval: interval } = positions ?? {
    first_position: FIRST_PLACE,
    position_interval: EVERY,
  };
  if (!spreadsCategories || first === undefined || place < first) return [];
  const index = place === first ? 0 : (place - first) / (interval || NaN);
  if (!Number.isInteger(index) || index >= categories) return [];
  return [{ type: 'category', index, color: colors?.[index] ?? COLOR }];
}

/**
 * The rows of a page. Places count on from the `shown` rows of the pages before, whatever these
 * hold; the rows that come in between on this page don't count yet.
 */
export function placeRows(
  merchants: readonly (ListingMerchant | AskReccoNudge)[],
  shown: number,
  layout: RowLayout,
): PlacedRow[] {
  return merchants.flatMap((merchant, index) => {
    const place = shown + index;
    const rows = categoryAt(place, layout);
    if (!layout.spreadsCategories && place === FIRST_PLACE) rows.push({ type: 'explore_all' });
    if (isMerchant(merchant)) rows.push({ type: 'restaurant', merchant });
    return rows;
  });
}

/** The rows with categories that came after them, as far as there is still room at their places. */
export function addCategories(
  rows: readonly PlacedRow[],
  layout: RowLayout,
  isFree: (place: number) => boolean,
): readonly PlacedRow[] {
  if (rows.some(({ type }) => type === 'category')) return rows;
  return rows.flatMap((row, place) => {
    const category = categoryAt(place, layout);
    return category.length > 0 && isFree(place) ? [...category, row] : [row];
  });
}

const INVITATION = 5;

/** All rows of the page. The invitation always has the same place, whatever else would stand there. */
export const listingRows = (placed: readonly PlacedRow[]): ListingRowData[] => [
  ...TOP_ROWS,
  ...placed.map((row, place) => (place === INVITATION ? ({ type: 'invitation' } as const) : row)),
];

export const keyOfRow = (row: ListingRowData): string => {
  if (row.type === 'restaurant') return String(row.merchant.id);
  return row.type === 'category' ? `category ${row.index}` : row.type;
};
