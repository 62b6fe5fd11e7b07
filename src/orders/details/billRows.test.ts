/*
 * Checks the rows of a bill as plain texts, with orders made by the real reader from raw fields.
 * That covers the reading and the row building in one go, including amounts sent as numbers or as
 * texts.
 */
import { readOrderSummary } from '../summaryTypes';
import { chargeRows, taxRows } from './billRows';

/**
 * Holds just enough for the reader to give an order; each test adds its own fields.
 */
const bill = (sent: object) =>
  readOrderSummary({
    id: 7,
    restaurant_details: { id: 1 },
    amount_spent: '420.50',
    packaging_charges_name: 'Packing',
    ...sent,
  })!;

test.each<[string, object, string[]]>([
  [
    'amounts stand as they were sent',
    { packaging_charges: 15, delivery_charges: '33.0', discounts: true, discount_amount: '40.00' },
    ['Subtotal ₹420.50', 'Packing ₹15', 'Delivery charges ₹33.0', 'Discount applied - ₹40.00'],
  ],
  [
    'what is zero is left out, as a number or a text',
    { packaging_charges: 0, delivery_charges: '0.00', discounts: true, discount_amount: '0' },
    ['Subtotal ₹420.50'],
  ],
  ['an amount alone is no discount', { discount_amount: 40 }, ['Subtotal ₹420.50']],
])('%s', (_name, sent, rows) => {
  expect(chargeRows(bill(sent)).map(({ label, amount }) => `${label} ${amount}`)).toEqual(rows);
});

test('taxes are listed as far as they were sent, zeros too', () => {
  const order = bill({
    tax_details: { total: 12, details: [{ name: 'Cess', value: '2.10' }] },
    tax_breakdown: { item_taxes: 9.9, service_tax: 0 },
  });
  const rows = taxRows(order).map(({ label, amount }) => `${label} ${amount}`);
  // The total of 12 gets no row, nor does the packaging tax that wasn't sent, while the zero
  // service tax does.
  expect(rows).toEqual(['Cess ₹2.10', 'Tax on item ₹9.9', 'Tax on delivery ₹0']);
  expect(taxRows(bill({}))).toEqual([]);
});
