import { Random } from '../random';
import { neighbours } from './neighbours';
import { kilometres, localities, type Locality } from './places';
import { slugOf, type PostSeed } from './postSeed';
import { restaurants, type Restaurant } from './restaurants';
import { asTag, HASHTAG, POST_FILES, tagNamed } from './tags';
import { readAbout, readLines, readSections } from './textFiles';

type Draft = Omit<PostSeed, 'id' | 'slug' | 'author' | 'likes' | 'views' | 'hoursOld'>;

/** The newest is minutes old, the oldest came ten months ago. */
const OLDEST_HOURS = 7200;
const FIRST_ID = 10_001;
/** Whoever has just written lets others have their say. */
const PAUSE = 40;

const opinions = readSections(...POST_FILES);
const asides = readLines('asides').map(readAbout);
const questions = readLines('questions').map(readAbout);
const listNames = readLines('lists').map(readAbout);

const random = new Random('What the neighbours say');

const shuffled = <T>(items: readonly T[]): T[] =>
  items
    .map((item) => [random.next(), item] as const)
    .sort(([a], [b]) => a - b)
    .map(([, item]) => item);

const placesOf = (city: string, kitchens: readonly string[]): Restaurant[] =>
  restaurants.filter(
    ({ locality, kitchen }) => locality.city === city && kitchens.includes(kitchen.key),
  );

/** Of a chain, people mean the first. */
const uniqueByName = (places: readonly Restaurant[]): Restaurant[] =>
  places.filter((one, place) => places.findIndex(({ name }) => name === one.name) === place);

const mention = ({ id }: Restaurant) => `<!Restaurant-${id}>`;

/** Marks tags and addresses up as the app does when somebody posts them. */
const marked = (text: string): string =>
  text
    .replaceAll(' ¶', '\n')
    .replaceAll('¶', '\n')
    .replace(HASHTAG, (_tag, name: string) => `<!Tag-${tagNamed(name)!.id}>`)
    .replace(/https?:\/\/\S+/g, (address) => `<!Link-[${address}]>`);

/** Something to add, perhaps with another place that one walks over to. */
function asideAfter(restaurant: Restaurant): { text: string; next: Restaurant[] } {
  const { kitchens, text } = random.pick(asides);
  if (kitchens.length === 0) return { text, next: [] };
  const [next] = placesOf(restaurant.locality.city, kitchens)
    .filter(({ name }) => name !== restaurant.name)
    .sort((a, b) => kilometres(a, restaurant) - kilometres(b, restaurant));
  return { text: text.replace('@', mention(next!)), next: [next!] };
}

function opinionAbout(text: string, restaurant: Restaurant): Draft {
  const aside = random.chance(0.4) ? asideAfter(restaurant) : undefined;
  const body = text.replaceAll('@', mention(restaurant));
  const gap = random.chance(0.3) ? '\n\n' : ' ';
  return {
    type: 'simple_post',
    body: marked(aside ? body + gap + aside.text : body),
    restaurants: [restaurant.id, ...(aside?.next ?? []).map(({ id }) => id)],
    media: [],
    photos: random.chance(0.16) ? 0 : random.pick([1, 1, 1, 2, 2, 3, 3, 4, 5]),
    tags: [],
    kitchens: [restaurant.kitchen.key],
    quarter: restaurant.locality,
    comments: Math.floor(24 * random.next() ** 3),
  };
}

/** The kitchens take turns. A smaller city has something to say about some of it. */
function opinionsIn(city: string, share = 1): Draft[] {
  const said = [...opinions].filter(([kitchen]) => kitchen);
  const queues = said.map(([kitchen, texts]) => ({
    texts: shuffled(texts).slice(0, texts.length * share),
    places: shuffled(placesOf(city, [kitchen])),
  }));
  const rounds = Math.max(...queues.map(({ texts }) => texts.length));
  return Array.from({ length: rounds }, (_, round) =>
    shuffled(queues).flatMap(({ texts, places }) =>
      texts[round] ? [opinionAbout(texts[round], places[round % places.length]!)] : [],
    ),
  ).flat();
}

const quartersOf = (city: string): Locality[] => {
  const served = new Set(restaurants.map(({ locality }) => locality));
  return localities.filter((place) => place.city === city && served.has(place));
};

function questionsIn(city: string, turn: number): Draft[] {
  const quarters = shuffled(quartersOf(city));
  return shuffled(questions).map(({ kitchens, text }, index) => {
    const quarter = quarters[(index + turn) % quarters.length]!;
    const near = uniqueByName(
      placesOf(city, kitchens).sort((a, b) => kilometres(a, quarter) - kilometres(b, quarter)),
    );
    // Nobody has an answer to some.
    const answered = random.chance(0.12) ? 0 : random.whole(1, 9);
    const recommended = near.slice(0, answered).map(({ id }) => id);
    return {
      type: 'question',
      body: text.replace('{quarter}', quarter.name),
      restaurants: recommended,
      media: [],
      photos: 0,
      tags: [asTag(near[0]!.kitchen.cuisines[0]), asTag(quarter.name)].slice(0, random.whole(0, 2)),
      kitchens,
      quarter,
      comments: answered && answered + random.whole(0, 6),
    };
  });
}

function listsIn(city: string): Draft[] {
  return shuffled(listNames).map(({ kitchens, text }) => {
    const gathered = uniqueByName(shuffled(placesOf(city, kitchens))).slice(0, random.whole(3, 14));
    return {
      type: 'list',
      body: text,
      restaurants: gathered.map(({ id }) => id),
      media: [],
      photos: 0,
      tags: gathered
        .slice(0, random.whole(0, 2))
        .map(({ kitchen }) => asTag(kitchen.cuisines[0]))
        .filter((tag, place, all) => all.indexOf(tag) === place),
      kitchens,
      quarter: gathered[0]!.locality,
      comments: Math.floor(9 * random.next() ** 2),
    };
  });
}

/** Spreads what was written over a share of the time, 0 being now. */
const spread = (drafts: readonly Draft[], from: number, to: number): [number, Draft][] =>
  drafts.map((draft, index) => [
    from + ((to - from) * (index + random.next())) / drafts.length,
    draft,
  ]);

function write(): PostSeed[] {
  const [home, away] = ['Bengaluru', 'Mumbai'] as const;
  const drafts = [
    ...spread(opinionsIn(home), 0, 1),
    ...spread(opinionsIn(away, 0.5), 0, 1),
    // The same things are asked again half a year later, and elsewhere.
    ...spread(questionsIn(home, 0), 0, 0.5),
    ...spread(questionsIn(home, 7), 0.5, 1),
    ...spread(questionsIn(away, 0), 0, 1),
    ...spread(listsIn(home), 0, 1),
    ...spread(listsIn(away), 0, 1),
  ].sort(([a], [b]) => a - b);

  const resting: number[] = [];
  return drafts.map(([age, draft], index) => {
    let author = random.pick(neighbours).id;
    while (resting.includes(author)) author = random.pick(neighbours).id;
    resting.push(author);
    if (resting.length > PAUSE) resting.shift();
    const likes = Math.floor(240 * random.next() ** 4) + random.whole(0, 6);
    const id = FIRST_ID + index;
    return {
      ...draft,
      id,
      slug: slugOf(id, draft.body),
      author,
      likes,
      views: likes * random.whole(4, 11) + random.whole(5, 60),
      hoursOld: 0.3 + OLDEST_HOURS * age ** 1.5,
    };
  });
}

/** Newest first. */
export const neighbourPosts: readonly PostSeed[] = write();
