/*
 * Turns what the room can do into commands from which fast-check builds its stories. Each has a
 * name for the printed story, a check whether it can happen now, and the deed itself. Model and
 * real are the same room, so the checks ask the app as it is, and the expectations lie in the
 * wishes that the room keeps. `stepsIn` sorts the commands by kind, and marks.test.ts mixes the
 * kinds.
 */
import type { AsyncCommand } from 'fast-check';

import { DELAYS, KINDS, LOSSES } from './network';
import { PAGE_NAMES, pages } from './pages/pages';
import type { Room } from './room';

type Step = AsyncCommand<Room, Room>;

const step = (
  name: string,
  happen: (room: Room) => unknown,
  canBe: (room: Room) => boolean = () => true,
): Step => ({
  toString: () => name,
  check: canBe,
  // The check is asked again after the pause, and a step that has become impossible is passed over
  // without failing the story.
  async run(_, room) {
    // What was drawn since may have taken the button away.
    await room.pass(0);
    if (!canBe(room)) return;
    room.note(`— ${name}`);
    // Not awaited, so that the next steps can come while this one's requests are still under way.
    void happen(room);
    // Nobody presses twice in less.
    await room.pass(100);
  },
});

/** A step, and once more before an answer can be there. */
export const twice = (one: Step): Step => ({
  toString: () => `${String(one)}, twice`,
  check: one.check,
  // The first round lets 100 ms pass, and an answer needs at least 100 ms each way, so the second
  // press comes before it. It is left out if the first took the button away, as lists of people do
  // while sending.
  async run(model, room) {
    await one.run(model, room);
    if (one.check(room)) await one.run(model, room);
  },
});

/**
 * The name has to be the key in `buttons`, with the page in brackets; while that page is closed,
 * the step can't happen.
 */
const button = (name: string) =>
  step(
    name,
    ({ presses }) => presses.press(name),
    ({ presses }) => presses.can(name),
  );

/**
 * The list belongs to one person, so somebody else signed in on the phone can't change it, nor can
 * anyone before it has been read.
 */
const hasList = (room: Room) => room.isOwner() && room.presses.shows('list name') !== undefined;

const waiting = [500, 1500, 3000].map((ms) => step(`${ms / 1000} s`, ({ pass }) => pass(ms)));
const visits = PAGE_NAMES.flatMap((page) => [
  step(
    `open ${page}`,
    () => pages.open(page),
    (room) => room.isThere() && !pages.isOpen(page),
  ),
  step(
    `close ${page}`,
    () => pages.close(page),
    () => pages.isOpen(page),
  ),
]);
const scrolling = ['scroll (wishlist)', 'scroll (been to)'].map((name) =>
  step(
    name,
    ({ presses }) => presses.scroll(name),
    ({ presses }) => presses.can(name),
  ),
);
/**
 * Delays alone leave the story quiet: the open pages must still come out right without being
 * opened anew.
 */
const delays = KINDS.flatMap((kind) =>
  DELAYS.map((fate) => step(`next ${kind}: ${fate}`, (room) => room.meet(kind, fate))),
);
/**
 * `press` stands twice to be drawn more often: of the 11 steps, 8 are about presses and 3 about
 * readings.
 */
const trouble = (['press', 'press', 'reading'] as const).flatMap((kind) =>
  // Whoever may not read a post is told that it is gone.
  LOSSES.filter((fate) => fate !== 'refused' || kind === 'press').map((fate) =>
    step(`next ${kind}: ${fate}`, (room) => room.meet(kind, fate)),
  ),
);
/**
 * The checks make these take turns: out only while somebody is signed in, in only while nobody is.
 */
const sessions = [
  step(
    'log out',
    (room) => room.logOut(),
    (room) => room.isThere(),
  ),
  ...[true, false].map((isSame) =>
    step(
      `sign in as ${isSame ? 'the same' : 'another'}`,
      (room) => room.signIn(isSame),
      (room) => !room.isThere(),
    ),
  ),
];

/** All that can happen, by kind. */
export function stepsIn({ town: { inList, place, further } }: Room) {
  // Each of these makes two steps, and the one with the list is kept for the list's owner.
  const withOrWithout = [true, false].map((withList) => ({
    withList,
    words: withList ? ', with the list' : '',
  }));
  // There is a draft only after `edit the list`, so picking, taking out and confirming have to
  // wait for that step.
  const isEditing = (room: Room) => room.isOwner() && room.presses.hasDraft();
  return {
    likes: [
      step(
        'like',
        ({ presses }) => presses.like(),
        ({ presses }) => presses.canLike(),
      ),
      button('like comment (comment)'),
    ],
    follows: ['follow (author)', 'follow (people)', 'follow (friends)', 'pin (friends)'].map(
      button,
    ),
    votes: [inList, place, further].flatMap((id) =>
      [`vote ${id} (question)`, `vote ${id} (card)`].map(button),
    ),
    saves: [
      ...[inList, place].flatMap((id) => [
        ...withOrWithout.map(({ withList, words }) =>
          step(
            `heart of ${id}${words}`,
            ({ presses }) => presses.save(id, withList, false),
            (room) => room.presses.canSave(id) && (!withList || room.isOwner()),
          ),
        ),
        step(
          `heart of ${id} as a merchant`,
          ({ presses }) => presses.save(id, false, true),
          ({ presses }) => presses.canSave(id),
        ),
      ]),
      ...withOrWithout.map(({ withList, words }) =>
        step(
          `been to ${place}${words}`,
          ({ presses }) => presses.visit(place, withList),
          (room) => room.presses.canSave(place) && (!withList || room.isOwner()),
        ),
      ),
    ],
    lists: [
      step('edit the list', ({ presses }) => presses.editList(), hasList),
      ...[inList, place, further].flatMap((id) => [
        step(`pick ${id}`, ({ presses }) => presses.pick(id), isEditing),
        step(`take ${id} out`, ({ presses }) => presses.takeOut(id), isEditing),
      ]),
      step(
        'confirm the list',
        ({ presses }) => presses.confirmList([inList, place, further]),
        isEditing,
      ),
      step('rename the list', ({ presses }) => presses.rename('Best'), hasList),
      step(
        'a new list',
        ({ presses }) => presses.makeList(place),
        (room) => room.isOwner() && room.presses.canMakeList(),
      ),
    ],
    elsewhere: [
      ...['follow', 'like', ...[place, further].map((id) => `vote ${id}`)],
      ...[`save ${place}`, `in list ${place}`],
    ]
      .map((what) => step(`other phone: ${what}`, (room) => room.turnElsewhere(what)))
      .concat(step('a friend likes', (room) => room.friendLikes())),
    ...{ waiting, visits, scrolling, delays, trouble, sessions },
  };
}
