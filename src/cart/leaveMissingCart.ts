import { isNo, type Order } from './cartRequests';
import { readCartAgain } from './changeCart';
import { leaveCart } from './keptCart';

/** A dish was refused because there is no such thing: perhaps the cart was ordered from another phone. */
export async function leaveMissingCart(order: Order): Promise<void> {
  if (order.cartId !== null && isNo(await readCartAgain(order))) leaveCart(order);
}
