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
      const day = dayNamed(text(query, 'order_day'), now) ?? now.midnight;
      const [from, to] = ['start_time', 'end_time'].map((key) =>
        day.plusMinutes(minutesOf(text(query, key)) ?? 0),
      );
      const slot = daysFor(query)
        .flatMap(({ slots }) => slots)
        .find(({ at }) => at.epoch >= from!.epoch && at.epoch <= to!.epoch);
      return {
        order_day: day.iso.slice(0, 10),
        slot: slot ? { id: slot.id, name: slot.name } : null,
      };
    },
  );
};
