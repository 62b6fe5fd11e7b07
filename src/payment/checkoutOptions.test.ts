/*
 * Checks which fields reach the gateway for each way to pay, and what is left of them for
 * analytics. The first test compares the whole set of options, so a stray field fails it just as a
 * missing one does.
 */
import type { SelectedPaymentMethod } from '@/core/store/paymentTypes';

import { checkoutOptions, maskSensitiveData, type PayWith } from './checkoutOptions';

const order = { order_id: 'order_1', key: 'rzp_1', amount: 45000, prefill: { contact: '91234' } };
const base = {
  order_id: 'order_1',
  currency: 'INR',
  key_id: 'rzp_1',
  amount: 45000,
  contact: '91234',
  customer_id: 'cust_1',
};
/**
 * The nulls and cardIssuer must not turn up in the options. The save flag is what has the card's
 * fields sent as they are; a card without it is sent as a token with its CVV.
 */
const newCard: SelectedPaymentMethod = {
  method: 'card',
  bank: null,
  wallet: null,
  vpa: null,
  'card[name]': 'Asha Rao',
  'card[number]': '4111111111111111',
  'card[expiry_month]': '05',
  'card[expiry_year]': '2030',
  'card[cvv]': '123',
  save: 1,
  cardIssuer: 'visa',
};

// A UPI id used before carries its address in upi, which is sent as vpa, while its token id is
// dropped.
test.each<[string, PayWith, object]>([
  [
    'a UPI app',
    { upiApp: 'com.pay' },
    { method: 'upi', upi_app_package_name: 'com.pay', '_[flow]': 'intent' },
  ],
  [
    'a UPI id',
    { method: { method: 'upi', vpa: 'asha@bank', bank: null, save: 1 } },
    { method: 'upi', vpa: 'asha@bank', save: 1, '_[flow]': 'collect' },
  ],
  [
    'a UPI id used before',
    { method: { method: 'upi', id: 'token_1', upi: 'asha@bank' } },
    { method: 'upi', vpa: 'asha@bank', '_[flow]': 'collect' },
  ],
  [
    'a card used before',
    { method: { method: 'card', id: 'token_2', cvv: '123' } },
    { method: 'card', token: 'token_2', card: { cvv: '123' } },
  ],
  [
    'a new card',
    { method: newCard },
    {
      method: 'card',
      'card[name]': 'Asha Rao',
      'card[number]': '4111111111111111',
      'card[expiry_month]': '05',
      'card[expiry_year]': '2030',
      'card[cvv]': '123',
      save: 1,
    },
  ],
  [
    'a bank',
    { method: { method: 'netbanking', bank: 'HDFC' } },
    { method: 'netbanking', bank: 'HDFC' },
  ],
])('%s', (_, payWith, fields) => {
  const options = checkoutOptions(order, 'cust_1', payWith);
  // Options without a value, such as the email this order lacks, are left out of the comparison.
  expect(
    Object.fromEntries(Object.entries(options).filter(([, value]) => value !== undefined)),
  ).toEqual({
    ...base,
    ...fields,
  });
});

test('analytics learns neither whose card it is nor how to pay with it', () => {
  // Of 16 digits the first and the last four stay, with 11 stars between. Month, year and CVV are
  // too short for that and are hidden whole. The name gets six stars whatever its length, here in
  // place of eight characters.
  expect(maskSensitiveData(checkoutOptions(order, 'c', { method: newCard }))).toEqual({
    'card[name]': '******',
    'card[number]': '4***********1111',
    'card[expiry_month]': '**',
    'card[expiry_year]': '****',
    'card[cvv]': '***',
  });
  // The CVV of a saved card sits inside a record, which is masked as a whole.
  const saved = checkoutOptions(order, 'c', { method: { method: 'card', id: 't', cvv: '123' } });
  expect(maskSensitiveData(saved)).toEqual({ card: '******' });
});
