import { shallowEqual } from 'react-redux';

import { isPersonAway, onPersonLeft } from '@/core/session/person';
import { sessionNumber } from '@/core/session/sessionEnd';
import { useAppSelector } from '@/core/store/hooks';
import { putMarks } from '@/core/store/markSlice';
import { store, type RootState } from '@/core/store/store';
import type { Id } from '@/core/store/types';

/**
 * Restaurants that the person saved or has been to, people whom they follow, those of them whose places
 * their map shows, posts and comments that they like, and votes for restaurants under a question. Buttons
 * and rows read `useIsSaved`, `useHasBeenTo`, `useIsFollowed`, `useIsPinned`, `useIsLiked` and `useVotes`
 * alone: what a record said when it arrived may be old. `usePost` of `feed/postRecords` has done so already.
 *
 * Replies tell what they know:
 *
 *     const keep = expectMarks();
 *     const { data } = await getRequestCall(…);
 *     if (data) keep({ restaurants: data.recommendations });
 *
 * A press shows at once, and a refusal takes it back everywhere:
 *
 *     const settle = markFollowed(7, true);
 *     await sendLastWish({ thing: 'person 7', isOn: true, send: () => requestCall(…), settle });
 */

/**
 * The ids of a restaurant, as many as are known: it is found by any of them. The `id` of a record is
 * another one of these on each screen, so whoever has the record says which.
 */
export interface RestaurantIds {
  merchant_id?: Id | null;
  restaurant_id?: Id | null;
  /** Of the map service. */
  place_id?: string | null;
}

export interface MarkedRestaurant extends RestaurantIds {
  is_saved?: boolean | 0 | 1;
  is_been_to?: boolean | 0 | 1;
}

export interface MarkedPerson {
  id: Id;
  isFollowed?: boolean | 0 | 1;
  isPinned?: boolean | 0 | 1;
}

export interface MarkedComment {
  id: Id;
  liked_by_user?: 0 | 1;
}

export interface MarkedPost {
  slug: string;
  liked_by_user?: 0 | 1;
}

/** A restaurant recommended for a question. */
export interface Voted {
  /** Its slug. */
  question: string;
  restaurant_id: Id;
  user_has_upvoted?: 0 | 1;
}

/** Ends a change: the backend has it, or not, as far as anybody knows. */
export type Settle = (isDone: boolean) => void;

interface Mark {
  /** One for each id of the restaurant. */
  names: Set<string>;
  /** What the backend has, as of a moment. */
  known: boolean;
  knownAt: number;
  /** On their way to the backend. The last one shows. */
  changes: { isOn: boolean }[];
}

let moment = 0;
const marks = new Map<string, Mark>();

const namesOf = (kind: 'saved' | 'been to', ids: RestaurantIds): string[] =>
  (['merchant_id', 'restaurant_id', 'place_id'] as const)
    // Some replies write 0 for "none".
    .filter((field) => ids[field])
    .map((field) => `${kind} ${field} ${ids[field]}`);
const namesOfPerson = (kind: 'followed' | 'pinned', person: Id): string[] => [`${kind} ${person}`];

const namesOfComment = (comment: Id): string[] => [`liked ${comment}`];
const namesOfPost = (slug: string): string[] => [`liked post ${slug}`];
const namesOfVote = ({ question, restaurant_id: id }: Voted): string[] => [
  `voted ${question} ${id}`,
];

/** The mark with these names. Those that stood apart until now become one: the latest word counts. */
function markOf(names: readonly string[]): Mark {
  const found = new Set(names.flatMap((name) => marks.get(name) ?? []));
  const [mark = { names: new Set(), known: false, knownAt: 0, changes: [] }, ...others] = found;
  for (const { known, knownAt, changes, names: further } of others) {
    if (knownAt > mark.knownAt) Object.assign(mark, { known, knownAt });
    mark.changes.push(...changes);
    further.forEach((name) => mark.names.add(name));
  }
  names.forEach((name) => mark.names.add(name));
  mark.names.forEach((name) => marks.set(name, mark));
  return mark;
}

/** Brings what is drawn up to date with the marks of these names. */
function show(names: readonly string[]): void {
  const shown = store.getState().markReducer;
  const news: Record<string, boolean> = {};
  for (const { names: all, changes, known } of new Set(names.map((name) => marks.get(name)!))) {
    const isOn = changes.at(-1)?.isOn ?? known;
    for (const name of all) if ((shown[name] ?? false) !== isOn) news[name] = isOn;
  }
  if (Object.keys(news).length > 0) store.dispatch(putMarks(news));
}

/**
 * Called before a request whose reply carries marks; what comes back takes them. What the person
 * changed meanwhile stays, and what a later request brought too.
 */
