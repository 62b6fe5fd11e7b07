/*
 * Gathers what the walk through all routes in phones.test.ts hands to those that can't open
 * without params. It asks the server for feeds and past orders, takes slugs, an order and a
 * comment from the replies, and fills the rest with fixed values. The viewer is read without a
 * check for null, so somebody has to be signed in before the call. The result is one object by
 * route name, and the test looks each name up as it opens the route.
 */
import type { RouteName, RouteParams } from '@/core/navigation/routeParams';
import { apiEndpoints } from '@/core/net/endpoints';
import { getRequestCall } from '@/core/net/requests';
import { viewer } from '@/core/session/viewer';
import { fetchOrderSummary } from '@/orders/api';
import { fetchProfilePostsPage } from '@/profile/api';
import type { ProfileComment } from '@/profile/types';

/**
 * Each route name maps to itself, or to `never` if its params may be undefined, and indexing by
 * all names makes a union from which `never` drops out. So a route that takes `{ slug: string }`
 * stays and one that takes `undefined` goes. Once a route starts to need params, `findParams`
 * doesn't compile until it has an entry.
 */
type Needing = {
  [Name in RouteName]: undefined extends RouteParams[Name] ? never : Name;
}[RouteName];

/** What those routes open with that want something. */
export async function findParams(): Promise<{ [Name in Needing]: RouteParams[Name] }> {
  // The cast lets any string through as a path, and the replies are `any`, so the compiler doesn't
  // check the fields that are read from them below.
  const ask = async (path: string): Promise<any> => (await getRequestCall(path as never)).data;
  const { feeds } = await ask(apiEndpoints.GET_FEEDS);
  const { orders } = await ask(apiEndpoints.ORDER_HISTORY);
  // `find` gives undefined when no post has the type, and reading `slug` from that throws. The
  // feeds therefore need at least one simple post, one question and one list.
  const slugOf = (type: string): { slug: string } =>
    feeds.find((post: { post_type: string }) => post.post_type === type);
  const { slug } = slugOf('simple_post');
  const question = { slug: slugOf('question').slug };
  const list = { slug: slugOf('list').slug };

  const profileData = viewer()!;
  const userId = profileData.id;
  // The history must have an order: its first one also gives the ids for `visit` and
  // `PostFromFeedback`.
  const item = (await fetchOrderSummary(orders[0].id))!;
  // `SingleComment` opens with the first item of this page, so the viewer needs a comment of their
  // own. Nothing aborts the signal.
  const said = await fetchProfilePostsPage(
    { userId, filter: 'posted_by_user', tab: 'comments' },
    1,
    new AbortController().signal,
  );
  const merchant = { id: 1014, name: 'Bellandur Bengali Kitchen' };
  const visit = { visitId: item.id, merchant, items: [], sourceScreen: 'Home' };
  const url = `${outside.origin}/pictures/people/harika-2.webp`;
  const media = { media_url: url, media_type: 'image' };
  // Two ids are in use for the one restaurant. `FriendRatingsForRestaurant`, `MenuImagePreview`
  // and `PreviewImage` get 71014, even where the param is called `merchantId`; the others get 1014
  // from `merchant`.
  const page = { restaurantId: 71014, restaurantName: merchant.name };

  return {
    AddRestaurantPopup: { merchant },
    AddTag: { onTagSave: () => undefined },
    BeenTo: { userId },
    BlockedUserModal: { type: 'blocked' },
    CommentBank: question,
    CuratedList: { userId },
    Details: { token: '', userData: profileData },
    EditAddress: {},
    EditRestaurant: { from: 'Edit', list_id: 1, ...list },
    FeedbackCard: visit,
    FriendRatingsForRestaurant: { merchantId: page.restaurantId, merchantName: merchant.name },
    FullScreenMediaViewer: { mediaFiles: [{ fileName: 'photo', url, type: 'image' }] },
    HorizontalFeed: { type: 'simple_post', slug },
    JoinedFriendsModal: { message: 'Your friend has joined', totalTokens: 250, friends: [] },
    ListComments: list,
    ListSettings: { from: 'New' },
    MediaSlider: { arrMediaFiles: [media] },
    MenuImagePreview: {
      ...page,
      arrMediaFiles: { id: 1, name: 'Menu', images: [{ link: url }] },
      restaurantPicture: undefined,
    },
    MyPostList: list,
    MyProfileEdit: { profileData },
    MyWebView: { url: outside.origin },
    OrderDetails: { item },
    OrderDetailsProfile: { item },
    PastFavouritesRecco: { feeds: [] },
    PostDetails: { slug },
    PostFromFeedback: { orderReviewId: item.id, ratingId: 'liked' },
    PostSharedScreen: { slug },
    PreviewImage: {
      restaurantId: page.restaurantId,
      arrMediaFiles: [{ media, user: undefined, createDate: '' }],
      currentIndex: 0,
    },
    ProfileFollowersFollowing: { user_id: userId, for_screen: 'followers' },
    PublicProfile: { userData: 5085 },
    RestaurantFeedback: { ...visit, ratingId: 'liked' },
    RestaurantItemSearch: {
      merchantId: merchant.id,
      orderType: 'delivery',
      selectedAttributes: [],
      kitchenName: merchant.name,
    },
    RestaurantsDetails: { merchantId: merchant.id },
    SingleComment: { commentData: said!.items[0] as ProfileComment },
    SingleFeed: question,
    TokenDiscountInfoPopup: {
      ...{ tokens: 100, tokensValueInRupees: 10, tokenToRupeesConversationInPercentage: 10 },
      maxRedemptionTokenPercentage: '40%',
    },
    TokensEarnedModal: { title: 'Your post is out', tokens: 50 },
    UsersLike: { slug },
    Verify: { mobile: '9876543210' },
    VerifySocialScreen: { mobile: '9876543210' },
    VideoPlayer: { videoURL: url },
    Wishlist: { userId },
  };
}
