import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import type { Dish } from './kitchen';

/*
 * The dishes of the town, as cooks would write them down in `sandbox/menus`:
 *
 *     # Category +options 11:30-16:00      the options its dishes come with, when it is served
 *     ## Part of the category
 *     189 egg Akuri on Toast: What it is
 *
 * Dishes are vegetarian unless "egg" or "meat" stands before the name. "ahead" in place of the hours
 * means that the kitchen wants to know a day before.
 */

export interface WrittenDish {
  name: string;
  price: number;
  attribute: Dish[2];
  description: string;
}

interface WrittenCategory {
  name: string;
  /** The name of a set in `optionSets`. */
  options: string | null;
  /** Minutes after midnight. */
  hours: readonly [number, number] | null;
  isAhead: boolean;
  /** The first part has no name when dishes stand before the first "##". */
  parts: { name: string; dishes: WrittenDish[] }[];
}

const FOLDER = join(__dirname, '../menus');
const CATEGORY = /^# (.+?)(?: \+(\w+))?(?: (\d\d):(\d\d)-(\d\d):(\d\d))?( ahead)?$/;
const DISH = /^(\d+) (?:(egg|meat) )?(.+?)(?:: (.+))?$/;

function readCategory(line: string): WrittenCategory {
  const [, name, options, ...rest] = CATEGORY.exec(line)!;
  const [fromHour, from, toHour, to] = rest.slice(0, 4).map(Number);
  return {
    name: name!,
    options: options ?? null,
    hours: rest[0] ? [fromHour! * 60 + from!, toHour! * 60 + to!] : null,
    isAhead: rest[4] !== undefined,
    parts: [],
  };
}

function readDish(line: string): WrittenDish {
  const found = DISH.exec(line);
  if (!found) throw new Error(`No dish: "${line}"`);
  const [, price, mark, name, description = ''] = found;
  return {
    name: name!,
    price: Number(price),
    attribute: mark === 'meat' ? 'non-veg' : mark === 'egg' ? 'egg' : 'veg',
    description,
  };
}

function readMenus(): Map<string, WrittenCategory> {
  const categories = new Map<string, WrittenCategory>();
  const texts = readdirSync(FOLDER)
    .filter((file) => file.endsWith('.txt'))
    .map((file) => readFileSync(join(FOLDER, file), 'utf8'));
  let category!: WrittenCategory;
  for (const line of texts.join('\n').split('\n')) {
    if (line.startsWith('# ')) {
      category = readCategory(line);
      categories.set(category.name, category);
    } else if (line.startsWith('## ')) {
      category.parts.push({ name: line.slice(3), dishes: [] });
    } else if (line) {
      if (category.parts.length === 0) category.parts.push({ name: '', dishes: [] });
      category.parts.at(-1)!.dishes.push(readDish(line));
    }
  }
  return categories;
}

export const writtenCategories: ReadonlyMap<string, WrittenCategory> = readMenus();

/** Where a dish stands first. */
export const writtenDishes: ReadonlyMap<string, { dish: WrittenDish; category: WrittenCategory }> =
  new Map(
    [...writtenCategories.values()]
      .flatMap((category) =>
        category.parts.flatMap(({ dishes }) => dishes.map((dish) => ({ dish, category }))),
      )
      .reverse()
      .map((entry) => [entry.dish.name, entry]),
  );
