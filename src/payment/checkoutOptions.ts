import type { SelectedPaymentMethod } from '@/core/store/paymentTypes';
import { removeNullValues } from '@/core/util/values';
import type { CheckoutOptions } from '@/platform/paymentGateway/types';

import type { PaymentOrder } from './paymentTypes';

/** A way to pay: a method that was chosen, or a UPI app by its package name. */
export type PayWith = { method: SelectedPaymentMethod } | { upiApp: string };

function fieldsOf(payWith: PayWith): Record<string, unknown> {
  // A method that happens to be selected must not be charged in place of the app.
  if ('upiApp' in payWith) {
    return { method: 'upi', upi_app_package_name: payWith.upiApp, '_[flow]': 'intent' };
  }
  const { cardIssuer: _, id, cvv, upi, vpa = upi, ...fields } = payWith.method;
  if (fields.method === 'upi') {
    const collects = vpa?.trim() ? { '_[flow]': 'collect' } : {};
    return { method: 'upi', vpa, save: fields.save, ...collects };
  }
  return fields.method === 'card' && !fields.save
    ? { method: 'card', token: id, card: { cvv } }
    : fields;
}

export const checkoutOptions = (
  order: PaymentOrder,
  customerId: string,
  payWith: PayWith,
): CheckoutOptions =>
  removeNullValues({
    order_id: order.order_id,
    description: order.description,
    currency: 'INR',
    key_id: order.key,
    amount: order.amount,
    email: order.prefill?.email,
    contact: order.prefill?.contact,
    customer_id: customerId,
    ...fieldsOf(payWith),
  });

const FIRST = 1;
const LAST = 4;

/** "4***********1111". Short texts and records are hidden whole. */
function maskValue(value: unknown): string {
  const text = typeof value === 'object' ? '' : String(value);
  const hidden = text.length - FIRST - LAST;
  if (hidden <= 1) return '*'.repeat(text.length || 6);
  return `${text.slice(0, FIRST)}${'*'.repeat(hidden)}${text.slice(-LAST)}`;
}

const HOLDER = 'card[name]';

/** What analytics may know of a card. */
export const maskSensitiveData = (options: CheckoutOptions): Record<string, string> =>
  Object.fromEntries(
    Object.entries(options)
      .filter(([name]) => name.startsWith('card'))
      // The ends of a name would tell whose it is.
      .map(([name, value]) => [name, maskValue(name === HOLDER ? {} : value)]),
  );
