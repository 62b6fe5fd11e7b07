/** An order that is over can be had again; any other one can be followed. */
export const isOver = (order: { order_status?: string }): boolean =>
  order.order_status === 'Delivered' || order.order_status === 'Cancelled';
