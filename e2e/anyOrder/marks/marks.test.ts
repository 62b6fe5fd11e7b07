import {
  assert,
  asyncModelRun,
  asyncProperty,
  commands,
  constantFrom,
  oneof,
  record,
  subarray,
} from 'fast-check';

import { KINDS } from './network';
import { PAGE_NAMES } from './pages/pages';
import { openRoom } from './room';
import { stepsIn, twice } from './steps';

/**
 * What people like, follow, save and vote, on one page and another, what their other phone does meanwhile, and
 * what becomes of requests: any of it, in any order. A failure prints the shortest story that was found. Others
 * are found with RUNS=5000 SEED=7.
 */
const RUNS = Number(process.env.RUNS ?? 200);
const SEED = Number(process.env.SEED ?? 3);

// There is no navigator.
jest.mock('@/auth/openTabs', () => ({ closeTabs: () => undefined }));

test('whatever happens in whatever order, all pages tell what the backend has, and that is what was wished', async () => {
  const room = await openRoom();
  const { likes, follows, votes, saves, lists, ...others } = stepsIn(room);
  const { scrolling, trouble, elsewhere, sessions } = others;
  const around = [others.waiting, others.visits, others.delays];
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
