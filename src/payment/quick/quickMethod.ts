import type {
  PaymentDowntime,
  PaymentGatewayKey,
  SelectedPaymentMethod,
} from '@/core/store/paymentTypes';
import type { UpiApp } from '@/platform/paymentGateway/types';

import { checkDowntime } from '../downtime';

/** A saved way to pay. The first two are UPI ids. */
export interface SavedMethod extends SelectedPaymentMethod {
  id: string;
  type: 'upi' | 'gpay' | 'card';
}

/** What one touch pays with. */
export type QuickMethod = UpiApp | SavedMethod;

export const isUpiApp = (method: SelectedPaymentMethod | UpiApp): method is UpiApp =>
  'appName' in method;

const TYPES = { saved_cards: 'card', saved_gpay_vpa: 'gpay', saved_vpa: 'upi' } as const;

const timeOf = (date: string | undefined): number => Date.parse(date ?? '') || 0;

/** The saved method that was used last, of those that work at present. */
export function newestMethod(
  tokens: PaymentGatewayKey['tokens'],
  downtime: Partial<PaymentDowntime>,
): SavedMethod | null {
  const saved = (Object.keys(TYPES) as (keyof typeof TYPES)[]).flatMap((list) => {
    const type = TYPES[list];
    const method = type === 'card' ? ('card' as const) : ('upi' as const);
    return (tokens?.[list] ?? []).map((token) => ({ ...token, type, method }));
  });
  const works = (one: (typeof saved)[number]) =>
    !(one.method === 'card'
      ? checkDowntime(downtime, 'card', one)
      : checkDowntime(downtime, 'upi', one.upi ?? ''));
  return saved.sort((a, b) => timeOf(b.last_used) - timeOf(a.last_used)).find(works) ?? null;
}
