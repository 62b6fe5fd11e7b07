import { viewer } from '@/core/session/viewer';
import type { Id } from '@/core/store/types';
import { appAddresses } from '@/platform/links/appAddresses';
import { createShortLink } from '@/platform/shortLinks/shortLinks';

import { CreateSingularLink, type SharedRecord } from './shareTexts';

/** People without the app are sent to its page in the store. */
const stores = { android: appAddresses.playStore, ios: appAddresses.appStore };

const withoutBlanks = (text: string): string => text.replaceAll(' ', '');

/** Nothing uses it: the share text of a record around a new link. */
export async function CreateDynamicLink(
  record: Omit<SharedRecord, 'link'> & { id: Id },
): Promise<string> {
  const path = [record.type, record.id, viewer()?.id ?? ''].map(encodeURIComponent);
  const link = await createShortLink({ link: appAddresses.socialWeb + path.join('/') });
  return CreateSingularLink({ ...record, link }) || `${record.title ?? ''} ${link}`;
}

/** The page's own address does as well, where no short link can be made. */
export async function CreateDynamicLinkRestaurant(name: string, id: Id): Promise<string> {
  const page = `restaurants/${encodeURIComponent(withoutBlanks(name))}-${id}?merchant_id=${id}`;
  const address = appAddresses.orderingWeb + page;
  const request = { link: address, fallback: stores, shortSuffix: true };
  const link = await createShortLink(request).catch(() => address);
  return `Hey, I think you'll like ordering from ${name} on Morsle ${link}`;
}

// These two reject when no link could be made: there is nothing to share then.

/** Puts a new link in the place that an invitation keeps for it. */
export async function CreateExploreReferralLink(invitation: string): Promise<string> {
  const link = await createShortLink({
    link: `${appAddresses.orderingWeb}exploreReferral`,
    fallback: stores,
    forcedRedirect: true,
    shortSuffix: true,
  });
  return invitation.replace('[Invite Link]', () => link);
}

export async function CreateReferralLink(
  code: string,
  savings: number | string,
  savingsTitle: string,
  leadingText: string,
): Promise<string> {
  const title = savingsTitle.replace('₹', 'Rs.').replaceAll(' ', '_');
  const query = [
    `referral_code=${encodeURIComponent(withoutBlanks(code))}`,
    `offer_savings=${encodeURIComponent(savings)}`,
    `offer_savings_title=${encodeURIComponent(title)}`,
  ].join('&');
  const link = await createShortLink({
    link: `${appAddresses.orderingWeb}referral/referralDetail?${query}`,
    fallback: stores,
    forcedRedirect: true,
    shortSuffix: true,
  });
  return leadingText + link;
}
