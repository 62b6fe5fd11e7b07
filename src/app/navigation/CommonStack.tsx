/*
 * Builds the stack that the tabs mount and picks its first screen by the tab it is in. The list
 * goes through createStack once: an entry with a screen of its own uses that, and the others are
 * looked up by name with screenFor. Options and initialParams are passed on as they stand, so
 * PostDetails opened without a type gets 'simple_post', and a type that is given wins over it. On
 * rendering, CommonStack reads the name of the surrounding route and finds the start for it in
 * STARTS.
 */
import { useRoute } from '@react-navigation/native';

import type { RouteName } from '@/core/navigation/routeParams';

import { createStack, type StackRoute } from './createStack';
import { ProfileStack } from './ProfileStack';
import { fadeUp, keepOnSwipe, modal, slideUpOnAndroid } from './stackOptions';
import { FeedGate } from '../gates/FeedGate';
import { OwnProfileGate } from '../gates/OwnProfileGate';

/**
 * Nearly every screen can open inside whichever tab the user is in: the tabs HOME, FOOD, "+" and
 * FEED each mount this stack with a history of their own. The first route is where HOME starts.
 */
const routes: readonly StackRoute[] = [
  { name: 'Landing' },
  { name: 'Home' },
  { name: 'SideBar' },
  { name: 'NotificationScreen' },
  { name: 'OrderHistory' },
  { name: 'ReferralsScreen' },
  { name: 'SavedAddresses' },
  { name: 'EditAddress' },
  { name: 'SearchAddressForUpdate' },
  { name: 'AddressOnMapForUpdate' },
  { name: 'DeleteAccount' },
  { name: 'DeleteAccountNotification' },
  { name: 'DeleteAccountPrivacy' },
  { name: 'DeleteAccountOther' },
  { name: 'OrderDetailsProfile' },
  { name: 'OrderStatusNoMapProfile' },
  { name: 'HorizontalFeed' },
  { name: 'ZeroStateListing', options: keepOnSwipe },
  { name: 'SearchItem', options: slideUpOnAndroid },
  { name: 'FilterScreen' },
  { name: 'FilterFeedScreen' },
  { name: 'ProfileStack', screen: ProfileStack },
  { name: 'CuisinesScreen' },
  { name: 'RestaurantInfo' },
  { name: 'GameScreen' },
  { name: 'PostMediaScreen' },
  { name: 'PostSharedScreen' },
  { name: 'OffersDealsScreen' },
  { name: 'ExploreListScreen' },
  { name: 'ExploreMapListScreen' },
  { name: 'ExploreFriendsScreen' },
  { name: 'CustomExploreScreen' },
  { name: 'CancellationPolicy' },
  { name: 'RestaurantsDetails' },
  { name: 'RestaurantItemSearch', options: fadeUp },
  { name: 'CartScreen', options: keepOnSwipe },
  { name: 'ServiceableAddressess' },
  { name: 'CouponsList' },
  { name: 'AddAddress' },
  { name: 'SearchAddress' },
  { name: 'AddAddressMap' },
  { name: 'PaymentOptions' },
  { name: 'SelectBanks' },
  { name: 'OrderConfirmation' },
  { name: 'OrderStatusNoMap', options: keepOnSwipe },
  { name: 'OrderDetails' },
  { name: 'MyWebView' },
  { name: 'Feed', screen: FeedGate },
  { name: 'SingleFeed', initialParams: { type: 'question' } },
  { name: 'AskRecommendation' },
  { name: 'AddTag' },
  { name: 'PastFavouritesRecco' },
  { name: 'NameYourList' },
  { name: 'AddRestaurant' },
  { name: 'EditRestaurant' },
  { name: 'ListSettings' },
  { name: 'EditListDetails' },
  { name: 'CommentBank' },
  { name: 'FeedSearch' },
  { name: 'PublicProfile' },
  { name: 'ProfileFollowersFollowing' },
  { name: 'OwnProfile', screen: OwnProfileGate },
  { name: 'BeenTo' },
  { name: 'Wishlist' },
  { name: 'CuratedList' },
  { name: 'CreatePost' },
  { name: 'PostDetails', initialParams: { type: 'simple_post' } },
  { name: 'ListComments' },
  { name: 'VideoPlayer', options: fadeUp },
  { name: 'MediaSlider', options: fadeUp },
  { name: 'PreviewImage', options: fadeUp },
  { name: 'MyPostList' },
  { name: 'CompleteProfile' },
  { name: 'SocialOnboardingProfile' },
  { name: 'SingleComment' },
  { name: 'UsersLike' },
  { name: 'TrackRestaurant' },
  { name: 'Tokens' },
  { name: 'TokenIntro' },
  { name: 'PostFromFeedback' },
  { name: 'RestaurantFeedback', options: modal },
  { name: 'FeedbackCard', options: modal },
  { name: 'AddRestaurantPopup', options: modal },
  { name: 'LocationUpdateModal', options: modal },
  { name: 'TokensEarnedModal', options: modal },
  { name: 'TokenDiscountInfoPopup', options: modal },
  { name: 'BlockedUserModal', options: modal },
  { name: 'RestaurantInfoModal', options: modal },
  { name: 'JoinedFriendsModal', options: modal },
  { name: 'FullScreenMediaViewer', options: modal },
  { name: 'FriendRatingsForRestaurant', options: modal },
  { name: 'MenuImagePreview', options: fadeUp },
  { name: 'TokenEconomy' },
];

/**
 * By the name of the tab's route, for tabs that don't start on Landing. The keys are plain strings
 * because useRoute gives the name as one, so a tab that is absent here, such as HomeTab, yields
 * undefined at run time although the type doesn't say so. Each value has to be in the routes
 * above, as a stack can only start on a screen it has.
 */
const STARTS: Record<string, RouteName> = { FoodTab: 'Home', FeedTab: 'Feed' };

/**
 * Made once, outside the component. Each call of createStack returns a new component type, so a
 * call during rendering would make React unmount the stack and lose its history.
 */
const Stack = createStack(routes);

export function CommonStack() {
  // The nearest route around this component, which is the tab's and not one of the stack's own.
  // Outside of a screen useRoute throws.
  const { name } = useRoute();
  // FeedTab starts on Feed, HomeTab falls back to Landing. The start counts when the stack's state
  // is first made; a later change of it wouldn't move anybody.
  return <Stack initial={STARTS[name] ?? 'Landing'} />;
}
