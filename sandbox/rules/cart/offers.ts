/*
 * Decides which offers a person has at a restaurant. The kitchen's own offers follow from its
 * data, are built once and are kept; those that depend on the person, for a wishlist or for
 * invitations, are added to a fresh list on each call. Every offer passes through one function
 * that fills in the defaults.
 */
import type { OrderingType } from '@/core/store/types';

import { SIDES } from '../../data/menuCards';
import type { Restaurant } from '../../data/restaurants';
import { Refusal } from '../../http/refusal';
import { Random } from '../../random';
import type { KitchenOffer, MenuDish } from '../../records/carts';
import type { Person } from '../../records/people';
import { invitationCoupons } from '../people/referrals';
import { spentOn, type PricedLine } from '../people/rewards';
import { choicesOf } from './choices';
import { categoriesOf, dishesOf } from './dishes';

/**
 * An offer as written below: id, cap and isAuto may be missing, and `complete` supplies them.
 */
type Details = Omit<KitchenOffer, 'id' | 'cap' | 'isAuto'> & Partial<KitchenOffer>;

/** Small things without choices that go with everything else. */
export const sidesOf = (restaurant: Restaurant): MenuDish[] =>
  dishesOf(restaurant).filter(
    ({ category, price, options, hours }) =>
      (SIDES as readonly string[]).includes(category.name) &&
      price <= 250 &&
      !hours &&
      Object.keys(options).length === 0,
  );

/** The offer that stands on the restaurant's card. */
function headline({ offer, id }: Restaurant): Details[] {
  // The first number in the text, so "40% OFF" gives 40. Free delivery has no number and returns
  // before the value is used.
  const value = Number(/\d+/.exec(offer)?.[0]);
  const isAuto = id % 2 === 0;
  if (offer === 'Free delivery') {
    const [category, title] = ['Free Delivery', 'Free delivery on orders above ₹299'] as const;
    return [{ code: 'FREEDEL', title, category, value: 0, minimum: 299, isAuto: true }];
  }
  if (offer.startsWith('₹')) {
    // ₹100 off needs an order of 299.
    const minimum = value * 3 - 1;
    const title = `Flat ₹${value} off on orders above ₹${minimum}`;
    return [{ code: `FLAT${value}`, title, category: 'Rupees Off', value, minimum, isAuto }];
  }
  // 40% off is capped at 160.
  const cap = value * 3 + 40;
  const title = `${value}% off up to ₹${cap} on orders above ₹249`;
  const category = 'Percentage Off';
  return [{ code: `FEAST${value}`, title, category, value, minimum: 249, cap, isAuto }];
}

/** What a restaurant gives beside it, in turns. */
function special(restaurant: Restaurant): Details[] {
  const random = new Random(`offer of ${restaurant.name}`);
  const plain = dishesOf(restaurant).filter(
    (dish) => dish.isBestseller && choicesOf(dish).byId.size === 0 && dish.price < 400,
  );
  // The third category, with the bestsellers counted as the first. The second case below relies on
  // its being there.
  const [, , part] = categoriesOf(restaurant);
  const sides = sidesOf(restaurant);
  const dish = plain.length > 0 ? random.pick(plain) : undefined;
  switch (restaurant.id % 6) {
    case 0: {
      // Seven tenths of the usual spend, rounded to 50 and less 1, but no lower than 199: a spend
      // of 400 gives 280, then 300, then 299.
      const minimum = Math.max(199, Math.round((restaurant.spend * 0.7) / 50) * 50 - 1);
      const small = sides.filter(({ price }) => price >= 40 && price <= 170);
      // Spreads at most four gifts over the list: of 10 sides every third is taken, at 0, 3, 6 and
      // 9. With no sides there are no gifts, and then no offer either.
      const gifts = small.filter((_, index) => index % Math.ceil(small.length / 4) === 0);
      const title = `A free gift on orders above ₹${minimum}`;
      return gifts.length > 0
        ? [{ code: 'GIFT', title, category: 'Free Item', value: 100, minimum, gifts }]
        : [];
    }
    case 1: {
      const title = `Buy one from ${part!.name}, get another free`;
      const rule = { category: 'BOGO', value: 100, minimum: 199, part: part! } as const;
      return [{ code: 'ONEMORE', title, ...rule, isAuto: true }];
    }
    case 2: {
      if (!dish) return [];
      const title = `Buy one ${dish.name}, get one free`;
      const rule = { category: 'BOGO - Buy 1, Get 1', value: 100, minimum: 149, dish } as const;
      return [{ code: 'DOUBLE', title, ...rule, isAuto: true }];
    }
    case 3: {
      if (!dish) return [];
      const title = `Today only: 30% off ${dish.name}`;
      const rule = { category: 'Deal of the Day', value: 30, minimum: 0, dish } as const;
      return [{ code: 'TODAY30', title, ...rule, isAuto: true }];
    }
    case 4: {
      // Sides keep the order of the menu, so this is the first category there that has any.
      const last = sides[0]?.category;
      if (!last) return [];
      const title = `One free from ${last.name} on orders above ₹399`;
      const rule = { category: 'Free Item from Category', value: 100, minimum: 399 } as const;
      return [{ code: 'SWEETEND', title, ...rule, part: last, isAuto: true }];
    }
    default:
      return [];
  }
}

