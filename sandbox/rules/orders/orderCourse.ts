import { IndiaTime } from '../../clock';
import type { OrderStep } from '../../data/orderTexts';
import {
  ORDER_COURSES,
  type Dispatch,
  type OrderCourse,
  type PlacedOrder,
} from '../../records/orders';

const MINUTE = 60_000;

/** New orders go well at first, then one after the other shows what else may happen. */
const ROUND: readonly OrderCourse[] = ['on_time', 'on_time', ...ORDER_COURSES];

/** How the next order goes. */
export function nextCourse(dispatch: Dispatch): Pick<PlacedOrder, 'course' | 'minutes'> {
  const course = dispatch.course ?? ROUND[dispatch.sent++ % ROUND.length]!;
  dispatch.course = null;
  return { course, minutes: dispatch.minutes };
}

/** Shares of the whole way at which something new begins. */
const COOKING = 0.15;
const CANCELLED = 0.3;
const RIDING = 0.42;
const ARRIVING = 0.95;

const STEPS = {
  delivery: [
    ['placed', 0],
    ['accepted', 0.08],
    ['cooking', COOKING],
    ['packed', 0.35],
    ['riding', RIDING],
    ['arriving', ARRIVING],
    ['over', 1],
  ],
  take_away: [
    ['placed', 0],
    ['accepted', 0.08],
    ['cooking', COOKING],
    ['ready', 0.5],
    ['over', 1],
  ],
} as const;

/** A late order takes so many times as long. */
const LATE = 1.5;

/** How far an order is at a moment. */
export function progressOf(order: PlacedOrder, now: IndiaTime) {
  const { course, minutes, orderType, placedAt, slot } = order;
  const takes = minutes * (course === 'late' ? LATE : 1);
  // For a later slot the kitchen begins so that the food is there in time.
  const begins = new IndiaTime(Math.max(placedAt, (slot ?? 0) - minutes * MINUTE));
  const share = (now.epoch - begins.epoch) / MINUTE / takes;
  const isCancelled = course === 'cancelled' && share >= CANCELLED;
  const [going] = STEPS[orderType].findLast(([, from]) => share >= from) ?? ['scheduled' as const];
  const step: OrderStep = isCancelled ? 'cancelled' : going;
  return {
    step,
    begins,
    /** When it is over, or is expected to be. */
    ends: begins.plusMinutes(takes * (isCancelled ? CANCELLED : 1)),
    isOver: isCancelled || step === 'over',
    /** The kitchen sees it once it is cooking. */
    lateMinutes: share >= COOKING ? Math.ceil(takes - minutes) : 0,
    /** The rider's way from the restaurant to the door, from 0 to 1. */
    ridden: Math.min(1, Math.max(0, (share - RIDING) / (ARRIVING - RIDING))),
  };
}

export type Progress = ReturnType<typeof progressOf>;

/** The word for it in lists. */
export function statusOf({ step }: Progress): string {
  if (step === 'scheduled') return 'PROORDER';
  if (step === 'cancelled') return 'Cancelled';
  return step === 'over' ? 'Delivered' : 'Processing';
}
