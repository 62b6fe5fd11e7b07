/*
 * Feeds web addresses to findLinkErrand and compares the whole errand that comes back: target,
 * extras such as cart or referral, and the name for analytics. Small builders make the expected
 * errands, so a row states just what its address changes. Further tests cover the wording that a
 * referral may show, addresses that aren't pages of the web, and the agreement between the page
 * table and the phone configuration.
 */
import { findLinkErrand, linkPages } from './findLinkErrand';

/**
 * Builds the expected target by hand instead of using the helper of the same name in errands, so a
 * mistake there can't hide in both sides of the comparison.
 */
const inTab = (route: string, params: object) => ({ target: { route, params } });
const inFeed = (params: object) => inTab('FeedTab', params);
const filtered = (arrCuisine: string[], arrOptions: string[]) => ({
  ...inTab('CuisinesScreen', { orderType: 1, objFilterData: { arrCuisine, arrOptions } }),
  kind: 'Filter deep link',
});
/**
 * The filter data that goes along with a chain isn't compared; the rows are about how the id is
 * cut out of the address.
 */
const chain = (chain_id?: string) => ({
  target: { route: 'CuisinesScreen', params: expect.objectContaining({ chain_id }) },
  kind: 'chain deep link',
});
const restaurant = (merchantId: number) => ({
  ...inTab('RestaurantsDetails', { merchantId, source: 'Deep link' }),
  kind: 'Restaurant deep link',
});
/**
 * Stands for an address that opens nothing, as opposed to one that opens a tab without details.
 */
const nothing = undefined;

// toEqual treats a field that is undefined like one that is absent. So "order_type=drone" matches
// the plain restaurant errand although orderingType is there as undefined, and "posts/%2E%2E",
// which decodes to mere dots, matches a feed errand without a slug. In
// "profiles/name-501?channel=copy" the id is the text behind the dash, cut at the question mark:
// 501.
test.each<[path: string, errand: object | undefined]>([
  ['restaurants/DosaCorner-5?merchant_id=5', restaurant(5)],
  [
    'restaurants/x?merchant_id=5&order_type=take_away&channel=copy#top',
    { ...restaurant(5), orderingType: 'take_away' },
  ],
  ['restaurants/x?merchant_id=5&order_type=drone', restaurant(5)],
  ['restaurants?merchant_id=5', nothing],
  ['restaurants/x?merchant_id=..', nothing],
  ['restaurants/x?merchant_id=-5', nothing],
  ['restaurants/x', nothing],
  [
    'referral/referralDetail?referral_code=ASHA-10&offer_savings=75&offer_savings_title=Save_Rs.50',
    {
      ...inTab('FoodTab', { page: 'Home' }),
      referral: {
        referralCode: 'ASHA-10',
        offerSavings: 75,
        offerSavingsTitle: 'Save_Rs.50',
        referralPopUp: true,
      },
      kind: 'Referral deep link',
    },
  ],
  ['referral/referralDetail?offer_savings=75', nothing],
  ['referral/x?referral_code=CALL+FOR+REFUND', nothing],
  ['referral/x?referral_code=CALL98765_43210', nothing],
  [
    `referral/x?referral_code=A&offer_savings=abc&offer_savings_title=${'x'.repeat(500)}`,
    expect.objectContaining({
      referral: expect.objectContaining({ offerSavings: '', offerSavingsTitle: 'x'.repeat(100) }),
    }),
  ],
  [
    'cart/open?merchant_id=5&ordering_type=delivery&cart_id=81',
    {
      ...inTab('CartScreen', { isFromBumper: true }),
      cart: { id: 81, merchant_id: 5, ordering_type: 'delivery' },
      isForMembers: true,
      kind: 'Cart deep link ',
    },
  ],
  ['cart/open?merchant_id=5&ordering_type=drone&cart_id=81', nothing],
  [
    'track_order/x?id=73%2F01',
    {
      ...inTab('OrderStatusNoMap', { isTrackOrder: true, orderId: '73/01' }),
      isForMembers: true,
      kind: 'Track Order deep link',
    },
  ],
  [
    'order_details/x?order_id=7301',
    { orderId: '7301', isForMembers: true, kind: 'Order deep link' },
  ],
  ['order_details/x?order_id=..', nothing],
  ['filter/?cuisine=12,15&pure_veg', filtered(['12', '15'], ['pure_veg'])],
  ['filter/?cuisine=12', filtered(['12'], [])],
  ['filter/?cuisines', filtered([], [])],
  ['filter/?pure_veg&top_rated', filtered([], ['pure_veg', 'top_rated'])],
  ['filter/?free_delivery&top_rated', filtered([], [])],
  ['filter', filtered([], [])],
  ['chainSearch/?chain_id=9&utm_source=mail', chain('9')],
  ['chainSearch/', chain()],
  ['posts/9-vada-pav?channel=whatsapp', inFeed({ page: 'posts', slug: '9-vada-pav' })],
  ['lists/caf%C3%A9s', inFeed({ page: 'lists', slug: 'cafés' })],
  ['questions/100%', inFeed({ page: 'questions', slug: '100%' })],
  ['questions', nothing],
  ['posts/%2E%2E', inFeed({ page: 'posts' })],
  ['feeds', inFeed({})],
  ['comments', inFeed({ page: 'comments' })],
  ['profiles/name-501?channel=copy', inFeed({ page: 'profiles', id: '501' })],
  ['searchfeed/?query=paneer%20tikka', inFeed({ page: 'searchfeed', query: 'paneer tikka' })],
  ['social_feeds/?user_id=501', inFeed({ page: 'social_feeds', userId: '501' })],
  ['create_list', inFeed({ page: 'create_list' })],
  ['order_review', inTab('FoodTab', { page: 'order_review' })],
  ['referral_details', inTab('ReferralsScreen', { pageSource: 'DeepLink' })],
  ['new_on_morsle', inTab('ExploreListScreen', { listType: 'New', deliveryMethod: 1 })],
  ['offer', inTab('OffersDealsScreen', { deliveryMethod: 1 })],
  ['tokens', inTab('Tokens', {})],
  ['gifting/CODE', inTab('FoodTab', {})],
  ['exploreReferral', nothing],
  ['privacy-policy', nothing],
  ['constructor/x', nothing],
  ['', nothing],
])('%s', (path, errand) => expect(findLinkErrand(`https://morsle.app/${path}`)).toEqual(errand));

