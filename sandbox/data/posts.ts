import { findDish } from './kitchens';
import { detailsOf } from './listNotes';
import { dishPicture } from './pictures';
import { photo, slugOf, type PostSeed } from './postSeed';
import { restaurants, type Restaurant } from './restaurants';

/** A restaurant of the name, the one that a text means. */
const at = (name: string): Restaurant => {
  const found = restaurants.find((restaurant) => restaurant.name === name);
  if (!found) throw new Error(`No restaurant is called "${name}"`);
  return found;
};

const mention = (name: string) => `<!Restaurant-${at(name).eateryId}>`;

const written: readonly (readonly [
  type: PostSeed['type'],
  author: number,
  body: string,
  restaurants: readonly string[],
  pictures: readonly string[],
  tags: readonly string[],
  hoursOld: number,
])[] = [
  [
    'simple_post',
    11,
    `The ghee podi idli at ${mention('Podi & Brass')} tastes like Sunday mornings at my grandmother’s. Go before nine, it runs out!`,
    ['Podi & Brass'],
    ['Ghee Podi Idli', 'Filter Coffee'],
    ['Breakfast', 'SouthIndian'],
    3,
  ],
  [
    'question',
    16,
    'Team dinner for twelve on Friday, half of us vegetarian. Where do we get a biryani that nobody will argue about?',
    ['Dum & Degh', 'Saffron Sealed', 'The Biryani Bench'],
    [],
    ['Biryani', 'Groups'],
    5,
  ],
  [
    'list',
    13,
    'Five places for a rainy evening in Bengaluru',
    ['Coconut Monsoon', 'Slow Kettle', 'Steam & Pleat', 'Pani Puri Post', 'Butter Paper Bakes'],
    [],
    ['Monsoon'],
    9,
  ],
  [
    'simple_post',
    12,
    `Finally a galouti that melts before you can describe it. ${mention('Seekh & Sigdi')}, you have my evenings.`,
    ['Seekh & Sigdi'],
    ['Galouti Kebab', 'Rumali Roti', 'Shahi Tukda'],
    ['Kebabs', 'DateNight'],
    20,
  ],
  [
    'question',
    19,
    'Which cafe near Indiranagar has good coffee, plugs and people who do not mind a three-hour laptop?',
    ['Slow Kettle', 'Rain Tree Roasters'],
    [],
    ['Cafe', 'Work'],
    27,
  ],
  [
    'simple_post',
    15,
    `Tried the gulkand cheesecake at ${mention('Scoop Semaphore')}. Rose, cardamom and no regrets.`,
    ['Scoop Semaphore'],
    ['Gulkand Cheesecake'],
    ['Desserts'],
    31,
  ],
  [
    'list',
    17,
    'Where a Bengali goes when homesick',
    ['Mustard & Tram', 'Kosha Quarter', 'The Sandesh Tram'],
    [],
    ['Bengali', 'Fish'],
    50,
  ],
  [
    'simple_post',
    14,
    `Misal so honest it comes with a warning. ${mention('Misal Mandal')} understands spice.`,
    ['Misal Mandal'],
    ['Misal Pav', 'Vada Pav'],
    ['Maharashtrian'],
    74,
  ],
];

/** What stands on Home, and first in the feed. */
export const posts: readonly PostSeed[] = written.map(
  ([type, author, body, names, pictures, tags, hoursOld], index) => {
    const id = 901 + index;
    const places = names.map(at);
    return {
      id,
      slug: slugOf(id, body),
      type,
      author,
      body,
      ...(type === 'list' && { list: detailsOf(body, '', places) }),
      restaurants: places.map(({ eateryId }) => eateryId),
      media: pictures.map((dish, turn) => photo(dishPicture(findDish(dish), id * 10 + turn))),
      photos: 0,
      tags,
      kitchens: [...new Set(places.map(({ kitchen }) => kitchen.key))],
      quarter: places[0]!.locality,
      likes: 14 + ((index * 37) % 90),
      comments: 2 + ((index * 5) % 17),
      views: 210 + ((index * 173) % 900),
      hoursOld,
    };
  },
);
