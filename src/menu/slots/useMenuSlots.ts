/*
 * Loads the days an outlet offers, then the slots of the day in front, and returns both as the
 * state of a slot picker. One SlotChoice holds the days, the index, the slots and the chosen slot,
 * so they change together. The two counters exist to run the fetch effects again. Both effects
 * abort their request when their inputs change or the hook unmounts.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { OrderingType, PreOrderSelection } from '@/core/store/types';
import { strings } from '@/core/tables/strings';
import { formatDate } from '@/core/util/dates';
import { useWhenStale } from '@/ui/frame/useWhenStale';
import type { SlotPickerState } from '@/ui/widgets/SlotPicker';

import { fetchPreOrderDays, fetchPreOrderSlots } from '../api';
import type { PreOrderDay, PreOrderSlot } from '../outletTypes';
import { openChoice, receiveSlots, showDay, type SlotChoice } from './slotChoice';

/** The days and slots for which an outlet takes orders. */
export function useMenuSlots(
  merchantId: number,
  mode: OrderingType,
  selected: PreOrderSelection | null,
): SlotPickerState & { chooseSlot: (slotId: string) => void } {
  const [choice, setChoice] = useState<SlotChoice>();
  const [hasFailed, setHasFailed] = useState(false);
  const [askedForDays, setAskedForDays] = useState(1);
  const [askedForSlots, setAskedForSlots] = useState(1);
  // Undefined before the days arrive, and also for an empty list: index is 0 then, but days[0]
  // doesn't exist. No slots are asked for in either case.
  const day = choice?.days[choice.index];

  // As an effect event this reads the latest selection, without a changed selection causing a new
  // request.
  const takeDays = useEffectEvent((days: PreOrderDay[] | null) => {
    // Null counts as a failure and makes retry available. An empty list is an answer: it is
    // stored, which ends the loading state, and then reported.
    if (!days) return setHasFailed(true);
    setChoice(openChoice(days, selected));
    if (days.length > 0) return;
    void combinedEvents('api_error', {
      Error_type: 'PreOrder Time Slot',
      Error_message: strings.lblSlotNotAvailable,
      Error_source: 'PreOrder Time Slot Popup',
    });
  });
  useEffect(() => {
    const leaving = new AbortController();
    const { signal } = leaving;
    void fetchPreOrderDays(merchantId, mode, signal).then((days) => {
      if (!signal.aborted) takeDays(days);
    });
    return () => leaving.abort();
  }, [merchantId, mode, askedForDays]);

  const takeSlots = useEffectEvent((of: PreOrderDay, slots: PreOrderSlot[] | null) => {
    if (!slots) return setHasFailed(true);
    // Works on the state of the moment: the choice may have been cleared, or another day shown,
    // since the request began.
    setChoice((now) => now && receiveSlots(now, of, slots, selected));
  });
  useEffect(() => {
    if (!day) return;
    const leaving = new AbortController();
    const { signal } = leaving;
    void fetchPreOrderSlots(merchantId, mode, day.id, signal).then((slots) => {
      if (!signal.aborted) takeSlots(day, slots);
    });
    return () => leaving.abort();
  }, [merchantId, mode, day, askedForSlots]);

  // Times that were free yesterday can't be had today.
  useWhenStale(() => {
    setHasFailed(false);
    // Without a choice there is no day either, so the effect for the slots aborts its request and
    // waits for the new days.
    setChoice(undefined);
    setAskedForDays(askedForDays + 1);
  });

  // Returns undefined where there is no day to go to: with three days and index 2, step(1) finds
  // nothing at days[3].
  const step = (by: number) => {
    if (!choice?.days[choice.index + by]) return undefined;
    return () => {
      setHasFailed(false);
      setChoice(showDay(choice, choice.index + by));
    };
  };
  const retry = () => {
    setHasFailed(false);
    // If there is a choice, the days did arrive and only their slots need to be asked for again.
    if (choice) setAskedForSlots(askedForSlots + 1);
    else setAskedForDays(askedForDays + 1);
  };
  return {
    isLoading: choice === undefined,
    retry: hasFailed ? retry : undefined,
    day: day && {
      id: day.id,
      title: formatDate({
        date: day.id,
        inputFormat: 'MMMM DD (dddd)',
        outputFormat: 'MMMM DD, YYYY (dddd)',
      }),
      slots: choice?.slots?.map(({ id, name }) => ({ id, title: name })),
    },
    noSlots: strings.lblSlotNotAvailable,
    slotId: choice?.slotId,
    toPreviousDay: step(-1),
    toNextDay: step(1),
    chooseSlot: (slotId) => setChoice((now) => now && { ...now, slotId }),
  };
}
