/*
 * Renders the bill of one cart that has charges, taxes, tokens and a discount all at once, and
 * compares the sum of its rows with its total.
 */
import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { setCart } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';

import { BillRows } from './BillRows';
import { sumOfBill } from './sumOfBill';
import { cart } from './testCart';

test('the rows that people see add up to the total, whatever is charged or taken off', () => {
  // Charges and taxes make 500 + 41 + 15 + 31.38 = 587.38; less 12.5 and 75 that is 499.88.
  const bill = {
    ...{ sub_total: 500, delivery_charges: 41, packaging_charges: 15 },
    ...{ token_amount: 12.5, discount_amount: 75, reward_applied: { promotional_code: 'FLAT75' } },
    tax_breakdown: { item_taxes: 21.25, service_tax: 2, packaging_tax: 0.75, delivery_taxes: 7.38 },
    gross_amount: 499.88,
  };
  store.dispatch(setCart({ ...cart, ...bill }));
  render(
    <Provider store={store}>
      <BillRows openTokenDiscountInfo={jest.fn()} />
    </Provider>,
  );
  const { total, sum } = sumOfBill();
  expect(total).toBe(499.88);
  // Adding fractions may leave a tiny rest, so a difference below 0.005 passes.
  expect(sum).toBeCloseTo(total, 2);
});
