/*
 * Builds the two stacks of screens that tabs mount, out of one table. `places` says for each route
 * how it opens and in which stack it stands; `routes` turns that into a list, and two filters make
 * `Common` and `Profile` of it. `CommonStack` and `ProfileStack` then read the name of the route
 * they are mounted in to look up what differs from tab to tab. The table's type is the check: a
 * route name that is neither in it nor in `Elsewhere` doesn't compile.
 */
import { useRoute } from '@react-navigation/native';

import type { RouteName } from '@/core/navigation/routeParams';

import { FeedGate } from '../gates/FeedGate';
import { OwnProfileGate } from '../gates/OwnProfileGate';
import { tabRoots } from '../tabs/tabRoots';
import { createStack, type StackRoute } from './createStack';
import { fadeUp, keepOnSwipe, modal, modalPage, slideUpOnAndroid } from './stackOptions';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    ProfileStack: undefined;
  }
}

/** Routes of `RootStack`, `signInStacks` and `tabs/BottomTabs`. All others have to stand in `places`. */
type Elsewhere =
  | 'Splash'
  | 'ZeroState'
  | 'LocationOnBoard'
  | 'SearchAddressMain'
  | 'AddAddressMain'
  | 'OnBoardAuth'
  | 'Auth'
  | 'App'
  | 'HomeTab'
  | 'FoodTab'
  | 'CustomTab'
  | 'FeedTab'
  | 'ProfileTab'
  | 'OnBoarding'
  | 'Login'
  | 'Verify'
  | 'Details'
  | 'SocialLoginScreen'
  | 'VerifySocialScreen'
  | 'OnboardProfile';

/**
 * The name is left out because the key in `places` already gives it. Without `profile` a route
 * stands in the common stack alone, with `true` in both, with `'only'` in the profile's alone.
 */
