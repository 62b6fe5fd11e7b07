import type { CartInfo } from '@/core/store/types';

/** All taxes of a cart, without the crumbs that sums of fractions leave. */
export const applicableTax = ({ tax_breakdown: taxes = {} }: Partial<CartInfo>): number =>
  Math.round(Object.values(taxes).reduce((sum, tax) => sum + tax, 0) * 100) / 100;
