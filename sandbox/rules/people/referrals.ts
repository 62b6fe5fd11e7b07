import type { KitchenOffer } from '../../records/carts';
import type { PlacedOrder } from '../../records/orders';
import type { Person, Referral } from '../../records/people';
import type { World } from '../../world';
import { reward } from './tokens';

/** For each friend who joins. */
export const TOKENS_PER_FRIEND = 250;
/** What a friend saves with their first order, in rupees. */
export const FIRST_ORDER_RUPEES = 250;
/** What each friend's coupon takes off. */
export const COUPON_RUPEES = 150;
const COUPON_DAYS = 365;
const DAY = 86_400_000;

/** The numbers of these offers lie above those of restaurants. */
const FIRST_OFFER = 1_000_000;

/** The code of the coupon that a friend brings. */
export const couponFor = ({ name, id }: Person): string =>
  `${name.split(' ')[0]!.toUpperCase()}${id}`;

export const expiryOf = ({ at }: Referral): number => at + COUPON_DAYS * DAY;

/** Coupons that are still to be used. */
export const openCoupons = ({ referrals }: Person): Referral[] =>
  referrals.filter(({ saved }) => saved === null);

/** Somebody has joined with the code of somebody else: both get something. */
export function welcome(world: World, friend: Person, inviter: Person): void {
  friend.welcomeCode = inviter.referralCode;
  inviter.referrals.push({
    friendId: friend.id,
    code: couponFor(friend),
    at: world.clock.now.epoch,
    saved: null,
    isTold: false,
  });
  reward(
    world,
    inviter,
    `invited ${friend.id}`,
    TOKENS_PER_FRIEND,
    `${friend.name} joined with your code`,
  );
}

/** Whom somebody may name as the one who invited them. */
export function inviterOf(world: World, person: Person, typed: string): Person | undefined {
  const code = typed.trim().toUpperCase();
  return code ? world.people.find((one) => one.referralCode === code && one !== person) : undefined;
}

/** Who came by a link saw its code after signing up: until their first order it counts in the cart. */
export function joinLate(world: World, person: Person, code: string): void {
  const isNew =
    !world.orders.some(({ personId }) => personId === person.id) &&
    !world.people.some(({ referrals }) => referrals.some(({ friendId }) => friendId === person.id));
  const inviter = isNew && inviterOf(world, person, code);
  if (inviter) welcome(world, person, inviter);
}

type Coupon = Pick<KitchenOffer, 'id' | 'code' | 'title' | 'value' | 'minimum'>;

/** What invitations let somebody save, wherever they order. */
export function invitationCoupons(person: Person): Coupon[] {
  const coupons = openCoupons(person).map(({ friendId, code }) => ({
    id: FIRST_OFFER + friendId,
    code,
    title: `A friend joined: ₹${COUPON_RUPEES} off for you`,
    value: COUPON_RUPEES,
    minimum: 399,
  }));
  if (!person.welcomeCode) return coupons;
  const first = {
    id: FIRST_OFFER,
    code: person.welcomeCode,
    title: `₹${FIRST_ORDER_RUPEES} off on your first order`,
    value: FIRST_ORDER_RUPEES,
    minimum: 499,
  };
  return [first, ...coupons];
}

/** An order has been placed: a coupon serves once, and the first order is over. */
export function spendCoupon(person: Person, { offer, bill }: PlacedOrder): void {
  person.welcomeCode = '';
  const used = openCoupons(person).find(({ code }) => code === offer?.code);
  if (used) used.saved = bill.discount;
}
