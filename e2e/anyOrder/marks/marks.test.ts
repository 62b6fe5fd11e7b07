import {
  assert,
  asyncModelRun,
  asyncProperty,
  commands,
  constantFrom,
  oneof,
  record,
  subarray,
  type AsyncCommand,
} from 'fast-check';

import { DELAYS, KINDS, LOSSES } from './network';
import { PAGE_NAMES, pages } from './pages/pages';
import { openRoom, type Room } from './room';

/**
 * What people like, follow, save and vote, on one page and another, what their other phone does meanwhile, and
 * what becomes of requests: any of it, in any order. A failure prints the shortest story that was found. Others
 * are found with RUNS=5000 SEED=7.
 */
const RUNS = Number(process.env.RUNS ?? 200);
const SEED = Number(process.env.SEED ?? 3);

// There is no navigator.
jest.mock('@/auth/openTabs', () => ({ closeTabs: () => undefined }));

type Step = AsyncCommand<Room, Room>;

const step = (
  name: string,
  happen: (room: Room) => unknown,
  canBe: (room: Room) => boolean = () => true,
): Step => ({
  toString: () => name,
  check: canBe,
  async run(_, room) {
    // What was drawn since may have taken the button away.
    await room.pass(0);
    if (!canBe(room)) return;
    room.note(`— ${name}`);
    void happen(room);
    // Nobody presses twice in less.
    await room.pass(100);
  },
});

/** The same once more before an answer can be there. */
const twice = (one: Step): Step => ({
  toString: () => `${String(one)}, twice`,
  check: one.check,
  async run(model, room) {
    await one.run(model, room);
    if (one.check(room)) await one.run(model, room);
  },
});

const button = (name: string) =>
  step(
    name,
    ({ presses }) => presses.press(name),
    ({ presses }) => presses.can(name),
  );

function stepsIn({ town: { inList, place, further } }: Room) {
  const withOrWithout = [true, false].map((withList) => ({
    withList,
    words: withList ? ', with the list' : '',
  }));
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
  };
}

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
const delays = KINDS.flatMap((kind) =>
  DELAYS.map((fate) => step(`next ${kind}: ${fate}`, (room) => room.meet(kind, fate))),
);
const trouble = (['press', 'press', 'reading'] as const).flatMap((kind) =>
  // Whoever may not read a post is told that it is gone.
  LOSSES.filter((fate) => fate !== 'refused' || kind === 'press').map((fate) =>
    step(`next ${kind}: ${fate}`, (room) => room.meet(kind, fate)),
  ),
);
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

test('whatever happens in whatever order, all pages tell what the backend has, and that is what was wished', async () => {
  const room = await openRoom();
  const { likes, follows, votes, saves, lists, elsewhere } = stepsIn(room);
  const around = [waiting, visits, delays];
  // Each story is about few things, on pages that have them, or nothing would ever happen twice.
  const stories = [
    { subject: [likes], needed: ['post'] },
    { subject: [follows], needed: ['author', 'people', 'friends'] },
    { subject: [votes], needed: ['question', 'card'] },
    { subject: [saves], needed: ['hearts'] },
    { subject: [saves, scrolling], needed: ['hearts', 'wishlist', 'been to'] },
    { subject: [lists], needed: ['hearts', 'lists'] },
    { subject: [saves, lists], needed: ['hearts'] },
  ].flatMap(({ subject, needed }) => {
    const again = subject.map((steps) => steps.map(twice));
    const often = [...subject, ...subject, ...again, ...again, ...around];
    return [
      often,
      [...often, trouble, trouble, trouble],
      [...often, trouble, elsewhere, sessions],
    ].map((kinds) =>
      record({
        open: subarray(PAGE_NAMES).map((others) => [...new Set([...needed, ...others])]),
        slow: subarray([...KINDS]),
        steps: commands(
          kinds.map((steps) => constantFrom(...steps)),
          { maxCommands: 20, size: 'max' },
        ),
      }),
    );
  });
  const story = asyncProperty(oneof(...stories), async ({ open, slow, steps }) => {
    await room.enter(open, slow);
    await asyncModelRun(() => ({ model: room, real: room }), steps);
    await room.expectAgreement();
  });
  await assert(story, { numRuns: RUNS, seed: SEED });
}, 3_600_000);
