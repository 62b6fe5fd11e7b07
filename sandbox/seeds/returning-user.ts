import { facePicture } from '../data/pictures';
import { restaurants } from '../data/restaurants';
import type { World } from '../world';
import { person } from './person';

const DAY = 86_400_000;
const MINUTE = 60_000;

/** 9876543210: has ordered for months, this morning too, and has an order on its way. */
export function returningUser(world: World): void {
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
    tokens: { earned: 1250, redeemed: 400 },
    hasReferralReward: true,
    following: [11, 12, 13, 16],
    unreadNotifications: 3,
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
  world.people.push(priya);

  const nearby = restaurants.filter(
    ({ locality, modes, takesNow, kitchen }) =>
      ['Indiranagar', 'MG Road', 'Domlur', 'Ulsoor'].includes(locality.name) &&
      ['allDay', 'late'].includes(kitchen.hours) &&
      takesNow &&
      modes.length === 2,
  );
  priya.wishlist = nearby.slice(4, 8).map(({ id }) => id);
  priya.beenTo = nearby.slice(0, 3).map(({ id }) => id);

  const now = world.clock.now.epoch;
  const placedBefore = [
    ...[18 * MINUTE, 150 * MINUTE],
    ...[2, 6, 11, 19, 33, 48].map((days) => days * DAY),
  ];
  placedBefore.forEach((age, index) => {
    world.orders.push({
      id: 7301 - index,
      personId: priya.id,
      restaurantId: nearby[index % 6]!.id,
      orderType: index === 3 ? 'take_away' : 'delivery',
      placedAt: now - age,
      lines: [
        { dish: index % 3, quantity: 1 + (index % 2) },
        { dish: 4, quantity: 1 },
      ],
      address: {
        name: 'Home',
        description: 'Flat 302, Gulmohar Residency, 12th Main Road, Indiranagar',
      },
      payment: index % 2 === 0 ? 'UPI' : 'Cash on delivery',
      rating: null,
    });
  });
}
