/** One choice. The price is a share of the dish's own, or so many rupees more, or both. */
export interface Choice {
  name: string;
  /**
   * A half portion with 0.6 of a dish at 200 costs 120.
   */
  share?: number;
  /**
   * Comes on top of the share: a large coffee has share 1 and 40 more, so 150 becomes 190.
   */
  more?: number;
  /**
   * Left out for a vegetarian choice.
   */
  attribute?: 'egg' | 'non-veg';
  /**
   * Groups that open only once this choice is made, as a medium pizza asks for its crust.
   */
  variations?: readonly ChoiceGroup[];
  addons?: readonly ChoiceGroup[];
}

export interface ChoiceGroup {
  name: string;
  description?: string;
  type: 'radio' | 'checkbox';
  /**
   * With 0 the group can be skipped; with 1 or more it has to be answered.
   */
  min: number;
  max: number;
  choices: readonly Choice[];
}

export interface OptionSet {
  variations?: readonly ChoiceGroup[];
  addons?: readonly ChoiceGroup[];
  combos?: readonly ChoiceGroup[];
}

/** "Cheese 40, Butter 20, Fried egg 25 egg" */
const choices = (text: string): Choice[] =>
  text.split(', ').map((entry) => {
    // The name takes as little as it can while the rest still fits up to the end. "Chicken 65 99
    // meat" is therefore "Chicken 65" for 99, since stopping at "Chicken" would leave "99 meat"
    // over. An entry without a price matches nothing and throws at load.
    const [, name, more, attribute] = /^(.+?) (\d+)(?: (egg|meat))?$/.exec(entry)!;
    // Spreading undefined adds nothing, so a choice without a mark has no `attribute` key at all.
    return {
      name: name!,
      more: Number(more),
      ...(attribute && { attribute: attribute === 'egg' ? 'egg' : 'non-veg' }),
    };
  });

/**
 * Has to be answered unless `min` is 0, as for the meals that go with a burger.
 */
const oneOf = (name: string, text: string, min = 1): ChoiceGroup => ({
  name,
  type: 'radio',
  min,
  max: 1,
  choices: choices(text),
});

/**
 * Optional by default. An equal `min` and `max` ask for an exact number, as with the two sabzis of
 * a thali.
 */
const upTo = (max: number, name: string, text: string, min = 0): ChoiceGroup => ({
  name,
  type: 'checkbox',
  min,
  max,
  choices: choices(text),
});

/**
 * Takes finished choices instead of text, because the short notation has no way to write a share
 * or nested groups.
 */
const sizes = (name: string, ...sized: readonly Choice[]): ChoiceGroup => ({
  name,
  type: 'radio',
  min: 1,
  max: 1,
  choices: sized,
});

/**
 * One object serves all three sizes of biryani, so a change here reaches each of them.
 */
const raita = oneOf('Choose your raita', 'Onion raita 0, Boondi raita 20, Pineapple raita 30');
const dips = upTo(2, 'Dips', 'Garlic mayo 25, Peri peri mayo 25, Cheese dip 35, Mint chutney 10');
const toppings = upTo(
  4,
  'Extra toppings',
  'Extra cheese 79, Mushrooms 49, Olives 49, Jalapenos 39, Paneer 69, Chicken tikka 89 meat',
);
/**
 * Costs nothing but must be chosen, since `oneOf` asks for one by default.
 */
const freeDip = oneOf('Your free dip', 'Garlic 0, Chipotle 0, Cheese 0');
/**
 * Every crust brings the same groups, which the size decides: medium passes the toppings, large
 * the free dip too. For a pizza at 300, large makes 660, cheese burst 759, and extra paneer 828.
 */
const crusts = (...bring: readonly ChoiceGroup[]): ChoiceGroup => ({
  name: 'Crust',
  type: 'radio',
  min: 1,
  max: 1,
  choices: choices('Hand tossed 0, Thin and crisp 0, Cheese burst 99').map((crust) => ({
    ...crust,
    addons: bring,
  })),
});

/**
 * The keys are what a menu heading names after its "+", so renaming one means changing those
 * headings too. They must be single words, as the heading's pattern takes only letters, digits and
 * underscores there.
 */
