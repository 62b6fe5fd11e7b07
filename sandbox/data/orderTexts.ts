/** The stages that an order goes through, as the app draws them. */
export const STAGES = {
  delivery: ['order_placed', 'food_preparing', 'rider_picked_up', 'delivered'],
  take_away: ['order_placed', 'food_preparing', 'ready_for_pickup', 'picked_up'],
} as const;

/**
 * Finer than the stages in STAGES: ten steps share four stage numbers, which match positions in
 * either list there. Number 2 is "rider_picked_up" for a delivery and "ready_for_pickup" for
 * take_away, so "riding", "arriving" and "ready" all carry it. Steps with the same number differ
 * in status and words: "cooking" is stage 1 in progress, "packed" is stage 1 completed.
 * "cancelled" has no stage of its own and goes back to 0, as completed. STEP_TEXTS is a Record
 * over this union, so a step added here doesn't compile until it has its texts there.
 */
export type OrderStep =
  | 'scheduled'
  | 'placed'
  | 'accepted'
  | 'cooking'
  | 'packed'
  | 'riding'
  | 'arriving'
  | 'ready'
  | 'over'
  | 'cancelled';

/** The header breaks after its comma, and what stands between stars of a message is darker. */
export const STEP_TEXTS: Record<
  OrderStep,
  readonly [
    stage: 0 | 1 | 2 | 3,
    status: 'in progress' | 'completed',
    header: string,
    title: string,
    message: string,
  ]
> = {
  scheduled: [
    0,
    'completed',
    'Scheduled, see you later',
    'Your order is scheduled',
    'The kitchen begins *in time for your slot*.',
  ],
  placed: [
    0,
    'in progress',
    'Order placed, waiting for the kitchen',
    'Waiting for the restaurant to confirm',
    'This takes *a moment*.',
  ],
  accepted: [
    0,
    'completed',
    'Order accepted, the pans are getting hot',
    'The restaurant has your order',
    'The kitchen *starts right away*.',
  ],
  cooking: [
    1,
    'in progress',
    'Food in the making, it smells good already',
    'Your food is being prepared',
    'Your dishes are *on the stove*.',
  ],
  packed: [
    1,
    'completed',
    'Packed and warm, about to leave',
    'Your food is about to leave',
    'Everything is *packed*.',
  ],
  riding: [
    2,
    'in progress',
    'On the way, get your plates ready',
    'Your order is on its way',
    'Your food was *picked up* at the restaurant.',
  ],
  arriving: [
    2,
    'completed',
    'Almost there, listen for the bell',
    'Your order is at your door',
    'Your food is *just outside*.',
  ],
  ready: [
    2,
    'in progress',
    'Ready for pickup, come and get it',
    'Your order is ready for pickup',
    'Your food waits *at the counter*.',
  ],
  over: [
    3,
    'completed',
    'Delivered, enjoy your meal',
    'Delivered. How was it?',
    'Enjoy your meal!',
  ],
  cancelled: [
    0,
    'completed',
    'Cancelled, we are sorry',
    'The restaurant had to cancel',
    'You get *your money back*.',
  ],
};
