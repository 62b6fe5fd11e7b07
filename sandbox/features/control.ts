/*
 * Turns the sandbox's state over HTTP: the world and its clock, kitchens, bank, orders, flags and
 * planned failures. Most settings live on sandbox.world, where other features read them, as the
 * bank does with next. A reset replaces that object, so handlers take it from sandbox at each
 * call. Failures live beside the world and are cleared on their own.
 */
import type { FastifyRequest } from 'fastify';

import { Clock } from '../clock';
import { findRestaurant } from '../data/restaurants';
import { hostOf } from '../http/cors';
import type { Failure } from '../http/failures';
import { Refusal } from '../http/refusal';
import {
  BANK_ENDS,
  ORDER_COURSES,
  type BankEnd,
  type Downtime,
  type OrderCourse,
} from '../records/orders';
import type { Feature } from '../sandbox';
import { createWorld, isSeedName, seeds } from '../seeds/seeds';

interface ClockChange {
  /** ISO date and time, or epoch milliseconds. */
  now?: string | number;
  /**
   * Counted from now if both are sent, else from the clock's present time. A negative number goes
   * back.
   */
  advance_minutes?: number;
  frozen?: boolean;
}

/**
 * Epoch milliseconds must come as a number, as the same digits in a string are no date. A date
 * alone is read as UTC, one with a time but no offset as the machine's local time. NaN is stopped
 * here, before it reaches the clock.
 */
function epochOf(now: string | number): number {
  const epoch = new Date(now).getTime();
  if (Number.isNaN(epoch)) throw new Refusal(422, `"${now}" is no date.`);
  return epoch;
}

/** Browsers name the page that a request comes from. One of the same host may be on another port, as Metro's are. */
function isForeign({ headers, hostname }: FastifyRequest): boolean {
  const { origin } = headers;
  if (headers['sec-fetch-site'] === 'cross-site') return true;
  // Tools outside a browser usually send no Origin and pass here.
  return origin !== undefined && hostOf(origin) !== hostname;
}

/** What tests and developers turn. The app never calls these. */
export const control: Feature = async (app, { sandbox }) => {
  // Any page that is open in the same browser could reset a developer's world.
  app.addHook('onRequest', async (request) => {
    // onRequest runs before the body is read and the handler starts, so a refused request has
    // changed nothing.
    if (isForeign(request)) throw new Refusal(403, 'Only pages of this host may do that.');
  });

  const state = () => {
    const { seed, clock } = sandbox.world;
    return {
      seed,
      now: new Date(clock.now.epoch).toISOString(),
      in_india: clock.now.stamp,
      frozen: clock.frozen,
    };
  };

  app.get('/sandbox/state', async () => ({ ...state(), seeds: Object.keys(seeds) }));

  app.post<{ Body: { seed?: string; now?: string | number } }>(
    '/sandbox/reset',
    async ({ body }) => {
      const seed = body.seed ?? sandbox.world.seed;
      if (!isSeedName(seed)) throw new Refusal(422, `There is no seed "${seed}".`);
      // Without a time the new world goes on from the old clock, which therefore has to be read
      // before the world is replaced.
      const now = body.now === undefined ? sandbox.world.clock.now.epoch : epochOf(body.now);
      // A new world alone would leave these in force.
      sandbox.failures.clear();
      sandbox.world = createWorld(seed, new Clock(now, body.now !== undefined));
      return state();
    },
  );

  app.post<{ Body: ClockChange }>('/sandbox/clock', async ({ body }) => {
    const { clock } = sandbox.world;
    const from = body.now === undefined ? clock.now.epoch : epochOf(body.now);
    // With advance_minutes 30 and no now, the clock moves on by 30 * 60,000 = 1,800,000 ms.
    // Without frozen it keeps running or standing as before.
    clock.set(from + (body.advance_minutes ?? 0) * 60_000, body.frozen ?? clock.frozen);
    return state();
  });

  /** Prices and stocks may change while people look at their carts. */
  app.post<{ Body: { merchant_id?: number; price_change?: number; sold_out?: string[] } }>(
    '/sandbox/kitchen',
    async ({ body }) => {
      // Each call replaces the restaurant's whole entry: what is left out goes back to no price
      // change or nothing sold out.
      const { merchant_id: id, price_change: priceChange = 0, sold_out: soldOut = [] } = body;
      if (!id || !findRestaurant(id)) throw new Refusal(422, 'Say the merchant_id.');
      sandbox.world.kitchenNews.set(id, { priceChange, soldOut });
      return body;
    },
  );

  /** What stays away stays as it is. */
  app.post<{ Body: { next?: BankEnd | null; upi_apps?: string[]; downtime?: Downtime[] } }>(
    '/sandbox/bank',
    async ({ body }) => {
      const { bank } = sandbox.world;
      // null passes, being falsy, and then clears the setting below; undefined leaves it alone.
      if (body.next && !BANK_ENDS.includes(body.next)) {
        throw new Refusal(422, `"next" is one of: ${BANK_ENDS.join(', ')}.`);
      }
      if (body.next !== undefined) bank.next = body.next;
      bank.upiApps = body.upi_apps ?? bank.upiApps;
      bank.downtime = body.downtime ?? bank.downtime;
      return { next: bank.next, upi_apps: bank.upiApps, downtime: bank.downtime };
    },
  );

  /** What stays away stays as it is. */
  app.post<{ Body: { next?: OrderCourse | null; minutes?: number } }>(
    '/sandbox/orders',
    async ({ body }) => {
      const { dispatch } = sandbox.world;
      if (body.next && !ORDER_COURSES.includes(body.next)) {
        throw new Refusal(422, `"next" is one of: ${ORDER_COURSES.join(', ')}.`);
      }
      if (body.next !== undefined) dispatch.course = body.next;
      // ?? lets 0 minutes through, which || would ignore.
      dispatch.minutes = body.minutes ?? dispatch.minutes;
      return { next: dispatch.course, minutes: dispatch.minutes };
    },
  );

  app.get('/sandbox/last_code', async () => {
    // A Map keeps its keys in the order of insertion, so the last is the number added latest. It
    // is null before any code was sent.
    const mobile = [...sandbox.world.codesSent.keys()].at(-1) ?? null;
    return { mobile, code: sandbox.code };
  });

  app.post<{ Body: Failure }>('/sandbox/failures', async ({ body }, reply) => {
    // A rule with neither would have no effect to apply.
    if (!body.path || (!body.status && !body.delay_ms)) {
      throw new Refusal(422, 'Say the path, and a status or delay_ms.');
    }
    sandbox.failures.add(body);
    return reply.code(201).send(body);
  });

  app.delete('/sandbox/failures', async (_request, reply) => {
    sandbox.failures.clear();
    return reply.code(204).send();
  });

  app.post<{ Body: Record<string, unknown> }>('/sandbox/flags', async ({ body }) => {
    // Adds to the flags there are; names that aren't sent keep their values.
    for (const [name, value] of Object.entries(body)) sandbox.world.flags.set(name, value);
    return Object.fromEntries(sandbox.world.flags);
  });
};
