import { createStack, type StackRoute } from './createStack';
import { fadeUp, modal, slideUpOnAndroid } from './stackOptions';
import { useTabBarRule } from './useTabBarRule';
import { FeedGate } from '../gates/FeedGate';
import { OwnProfileGate } from '../gates/OwnProfileGate';

/** The screens that the own profile, its lists and the account menu lead to. */
const routes: readonly StackRoute[] = [
  { name: 'SideBar' },
  { name: 'OwnProfile', screen: OwnProfileGate },
  { name: 'BeenTo' },
  { name: 'Wishlist' },
  { name: 'CuratedList' },
  { name: 'ProfileFollowersFollowing' },
  { name: 'PaymentMethods' },
  { name: 'PaymentCard' },
  { name: 'OrderHistory' },
  { name: 'ReferralsScreen' },
  { name: 'PostMediaScreen' },
  { name: 'PostSharedScreen' },
  { name: 'SavedAddresses' },
  { name: 'CuisinesScreen' },
  { name: 'FilterScreen' },
  { name: 'EditAddress' },
  { name: 'SearchAddressForUpdate' },
  { name: 'AddressOnMapForUpdate' },
  { name: 'DeleteAccount' },
  { name: 'DeleteAccountNotification' },
  { name: 'DeleteAccountPrivacy' },
  { name: 'DeleteAccountOther' },
  { name: 'OrderStatusNoMapProfile' },
  { name: 'OrderDetailsProfile' },
  { name: 'MyWebView' },
  { name: 'MyProfileEdit' },
  { name: 'SocialOnboardingProfile' },
  { name: 'RestaurantInfo' },
  { name: 'PreviewImage', options: fadeUp },
  { name: 'CompleteProfile' },
  { name: 'PrivacyPolicy' },
  { name: 'FeedSearch' },
  { name: 'Feed', screen: FeedGate },
  // Where the feed opens, its search must not lead to another tab.
  { name: 'SearchItem', options: slideUpOnAndroid },
  { name: 'PublicProfile' },
  { name: 'PostDetails', initialParams: { type: 'simple_post' } },
  { name: 'ListComments' },
  { name: 'VideoPlayer', options: fadeUp },
  { name: 'MediaSlider', options: fadeUp },
  { name: 'SingleFeed', initialParams: { type: 'question' } },
  { name: 'CreatePost' },
  { name: 'RestaurantsDetails' },
  { name: 'AskRecommendation' },
  { name: 'PastFavouritesRecco' },
  { name: 'CommentBank' },
  { name: 'MyPostList' },
  { name: 'SingleComment' },
  { name: 'AddRestaurant' },
  { name: 'EditRestaurant' },
  { name: 'ListSettings' },
  { name: 'AddTag' },
  { name: 'NotificationScreen' },
  { name: 'UsersLike' },
  { name: 'Tokens' },
  { name: 'TokenEconomy' },
  { name: 'PostFromFeedback' },
  { name: 'RestaurantFeedback', options: modal },
  // The feed opens here too, and the question for the last order may lie over it.
  { name: 'FeedbackCard', options: modal },
  { name: 'TokensEarnedModal', options: modal },
  { name: 'TokenDiscountInfoPopup', options: modal },
  { name: 'BlockedUserModal', options: modal },
  { name: 'AddRestaurantPopup', options: modal },
  // Restaurants open here too: without these the question for the place would lead to another tab.
  { name: 'LocationUpdateModal', options: modal },
  { name: 'SearchAddress' },
  { name: 'AddAddressMap' },
  { name: 'FullScreenMediaViewer', options: modal },
  { name: 'MenuImagePreview', options: fadeUp },
  { name: 'HorizontalFeed' },
];

const TAB_ROOTS = ['OwnProfile'];

const Stack = createStack(routes);

export function ProfileStack() {
  useTabBarRule(TAB_ROOTS);
  return <Stack initial="OwnProfile" />;
}
