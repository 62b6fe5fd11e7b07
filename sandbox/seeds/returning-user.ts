/*
 * Builds one person with a long past: profile, posts, likes, comments, friends, tokens, news,
 * visits and orders. The community has to be there already, because its people are looked up by
 * id. The steps build on each other: posts and referrals feed the tokens, and the tokens feed the
 * orders.
 */
import { neighbours } from '../data/neighbours';
import { facePicture } from '../data/pictures';
import { priyasPosts } from '../data/priyasPosts';
import { restaurants } from '../data/restaurants';
import type { PlacedOrder } from '../records/orders';
import { newCart, putIn } from '../rules/cart/cart';
import { choicesOf } from '../rules/cart/choices';
import { dishesOf } from '../rules/cart/dishes';
import { orderOf } from '../rules/orders/orders';
import { person } from '../rules/people/person';
import { redeem } from '../rules/people/tokens';
import type { World } from '../world';
import { priyasContacts } from './addressBook';
import { daysAgo } from './daysAgo';
import { pastNews } from './pastNews';
import { pastReferrals, pastRewards } from './pastRewards';
import { pastVisits } from './pastVisits';
import { priyasComments } from './priyasComments';
import { publish } from './publish';

const DAY = 86_400_000;
const MINUTE = 60_000;

/** 9876543210: has ordered for months, this morning too, and has an order on its way. */
export function returningUser(world: World): void {
  const now = world.clock.now.epoch;
  const priya = person({
    id: 51,
    mobile: '9876543210',
    name: 'Priya Menon',
    email: 'priya.menon@example.com',
    dateOfBirth: '1994-08-17',
    username: 'priya.plates',
    bio: 'Weekday thalis, weekend biryani. Bengaluru.',
    imageUrl: facePicture('Priya'),
    referralCode: 'PRIYA100',
    savedMethods: [
      { id: 'token_priya_gpay', lastUsed: now - 2 * DAY, upi: 'priya.menon@okaxis' },
      {
        id: 'token_priya_visa',
        lastUsed: now - 19 * DAY,
        card: { network: 'visa', last4: '1111', issuer: 'HDFC' },
      },
    ],
    following: [11, 12, 13, 16],
    pinned: [11, 12, 16],
    contacts: [...priyasContacts],
    addresses: [
      {
        id: 61,
        address_name: 'Home',
        address_type: 'Home',
        house: 'Flat 302',
        building_name: 'Gulmohar Residency, 12th Main Road',
        delivery_area: 'Indiranagar, Bengaluru',
        delivery_instruction: 'Please ring the bell once, the baby sleeps.',
        locality: 'Indiranagar',
        pincode: '560038',
        lat: 12.9703,
        lon: 77.6411,
      },
      {
        id: 62,
        address_name: 'Work',
        address_type: 'Work',
        house: '5th floor',
        building_name: 'Lotus Tech Park, Church Street',
        delivery_area: 'MG Road, Bengaluru',
        delivery_instruction: null,
        locality: 'MG Road',
        pincode: '560001',
        lat: 12.9748,
        lon: 77.6052,
      },
    ],
  });
  // She joins the world before her posts, comments and news, which are made for somebody who is
  // already there.
  world.people.push(priya);
  // Every ninth neighbour, starting with the first, follows her. This changes the people in the
  // world, not the neighbours' data.
  for (const { id } of neighbours.filter((_, index) => index % 9 === 0)) {
    world.personWithId(id)!.following.push(priya.id);
  }
  publish(world, priyasPosts);
  const own = [...world.posts.values()].filter(({ author }) => author === priya.id);
  // One post of hers is rejected and one list is private, so both states can be seen. Both are set
  // before pastNews, which asks maySee about each of her posts.
  own.find(({ type }) => type === 'simple_post')!.isRejected = true;
  own.findLast(({ type }) => type === 'list')!.isPublic = false;
  for (const post of [...world.posts.values()].filter(({ id }) => id % 23 === 0)) {
    post.likedBy.push(priya.id);
  }
  priyasComments(world, priya);

  // Pairs of a member's id and the days since that friend came.
  priya.referrals = pastReferrals(world, [
    [12, 210],
    [17, 96],
    [20, 24],
    [15, 3],
  ]);
  // Reads her referrals and her published posts, so both must be in place by now.
  priya.tokens = pastRewards(world, priya);
  pastNews(world, priya);

  // One list serves three uses by position: 0 to 2 are visited, 4 to 7 are wished for, and 0 to 5
  // receive the orders. A narrower filter could leave too few for them.
  const nearby = restaurants.filter(
    ({ locality, modes, takesNow, kitchen }) =>
      ['Indiranagar', 'MG Road', 'Domlur', 'Ulsoor'].includes(locality.name) &&
      ['allDay', 'late'].includes(kitchen.hours) &&
      takesNow &&
      modes.length === 2,
  );
  priya.wishlist = nearby.slice(4, 8).map(({ eateryId }) => eateryId);
  // Most lie across town: cards of places where somebody has been have no button to save them.
  const further = restaurants.filter(({ locality }) =>
    ['Jayanagar', 'Basavanagudi'].includes(locality.name),
  );
  // Visits grow older along the list, so the three nearby places are her latest.
  priya.beenTo = pastVisits('Priya', [...nearby.slice(0, 3), ...further], now);

  // Newest first, 24 in all: two of today's, six at chosen distances and sixteen from 61 to 196
  // days ago, nine days apart.
  const placedBefore = [
    ...[now - 18 * MINUTE, now - 150 * MINUTE],
    // Enough for several pages of history.
    ...[2, 6, 11, 19, 33, 48, ...Array.from({ length: 16 }, (_, i) => 61 + i * 9)].map((days) =>
      daysAgo(world.clock.now, days),
    ),
  ];
  // Keys are positions in placedBefore; orders without an entry have no review.
  const ratings: Record<number, string> = { 2: 'liked', 4: 'disliked', 7: 'neutral' };
  placedBefore.forEach((placedAt, index) => {
    const restaurant = nearby[index % 6]!;
    const cart = newCart(restaurant.id, priya.id);
    cart.orderType = index === 3 ? 'take_away' : 'delivery';
    cart.addressId = 61;
    const dishes = dishesOf(restaurant);
    // The first dish rotates among the first three and the fifth is always added, so the menu
    // needs at least five. The fifth comes once, the other twice in every second order.
    for (const dish of [dishes[index % 3]!, dishes[4]!]) {
      putIn(cart, dish.posId, choicesOf(dish).usual, dish === dishes[4] ? 1 : 1 + (index % 2));
    }
    // Index 8 is the order of 61 days ago. A token entry of that same day has exactly the same
    // time, since daysAgo gives a day one time, and the strict comparison below leaves it out.
    cart.redeemsTokens = index === 8;
    // With what she had then.
    const tokens = priya.tokens.filter(({ at }) => at < placedAt);
    // The copy of her carries only the older tokens, so the order is priced without later ones.
    // Ids fall from 7301 to 7278 as orders get older, and indexes 5, 13 and 21 are cancelled.
    const order: PlacedOrder = {
      ...orderOf(cart, world, { ...priya, tokens }),
      id: 7301 - index,
      placedAt,
      course: index % 8 === 5 ? 'cancelled' : 'on_time',
      minutes: 40,
      review: ratings[index]
        ? { id: 801 + index, rating: ratings[index], comment: '', media: [], liked: [] }
        : null,
      payment: index % 2 === 0 ? 'UPI' : 'Cash on delivery',
    };
    world.orders.push(order);
    // Takes the real priya, not the copy made for orderOf.
    redeem(priya, order);
  });
}
