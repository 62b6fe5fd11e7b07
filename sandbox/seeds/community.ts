/*
 * Fills the world with the people of a town, then with their posts. Members, neighbours, a few
 * unusual profiles and a crowd of readers go in first, with an empty mobile, and publish then
 * stores the posts of all. What members have visited and saved is drawn from sequences named after
 * their id or name, so it comes out alike in every run.
 */
import { neighbourPosts } from '../data/neighbourPosts';
import { neighbours } from '../data/neighbours';
import { facePicture } from '../data/pictures';
import { shuffled } from '../data/postDrafts';
import { posts } from '../data/posts';
import { readers } from '../data/readers';
import { restaurantOfEatery, restaurants, type Restaurant } from '../data/restaurants';
import { knownSpots, spotPosts } from '../data/spotPosts';
import { Random } from '../random';
import type { Person } from '../records/people';
import { person } from '../rules/people/person';
import type { World } from '../world';
import { pastVisits } from './pastVisits';
import { publish } from './publish';

/** People who write, follow and invite. They never sign in. */
const MEMBERS: readonly (readonly [username: string, name: string, bio: string])[] = [
  ['ananya.eats', 'Ananya Rao', 'Dosa before decisions.'],
  ['kabir_onaplate', 'Kabir Malhotra', 'Kebabs, qawwali and long walks back home.'],
  ['meeratastes', 'Meera Nair', 'Looking for the best appam outside Kochi.'],
  ['rohan.bites', 'Rohan Deshpande', 'Will travel for misal.'],
  ['zoya.bakes', 'Zoya Khan', 'Pastry chef. Sugar is a food group.'],
  ['arjunbytes', 'Arjun Iyer', 'Engineer by day, biryani critic by night.'],
  ['ishita.notes', 'Ishita Sen', 'Fish, mustard, repeat.'],
  ['vikram_chai', 'Vikram Shetty', 'Rating every cutting chai in town.'],
  ['tara.greens', 'Tara Fernandes', 'Vegetarian in a seafood family.'],
  ['dev.and.dal', 'Dev Bhatia', 'Dal makhani is a personality.'],
];

/** What profiles look like at their ends: nothing there yet, a lot of words, and gone. */
const OTHERS: readonly (Pick<Person, 'id' | 'name' | 'username' | 'bio'> & Partial<Person>)[] = [
  { id: 31, name: 'Farida Contractor', username: 'farida.is.new', bio: '' },
  {
    id: 32,
    name: 'Venkata Satyanarayana Subrahmanyam Chandrasekharan',
    username: 'venkatasatyanarayana',
    bio: 'Grandfather, retired stationmaster, and for forty-one years the only person on the platform who knew where the good vada was. I write long posts about short queues. Tell me where you eat, and I’ll tell you when the next train leaves.',
    following: [11, 12],
  },
  { id: 33, name: 'Ritu Bakshi', username: 'ritu.was.here', bio: '', isRemoved: true },
];

/** They have been to the places that they write about, and to many more. */
function placesOf(author: number, count: number): Restaurant[] {
  // A post whose eatery has no restaurant gives an empty array, which flatMap drops.
  const written = posts
    .filter((post) => post.author === author && post.type === 'simple_post')
    .flatMap((post) => restaurantOfEatery(post.restaurants[0]!) ?? []);
  const town = restaurants.filter(({ locality }) => locality.city === 'Bengaluru');
  // Places written about stand first, so the cut to count takes from the shuffled rest before it
  // reaches them. The Set removes a restaurant that comes up in both.
  return [...new Set([...written, ...shuffled(town, new Random(`places of ${author}`))])].slice(
    0,
    count,
  );
}

/** The whole neighbourhood: who lives there and what they have written. */
export function community(world: World): void {
  // The position in MEMBERS decides the id, 11 to 20. Other seeds name these ids, so a row put in
  // the middle would shift friends and authors to other people.
  MEMBERS.forEach(([username, name, bio], index) => {
    const id = 11 + index;
    const places = placesOf(id, 50 + index * 9);
    // The last twelve leave the list and become the wishlist, so nobody wishes for a place already
    // visited. With enough restaurants the first member asks for 50, has been to 38 and saves 12.
    const saved = places.splice(-12);
    // The steps for following wrap round at the end of MEMBERS: index 9 follows 11, 13, 14 and 17.
    // No step is a multiple of the ten members, so nobody follows themselves.
    world.people.push(
      person({
        id,
        mobile: '',
        name,
        username,
        bio,
        imageUrl: facePicture(name),
        referralCode: `${name.split(' ')[0]!.toUpperCase()}100`,
        // Those who write read each other.
        following: [1, 3, 4, 7].map((step) => 11 + ((index + step) % MEMBERS.length)),
        beenTo: pastVisits(name, places, world.clock.now.epoch),
        wishlist: saved.map(({ eateryId }) => eateryId),
      }),
    );
  });
  // The array is copied because returningUser later adds a follower to it; the shared data would
  // otherwise carry that into the next world.
  for (const { following, ...neighbour } of neighbours) {
    world.people.push(person({ ...neighbour, mobile: '', following: [...following] }));
  }
  for (const { name, username, bio, ...more } of OTHERS) {
    world.people.push(person({ mobile: '', name, username, bio, ...more }));
  }
  // Somebody whom half the town reads.
  const famous = 11;
  for (const reader of readers) {
    world.people.push(person({ ...reader, mobile: '', following: [famous] }));
  }
  publish(world, [...posts, ...neighbourPosts, ...spotPosts]);
  knownSpots.forEach((id) => world.namedPlaces.add(id));
}