interface TabRoute extends Omit<StackRoute, 'name'> {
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
const places: Record<Exclude<RouteName, Elsewhere>, TabRoute> = {
  Landing: {},
  Home: {},
  SideBar: { profile: true },
  NotificationScreen: { profile: true },
  OrderHistory: { profile: true },
  ReferralsScreen: { profile: true },
  SavedAddresses: { profile: true },
  EditAddress: { profile: true },
  SearchAddressForUpdate: { profile: true },
  AddressOnMapForUpdate: { profile: true },
  DeleteAccount: { profile: true },
  DeleteAccountNotification: { profile: true },
  DeleteAccountPrivacy: { profile: true },
  DeleteAccountOther: { profile: true },
  OrderDetailsProfile: { profile: true },
  OrderStatusNoMapProfile: { profile: true },
  HorizontalFeed: { profile: true },
  ZeroStateListing: { options: keepOnSwipe },
  SearchItem: { profile: true, options: slideUpOnAndroid },
  FilterScreen: { profile: true },
  FilterFeedScreen: {},
  ProfileStack: { screen: ProfileStack },
  CuisinesScreen: { profile: true },
  RestaurantInfo: { profile: true },
  GameScreen: { profile: true },
  PostMediaScreen: { profile: true },
  PostSharedScreen: { profile: true },
  OffersDealsScreen: {},
  ExploreListScreen: {},
  ExploreMapListScreen: {},
  ExploreFriendsScreen: {},
  CustomExploreScreen: {},
  CancellationPolicy: {},
  RestaurantsDetails: { profile: true },
  RestaurantItemSearch: { options: fadeUp },
  CartScreen: { options: keepOnSwipe },
  ServiceableAddressess: {},
  CouponsList: {},
  AddAddress: {},
  SearchAddress: { profile: true },
  AddAddressMap: { profile: true },
  PaymentOptions: {},
  SelectBanks: {},
  OrderConfirmation: {},
  OrderStatusNoMap: { options: keepOnSwipe },
  OrderDetails: {},
  MyWebView: { profile: true },
  Feed: { profile: true, screen: FeedGate },
  SingleFeed: { profile: true, initialParams: { type: 'question' } },
  AskRecommendation: { profile: true },
  AddTag: { profile: true },
  PastFavouritesRecco: { profile: true },
  NameYourList: {},
  AddRestaurant: { profile: true },
  EditRestaurant: { profile: true },
  ListSettings: { profile: true },
  EditListDetails: {},
  CommentBank: { profile: true },
  FeedSearch: { profile: true },
  PublicProfile: { profile: true },
  ProfileFollowersFollowing: { profile: true },
  OwnProfile: { profile: true, screen: OwnProfileGate },
  BeenTo: { profile: true },
  Wishlist: { profile: true },
  CuratedList: { profile: true },
  CreatePost: { profile: true },
  PostDetails: { profile: true, initialParams: { type: 'simple_post' } },
  ListComments: { profile: true },
  VideoPlayer: { profile: true, options: fadeUp },
  MediaSlider: { profile: true, options: fadeUp },
  PreviewImage: { profile: true, options: fadeUp },
  MyPostList: { profile: true, initialParams: { type: 'list' } },
  CompleteProfile: { profile: true },
  SocialOnboardingProfile: { profile: true },
  SingleComment: { profile: true },
  UsersLike: { profile: true },
  TrackRestaurant: { profile: true },
  Tokens: { profile: true },
  TokenIntro: {},
  PostFromFeedback: { profile: true },
  RestaurantFeedback: { profile: true, options: modal },
  FeedbackCard: { profile: true, options: modal },
  AddRestaurantPopup: { profile: true, options: modal },
  LocationUpdateModal: { profile: true, options: modal },
  TokensEarnedModal: { profile: true, options: modal },
  TokenDiscountInfoPopup: { profile: true, options: modal },
  BlockedUserModal: { profile: true, options: modal },
  RestaurantInfoModal: { options: modalPage },
  JoinedFriendsModal: { options: modal },
  FullScreenMediaViewer: { profile: true, options: modal },
  FriendRatingsForRestaurant: { profile: true, options: modal },
  MenuImagePreview: { profile: true, options: fadeUp },
  TokenEconomy: { profile: true },
  PaymentMethods: { profile: 'only' },
  PaymentCard: { profile: 'only' },
  MyProfileEdit: { profile: 'only' },
  PrivacyPolicy: { profile: 'only' },
};

/**
 * Keeps the order of `places`, where the first route matters. `Object.entries` types its keys as
 * plain strings, hence the cast; the table's own type has already checked them. `CartScreen`, for
 * one, becomes `{ options: keepOnSwipe, name: 'CartScreen' }`.
 */
const routes = Object.entries(places).map(([name, place]) => ({
  ...place,
  name: name as RouteName,
}));

/**
 * Tabs that don't begin at `Landing`. The type promises a route for any string, but a tab such as
 * `CustomTab` finds undefined here, which is why `CommonStack` needs its fallback.
 */
const STARTS: Record<string, RouteName> = { FoodTab: 'Home', FeedTab: 'Feed' };

/**
 * Both stacks are made once, when the module loads. Made inside a component, they would be new
 * component types on each render, and React would drop the open screens with their state.
 */
const Common = createStack(routes.filter(({ profile }) => profile !== 'only'));
/**
 * `'only'` is truthy, so it passes here, too: `SideBar` stands in both stacks, `PaymentCard` in
 * this one alone, `CouponsList` in the common one alone. The entry `ProfileStack` has no
 * `profile`, so the profile's stack doesn't contain itself.
 */
const Profile = createStack(routes.filter(({ profile }) => profile));

export function CommonStack() {
  // The nearest route around this component is the tab's, so one component can serve several tabs:
  // in `FeedTab` it starts at `Feed`, in `HomeTab` at `Landing`.
  const { name } = useRoute();
  return <Common initial={STARTS[name] ?? 'Landing'} aboveTabBar={tabRoots[name]} />;
}

/** The own profile, with the screens that it, its lists and the account menu lead to. */
export function ProfileStack() {
  // This has to stay a function declaration: `places` refers to it further up, where a `const`
  // would not be set yet and would throw. `Profile` is read only on rendering, after the module
  // has loaded. Opened as a route of `places`, the name found here is `ProfileStack`, not that of
  // the tab around it.
  const { name } = useRoute();
  return <Profile initial="OwnProfile" aboveTabBar={tabRoots[name]} />;
}
