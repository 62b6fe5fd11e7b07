import { strings } from '@/core/tables/strings';

import type { OrderSummary } from '../summaryTypes';

type Amount = OrderSummary['gross_amount'];

export interface BillRow {
  label: string;
  amount: string;
  isSaving?: boolean;
}

const isCharged = (amount: Amount): boolean => amount !== undefined && Number(amount) !== 0;

/** A row, or none without an amount. Amounts are shown as the backend writes them. */
const row = (label: string, amount: Amount): BillRow[] =>
  amount === undefined ? [] : [{ label, amount: `₹${amount}` }];

/** What makes up the total, but for the taxes. */
export function chargeRows(order: OrderSummary): BillRow[] {
  const { packaging_charges: packaging, delivery_charges: delivery, discount_amount } = order;
  return [
    ...row(strings.lblItemTotal, order.amount_spent),
    ...(isCharged(packaging) ? row(order.packaging_charges_name, packaging) : []),
    ...(isCharged(delivery) ? row(strings.lblDeliveryCharge, delivery) : []),
    ...(order.discounts && isCharged(discount_amount)
      ? [{ label: strings.lblDiscountApplied, amount: `- ₹${discount_amount}`, isSaving: true }]
      : []),
  ];
}

/** What the taxes are made of. */
export const taxRows = ({ tax_details, tax_breakdown: taxes }: OrderSummary): BillRow[] => [
  ...(tax_details?.details ?? []).flatMap(({ name, value }) => row(name, value)),
  ...row(strings.lblTaxOnItem, taxes.item_taxes),
  ...row(strings.lblTaxOnDelivery, taxes.service_tax),
  ...row(strings.lblTaxOnPackaging, taxes.packaging_tax),
];
