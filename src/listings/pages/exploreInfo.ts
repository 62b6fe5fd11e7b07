import { anyRecord, needed, number, record, text, type Read } from '@/core/net/records';

/** A card to explore, and the page of its own that it can stand for. */
export type CustomExploreInfo = Read<typeof readExploreInfo>;
export const readExploreInfo = record({
  id: needed(number),
  /** "offers", "new" and "gourmet" have pages of the app; any other word means a page made of this record. */
  title: text,
  category_type: text,
  card_title: text,
  card_icon: text,
  page_title: text,
  page_subtitle: text,
  page_icon: text,
  page_bg_color: text,
  filters: anyRecord,
});
