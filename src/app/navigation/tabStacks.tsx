import { useRoute } from '@react-navigation/native';

import type { RouteName } from '@/core/navigation/routeParams';

import { createStack, type StackRoute } from './createStack';
import { fadeUp, keepOnSwipe, modal, modalPage, slideUpOnAndroid } from './stackOptions';
import { FeedGate } from '../gates/FeedGate';
import { OwnProfileGate } from '../gates/OwnProfileGate';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    ProfileStack: undefined;
  }
}

interface TabRoute extends StackRoute {
  /**
   * Whether the PROFILE tab opens the screen, too, or it alone. From a screen that it lacks, people
   * land in another tab: what a screen needs in order to work has to be there with it.
   */
  profile?: true | 'only';
}

/**
 * Nearly every screen can open inside whichever tab the user is in: the tabs HOME, FOOD, "+" and
 * FEED each mount all of these with a history of their own. The first route is where HOME starts.
 */
const routes: readonly TabRoute[] = [
  { name: 'Landing' },
  { name: 'Home' },
  { name: 'SideBar', profile: true },
  { name: 'NotificationScreen', profile: true },
  { name: 'OrderHistory', profile: true },
  { name: 'ReferralsScreen', profile: true },
  { name: 'SavedAddresses', profile: true },
  { name: 'EditAddress', profile: true },
  { name: 'SearchAddressForUpdate', profile: true },
  { name: 'AddressOnMapForUpdate', profile: true },
  { name: 'DeleteAccount', profile: true },
  { name: 'DeleteAccountNotification', profile: true },
  { name: 'DeleteAccountPrivacy', profile: true },
  { name: 'DeleteAccountOther', profile: true },
  { name: 'OrderDetailsProfile', profile: true },
  { name: 'OrderStatusNoMapProfile', profile: true },
  { name: 'HorizontalFeed', profile: true },
  { name: 'ZeroStateListing', options: keepOnSwipe },
  { name: 'SearchItem', profile: true, options: slideUpOnAndroid },
  { name: 'FilterScreen', profile: true },
  { name: 'FilterFeedScreen' },
  { name: 'ProfileStack', screen: ProfileStack },
  { name: 'CuisinesScreen', profile: true },
  { name: 'RestaurantInfo', profile: true },
  { name: 'GameScreen', profile: true },
  { name: 'PostMediaScreen', profile: true },
  { name: 'PostSharedScreen', profile: true },
  { name: 'OffersDealsScreen' },
  { name: 'ExploreListScreen' },
  { name: 'ExploreMapListScreen' },
  { name: 'ExploreFriendsScreen' },
  { name: 'CustomExploreScreen' },
  { name: 'CancellationPolicy' },
  { name: 'RestaurantsDetails', profile: true },
  { name: 'RestaurantItemSearch', options: fadeUp },
  { name: 'CartScreen', options: keepOnSwipe },
  { name: 'ServiceableAddressess' },
  { name: 'CouponsList' },
  { name: 'AddAddress' },
  { name: 'SearchAddress', profile: true },
  { name: 'AddAddressMap', profile: true },
  { name: 'PaymentOptions' },
  { name: 'SelectBanks' },
  { name: 'OrderConfirmation' },
  { name: 'OrderStatusNoMap', options: keepOnSwipe },
  { name: 'OrderDetails' },
  { name: 'MyWebView', profile: true },
  { name: 'Feed', profile: true, screen: FeedGate },
  { name: 'SingleFeed', profile: true, initialParams: { type: 'question' } },
  { name: 'AskRecommendation', profile: true },
  { name: 'AddTag', profile: true },
  { name: 'PastFavouritesRecco', profile: true },
  { name: 'NameYourList' },
  { name: 'AddRestaurant', profile: true },
  { name: 'EditRestaurant', profile: true },
  { name: 'ListSettings', profile: true },
  { name: 'EditListDetails' },
  { name: 'CommentBank', profile: true },
  { name: 'FeedSearch', profile: true },
  { name: 'PublicProfile', profile: true },
  { name: 'ProfileFollowersFollowing', profile: true },
  { name: 'OwnProfile', profile: true, screen: OwnProfileGate },
  { name: 'BeenTo', profile: true },
  { name: 'Wishlist', profile: true },
  { name: 'CuratedList', profile: true },
  { name: 'CreatePost', profile: true },
  { name: 'PostDetails', profile: true, initialParams: { type: 'simple_post' } },
  { name: 'ListComments', profile: true },
  { name: 'VideoPlayer', profile: true, options: fadeUp },
  { name: 'MediaSlider', profile: true, options: fadeUp },
  { name: 'PreviewImage', profile: true, options: fadeUp },
  { name: 'MyPostList', profile: true, initialParams: { type: 'list' } },
  { name: 'CompleteProfile', profile: true },
  { name: 'SocialOnboardingProfile', profile: true },
  { name: 'SingleComment', profile: true },
  { name: 'UsersLike', profile: true },
  { name: 'TrackRestaurant', profile: true },
  { name: 'Tokens', profile: true },
  { name: 'TokenIntro' },
  { name: 'PostFromFeedback', profile: true },
  { name: 'RestaurantFeedback', profile: true, options: modal },
  { name: 'FeedbackCard', profile: true, options: modal },
  { name: 'AddRestaurantPopup', profile: true, options: modal },
  { name: 'LocationUpdateModal', profile: true, options: modal },
  { name: 'TokensEarnedModal', profile: true, options: modal },
  { name: 'TokenDiscountInfoPopup', profile: true, options: modal },
  { name: 'BlockedUserModal', profile: true, options: modal },
  { name: 'RestaurantInfoModal', options: modalPage },
  { name: 'JoinedFriendsModal', options: modal },
  { name: 'FullScreenMediaViewer', profile: true, options: modal },
  { name: 'FriendRatingsForRestaurant', profile: true, options: modal },
  { name: 'MenuImagePreview', profile: true, options: fadeUp },
  { name: 'TokenEconomy', profile: true },
  { name: 'PaymentMethods', profile: 'only' },
  { name: 'PaymentCard', profile: 'only' },
  { name: 'MyProfileEdit', profile: 'only' },
  { name: 'PrivacyPolicy', profile: 'only' },
];

const STARTS: Record<string, RouteName> = { FoodTab: 'Home', FeedTab: 'Feed' };

const Common = createStack(routes.filter(({ profile }) => profile !== 'only'));
const Profile = createStack(routes.filter(({ profile }) => profile));

export function CommonStack() {
  const { name } = useRoute();
  return <Common initial={STARTS[name] ?? 'Landing'} />;
}

/** The own profile, with the screens that it, its lists and the account menu lead to. */
export function ProfileStack() {
  return <Profile initial="OwnProfile" />;
}
