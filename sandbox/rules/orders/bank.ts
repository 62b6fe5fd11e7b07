import { networkOf } from '@/platform/paymentGateway/instruments';

import { banks, payLater, upiApps, wallets } from '../../data/paymentMethods';
import type { Instrument, BankEnd } from '../../records/orders';
import type { Person } from '../../records/people';
import { newId } from './payments';

/** The fields of a checkout by which it is paid. */
export interface CheckoutFields {
  order_id?: string;
  method?: string;
  save?: number;
  vpa?: string;
  upi_app_package_name?: string;
  'card[number]'?: string;
  /** Of a card that the gateway keeps. */
  token?: string;
  bank?: string;
  wallet?: string;
  provider?: string;
}

/** Cards that end in these digits have an end of their own. */
const CARD_ENDS: Record<string, BankEnd> = { '0002': 'declined', '0077': 'late', '0010': 'silent' };

/** "declined@okaxis" and the like do what they say. */
const upiEnd = (id: string): BankEnd =>
  (['declined', 'late', 'silent'] as const).find((end) => id.startsWith(end)) ?? 'paid';

/** Who pays with what: null for fields that no bank could do anything with. */
export function instrumentOf(fields: CheckoutFields, person: Person): Instrument | null {
  const { method, vpa, token, save } = fields;
  const number = fields['card[number]'];
  if (method === 'upi' && fields.upi_app_package_name) {
    const [name] = upiApps.find(([, id]) => id === fields.upi_app_package_name) ?? ['UPI app'];
    return { title: name, method: 'UPI', saved: null, end: 'paid' };
  }
  if (method === 'upi' && vpa) {
    const known = person.savedMethods.find(({ upi }) => upi === vpa);
    const saved = known ?? (save ? { id: newId('token'), upi: vpa } : null);
    return { title: vpa, method: 'UPI', saved, end: upiEnd(vpa) };
  }
  if (method === 'card') {
    const known = person.savedMethods.find(({ id }) => id === token);
    const last4 = number?.slice(-4) ?? known?.card?.last4;
    if (!last4) return null;
    const card = { network: networkOf(number ?? ''), last4, issuer: null };
    return {
      title: `Card ending in ${last4}`,
      method: `Card ending in ${last4}`,
      saved: known ?? (save ? { id: newId('token'), card } : null),
      end: CARD_ENDS[last4] ?? 'paid',
    };
  }
  const names = { netbanking: banks, wallet: wallets, paylater: payLater }[method ?? ''];
  const title = names?.[fields.bank ?? fields.wallet ?? fields.provider ?? ''];
  return title ? { title, method: title, saved: null, end: 'paid' } : null;
}
