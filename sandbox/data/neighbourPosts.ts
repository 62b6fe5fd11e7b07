import { Random } from '../random';
import { neighbours } from './neighbours';
import { localities, type Locality } from './places';
import {
  draftList,
  draftOpinion,
  draftQuestion,
  placesOf,
  shuffled,
  type Draft,
} from './postDrafts';
import { slugOf, type PostSeed } from './postSeed';
import { restaurants } from './restaurants';
import { POST_FILES } from './tags';
import { readAbout, readLines, readSections } from './textFiles';

/** The newest is minutes old, the oldest came ten months ago. */
const OLDEST_HOURS = 7200;
const FIRST_ID = 10_001;
/** Whoever has just written lets this many others have their say. */
const PAUSE = 40;

const opinions = [...readSections(...POST_FILES)].filter(([kitchen]) => kitchen);
const questions = readLines('questions').map(readAbout);
const listNames = readLines('lists').map(readAbout);

const random = new Random('What the neighbours say');

/** The kitchens take turns. A smaller city has something to say about some of it. */
function opinionsIn(city: string, share = 1): Draft[] {
  const queues = opinions.map(([kitchen, texts]) => ({
    texts: shuffled(texts, random).slice(0, texts.length * share),
    places: shuffled(placesOf(city, [kitchen]), random),
  }));
  const rounds = Math.max(...queues.map(({ texts }) => texts.length));
  return Array.from({ length: rounds }, (_, round) =>
    shuffled(queues, random).flatMap(({ texts, places }) =>
      texts[round] ? [draftOpinion(texts[round], places[round % places.length]!, random)] : [],
    ),
  ).flat();
}

const quartersOf = (city: string): Locality[] => {
  const served = new Set(restaurants.map(({ locality }) => locality));
  return localities.filter((place) => place.city === city && served.has(place));
};

function questionsIn(city: string): Draft[] {
  const quarters = shuffled(quartersOf(city), random);
  return shuffled(questions, random).map((question, index) =>
    draftQuestion(question, quarters[index % quarters.length]!, random),
  );
}

const listsIn = (city: string): Draft[] =>
  shuffled(listNames, random).map((list) => draftList(list, city, random));

/** Spreads what was written over a share of the time, 0 being now. */
const spread = (drafts: readonly Draft[], from = 0, to = 1): [age: number, Draft][] =>
  drafts.map((draft, index) => [
    from + ((to - from) * (index + random.next())) / drafts.length,
    draft,
  ]);

function write(): PostSeed[] {
  const [home, away] = ['Bengaluru', 'Mumbai'] as const;
  const drafts = [
    ...spread(opinionsIn(home)),
    ...spread(opinionsIn(away, 0.5)),
    // The same things are asked again half a year later, and elsewhere.
    ...spread(questionsIn(home), 0, 0.5),
    ...spread(questionsIn(home), 0.5, 1),
    ...spread(questionsIn(away)),
    ...spread(listsIn(home)),
    ...spread(listsIn(away)),
  ].sort(([a], [b]) => a - b);

  const resting: number[] = [];
  return drafts.map(([age, draft], index) => {
    let author = random.pick(neighbours).id;
    while (resting.includes(author)) author = random.pick(neighbours).id;
    resting.push(author);
    if (resting.length > PAUSE) resting.shift();
    // What shows something is liked more, and what is liked is talked about.
    const isShown = draft.type !== 'simple_post' || draft.photos + draft.media.length > 0;
    const likes = Math.floor((isShown ? 240 : 60) * random.next() ** 4) + random.whole(0, 6);
    const comments =
      draft.type === 'question' ? draft.comments : Math.floor((1 + likes / 9) * random.next());
    const id = FIRST_ID + index;
    return {
      ...draft,
      id,
      slug: slugOf(id, draft.body),
      author,
      likes,
      comments,
      views: likes * random.whole(4, 11) + random.whole(5, 60),
      hoursOld: 0.3 + OLDEST_HOURS * age ** 1.5,
    };
  });
}

/** Newest first. */
export const neighbourPosts: readonly PostSeed[] = write();
