/*
 * Gathers the sandbox's features into one list that can be walked without knowing the single
 * modules. Importing a module runs only its top-level code, such as building tables; the feature
 * functions themselves are listed here, not called. In the modules beside this one, such a
 * function receives the app and the sandbox and registers its own routes.
 */
import type { Feature } from '../sandbox';
import { addresses } from './addresses';
import { auth } from './auth';
import { bank } from './bank';
import { cartOffers } from './cartOffers';
import { carts } from './carts';
import { comments } from './comments';
import { control } from './control';
import { eateries } from './eateries';
import { exploreMap } from './exploreMap';
import { feed } from './feed';
import { feedSearch } from './feedSearch';
import { flags } from './flags';
import { friends } from './friends';
import { game } from './game';
import { home } from './home';
import { landing } from './landing';
import { links } from './links';
import { listings } from './listings';
import { lists } from './lists';
import { maps } from './maps';
import { menus } from './menus';
import { notifications } from './notifications';
import { orders } from './orders';
import { pages } from './pages';
import { payments } from './payments';
import { people } from './people';
import { pictures } from './pictures';
import { preOrders } from './preOrders';
import { profiles } from './profiles';
import { reactions } from './reactions';
import { referrals } from './referrals';
import { restaurantPages } from './restaurantPages';
import { reviews } from './reviews';
import { search } from './search';
import { services } from './services';
import { tiles } from './tiles';
import { tokens } from './tokens';
import { uploads } from './uploads';
import { videos } from './videos';
import { visits } from './visits';
import { writing } from './writing';

/**
 * A new feature needs both an import above and an entry here; an import alone leaves it out of the
 * list. The entries keep their own order, unlike the alphabetical imports, so a walk meets control
 * first and notifications last. The readonly type stops other modules from adding or reordering
 * entries through this constant.
 */
export const features: readonly Feature[] = [
  control,
  services,
  flags,
  pictures,
  videos,
  tiles,
  uploads,
  pages,
  auth,
  profiles,
  tokens,
  referrals,
  game,
  addresses,
  maps,
  links,
  listings,
  menus,
  preOrders,
  carts,
  cartOffers,
  payments,
  bank,
  home,
  landing,
  search,
  feed,
  people,
  friends,
  reactions,
  eateries,
  restaurantPages,
  exploreMap,
  feedSearch,
  comments,
  writing,
  lists,
  visits,
  orders,
  reviews,
  notifications,
];
