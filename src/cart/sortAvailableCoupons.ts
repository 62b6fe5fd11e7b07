interface Coupon {
  is_enabled?: boolean;
  minimum_order_value?: number | string | null;
  savings?: number | null;
}

const isUsable = (coupon: Coupon, subTotal: number): boolean =>
  coupon.is_enabled === true && !(subTotal < Number(coupon.minimum_order_value ?? NaN));

/** Copies of the coupons, usable ones first, and of each kind those that save most first. */
export function sortAvailableCoupons<Offer extends Coupon>(
  coupons: readonly Offer[],
  cart: { sub_total?: number | string | null } | null | undefined,
): (Offer & { disabled: 0 | 1 })[] {
  const subTotal = Number(cart?.sub_total ?? NaN);
  return coupons
    .map((coupon) => ({
      ...coupon,
      disabled: isUsable(coupon, subTotal) ? (0 as const) : (1 as const),
    }))
    .sort((a, b) => a.disabled - b.disabled || (b.savings ?? NaN) - (a.savings ?? NaN) || 0);
}
