import { readCart, type CartInfo } from '@/cart/cartTypes';
import type { Answer, SentRequest } from '@/core/net/testBackend';

import type { openBackend } from '../openBackend';

/** For tests: a network between the app and the sandbox that does what it is told. */

const WAY_MS = 100;
const SLOW_MS = 3000;

const PATHS = {
  dish: /^post v1\/carts\/(add|remove)$/,
  change: /^put v1\/carts\/\d+$/,
  reading: /^post v1\/carts\/info$/,
  account: /active_orders$/,
  offer: /_offer$/,
  menu: /listings\/menu$/,
};
export type Kind = keyof typeof PATHS;
export const KINDS = Object.keys(PATHS) as Kind[];

export const FATES = ['answer lost', 'request lost', 'refused'] as const;
export type Fate = (typeof FATES)[number];

/** What a page tells of a cart, or a backend keeps. */
export const gistOf = (cart: Partial<CartInfo>) =>
  JSON.stringify({
    dishes: cart.cart_items?.map(({ name, quantity }) => `${quantity} ${name}`).join(', '),
    mode: cart.ordering_type,
    slot: cart.schedule_time,
    note: cart.cooking_instructions,
    coupon: cart.reward_applied?.promotional_code,
    total: cart.gross_amount,
  });

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

export function createNetwork(
  answer: Awaited<ReturnType<typeof openBackend>>['answer'],
  note: (line: string) => void,
) {
  let slow: readonly Kind[] = [];
  let fates: { kind: Kind; fate: Fate }[] = [];

  return {
    /** From now on all goes well, but for requests of these kinds, whose answers take seconds. */
    calm(slowKinds: readonly Kind[] = []): void {
      [slow, fates] = [slowKinds, []];
    },
    /** What happens to the next request of a kind. */
    meet: (kind: Kind, fate: Fate) => void fates.push({ kind, fate }),

    async reply({ method, path, query, body, headers }: SentRequest): Promise<Answer> {
      const kind = KINDS.find((one) => PATHS[one].test(`${method} ${path}`));
      const at = fates.findIndex((one) => one.kind === kind);
      const fate = at < 0 ? '' : fates.splice(at, 1)[0]!.fate;
      if (kind) note(`    ${method} ${path} ${JSON.stringify(body ?? '')} ${fate.toUpperCase()}`);
      await wait(WAY_MS);
      if (fate === 'request lost') return 'offline';
      if (fate === 'refused') return { status: 422, body: { message: 'No.' } };
      const { status, body: all } = await answer({
        ...{ method, path: `/${path}`, query: Object.fromEntries(query), body },
        token: headers.Authorization as string | undefined,
      });
      // The dishes of a menu are many, and nobody looks at them.
      const { cart_details } = all as { cart_details?: unknown };
      const sent = kind === 'menu' ? { brands: [], cart_details } : all;
      await wait(kind && slow.includes(kind) ? SLOW_MS : WAY_MS);
      const cart = readCart(kind === 'menu' ? cart_details : sent);
      if (kind) note(`      ← ${path} ${status} ${cart ? gistOf(cart) : ''} ${fate.toUpperCase()}`);
      return fate === 'answer lost' ? 'offline' : { status, body: sent };
    },
  };
}
