/** What each kitchen cooks, in the order of its menu. Small houses leave out some of what follows "/". */
const CARDS: Record<string, string> = {
  'south-indian': `Idli & Vada; Dosas; Uttapam; Rice & Bath; Chai & Filter Coffee / South Indian Meals;
    South Indian Breads; Lassi & Buttermilk; Soft Drinks & Water; Chaat; Fresh Juices;
    Chinese Starters; Noodles; Fried Rice; Kulfi & Falooda`,
  biryani: `Dum Biryani; Raita, Salan & Sides; Tandoori Starters / Biryani by the Bucket;
    Mughlai Specials; Breads; Indian Desserts; Soft Drinks & Water; Kathi Rolls; Andhra Starters`,
  andhra: `South Indian Meals; Andhra Curries & Fries; Andhra Starters; Dum Biryani / Dosas;
    Raita, Salan & Sides; Rice & Pulao; Breads; Lassi & Buttermilk; Payasam & Sweets; Soft Drinks & Water`,
  kerala: `Kerala Curries & Roasts; Kerala Breads; Tawa & Rava Fry / Payasam & Sweets; Dum Biryani;
    South Indian Meals; Rice & Bath; Dosas; Sol Kadhi & Coolers; Chai & Filter Coffee`,
  bengali: `Bengali Mains; Kolkata Bites; Bengali Rice & Bread; Mishti / Kathi Rolls; Dum Biryani;
    Chinese Starters; Noodles; Soft Drinks & Water`,
  thali: `Thalis; Gujarati & Rajasthani Specials; Farsan; Thali House Breads; Gujarati Sweets /
    Rice & Pulao; Chaat; Lassi & Buttermilk; Soft Drinks & Water; Pav & Buns; Chai & Filter Coffee`,
  'north-indian': `North Indian Mains; Tandoori Starters; Breads; Rice & Pulao; Indian Desserts /
    Stuffed Parathas & Punjabi Breakfast; Thalis; Dum Biryani; Raita, Salan & Sides; Soups;
    Chinese Starters; Noodles; Fried Rice; Wok Gravies; Kathi Rolls; Momos; Lassi & Buttermilk;
    Milkshakes & Coolers; Soft Drinks & Water; Kulfi & Falooda; Chaat; Dosas; Idli & Vada;
    Uttapam`,
  kebab: `Tandoori Starters; Kebab Platters; Mughlai Specials; Breads / Dum Biryani; Kathi Rolls;
    Raita, Salan & Sides; Indian Desserts; Soft Drinks & Water; North Indian Mains`,
  'street-food': `Chaat; Pav & Buns; Samosa & Pakora; Bombay Sandwiches & Toast / Maggi & Quick Bites;
    Kulfi & Falooda; Sherbets & Sodas; Chai & Filter Coffee; Lassi & Buttermilk; Dosas; Noodles`,
  momos: `Momos; Tibetan Kitchen; Soups / Noodles; Fried Rice; Chinese Starters; Maggi & Quick Bites;
    Soft Drinks & Water`,
  rolls: `Kathi Rolls; Kolkata Bites; Soft Drinks & Water / Momos; Tandoori Starters;
    Fries, Wings & Sides; Maggi & Quick Bites; Milkshakes & Coolers`,
  chinese: `Soups; Chinese Starters; Noodles; Fried Rice; Wok Gravies / Momos; Thai & Pan-Asian;
    Soft Drinks & Water; Hot Desserts; Tibetan Kitchen`,
  seafood: `Tawa & Rava Fry; Coastal Curries; Coastal Thalis; Rice, Dosa & Breads of the Coast;
    Sol Kadhi & Coolers / Andhra Starters; Kerala Curries & Roasts; Payasam & Sweets; Dum Biryani;
    Soft Drinks & Water`,
  maharashtrian: `Misal & Maharashtrian Mains; Maharashtrian Breakfast; Pav & Buns;
    Chai & Filter Coffee / Thali House Breads; Samosa & Pakora; Chaat; Sol Kadhi & Coolers; Thalis;
    Sherbets & Sodas`,
  parsi: `Irani Cafe Classics; Bombay Sandwiches & Toast; Chai & Filter Coffee; Sherbets & Sodas /
    All-day Breakfast; Cakes by the Slice; Cookies & Biscuits; Pav & Buns`,
  goan: `Goan Kitchen; Goan Small Plates; Rice, Dosa & Breads of the Coast; Goan Sweets /
    Tawa & Rava Fry; Sol Kadhi & Coolers; Coastal Thalis; Soft Drinks & Water`,
  healthy: `Salads; Bowls & Millets; Toasts & Breakfast Bowls; Fresh Juices / Soups;
    Cold Brews & Iced Drinks; Sandwiches & Croissants; Mezze`,
  beverages: `Fresh Juices; Milkshakes & Coolers; Lassi & Buttermilk; Chai & Filter Coffee;
    Sherbets & Sodas; Juice Centre Snacks / Kulfi & Falooda; Chaat; Bombay Sandwiches & Toast; Pav & Buns`,
  pizza: `Pizzas; Pasta; Garlic Bread & Sides; Italian Desserts; Soft Drinks & Water /
    Fries, Wings & Sides; Salads; Burgers; Thick Shakes; Cold Brews & Iced Drinks`,
  burgers: `Burgers; Fries, Wings & Sides; Hot Dogs & Sandwiches; Thick Shakes; Soft Drinks & Water /
    Hot Desserts; Kathi Rolls; Pizzas; Ice Cream Scoops`,
  cafe: `Coffee; All-day Breakfast; Sandwiches & Croissants; Cakes & Bakes; Cold Brews & Iced Drinks /
    Cafe Plates; Pasta; Salads; Thick Shakes; Pizzas; Burgers`,
  desserts: `Ice Cream Scoops; Sundaes; Kulfi & Falooda; Hot Desserts; Cheesecakes & Pastries /
    Thick Shakes; Milkshakes & Coolers; Indian Desserts; Celebration Cakes`,
  bakery: `Breads & Buns; Croissants & Puffs; Cakes by the Slice; Cookies & Biscuits; Celebration Cakes /
    Cheesecakes & Pastries; Chai & Filter Coffee; Sandwiches & Croissants; Cold Brews & Iced Drinks`,
  lebanese: `Shawarma & Wraps; Mezze; From the Charcoal; Levantine Sweets / Salads; Fries, Wings & Sides;
    Soft Drinks & Water; Fresh Juices`,
  japanese: `Sushi; Ramen & Donburi; Small Plates from Japan / Thai & Pan-Asian; Momos; Soups; Wok Gravies`,
  mexican: `Burritos & Bowls; Tacos & Quesadillas; Nachos & Sides; Soft Drinks & Water / Salads;
    Fries, Wings & Sides; Thick Shakes; Burgers`,
};