export const optionSets: Record<string, OptionSet> = {
  dosa: {
    addons: [
      upTo(3, 'Extras', 'Extra ghee 20, Butter 20, Cheese 40, Extra chutney 10, Extra sambar 15'),
    ],
  },
  portion: {
    variations: [sizes('Portion', { name: 'Full', share: 1 }, { name: 'Half', share: 0.6 })],
  },
  biryani: {
    variations: [
      sizes(
        'How many are you?',
        { name: 'For one', share: 1, addons: [raita] },
        { name: 'For two', share: 1.85, addons: [raita] },
        { name: 'Family handi', share: 3.5, addons: [raita] },
      ),
    ],
    addons: [
      upTo(
        3,
        'Make it a feast',
        'Extra salan 30, Fried onions 20, Boiled egg 15 egg, Chicken 65 99 meat',
      ),
    ],
  },
  thali: {
    addons: [
      {
        ...upTo(
          2,
          'Choose two sabzis',
          'Paneer butter masala 0, Aloo gobi 0, Seasonal greens 0, Sev tameta 0, Undhiyu 40',
          2,
        ),
        description: 'Cooked this morning',
      },
      oneOf('Bread', 'Phulka (4) 0, Puri (4) 0, Bajra rotla (2) 20'),
      upTo(3, 'A little more', 'Extra sweet 40, Chaas 30, Farsan 35, Papad 10'),
    ],
  },
  roll: {
    variations: [
      sizes(
        'Paratha',
        { name: 'Lachha paratha', share: 1 },
        { name: 'Whole wheat', share: 1, more: 10 },
        { name: 'Rumali', share: 1, more: 20 },
      ),
    ],
    addons: [upTo(3, 'Extras', 'Cheese 30, Extra onions 0, Green chillies 0, Egg 20 egg')],
  },
  momos: {
    variations: [
      sizes('Plate', { name: 'Full (8 pcs)', share: 1 }, { name: 'Half (4 pcs)', share: 0.6 }),
    ],
    addons: [upTo(2, 'Chutneys', 'Fiery red chutney 0, Mayonnaise 15, Sesame chutney 15')],
  },
  ramen: {
    addons: [
      oneOf('How hot?', 'Mild 0, Medium 0, Very 0'),
      upTo(3, 'On top', 'Ajitama egg 59 egg, Nori 39, Corn 39, Extra noodles 79'),
    ],
  },
  pizza: {
    variations: [
      sizes(
        'Size',
        { name: 'Regular (7 inch)', share: 1, addons: [toppings] },
        { name: 'Medium (10 inch)', share: 1.6, variations: [crusts(toppings)] },
        { name: 'Large (13 inch)', share: 2.2, variations: [crusts(freeDip, toppings)] },
      ),
    ],
  },
  pasta: {
    addons: [
      oneOf('Pasta', 'Penne 0, Spaghetti 0, Fusilli 0, Whole wheat penne 30'),
      upTo(3, 'Extras', 'Parmesan 49, Broccoli 39, Mushrooms 49, Grilled chicken 89 meat'),
    ],
  },
  burger: {
    addons: [
      upTo(3, 'Extras', 'Cheese slice 30, Jalapenos 20, Caramelised onions 25, Fried egg 25 egg'),
    ],
    combos: [
      oneOf(
        'Make it a meal',
        'Salted fries and cola 119, Peri peri fries and iced tea 149, Onion rings and cola 139',
        0,
      ),
    ],
  },
  dips: { addons: [dips] },
  shawarma: {
    addons: [dips],
    combos: [oneOf('Make it a meal', 'Fries and cola 109, Hummus and mint lemonade 149', 0)],
  },
  mexican: {
    addons: [
      oneOf('Beans', 'Black beans 0, Rajma 0, No beans 0'),
      upTo(2, 'Salsa', 'Tomato 0, Roasted corn 0, Mango habanero 0, Salsa verde 0', 1),
      upTo(3, 'Extras', 'Guacamole 69, Sour cream 49, Cheese 49, Grilled chicken 89 meat'),
    ],
  },
  protein: {
    addons: [
      upTo(
        2,
        'Add protein',
        'Grilled paneer 79, Tofu 69, Boiled eggs (2) 40 egg, Chicken breast 99 meat',
      ),
      oneOf('Dressing', 'Honey mustard 0, Lemon and herbs 0, Sesame 0', 0),
    ],
  },
  size: {
    variations: [
      sizes('Size', { name: 'Regular (300 ml)', share: 1 }, { name: 'Large (450 ml)', share: 1.4 }),
    ],
  },
  coffee: {
    variations: [
      sizes('Size', { name: 'Regular', share: 1 }, { name: 'Large', share: 1, more: 40 }),
    ],
    addons: [
      oneOf('Milk', 'Whole milk 0, Skimmed milk 0, Oat milk 60, Almond milk 60'),
      upTo(2, 'Extras', 'Extra shot 50, Vanilla 40, Hazelnut 40'),
    ],
  },
  scoop: {
    variations: [
      sizes(
        'Size',
        { name: 'One scoop', share: 1 },
        { name: 'Two scoops', share: 1.8 },
        { name: 'Tub (500 ml)', share: 3.4 },
      ),
    ],
    addons: [upTo(3, 'On top', 'Waffle cone 30, Hot fudge 40, Roasted nuts 30, Sprinkles 15')],
  },
  cake: {
    variations: [sizes('Weight', { name: '500 g', share: 1 }, { name: '1 kg', share: 1.9 })],
    addons: [upTo(3, 'For the party', 'Candles 20, Sparkler 60, Happy birthday topper 50')],
  },
};