const own = new Map<Restaurant, KitchenOffer[]>();

/**
 * The details are spread last, so that a cap or isAuto given there replaces the default.
 */
const complete = (details: Details, id: number): KitchenOffer => ({
  id,
  cap: null,
  isAuto: false,
  ...details,
});

function offersOfKitchen(restaurant: Restaurant): KitchenOffer[] {
  let offers = own.get(restaurant);
  if (!offers) {
    const details = restaurant.offer ? [...headline(restaurant), ...special(restaurant)] : [];
    if (!restaurant.exclusive) {
      const title = 'Flat ₹40 off on orders above ₹249';
      const rule = { category: 'Rupees Off', value: 40, minimum: 249 } as const;
      details.push({ code: 'TREAT40', title, ...rule });
    }
    // Ids follow the position in the list: restaurant 12 has 120, 121 and so on. Putting an offer
    // in front would change the ids of those behind it, and carts remember their offer by id.
    offers = details.map((one, index) => complete(one, restaurant.id * 10 + index));
    own.set(restaurant, offers);
  }
  return offers;
}

/** Everything that the person can have there. Who fetches the food saves no rider's fee. */
export function offersFor(
  restaurant: Restaurant,
  person: Person | null,
  orderType: OrderingType,
): KitchenOffer[] {
  // The filter makes a new array, which matters because the wishlist offer is pushed onto it
  // below. Pushed onto the kept list, it would reach everybody and pile up with each call.
  const offers = offersOfKitchen(restaurant).filter(
    ({ category }) => orderType === 'delivery' || category !== 'Free Delivery',
  );
  if (person?.wishlist.includes(restaurant.eateryId)) {
    const title = '10% off at a restaurant from your wishlist';
    const rule = { category: 'Percentage Off', value: 10, minimum: 199, cap: 60 } as const;
    offers.push(complete({ code: 'LOVEIT', title, ...rule, kind: 'favourite' }, 2));
  }
  // Guests have no invitation coupons. The others keep the coupon's own id, so coupons with the
  // same title can still be told apart.
  const coupons = person ? invitationCoupons(person) : [];
  return [
    ...offers,
    ...coupons.map((one) => complete({ ...one, category: 'Rupees Off', kind: 'referral' }, one.id)),
  ];
}

/** Each friend's coupon gives the same: where a restaurant says what it has, one stands for all. */
export const withoutRepeats = (offers: readonly KitchenOffer[]): KitchenOffer[] =>
  offers.filter(({ title }, index) => offers.findIndex((one) => one.title === title) === index);

export function refuseBelowMinimum({ minimum }: KitchenOffer, lines: readonly PricedLine[]): void {
  // With a minimum of 249 and 200 spent, the refusal names 49. Spending exactly the minimum is
  // enough.
  const missing = minimum - spentOn(lines);
  if (missing > 0) throw new Refusal(422, `Add items worth ₹${missing} more to claim it.`);
}
