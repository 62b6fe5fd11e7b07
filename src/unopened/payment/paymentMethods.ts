/*
 * Describes a payment method and supplies two samples of each type. The type is both the record's
 * key and a field of each item; the compiler does not check that the two agree.
 */
import type { ImageRequireSource } from 'react-native';

import { imageRegistry } from '@/core/tables/images';

export interface PaymentMethodItem {
  /**
   * Unique only within one type: 1 and 2 occur in each list.
   */
  id: number;
  /** Its logo, where there is one. */
  bank?: ImageRequireSource;
  /**
   * Holds a masked number for cards and a service's name for UPI.
   */
  bank_name: string;
  bank_subname?: string;
  /**
   * A new member here must also get a list in samples, or that record no longer compiles.
   */
  type: 'card' | 'upi' | 'netbanking';
}

/** What the page shows until the platform keeps methods of payment. */
export const samples: Record<PaymentMethodItem['type'], readonly PaymentMethodItem[]> = {
  card: [
    { id: 1, bank: imageRegistry.rupay, bank_name: 'XXXX XXXX XXXX 1234', type: 'card' },
    { id: 2, bank_name: 'XXXX XXXX XXXX 1234', type: 'card' },
  ],
  upi: [
    {
      id: 1,
      bank: imageRegistry.gpay,
      bank_name: 'Google Pay',
      bank_subname: 'name@okbank',
      type: 'upi',
    },
    { id: 2, bank: imageRegistry.upi, bank_name: 'UPI', bank_subname: 'name@upi', type: 'upi' },
  ],
  netbanking: [
    { id: 1, bank_name: 'First sample bank', type: 'netbanking' },
    { id: 2, bank_name: 'Second sample bank', type: 'netbanking' },
  ],
};
