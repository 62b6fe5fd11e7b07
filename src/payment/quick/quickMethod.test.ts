/*
 * Checks that newestMethod picks by last use across all three lists and passes over what is down.
 */
import type { PaymentDowntime, SavedPaymentMethod } from '@/core/store/paymentTypes';

import { newestMethod } from './quickMethod';

const card = (id: string, last_used: string, network = 'visa'): SavedPaymentMethod => ({
  ...{ id, last_used, method: 'card', card: { network, last4: '1111' } },
});
const upi = (id: string, last_used: string, address: string): SavedPaymentMethod => ({
  ...{ id, last_used, method: 'upi', upi: address },
});
/**
 * The cards come first in the lists but were used before both UPI ids, so list order alone would
 * give the wrong answer. An empty date counts as 0 and sorts last.
 */
const tokens = {
  saved_cards: [card('old card', '2026-12-01T10:00:00Z'), card('no date', '')],
  saved_gpay_vpa: [upi('google', '2027-01-03T10:00:00Z', 'asha@okaxis')],
  saved_vpa: [upi('upi', '2027-01-02T10:00:00Z', 'asha@ybl')],
};

// Each row takes away the winner of the row before: 'okaxis' drops google, 'ybl' drops upi, and
// 'visa' drops both cards, which leaves null and so an undefined id.
test.each<[string, Partial<PaymentDowntime>, string | undefined]>([
  ['everything works', {}, 'google'],
  ['its handle is down', { upi_vpa: ['okaxis'] }, 'upi'],
  ['all UPI is down', { upi_vpa: ['okaxis', 'ybl'] }, 'old card'],
  ['nothing works', { upi_vpa: ['okaxis', 'ybl'], card_networks: ['visa'] }, undefined],
])('the method used last, when %s', (_, downtime, id) => {
  expect(newestMethod(tokens, downtime)?.id).toBe(id);
});
