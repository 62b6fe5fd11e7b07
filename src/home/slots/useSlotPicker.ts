import { useEffect, useState } from 'react';

import { setPreOrderFilter } from '@/core/store/filterSlice';
import { useAppDispatch } from '@/core/store/hooks';
import type { PreOrderFilter } from '@/core/store/types';
import { fetchSlotDays, type SlotDay } from '@/listings/slots/fetchSlotDays';
import { activeSlots, dayTitle, slotFilter } from '@/listings/slots/slots';
import { useWhenStale } from '@/ui/frame/useWhenStale';
import type { SlotPickerState } from '@/ui/widgets/SlotPicker';

interface HomeSlotPicker extends SlotPickerState {
  chooseSlot: (slotId: string) => void;
  /** Narrows the lists to the chosen slot. Null without one. */
  apply: () => PreOrderFilter | null;
}

/** The choice of a day and a time to order for. It begins anew with each opening. */
export function useSlotPicker(): HomeSlotPicker {
  const dispatch = useAppDispatch();
  const [days, setDays] = useState<SlotDay[] | null>();
  const [attempt, setAttempt] = useState(1);
  const [index, setIndex] = useState(0);
  const [slotId, setSlotId] = useState<string>();
  const day = days?.[index];

  useEffect(() => {
    const leaving = new AbortController();
    void fetchSlotDays(leaving.signal).then((reply) => {
      if (!leaving.signal.aborted) setDays(reply);
    });
    return () => leaving.abort();
  }, [attempt]);

  function retry() {
    setDays(undefined);
    setAttempt(attempt + 1);
  }

  // Times that were free yesterday can't be had today.
  useWhenStale(() => {
    setIndex(0);
    setSlotId(undefined);
    retry();
  });

  return {
    isLoading: days === undefined,
    retry: days === null ? retry : undefined,
    day: day && { id: day.id, title: dayTitle(day.id), slots: activeSlots(day) },
    noSlots: 'Slots Not available',
    slotId,
    chooseSlot: setSlotId,
    /** The time stays chosen on the way back only. */
    toPreviousDay: index > 0 ? () => setIndex(index - 1) : undefined,
    toNextDay:
      index < (days?.length ?? 0) - 1
        ? () => {
            setIndex(index + 1);
            setSlotId(undefined);
          }
        : undefined,
    apply() {
      if (!day || !slotId) return null;
      const filter = slotFilter(day.id, slotId);
      dispatch(setPreOrderFilter(filter));
      return filter;
    },
  };
}
