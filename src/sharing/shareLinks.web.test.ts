/*
 * Checks the texts and links for restaurants, referrals and invitations by parsing the address at
 * the end of the text. Names and codes with `&`, `#`, `?` and `/` show whether each value is
 * encoded before it joins the address.
 */
import { config } from '@/platform/config';

import {
  CreateDynamicLinkRestaurant,
  CreateExploreReferralLink,
  CreateReferralLink,
} from './shareLinks';

/** Without a service for short links the long address is shared, which shows what it holds. */
const linkIn = (text: string) => new URL(/https?:\/\/\S+$/.exec(text)![0]);

// Blanks leave the code and become underscores in the title. Only the first ₹ turns into "Rs.", so
// the one before 20 stays.
test.each([
  ['ASHA 10', 75, '50% off', '50%_off'],
  ['A&B#1', '50% off', 'Save ₹50 & ₹20?', 'Save_Rs.50_&_₹20?'],
])('the values of the referral %s arrive whole', async (code, savings, title, sentTitle) => {
  const text = await CreateReferralLink(code, savings, title, 'Join: ');
  expect(text).toMatch(/^Join: http/);
  const link = linkIn(text);
  expect(link.pathname).toMatch(/referral\/referralDetail$/);
  // An unencoded `#` in "A&B#1" would end the query there and turn up here.
  expect(link.hash).toBe('');
  expect(Object.fromEntries(link.searchParams)).toEqual({
    referral_code: code.replace(' ', ''),
    offer_savings: String(savings),
    offer_savings_title: sentTitle,
  });
});

test('a restaurant keeps its name in the text and its id in the link', async () => {
  const text = await CreateDynamicLinkRestaurant('Salt & Co? 50/50', 12);
  expect(text).toMatch(/^Hey, I think you'll like ordering from Salt & Co\? 50\/50 on Morsle http/);
  const link = linkIn(text);
  // Encoded, the `?` and `/` of the name stay in the path instead of starting a query or another
  // segment.
  expect(decodeURIComponent(link.pathname)).toMatch(/restaurants\/Salt&Co\?50\/50-12$/);
  expect(link.searchParams.get('merchant_id')).toBe('12');
});

test('a restaurant is shared by its own address while no short one can be made', async () => {
  // Made before the service is set, so this is the long address to compare with.
  const address = await CreateDynamicLinkRestaurant('Annam', 12);
  const service = jest.replaceProperty(config, 'SHORT_LINK_SERVICE', 'https://short.test');
  const ask = jest.fn().mockRejectedValue(new TypeError('Failed to fetch'));
  globalThis.fetch = ask;
  expect(await CreateDynamicLinkRestaurant('Annam', 12)).toBe(address);
  // One failed request is enough to fall back; the referral link below has no fallback and
  // rejects.
  expect(ask).toHaveBeenCalledTimes(1);
  await expect(CreateReferralLink('ASHA', 75, '50% off', 'Join: ')).rejects.toThrow('Failed');
  service.restore();
});

test('an invitation gets its link in the first place kept for it', async () => {
  const text = await CreateExploreReferralLink('Come: [Invite Link] or [Invite Link]');
  expect(text).toMatch(/^Come: http\S+\/exploreReferral or \[Invite Link\]$/);
});
