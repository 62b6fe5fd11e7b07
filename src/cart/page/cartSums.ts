import { strings } from '@/core/tables/strings';
import { rupees } from '@/core/text/rupees';
import { roundDownNearest } from '@/core/tokens/tokenService';
import { applicableTax } from '@/payment/applicableTax';

import type { CartInfo } from '../cartTypes';

/** What tokens take off a cart. */
export interface RedeemedTokens {
  rupees: number;
  tokens: number;
  /** Only whole rupees' worth of tokens are spoken of. */
  shown: number;
}

/** Products of fractions leave crumbs: 16.17 × 10 is 161.70000000000002. */
const toCents = (value: number): number => Math.round(value * 100) / 100;

export function tokensFor(rupees: number, tokensPerRupee: number): RedeemedTokens {
  const tokens = toCents(rupees * tokensPerRupee);
  return { rupees, tokens, shown: roundDownNearest(tokens, tokensPerRupee) };
}

/** Rupees that offers save on a cart, tokens left out. */
export function totalSavings(cart: Partial<CartInfo>): number {
  const delivery = cart.free_delivery_applied ? (cart.actual_delivery_charges ?? 0) : 0;
  if (cart.discount_amount === undefined) return delivery;
  return Math.trunc(delivery) + Math.trunc(cart.discount_amount);
}

export interface BillRow {
  name: 'subtotal' | 'delivery' | 'packaging' | 'tokens' | 'discount' | 'taxes';
  label: string;
  amount: string;
  /** What it would have cost. */
  before?: string;
  /** Drawn as something won. */
  isSaving?: boolean;
}

/** Everything that leads from the price of the dishes to the total. */
export function billRows(cart: Partial<CartInfo>): BillRow[] {
  const rows: BillRow[] = [
    { name: 'subtotal', label: strings.lblItemTotal, amount: rupees(cart.sub_total ?? 0) },
  ];
  if (cart.free_delivery_applied) {
    rows.push({
      name: 'delivery',
      label: strings.lblDeliveryCharge,
      before: rupees(cart.actual_delivery_charges ?? 0),
      amount: strings.lblFree,
      isSaving: true,
    });
  } else if (cart.delivery_charges !== undefined) {
    const amount = rupees(cart.delivery_charges);
    rows.push({ name: 'delivery', label: strings.lblDeliveryCharge, amount });
  }
  if (cart.packaging_charges) {
    const label = cart.packaging_charges_name ?? '';
    rows.push({ name: 'packaging', label, amount: rupees(cart.packaging_charges) });
  }
  if (cart.token_amount && cart.token_amount > 0) {
    rows.push({ name: 'tokens', label: 'Token discount', amount: `-${rupees(cart.token_amount)}` });
  }
  if (cart.reward_applied && cart.discount_amount && cart.discount_amount > 0) {
    const { promotional_code: code } = cart.reward_applied;
    rows.push({
      name: 'discount',
      label: code ? `${strings.lblDiscountApplied} (${code})` : strings.lblDiscountApplied,
      amount: `-${rupees(cart.discount_amount)}`,
      isSaving: true,
    });
  }
  const taxes = rupees(applicableTax(cart));
  return [...rows, { name: 'taxes', label: strings.lblApplicableTaxes, amount: taxes }];
}

/** The taxes that have a name for the person, one by one. */
export const taxRows = ({ tax_breakdown: taxes = {} }: Partial<CartInfo>) =>
  [
    [strings.lblTaxOnItem, taxes.item_taxes],
    [strings.lblTaxOnDelivery, taxes.service_tax],
    [strings.lblTaxOnPackaging, taxes.packaging_tax],
    [strings.lblTaxOnDelivery, taxes.delivery_taxes],
  ].flatMap(([label, tax]) =>
    typeof tax === 'number' && tax > 0 ? [{ label: String(label), amount: rupees(tax) }] : [],
  );
