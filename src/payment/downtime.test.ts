/*
 * Sorts a sample report into lists by kind, then asks of single cards, banks, wallets and UPI ids
 * whether they are down.
 */
import { checkDowntime, downtimeOf } from './downtime';

/**
 * The emi entry and the one without a method end up in no list, which is why SBIN counts as
 * working below.
 */
const downtime = downtimeOf({
  items: [
    { method: 'card', instrument: { network: 'VISA' } },
    { method: 'card', instrument: { issuer: 'HDFC' } },
    { method: 'wallet', instrument: { wallet: 'paytm' } },
    { method: 'netbanking', instrument: { bank: 'YESB' } },
    { method: 'upi', instrument: { psp: 'ybl', vpa_handle: 'okaxis' } },
    { method: 'emi', instrument: { bank: 'SBIN' } },
    { instrument: {} },
  ],
});

type Question = Parameters<typeof checkDowntime>;

// The expected answer comes first. A UPI id is judged by its handle alone: ybl is reported as a
// psp, so asha@ybl works. An id without exactly one @ can't be judged and counts as working.
test.each<[boolean, ...Question]>([
  [true, downtime, 'card', { card: { network: 'Visa' } }],
  [true, downtime, 'card', { card: { network: 'amex', issuer: 'HDFC' } }],
  [false, downtime, 'card', { card: { network: 'amex' } }],
  [false, downtime, 'card', {}],
  [true, downtime, 'wallet', 'paytm'],
  [true, downtime, 'netbanking', 'YESB'],
  [false, downtime, 'netbanking', 'SBIN'],
  [true, downtime, 'upi', 'asha@okaxis'],
  [false, downtime, 'upi', 'asha@ybl'],
  [false, downtime, 'upi', 'asha@home@okaxis'],
  [false, downtime, 'upi', 'okaxis'],
  [false, {}, 'wallet', 'paytm'],
  [false, null, 'card', { card: { network: 'visa' } }],
])('%s for %j: %s %j', (isDown, ...question) => {
  expect(checkDowntime.apply(null, question as Question)).toBe(isDown);
});
