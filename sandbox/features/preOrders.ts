/*
 * Tells the app on which days and in which slots a restaurant takes pre-orders. All three routes
 * go through daysFor, which works the days out anew from the sandbox's clock, so answers move on
 * with it.
 */
import type { PreOrderDay, PreOrderSlot } from '@/menu/outletTypes';

import { dayNamed, minutesOf } from '../clock';
import { findRestaurant } from '../data/restaurants';
import { text, type Query } from '../http/query';
import { notFound } from '../http/refusal';
import { preOrderDays } from '../rules/cart/preOrders';
import type { Feature } from '../sandbox';

/** The slots for which a restaurant takes orders. */
export const preOrders: Feature = async (app, { sandbox }) => {
  const daysFor = (query: Query) => {
    const restaurant = findRestaurant(Number(text(query, 'merchant_id')));
    if (!restaurant) throw notFound('This restaurant');
    return preOrderDays(restaurant, sandbox.world.clock.now);
  };

  app.get<{ Querystring: Query }>(
    '/v1/listings/pre_order_date',
    async ({ query }): Promise<PreOrderDay[]> => daysFor(query).map(({ id }) => ({ id })),
  );

  // A date that is not among the days gives an empty list, not a refusal.
  app.get<{ Querystring: Query }>(
    '/v1/listings/pre_order_time',
    async ({ query }): Promise<PreOrderSlot[]> =>
      daysFor(query)
        .find(({ id }) => id === text(query, 'date'))
        ?.slots.map(({ id, name }) => ({ id, name })) ?? [],
  );

  app.get<{ Querystring: Query }>(
    '/v1/listings/pre_order_slot_between_time_for_day',
    async ({ query }): Promise<{ order_day: string; slot: PreOrderSlot | null }> => {
      const { now } = sandbox.world.clock;
      // Without a usable day this means today, and a time that cannot be read counts as minute 0.
      const day = dayNamed(text(query, 'order_day'), now) ?? now.midnight;
      const start = minutesOf(text(query, 'start_time')) ?? 0;
      const end = minutesOf(text(query, 'end_time')) ?? 0;
      // "22:30" is minute 1350 and "00:30" minute 30. As 30 is less than 1350, the end becomes 30
      // + 1440 = 1470, half past midnight on the following day.
      const from = day.plusMinutes(start).epoch;
      // "22:30" to "00:30" ends in the next day.
      const to = day.plusMinutes(end < start ? end + 1440 : end).epoch;
      // The window may cross midnight, so the slots of all days are searched as one list. Both
      // ends belong to the window, and the first match wins.
      const slot = daysFor(query)
        .flatMap(({ slots }) => slots)
        .find(({ at }) => at.epoch >= from && at.epoch <= to);
      return {
        order_day: day.iso.slice(0, 10),
        slot: slot ? { id: slot.id, name: slot.name } : null,
      };
    },
  );
};
