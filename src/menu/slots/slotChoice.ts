import type { PreOrderSelection } from '@/core/store/types';

import type { PreOrderDay, PreOrderSlot } from '../outletTypes';

/** The day in front, its slots and the one that is chosen. */
export interface SlotChoice {
  days: readonly PreOrderDay[];
  index: number;
  /** Missing while they are on their way. */
  slots?: readonly PreOrderSlot[];
  slotId?: string;
}

/** Begins on the day that was chosen before, if it is still offered. */
export function openChoice(
  days: readonly PreOrderDay[],
  selected: PreOrderSelection | null,
): SlotChoice {
  const index = days.findIndex(({ id }) => id === selected?.strDate);
  return { days, index: Math.max(index, 0) };
}

/** The slots of the day before go at once: none of them may be ordered for the new day. */
export const showDay = ({ days }: SlotChoice, index: number): SlotChoice => ({ days, index });

/** Takes the slots of a day, unless another one has come to the front since they were asked for. */
export function receiveSlots(
  choice: SlotChoice,
  day: PreOrderDay,
  slots: readonly PreOrderSlot[],
  selected: PreOrderSelection | null,
): SlotChoice {
  if (choice.days[choice.index]?.id !== day.id) return choice;
  const before = selected?.strDate === undefined ? undefined : selected.strTime.id;
  return { ...choice, slots, slotId: slots.find(({ id }) => id === before)?.id };
}
