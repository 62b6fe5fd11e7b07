/*
 * Covers the two steps from a received notification to what it opens. The first table gives
 * findNotificationErrand flat data, as if already parsed, and compares the errand. The second
 * gives parseRemoteNotification the differently nested payloads of several senders and checks the
 * title, text, channel and data read from them. The steps are tested apart, so a failure shows
 * which of them broke.
 */
import { findNotificationErrand } from './findNotificationErrand';
import { parseRemoteNotification } from './parseRemoteNotification';

/**
 * Written out here and not taken from errands, so that the expectation doesn't depend on the code
 * under test.
 */
const inTab = (route: string, params: object) => ({ target: { route, params } });
const filtered = (arrCuisine: unknown[], arrOptions: unknown[]) =>
  inTab('CuisinesScreen', { orderType: 1, objFilterData: { arrCuisine, arrOptions } });
/**
 * The page goes into the target under its own name, so a comment page such as "posts_comment"
 * isn't folded into "posts".
 */
const post = (page: string) => ({
  ...inTab('FeedTab', { page, slug: '9-vada-pav' }),
  isListed: true,
});
/**
 * referralPopUp is false for a notification, whereas a referral link sets it to true. The
 * remaining fields of the referral aren't compared.
 */
const referral = (offerSavingsTitle: string) => ({
  ...inTab('FoodTab', { page: 'Home' }),
  referral: expect.objectContaining({ offerSavingsTitle, referralPopUp: false }),
});

// Ids may come as numbers or texts: id 7301 gives the order "7301", while merchant "5" gives 5. An
// order summary whose id is ".." still yields an errand, with orderId undefined, which toEqual
// counts as equal to {}. The page ['posts'] finds nothing because a Map compares keys without
// turning them into text. Half a JSON in custom_info still opens the screen, just without its
// details.
test.each<[info: { page?: unknown; [field: string]: unknown }, errand: object | undefined]>([
  [{ page: 'food_tab' }, inTab('FoodTab', {})],
  [
    { page: 'restaurant_info', merchant_id: '5' },
    inTab('RestaurantsDetails', { merchantId: 5, orderType: 'delivery', source: 'Notification' }),
  ],
  [{ page: 'restaurant_info' }, undefined],
  [{ page: 'order_summary', id: 7301 }, { orderId: '7301' }],
  [{ page: 'order_summary', id: '..' }, {}],
  [
    { page: 'order_status', id: 7301 },
    inTab('OrderStatusNoMap', { isTrackOrder: true, orderId: '7301' }),
  ],
  [
    { page: 'cart_info', merchant_id: 5, ordering_type: 'take_away', cart_id: 81 },
    {
      ...inTab('CartScreen', { isFromBumper: true }),
      cart: { id: 81, merchant_id: 5, ordering_type: 'take_away' },
    },
  ],
  [{ page: 'filter', cuisines: [12], options: ['pure_veg'] }, filtered([12], ['pure_veg'])],
  [{ page: 'filter', cuisines: 12 }, filtered([], [])],
  [
    { page: 'chainSearch', chain_id: 9 },
    inTab('CuisinesScreen', expect.objectContaining({ chain_id: '9' })),
  ],
  ...['questions', 'posts', 'lists', 'posts_comment', 'lists_comment', 'questions_comment'].map(
    (page): [{ page: string; slug: string }, object] => [{ page, slug: '9-vada-pav' }, post(page)],
  ),
  [
    { page: 'searchfeed', searchQuery: 'dosa' },
    inTab('FeedTab', { page: 'searchfeed', query: 'dosa' }),
  ],
  [
    { page: 'follow', user_id: 501 },
    { ...inTab('ProfileTab', { page: 'follow', userId: '501' }), isListed: true },
  ],
  [{ page: 'create_recco' }, inTab('FeedTab', { page: 'create_recco' })],
  [{ page: 'order_review' }, inTab('FoodTab', { page: 'order_review' })],
  [
    { page: 'referral_redeemed', title: 'Save ₹50', expiry_date: '5 Mar' },
    referral('Save ₹50.Valid till 5 Mar.'),
  ],
  [{ page: 'referral_redeemed', title: 'Save ₹50' }, referral('Save ₹50.')],
  [{ page: 'referral_details' }, inTab('ReferralsScreen', { pageSource: 'Notification' })],
  [
    { page: 'custom_explore', custom_info: '{"page_title":"Biryani"}' },
    inTab('CustomExploreScreen', { customInfo: { page_title: 'Biryani' } }),
  ],
  [
    { page: 'custom_explore', custom_info: '{"page' },
    inTab('CustomExploreScreen', { customInfo: undefined }),
  ],
  [{ page: 'gourmet' }, inTab('ExploreListScreen', { listType: 'Gourmet', deliveryMethod: 1 })],
  [{ page: 'feeds' }, undefined],
  [{ page: ['posts'] }, undefined],
  [{}, undefined],
])('%j', (info, errand) => expect(findNotificationErrand(info)).toEqual(errand));

/**
 * Shared by several senders below, with a nested object and a null beside the plain text, since
 * payloads can carry such values.
 */
const data = { page: 'food_tab', nested: { a: 1 }, none: null };
const userInfo = { page: 'food_tab' };

// toMatchObject looks at the listed fields alone, so a row names just what its sender does
// differently. The {} for half a JSON therefore asks for little more than that parsing doesn't
// throw. Where notification_info holds good JSON, its page "filter" wins over the "food_tab"
// beside it.
test.each<[sender: string, payload: unknown, parsed: object]>([
  [
    'the engagement service',
    { ...data, nt: 'Late?', nm: 'On its way', wzrk_cid: 'Order_Updates' },
    { title: 'Late?', message: 'On its way', channelId: 'Order_Updates' },
  ],
  [
    'Firebase',
    { data, notification: { title: 5, body: 'Dosa' } },
    { title: 5, message: 'Dosa', userInfo },
  ],
  [
    'Apple',
    { _data: { ...data, aps: { alert: { title: 'Hot', body: 'Dosa' } } } },
    { title: 'Hot', message: 'Dosa', userInfo },
  ],
  ['Apple, in one text', { data: { aps: { alert: 'Dosa' } } }, { message: 'Dosa', userInfo: {} }],
  [
    'data alone',
    { remoteMessage: { data: { ...data, title: 'Hot', body: 'Dosa' } } },
    { title: 'Hot', message: 'Dosa' },
  ],
  ['the app itself', { title: 'Hot', message: ' ', data }, { title: 'Hot', message: undefined }],
  [
    'somebody who knows better in JSON',
    { data: { ...data, notification_info: '{"page":"filter","cuisines":[12]}' } },
    { userInfo: expect.objectContaining({ page: 'filter', cuisines: [12] }) },
  ],
  ['somebody with half a JSON', { data: { ...data, notification_info: '{"page' } }, {}],
  ['nobody', null, { title: undefined, message: undefined, userInfo: {} }],
])('a notification of %s is read', (_sender, payload, parsed) =>
  expect(parseRemoteNotification(payload)).toMatchObject(parsed),
);
