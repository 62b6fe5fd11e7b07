import { STEP_TEXTS } from '../../data/orderTexts';
import { logoPicture } from '../../data/pictures';
import { findRestaurant } from '../../data/restaurants';
import type { OpenCart } from '../../records/carts';
import type { PlacedOrder } from '../../records/orders';
import type { Person } from '../../records/people';
import type { ActiveOrder } from '../../types/orders';
import type { World } from '../../world';
import { progressOf } from './orderCourse';

/** An order stays on Home for this long after the kitchen began. */
const SHOWN_FOR = 3 * 3_600_000;
/** And a cart after it was last used. */
const CART_SHOWN_FOR = 24 * 3_600_000;

function toActive(
  { id, restaurantId, orderType }: Pick<PlacedOrder, 'id' | 'restaurantId' | 'orderType'>,
  page: ActiveOrder['redirect_url']['page'],
  message: string,
): ActiveOrder {
  const restaurant = findRestaurant(restaurantId)!;
  const { id: merchant_id, name } = restaurant;
  return {
    name,
    image: logoPicture(restaurant),
    message,
    redirect_url: { page, id, merchant_id, name, ordering_type: orderType },
  };
}

function toOpenCart(cart: OpenCart): ActiveOrder {
  const count = cart.lines.reduce((sum, { quantity }) => sum + quantity, 0);
  return toActive(
    cart,
    'view_cart',
    `${count} ${count === 1 ? 'item waits' : 'items wait'} in your cart`,
  );
}

function openCartsOf({ carts, clock }: World, person: Person | null): ActiveOrder[] {
  return (
    [...carts.values()]
      .filter(({ personId, lines }) => person && personId === person.id && lines.length > 0)
      .filter(({ usedAt }) => clock.now.epoch - usedAt < CART_SHOWN_FOR)
      .sort((a, b) => b.usedAt - a.usedAt)
      // Somebody who lost a cart begins another: only the last one of a restaurant counts.
      .filter(
        ({ restaurantId }, index, all) =>
          index === all.findIndex((one) => one.restaurantId === restaurantId),
      )
      .map(toOpenCart)
  );
}

/** What waits for somebody on Home: their open carts, and the latest of their `orders`. */
export function activeOrdersOf(
  world: World,
  person: Person | null,
  orders: readonly PlacedOrder[],
): ActiveOrder[] {
  const { now } = world.clock;
  const running = orders
    .map((order) => ({ order, ...progressOf(order, now) }))
    .filter(({ begins }) => now.epoch - begins.epoch < SHOWN_FOR)
    .map(({ order, step, isOver }) =>
      toActive(
        order,
        isOver ? 'order_status' : 'track_order',
        // Who has said how it was isn't asked again.
        STEP_TEXTS[step][order.review ? 2 : 3],
      ),
    );
  return [...openCartsOf(world, person), ...running];
}
