import { flag, listOf, needed, number, or, record, text, type Read } from '@/core/net/records';

/** Another outlet of the same restaurant. */
export type SiblingOutlet = Read<typeof readSiblingOutlet>;
export const readSiblingOutlet = record({
  id: needed(number),
  location: or(text, ''),
  open_now: or(flag, false),
  delivery_possible: or(flag, false),
  /** Minutes; missing where the outlet doesn't deliver. */
  delivery_time: number,
  /** Kilometres. */
  distance: number,
});

/** What the person had here last. */
export type PreviousOrder = Read<typeof readPreviousOrder>;
export const readPreviousOrder = record({
  id: needed(number),
  order_items: listOf(
    record({ name: or(text, ''), item_image: text, item_attribute: text, subtotal: number }),
  ),
});

export const readPreOrderDay = record({
  /** "March 14 (Friday)" */
  id: needed(text),
});
export type PreOrderDay = Read<typeof readPreOrderDay>;

export const readPreOrderSlot = record({ id: needed(text), name: or(text, '') });
export type PreOrderSlot = Read<typeof readPreOrderSlot>;

/** The slot that suits a wish for a day and a time. */
export const readSlotOfDay = record({
  /** ISO date. */
  order_day: text,
  slot: readPreOrderSlot,
});
