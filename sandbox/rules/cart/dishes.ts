/*
 * Writes the menu of each restaurant on first use and finds dishes in it. Categories and dishes
 * are drawn with random numbers seeded by the restaurant's name, then numbered in the order they
 * are added. The finished menu is kept for as long as the program runs, so later lookups get the
 * same dish objects.
 */
import { cardOf } from '../../data/menuCards';
import { writtenCategories, writtenDishes, type WrittenDish } from '../../data/menuTexts';
import { optionSets } from '../../data/optionSets';
import { dishPicture } from '../../data/pictures';
import { dishId, priceAt, type Restaurant } from '../../data/restaurants';
import { Random } from '../../random';
import type { MenuDish, MenuPart } from '../../records/carts';

export interface MenuCategory extends MenuPart {
  parts: { name: string; dishes: MenuDish[] }[];
}

/**
 * Until this many dishes are counted, no category is skipped. The count is taken before single
 * dishes are left out, so a finished menu can be smaller.
 */
const SMALLEST = 48;
/** Keeps the two numbers of a dish apart: whoever mixes them up finds out at once. */
const CART_NUMBERS = 5_000_000;

/**
 * Starts at 2, because 1 goes to a part whose name isn't found here.
 */
const categoryIds = new Map([...writtenCategories.keys()].map((name, index) => [name, index + 2]));

/** Outlets of a restaurant cook the same. */
function chooseCategories({ name, kitchen }: Restaurant): string[] {
  const random = new Random(`menu of ${name}`);
  const { always, sometimes } = cardOf(kitchen.key);
  const isLarge = random.chance(0.2);
  let dishes = 0;
  return [...always, ...sometimes].filter((category, index) => {
    // The order of these conditions matters: a number is drawn only if the first two fail, and a
    // different order would shift the later draws. With 40 dishes so far, a category that loses
    // its draw still gets in, as 40 is below 48.
    const isIn = index < always.length || isLarge || random.chance(0.35) || dishes < SMALLEST;
    if (isIn)
      dishes += writtenCategories.get(category)!.parts.flatMap((part) => part.dishes).length;
    return isIn;
  });
}

function writeMenu(restaurant: Restaurant): MenuCategory[] {
  const { kitchen } = restaurant;
  const random = new Random(`dishes of ${restaurant.name}`);
  const bestsellers = kitchen.dishes.map(([name]) => name);
  // Runs on through the whole menu, bestsellers first. Dishes that are filtered out use up no
  // number.
  let count = 0;
  const add = (dish: WrittenDish, category: MenuPart): MenuDish => {
    const written = writtenDishes.get(dish.name)!.category;
    const posId = dishId(restaurant, count++);
    const isBestseller = bestsellers.includes(dish.name);
    return {
      ...dish,
      price: priceAt(restaurant, dish.price),
      // Searches find the same one.
      picture: dishPicture([dish.name, dish.price, dish.attribute], posId),
      posId,
      id: posId + CART_NUMBERS,
      options: (written.options && optionSets[written.options]) || {},
      hours: written.hours,
      isAhead: written.isAhead,
      isBestseller,
      isVegKitchen: kitchen.veg ?? false,
      category,
    };
  };
  // Restaurant 12 gets 1201 for its bestsellers and 1202 onwards for the rest. Numbers are given
  // before empty categories are dropped, so there may be gaps.
  const part = (name: string, index: number): MenuPart => ({
    posId: restaurant.id * 100 + index,
    id: categoryIds.get(name) ?? 1,
    name,
  });

  const first = part('Bestsellers', 1);
  const best = bestsellers.map((name) => add(writtenDishes.get(name)!.dish, first));
  const others = chooseCategories(restaurant).map((name, index): MenuCategory => {
    const category = part(name, index + 2);
    // Bestsellers already stand in the first category and would appear twice. The draw that leaves
    // out about six in a hundred comes last, so it is made only for dishes that passed the other
    // filters.
    const parts = writtenCategories.get(name)!.parts.map(({ name: title, dishes }) => ({
      name: title,
      dishes: dishes
        .filter((dish) => !bestsellers.includes(dish.name))
        .filter((dish) => !kitchen.veg || dish.attribute === 'veg')
        .filter(() => !random.chance(0.06))
        .map((dish) => add(dish, category)),
    }));
    return { ...category, parts: parts.filter(({ dishes }) => dishes.length > 0) };
  });
  const filled = others.filter(({ parts }) => parts.length > 0);
  return [{ ...first, parts: [{ name: '', dishes: best }] }, ...filled];
}

interface WholeMenu {
  categories: readonly MenuCategory[];
  dishes: readonly MenuDish[];
}

/**
 * Keyed by the restaurant object itself, not by its id: an equal copy would have its menu written
 * anew.
 */
const menus = new Map<Restaurant, WholeMenu>();

function wholeMenuOf(restaurant: Restaurant): WholeMenu {
  let menu = menus.get(restaurant);
  if (!menu) {
    const categories = writeMenu(restaurant);
    const dishes = categories.flatMap(({ parts }) => parts.flatMap((part) => part.dishes));
    menus.set(restaurant, (menu = { categories, dishes }));
  }
  return menu;
}

export const categoriesOf = (restaurant: Restaurant): readonly MenuCategory[] =>
  wholeMenuOf(restaurant).categories;

export const dishesOf = (restaurant: Restaurant): readonly MenuDish[] =>
  wholeMenuOf(restaurant).dishes;

export const findDishOf = (restaurant: Restaurant, posId: number): MenuDish | undefined =>
  dishesOf(restaurant).find((dish) => dish.posId === posId);

/** By the number that carts know it by. */
export const dishOfCart = (restaurant: Restaurant, id: number): MenuDish | undefined =>
  findDishOf(restaurant, id - CART_NUMBERS);
