import { stringKeys } from '@/core/tables/enums';
import { queryString } from '@/core/util/queryString';
import type { PostPage } from '@/feed/followTarget';
import { isSafeAddress } from '@/platform/links/safeAddress';

import {
  inTab,
  open,
  openCart,
  openChain,
  openFiltered,
  openRestaurant,
  plainPages,
  readMode,
  readName,
  tellOfReferral,
  trackOrder,
  type Errand,
} from './errands';
import { readReferralLink } from './readReferralLink';

interface LinkErrand extends Errand {
  /** Does nothing for guests. */
  isForMembers?: boolean;
  /** What analytics calls it. */
  kind?: string;
}

interface Link {
  query: Readonly<Record<string, string>>;
  /** The piece behind the page. */
  piece: string;
  /** All that stands behind the page. */
  rest: string;
}

type Find = (link: Link) => LinkErrand | undefined;

const named = (errand: Errand | undefined, more: Partial<LinkErrand>): LinkErrand | undefined =>
  errand && { ...errand, ...more };

/** A text up to the query that a channel may have added, decoded: requests encode it again. */
const word = (text = ''): string => queryString.decode(text.split(/[?&]/, 1)[0]!);
const words = (texts: readonly string[]): string[] => texts.map(word).filter(Boolean);

/** What stands behind a mark, up to the next one. */
const behind = (mark: string, text: string) => readName(word(text.split(mark)[1]));

const openPost =
  (page: PostPage): Find =>
  ({ piece }) =>
    inTab('FeedTab', { page, slug: readName(word(piece)) });

/** "?cuisine=12,15&pure_veg" asks for two cuisines and a switch. */
function filterDataFromUrl(text: string): Errand {
  if (text.includes('cuisine')) {
    const [cuisines = '', ...options] = (text.split('cuisine=')[1] ?? '').split('&');
    return openFiltered(words(cuisines.split(',')), words(options));
  }
  if (/delivery|take_away/.test(text)) return openFiltered();
  return openFiltered([], words((text.split('?')[1] ?? '').split('&')));
}

/** What the pages of links ask for. Phones open these pages in the app: see `app.config.ts`. */
export const linkPages = new Map<string, Find>([
  [
    'referral',
    ({ query }) => {
      const referral = readReferralLink(query);
      return referral && { ...tellOfReferral(referral), kind: 'Referral deep link' };
    },
  ],
  [
    'restaurants',
    ({ query }) =>
      named(openRestaurant(query.merchant_id, { source: 'Deep link' }), {
        orderingType: readMode(query.order_type),
        kind: 'Restaurant deep link',
      }),
  ],
  [
    'cart',
    ({ query }) =>
      named(openCart(query.merchant_id, query.ordering_type, query.cart_id), {
        isForMembers: true,
        kind: 'Cart deep link ',
      }),
  ],
  [
    'track_order',
    ({ query }) =>
      named(trackOrder(query.id), { isForMembers: true, kind: 'Track Order deep link' }),
  ],
  [
    'order_details',
    ({ query }) => {
      const orderId = readName(query.order_id);
      return orderId ? { orderId, isForMembers: true, kind: 'Order deep link' } : undefined;
    },
  ],
  ['filter', ({ rest }) => ({ ...filterDataFromUrl(rest), kind: 'Filter deep link' })],
  [
    'chainSearch',
    ({ rest }) => ({ ...openChain(behind('chain_id=', rest)), kind: 'chain deep link' }),
  ],
  ['questions', openPost('questions')],
  ['posts', openPost('posts')],
  ['lists', openPost('lists')],
  ['feeds', () => inTab('FeedTab', {})],
  ['comments', ({ piece }) => inTab('FeedTab', { page: 'comments', slug: behind('=', piece) })],
  ['profiles', ({ piece }) => inTab('FeedTab', { page: 'profiles', id: behind('-', piece) })],
  [
    stringKeys.SEARCH_FEED,
    ({ piece }) => inTab('FeedTab', { page: stringKeys.SEARCH_FEED, query: behind('=', piece) }),
  ],
  [
    stringKeys.SOCIAL_INVITE,
    ({ piece }) =>
      inTab('FeedTab', { page: stringKeys.SOCIAL_INVITE, userId: behind('user_id=', piece) }),
  ],
  // Presents have no page of their own.
  ['gifting', () => inTab('FoodTab', {})],
  [stringKeys.REFERRAL_DETAILS, () => open('ReferralsScreen', { pageSource: 'DeepLink' })],
  ...plainPages,
]);

/** These lead nowhere without a piece behind them. */
const needsPiece: readonly string[] = [
  'questions',
  'posts',
  'lists',
  'profiles',
  'gifting',
  stringKeys.SEARCH_FEED,
  stringKeys.SOCIAL_INVITE,
];

/** What an address asks for. The page is the first piece behind the host, as a whole. */
export function findLinkErrand(address: string): LinkErrand | undefined {
  if (!isSafeAddress(address)) return undefined;
  const { query } = queryString.parseUrl(address);
  const [, , , page = '', ...pieces] = address.split('#', 1)[0]!.split('/');
  if (pieces.length === 0 && needsPiece.includes(page)) return undefined;
  return linkPages.get(page)?.({ query, piece: pieces[0] ?? '', rest: pieces.join('/') });
}
