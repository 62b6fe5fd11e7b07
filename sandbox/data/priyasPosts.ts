import { Random } from '../random';
import { localities } from './places';
import { draftList, draftOpinion, draftQuestion, placesOf } from './postDrafts';
import { slugOf, type PostSeed } from './postSeed';
import { readAbout, readSections } from './textFiles';

const FIRST_ID = 40_001;
const HOME = localities.find(({ name }) => name === 'Indiranagar')!;

const random = new Random('Priya');
const written = readSections('priya');
const about = (heading: string) => written.get(heading)!.map(readAbout);

const drafts = [
  ...about('posts').map(({ kitchens, text }) =>
    draftOpinion(text, random.pick(placesOf(HOME.city, kitchens)), random),
  ),
  ...about('questions').map((question) => draftQuestion(question, HOME, random)),
  ...about('lists').map((list) => draftList(list, HOME.city, random)),
];

/** Of the person with a history. The newest is days old: what is newer leads her feed. */
export const priyasPosts: readonly PostSeed[] = drafts.map((draft, index) => {
  const id = FIRST_ID + index;
  return {
    ...draft,
    id,
    slug: slugOf(id, draft.body),
    author: 51,
    likes: random.whole(2, 60),
    views: random.whole(80, 400),
    // One in eleven days, each a little later in the day than the one before.
    hoursOld: 70.2 + ((index * 7) % drafts.length) * 264.4,
  };
});
