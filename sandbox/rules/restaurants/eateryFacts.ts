import { addressOf, chainOf, isBare, isChain, type Eatery } from '../../data/eateries';
import { outletsOf, type Restaurant } from '../../data/restaurants';
import { hash } from '../../random';
import type { RestaurantPage } from '../../types/restaurants';
import { picturedMenus } from '../pages/menuPages';

/** Some places that aren't in the app sell on a page of their own, as merchants with these numbers. */
const WEB_MERCHANTS = 300_000;
const sellsOnWeb = (eatery: Eatery): boolean => eatery.id % 5 === 0 && !isBare(eatery);

function merchantOf(eatery: Eatery): Pick<RestaurantPage, 'merchant_id' | 'merchant_info'> {
  const { id, restaurant } = eatery;
  if (restaurant) {
    const info = { morsle_url: null, chain_id: restaurant.chainId };
    return {
      merchant_id: restaurant.id,
      merchant_info: { available_on_consumer_app: true, ...info },
    };
  }
  if (!sellsOnWeb(eatery)) return { merchant_id: null, merchant_info: null };
  const info = { morsle_url: '/pages/own-shop', chain_id: null };
  return {
    merchant_id: WEB_MERCHANTS + id,
    merchant_info: { available_on_consumer_app: false, ...info },
  };
}

/** The whole chain comes first. A place with one outlet names none. */
function outletsAround(restaurant: Restaurant): RestaurantPage['all_outlet_location'] {
  const chain = chainOf(restaurant);
  if (!chain) return [];
  const outlets = outletsOf(restaurant).map(({ eateryId: id, locality }) => ({
    id,
    locality: locality.name,
  }));
  return [{ id: chain.id, locality: chain.locality.name }, ...outlets];
}

function contactsOf({ id, name, restaurant }: Eatery): string {
  if (!restaurant) return `+91 80 2${hash(name) % 10_000_000}`;
  // Some have a second one, for large orders.
  const second = id % 3 === 0 ? [`+91 98${restaurant.licence.slice(0, 8)}`] : [];
  return [restaurant.phone, ...second].join(', ');
}

/** What the page of a place says to everybody. A chain has no address of its own. */
export function factsOf(eatery: Eatery) {
  const { id, restaurant, cuisines, lat, lon } = eatery;
  const hasAddress = !isBare(eatery) && !isChain(eatery);
  return {
    id,
    name: eatery.name,
    locality: eatery.locality.name,
    cuisines: cuisines.length > 0 ? [...cuisines] : null,
    cost_for_two: eatery.spend,
    image_url: isBare(eatery) ? null : eatery.picture,
    full_address: hasAddress ? addressOf(eatery) : '',
    contact_numbers: hasAddress ? contactsOf(eatery) : null,
    google_maps_direction_link: hasAddress
      ? `https://www.google.com/maps/dir/?api=1&destination=${lat},${lon}`
      : null,
    ...merchantOf(eatery),
    all_outlet_location: restaurant ? outletsAround(restaurant) : [],
    menus: restaurant ? picturedMenus(restaurant) : [],
  };
}