export function expectMarks(): (arrived: {
  restaurants?: readonly MarkedRestaurant[];
  people?: readonly MarkedPerson[];
  comments?: readonly MarkedComment[];
  posts?: readonly MarkedPost[];
  votes?: readonly Voted[];
}) => void {
  const asked = ++moment;
  const session = sessionNumber();
  const isForGuest = isPersonAway();
  const learn = (names: readonly string[], isOn: boolean | 0 | 1 | undefined) => {
    const mark = markOf(names);
    if (isOn !== undefined && !isForGuest && asked >= mark.knownAt) {
      Object.assign(mark, { known: Boolean(isOn), knownAt: asked });
    }
    return names;
  };
  return ({ restaurants = [], people = [], comments = [], posts = [], votes = [] }) => {
    if (session !== sessionNumber()) return;
    show([
      ...restaurants.flatMap((one) => [
        ...learn(namesOf('saved', one), one.is_saved),
        ...learn(namesOf('been to', one), one.is_been_to),
      ]),
      ...people.flatMap((one) => [
        ...learn(namesOfPerson('followed', one.id), one.isFollowed),
        ...learn(namesOfPerson('pinned', one.id), one.isPinned),
      ]),
      ...comments.flatMap((one) => learn(namesOfComment(one.id), one.liked_by_user)),
      ...posts.flatMap((one) => learn(namesOfPost(one.slug), one.liked_by_user)),
      ...votes.flatMap((one) => learn(namesOfVote(one), one.user_has_upvoted)),
    ]);
  };
}

/** All that a restaurant is known by so far, for whoever has to tell whether two are the same. */
export const namesOfRestaurant = (restaurant: RestaurantIds): string[] => [
  ...markOf(namesOf('saved', restaurant)).names,
];

function change(names: readonly string[], isOn: boolean): Settle {
  const wanted = { isOn };
  markOf(names).changes.push(wanted);
  show(names);

  return (isDone) => {
    const mark = markOf(names);
    const index = mark.changes.indexOf(wanted);
    // Settled before, overtaken by a later change, or left from a session that has ended.
    if (index < 0) return;
    if (isDone) mark.changes.splice(0, index + 1);
    else mark.changes.splice(index, 1);
    Object.assign(mark, { known: isDone === isOn, knownAt: ++moment });
    show(names);
  };
}

/** Shows at once, whatever replies say, until the returned function tells how the request ended. */
export const markSaved = (restaurant: RestaurantIds, isOn: boolean): Settle =>
  change(namesOf('saved', restaurant), isOn);
export const markBeenTo = (restaurant: RestaurantIds, isOn: boolean): Settle =>
  change(namesOf('been to', restaurant), isOn);
export const markFollowed = (person: Id, isOn: boolean): Settle =>
  change(namesOfPerson('followed', person), isOn);
export const markPinned = (person: Id, isOn: boolean): Settle =>
  change(namesOfPerson('pinned', person), isOn);
export const markLiked = (comment: Id, isOn: boolean): Settle =>
  change(namesOfComment(comment), isOn);
export const markPostLiked = (slug: string, isOn: boolean): Settle =>
  change(namesOfPost(slug), isOn);
export const markVoted = (vote: Voted, isOn: boolean): Settle => change(namesOfVote(vote), isOn);

type Marks = RootState['markReducer'];
const isOn = (shown: Marks, names: readonly string[]): boolean => names.some((name) => shown[name]);
const useIsOn = (names: readonly string[]): boolean =>
  useAppSelector(({ markReducer }) => isOn(markReducer, names));

export const useIsSaved = (restaurant: RestaurantIds): boolean =>
  useIsOn(namesOf('saved', restaurant));
/** Which of several restaurants are saved. */
export const useSaved = <Item extends RestaurantIds>(restaurants: readonly Item[]): Item[] =>
  useAppSelector(
    ({ markReducer }) => restaurants.filter((one) => isOn(markReducer, namesOf('saved', one))),
    shallowEqual,
  );
export const useHasBeenTo = (restaurant: RestaurantIds): boolean =>
  useIsOn(namesOf('been to', restaurant));
export const useIsFollowed = (person: Id): boolean => useIsOn(namesOfPerson('followed', person));
export const useIsPinned = (person: Id): boolean => useIsOn(namesOfPerson('pinned', person));
export const useFollowsAny = (people: readonly Id[]): boolean =>
  useIsOn(people.flatMap((person) => namesOfPerson('followed', person)));
export const useIsLiked = (comment: Id): boolean => useIsOn(namesOfComment(comment));

/** For those who read the store themselves. Votes are of a whole list, in its order. */
export const likesPost = (shown: Marks, slug: string): boolean => isOn(shown, namesOfPost(slug));
export const votesIn = (shown: Marks, votes: readonly Voted[]): boolean[] =>
  votes.map((vote) => isOn(shown, namesOfVote(vote)));
export const useVotes = (votes: readonly Voted[]): boolean[] =>
  useAppSelector(({ markReducer }) => votesIn(markReducer, votes), shallowEqual);

/** For what happens once, such as a press. What is drawn uses the hooks. */
export const isSaved = (restaurant: RestaurantIds): boolean =>
  isOn(store.getState().markReducer, namesOf('saved', restaurant));
export const hasBeenTo = (restaurant: RestaurantIds): boolean =>
  isOn(store.getState().markReducer, namesOf('been to', restaurant));
export const isFollowed = (person: Id): boolean =>
  isOn(store.getState().markReducer, namesOfPerson('followed', person));
export const isPinned = (person: Id): boolean =>
  isOn(store.getState().markReducer, namesOfPerson('pinned', person));
export const isLiked = (comment: Id): boolean =>
  isOn(store.getState().markReducer, namesOfComment(comment));

onPersonLeft(() => marks.clear());
