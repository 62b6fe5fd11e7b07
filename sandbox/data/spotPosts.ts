/*
 * Turns the texts of the "spots" file into posts about eateries of the map that are found by name,
 * and lists the ids of those eateries. A single random source runs through the posts in order, so
 * the order of headings and texts decides what each post draws.
 */
import { Random } from '../random';
import { mapEateries, type Eatery } from './eateries';
import { kitchens } from './kitchens';
import { neighbours } from './neighbours';
import { draftOpinion } from './postDrafts';
import { slugOf, type PostSeed } from './postSeed';
import { readSections } from './textFiles';

const FIRST_ID = 45_001;

const random = new Random('What lies off the map');

/**
 * Text above the first heading is filed under '' and dropped here, while a heading that matches no
 * eatery stops the import.
 */
const spots = [...readSections('spots')].flatMap(([name, texts]): [Eatery, string[]][] => {
  const eatery = mapEateries.find((one) => one.name === name);
  if (name && !eatery) throw new Error(`The map knows no "${name}"`);
  return eatery ? [[eatery, texts]] : [];
});

/** Places without a merchant that the platform knows from the start. */
export const knownSpots: readonly number[] = spots.map(([{ id }]) => id);

/** What people say about them. */
export const spotPosts: readonly PostSeed[] = spots
  .flatMap(([eatery, texts]) => texts.map((text) => [eatery, text] as const))
  .map(([eatery, text], index) => {
    const kitchen = kitchens.find(({ key }) => key === eatery.kitchen)!;
    // The spread brings only the kitchen's key, so the kitchen itself must come after it to
    // replace the key.
    const draft = draftOpinion(text, { ...eatery, eateryId: eatery.id, kitchen }, random);
    const id = FIRST_ID + index;
    return {
      ...draft,
      id,
      slug: slugOf(id, draft.body),
      author: random.pick(neighbours).id,
      likes: random.whole(2, 60),
      views: random.whole(80, 400),
      hoursOld: 90 + index * 310,
    };
  });
