/*
 * Turns the data of a notification into an errand. The page field picks a function from a Map, and
 * that function reads the other fields it needs, mostly through the builders and readers of
 * errands that links use too. An unknown or absent page gives undefined, and so does a page whose
 * builder refuses its ids. The plain pages are spread in last, so one of them would replace an
 * earlier entry with the same key.
 */
import { personName } from '@/core/net/records';
import { stringKeys } from '@/core/tables/enums';
import { isStringNonEmpty } from '@/core/util/values';
import type { PostPage } from '@/feed/followTarget';

import {
  inTab,
  open,
  openCart,
  openChain,
  openFiltered,
  openRestaurant,
  plainPages,
  readName,
  tellOfReferral,
  trackOrder,
  type Errand,
} from './errands';
import { parseRecord } from './parseRecord';

/**
 * The target is optional: an order summary brings just an orderId. Posts, their comments and
 * follows set isListed; the other entries leave it out.
 */
interface NotificationErrand extends Errand {
  /** The app keeps it in its list of notifications, where it is read now. */
  isListed?: boolean;
}

/**
 * Values are unknown because the sender decides what they are. An entry that needs a certain type
 * has to check or convert the field itself.
 */
type Info = Readonly<Record<string, unknown>>;
/**
 * Undefined means that there is nothing to open, for instance when restaurant_info comes without a
 * merchant_id.
 */
type Find = (info: Info) => NotificationErrand | undefined;

/**
 * Gives undefined and not null, because the default values of openFiltered step in for undefined
 * alone. Cuisines sent as 12 thus become an empty list, and [12] passes unchanged; what is inside
 * a list isn't looked at.
 */
const listOrNone = (sent: unknown): unknown => (Array.isArray(sent) ? sent : undefined);

/**
 * Each name here becomes an entry of the Map below that opens the feed tab with this page and the
 * slug, so a further kind of post needs just a line here.
 */
const postPages: readonly PostPage[] = [
  stringKeys.FEED_QUESTION,
  stringKeys.POST,
  stringKeys.LIST,
  stringKeys.POST_COMMENT,
  stringKeys.LIST_COMMENT,
  stringKeys.QUESTION_COMMENT,
];

/** Only what is known of the offer becomes part of its title. */
const offerTitle = (title: unknown, expiryDate: unknown): string =>
  [title, isStringNonEmpty(expiryDate) && `Valid till ${expiryDate}`]
    .filter(isStringNonEmpty)
    .map((sentence) => `${sentence}.`)
    .join('');

/** What the pages of notifications ask for. */
const notificationPages = new Map<unknown, Find>([
  ['food_tab', () => inTab('FoodTab', {})],
  [
    stringKeys.PAGE_RESTAURANT,
    ({ merchant_id }) =>
      openRestaurant(merchant_id, { orderType: 'delivery', source: 'Notification' }),
  ],
  [stringKeys.PAGE_ORDER_SUMMARY, ({ id }) => ({ orderId: readName(id) })],
  [stringKeys.PAGE_ORDER_STATUS, ({ id }) => trackOrder(id)],
  [
    stringKeys.PAGE_CART_INFO,
    ({ merchant_id, ordering_type, cart_id }) => openCart(merchant_id, ordering_type, cart_id),
  ],
  [
    stringKeys.PAGE_FILTER,
    ({ cuisines, options }) => openFiltered(listOrNone(cuisines), listOrNone(options)),
  ],
  [stringKeys.PAGE_CHAIN_SEARH, ({ chain_id }) => openChain(readName(chain_id))],
  ...postPages.map((page): [string, Find] => [
    page,
    ({ slug }) => ({ ...inTab('FeedTab', { page, slug: readName(slug) }), isListed: true }),
  ]),
  [
    stringKeys.SEARCH_FEED,
    ({ searchQuery: query }) => inTab('FeedTab', { page: stringKeys.SEARCH_FEED, query }),
  ],
  [
    stringKeys.SOCIAL_INVITE,
    ({ user_id: userId }) => inTab('FeedTab', { page: stringKeys.SOCIAL_INVITE, userId }),
  ],
  [
    stringKeys.FOLLOWING,
    ({ user_id }) => ({
      ...inTab('ProfileTab', { page: stringKeys.FOLLOWING, userId: readName(user_id) }),
      isListed: true,
    }),
  ],
  [
    stringKeys.REFERRAL_REDEEMED,
    ({ promo_code, offer_savings, title, expiry_date, from_user }) =>
      tellOfReferral({
        referralCode: String(promo_code ?? ''),
        offerSavings: isStringNonEmpty(offer_savings) ? offer_savings : '',
        offerSavingsTitle: offerTitle(title, expiry_date),
        fromUser: personName(from_user) ?? '',
        referralPopUp: false,
      }),
  ],
  [stringKeys.REFERRAL_DETAILS, () => open('ReferralsScreen', { pageSource: 'Notification' })],
  [
    stringKeys.CUSTOM_EXPLORE,
    ({ custom_info }) => open('CustomExploreScreen', { customInfo: parseRecord(custom_info) }),
  ],
  ...plainPages,
]);

/** What the data of a notification asks for. */
export const findNotificationErrand = (info: Info): NotificationErrand | undefined =>
  notificationPages.get(info.page)?.(info);