/**
 * Only semicolons part the names, because some hold commas: "Raita, Salan & Sides" is one
 * category. The cards run over several lines, so a name after a line break arrives with the break
 * and the indentation before it, which trimming removes; inner runs of white space shrink to one
 * space, so a name could be wrapped as well. Blank entries, such as one after a closing semicolon,
 * are dropped. The default turns a missing half of a card into an empty list.
 */
const namesIn = (text = ''): string[] =>
  text
    .split(';')
    .map((name) => name.replace(/\s+/g, ' ').trim())
    .filter(Boolean);

/**
 * Looks up a card by the kitchen's key and parses it anew on each call, so callers get arrays of
 * their own. For "rolls", `always` holds Kathi Rolls, Kolkata Bites and Soft Drinks & Water, and
 * `sometimes` the five names from Momos to Milkshakes & Coolers. The key must be one of those in
 * `CARDS`: any other gives undefined, and splitting that throws.
 */
export function cardOf(kitchen: string): { always: string[]; sometimes: string[] } {
  // The separator is a space and a slash, so a slash inside a word wouldn't cut a card in two. It
  // may end a line, as in "thali", where the second half then begins with a line break that
  // `namesIn` trims away. Only the first two pieces are taken: after a second separator, the rest
  // of the card would be lost without an error.
  const [always, sometimes] = CARDS[kitchen]!.split(' /');
  // Both halves keep the order in which they are written, which is the order of the menu. A card
  // without a slash has no second piece, and `sometimes` is then empty. Nothing compares the
  // halves, so a category written on both sides would be returned in both; keep each name on one
  // side.
  return { always: namesIn(always), sometimes: namesIn(sometimes) };
}

/** Small things that go with everything else. None of them has sizes or other choices. */
export const SIDES = [
  'Breads',
  'Raita, Salan & Sides',
  'Soft Drinks & Water',
  'Indian Desserts',
  'Kerala Breads',
  'Payasam & Sweets',
  'Mishti',
  'Gujarati Sweets',
  'Farsan',
  'Idli & Vada',
  'Sol Kadhi & Coolers',
  'Goan Sweets',
  'Garlic Bread & Sides',
  'Sherbets & Sodas',
  'Cookies & Biscuits',
  'Cakes & Bakes',
  'Kulfi & Falooda',
  'Levantine Sweets',
  'Samosa & Pakora',
  'Toasts & Breakfast Bowls',
  'Small Plates from Japan',
  'Tibetan Kitchen',
] as const;
