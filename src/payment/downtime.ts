import type {
  PaymentDowntime,
  SavedPaymentMethod,
  SelectedPaymentMethod,
} from '@/core/store/paymentTypes';

import type { DowntimeReply } from './paymentTypes';

/** The gateway's report by kind. Networks stand in it in small letters. */
export function downtimeOf({ items }: DowntimeReply): PaymentDowntime {
  const named = (method: string, field: keyof (typeof items)[number]['instrument']) =>
    items.flatMap((item) => (item.method === method && item.instrument[field]) || []);
  return {
    card_networks: named('card', 'network').map((network) => network.toLowerCase()),
    card_issuers: named('card', 'issuer'),
    netbanking_banks: named('netbanking', 'bank'),
    wallets: named('wallet', 'wallet'),
    upi_psp: named('upi', 'psp'),
    upi_vpa: named('upi', 'vpa_handle'),
  };
}

type Instrument =
  | [kind: 'card', saved: Pick<SavedPaymentMethod, 'card'>]
  /** The code of a bank or wallet, or a UPI id. */
  | [kind: 'netbanking' | 'wallet' | 'upi', value: string];

/** Whether something can't be paid with at present. What nobody can judge counts as working. */
export function checkDowntime(
  downtime: Partial<PaymentDowntime> | null,
  ...[kind, instrument]: Instrument
): boolean {
  const isIn = (list: keyof PaymentDowntime, value: string | undefined): boolean =>
    value !== undefined && Boolean(downtime?.[list]?.includes(value));
  switch (kind) {
    case 'card': {
      const { network, issuer } = instrument.card ?? {};
      return isIn('card_networks', network?.toLowerCase()) || isIn('card_issuers', issuer);
    }
    case 'netbanking':
      return isIn('netbanking_banks', instrument);
    case 'wallet':
      return isIn('wallets', instrument);
    case 'upi': {
      const parts = instrument.split('@');
      return parts.length === 2 && isIn('upi_vpa', parts[1]);
    }
  }
}

/** Whether a UPI id or card that was just entered can't be used at the moment. */
export function isEntryDown(
  downtime: Partial<PaymentDowntime>,
  { method, vpa, cardIssuer }: SelectedPaymentMethod,
): boolean {
  if (method === 'upi') return checkDowntime(downtime, 'upi', vpa ?? '');
  return method === 'card' && checkDowntime(downtime, 'card', { card: { network: cardIssuer } });
}
