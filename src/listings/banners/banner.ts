import { anyRecord, flag, needed, number, record, text, type Read } from '@/core/net/records';
import { percentOfWidth } from '@/core/tables/windowShare';

export type HomeBanner = Read<typeof readBanner>;
export const readBanner = record({
  id: needed(number),
  title: text,
  description: text,
  image_url: text,
  is_clickable: flag,
  /** What a listing is narrowed by: {cuisines: [3, 7]}, {has_offers: true}. */
  filters: anyRecord,
});

/** From one banner to the next. */
export const BANNER_STEP = percentOfWidth(85);

/** Where a strip of banners that moves by itself goes on to: the next banner, or back to the first. */
export function nextOffset(offset: number, banners: number): number {
  const last = BANNER_STEP * banners - percentOfWidth(79);
  if (offset + BANNER_STEP > last) return 0;
  // Screens round the offsets that they report.
  return Math.floor(offset / BANNER_STEP + 0.01) * BANNER_STEP + BANNER_STEP;
}
