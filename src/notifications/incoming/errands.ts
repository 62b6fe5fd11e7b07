import type { RouteName, RouteParams } from '@/core/navigation/routeParams';
import { number, oneOf } from '@/core/net/records';
import type { DeepLinkTarget, Id, OrderingType, ReferralDetail } from '@/core/store/types';
import { stringKeys } from '@/core/tables/enums';
import { stack } from '@/core/tables/routes';
import { isStringNonEmpty } from '@/core/util/values';

/** What a link or a notification asks for. Whether any of it exists, its screen finds out. */
export interface Errand {
  target?: DeepLinkTarget;
  /** The details of this order open as soon as they are fetched. */
  orderId?: Id;
  orderingType?: OrderingType;
  /** Becomes the open cart. */
  cart?: { id: Id; merchant_id: number; ordering_type: OrderingType };
  referral?: ReferralDetail;
}

type Params = DeepLinkTarget['params'];

export const open = <Name extends RouteName>(route: Name, params: RouteParams[Name]): Errand => ({
  target: { route, params: { ...(params as Params | undefined) } },
});

/** What a tab shall open is up to its first screen. */
export const inTab = (route: 'FeedTab' | 'FoodTab' | 'ProfileTab', params: Params): Errand => ({
  target: { route, params },
});

export const readMode = oneOf('delivery', 'take_away');

const LONGEST_NAME = 300;

/** Ids and names become part of a request's path, where mere dots would lead somewhere else. */
export const readName = (sent: unknown): string | undefined =>
  isStringNonEmpty(sent) && String(sent).length <= LONGEST_NAME && !/^\.+$/.test(String(sent))
    ? String(sent)
    : undefined;

const readMerchant = (sent: unknown): number | undefined => {
  const id = number(sent) ?? 0;
  return Number.isSafeInteger(id) && id > 0 ? id : undefined;
};

export function openRestaurant(
  merchant: unknown,
  more: Omit<RouteParams['RestaurantsDetails'], 'merchantId'>,
): Errand | undefined {
  const merchantId = readMerchant(merchant);
  return merchantId ? open('RestaurantsDetails', { merchantId, ...more }) : undefined;
}

export function openCart(merchant: unknown, mode: unknown, cart: unknown): Errand | undefined {
  const id = readName(cart);
  const merchant_id = readMerchant(merchant);
  const ordering_type = readMode(mode);
  if (!id || !merchant_id || !ordering_type) return undefined;
  return {
    ...open('CartScreen', { isFromBumper: true }),
    cart: { id: number(id) ?? id, merchant_id, ordering_type },
  };
}

export function trackOrder(order: unknown): Errand | undefined {
  const orderId = readName(order);
  return orderId ? open('OrderStatusNoMap', { isTrackOrder: true, orderId }) : undefined;
}

export const openChain = (chain_id: string | undefined): Errand =>
  open('CuisinesScreen', { chain_id, objFilterData: { arrCuisine: ['delivery'], arrOptions: [] } });

export const openFiltered = (arrCuisine: unknown = [], arrOptions: unknown = []): Errand =>
  open('CuisinesScreen', { orderType: 1, objFilterData: { arrCuisine, arrOptions } });

const toCreate = [stringKeys.CREATE_LIST, stringKeys.CREATE_POST, stringKeys.CREATE_RECCO];

/** Pages that links and notifications name alike, and that need nothing else. */
export const plainPages: readonly [page: string, find: () => Errand][] = [
  ...toCreate.map((page): [string, () => Errand] => [page, () => inTab('FeedTab', { page })]),
  [stringKeys.ORDER_REVIEW, () => inTab('FoodTab', { page: stringKeys.ORDER_REVIEW })],
  [
    stringKeys.NEW_ON_MORSLE,
    () => open('ExploreListScreen', { listType: 'New', deliveryMethod: 1 }),
  ],
  [stringKeys.GOURMET, () => open('ExploreListScreen', { listType: 'Gourmet', deliveryMethod: 1 })],
  [stringKeys.OFFER, () => open('OffersDealsScreen', { deliveryMethod: 1 })],
  [stringKeys.TOKENS, () => open('Tokens', undefined)],
];

const MOST_SAVINGS = 10_000;
const LONGEST_TITLE = 100;

/** News about an invitation show over the restaurants. What is no amount isn't promised to anybody. */
export function tellOfReferral(sent: ReferralDetail): Errand {
  const savings = number(sent.offerSavings) ?? 0;
  const referral = {
    ...sent,
    offerSavings: savings > 0 && savings <= MOST_SAVINGS ? savings : '',
    offerSavingsTitle: sent.offerSavingsTitle.slice(0, LONGEST_TITLE),
  };
  return { ...inTab('FoodTab', { page: stack.HOME }), referral };
}
