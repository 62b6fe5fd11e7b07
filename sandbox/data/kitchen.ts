export type Hours = 'allDay' | 'breakfast' | 'meals' | 'evening' | 'late';

export type Dish = readonly [name: string, price: number, attribute: 'veg' | 'non-veg' | 'egg'];

/** A way of cooking, and the restaurants that cook so. */
export interface Kitchen {
  /** Also the picture's name. */
  key: string;
  /** What a small place of the neighbourhood is called: "Khar West Kebab Corner". */
  house: string;
  /** The first is its own cuisine. */
  cuisines: readonly [string, ...string[]];
  /** Cost for two, lowest and highest. */
  spend: readonly [number, number];
  hours: Hours;
  veg?: boolean;
  dishes: readonly Dish[];
  /** The first two have several outlets in each city. */
  names: readonly string[];
}