// A title that is turned down becomes empty, and the invitation itself still stands. That differs
// from the codes in the table above, where an unfit code drops the whole errand.
test.each([
  ['Rs.250_off', 'Rs.250_off'],
  ['Your_refund:_pay.example/me', ''],
  ['Call_(098)_765.432-10', ''],
])('a link may promise "%s" as "%s"', (sent, offerSavingsTitle) => {
  const address = `https://morsle.app/referral/x?referral_code=A&offer_savings_title=${sent}`;
  // If the referral were missing, the optional chaining would give undefined, which toMatchObject
  // rejects. An empty title therefore can't be confused with a lost invitation.
  expect(findLinkErrand(address)?.referral).toMatchObject({ offerSavingsTitle });
});

test('only pages of the web count as links', () => {
  for (const address of ['javascript:/x/tokens', 'morsle://x/tokens', 'tokens', '', 'https://']) {
    expect(findLinkErrand(address)).toBeUndefined();
  }
});

test('phones open the same pages in the app, and invitations', () => {
  process.env.ORDERING_WEB_URL = 'https://order.morsle.app/';
  // Loaded here and not by an import, because imports run before the body of the test and so
  // before the variable above is set.
  const { default: config } = jest.requireActual('../../../app.config');
  const [filter] = config.android.intentFilters;
  // Entries of the filter without a path, if there are some, vanish here: flatMap turns the empty
  // list into nothing.
  const paths = filter.data.flatMap(({ path }: { path?: string }) => path ?? []);
  // "exploreReferral" has no entry in linkPages, and the table above expects no errand for it, yet
  // phones shall open the app for it.
  const pages = [...linkPages.keys(), 'exploreReferral'];
  // Sorting makes the order irrelevant, but the two lists must match in both directions. A page
  // added to linkPages without its path in the configuration fails here, and so does a path
  // without a page.
  expect(paths.sort()).toEqual(pages.map((page) => `/${page}`).sort());
  expect(config.ios.associatedDomains).toEqual(['applinks:order.morsle.app']);
});
