/*
 * Maps the name of each seed to the function that fills a world, and createWorld runs the chosen
 * one on a new world.
 */
import type { Clock } from '../clock';
import { World } from '../world';
import { blocked } from './blocked';
import { community } from './community';
import { incompleteProfile } from './incomplete-profile';
import { returningUser } from './returning-user';

/** What a world begins with. Numbers that a seed does not name belong to new people. */
export const seeds = {
  everyone: (world: World) => {
    // The community comes first: returningUser looks up its members and neighbours by id.
    community(world);
    returningUser(world);
    incompleteProfile(world);
    blocked(world);
  },
  'new-user': community,
  'returning-user': (world: World) => {
    community(world);
    returningUser(world);
  },
  'incomplete-profile': (world: World) => {
    community(world);
    incompleteProfile(world);
  },
  blocked: (world: World) => {
    community(world);
    blocked(world);
  },
} satisfies Record<string, (world: World) => void>;

/**
 * Follows the keys above, which satisfies keeps as exact names.
 */
export type SeedName = keyof typeof seeds;

/**
 * Own keys only, so an inherited name such as toString is no seed.
 */
export const isSeedName = (name: unknown): name is SeedName =>
  typeof name === 'string' && Object.hasOwn(seeds, name);

export function createWorld(seed: SeedName, clock: Clock): World {
  const world = new World(seed, clock);
  seeds[seed](world);
  return world;
}
