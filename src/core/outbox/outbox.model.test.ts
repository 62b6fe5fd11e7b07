import * as fc from 'fast-check';

import type { ReadResult } from '@/core/net/results';
import { toStoredText } from '@/core/text/editorMarkup';

import type { Way } from './deliver';
import { hasWaiting, takePiece, type Piece } from './outbox';
import type { Found } from './words';

/** Random stories: somebody writes on a bad line, and a strict backend compares what is there with what they meant. */

/** One thing that somebody wants others to read, whatever they make of its words on the way. */
interface Thought {
  /** Its last words. */
  text: string;
  /** All that it has ever said. */
  said: Set<string>;
  /** They haven’t erased it. */
  isMeant: boolean;
  /** They have been told that it, or an earlier form of it, may be there already or is. */
  isTold: boolean;
  /** A request that they took for lost did its work later: nobody can keep it from doubling. */
  isLate: boolean;
}

interface Content {
  text: string;
  thought?: Thought;
}

interface Stored {
  id: number;
  body: string;
  thought: Thought;
  /** The page that it was sent from, as long as that stayed open. */
  page?: object;
}

/** Two outlets of a chain share a name, one restaurant has a longer one by now, and the map’s place becomes one. */
const NAMES: Record<string, string> = {
  12: 'Podi',
  13: 'Podi',
  14: 'Idli Bar (Fort)',
  71: 'Bun Om',
};
const TEXTS = [
  'Dosa',
  'Vada',
  '@[Podi](12)',
  '@[Podi](13)',
  '@[Idli Bar](14)',
  '@[Bun Om](ChIJ-7_a)',
];

const bodyOf = (text: string) =>
  toStoredText(text, { resolveId: (id) => (id === 'ChIJ-7_a' ? 71 : id) });
const asRead = (text: string) => text.replace(/\(.*\)/, '');
const mentionsIn = (body: string) => {
  const ids = [...body.matchAll(/<!Restaurant-(\d+)>/g)].map(([, id]) => id!);
  return { Restaurant: Object.fromEntries(ids.map((id) => [id, { id: +id, name: NAMES[id]! }])) };
};

type Line = 'good' | 'refused' | 'request lost' | 'reply lost' | 'late';
type Step =
  | { does: 'presses'; page: number; line: Line; isSlow: boolean }
  /** `isAnew`: something else than before. */
  | { does: 'writes'; page: number; text: string; isAnew: boolean }
  | { does: 'leaves'; page: number }
  /** From now on a look at what is there brings an answer, or none. */
  | { does: 'looks'; isGood: boolean; isSlow: boolean }
  /** All that is slow or late arrives. */
  | { does: 'waits' };

const does = <Does extends Step['does']>(name: Does) => fc.constant(name);
const page = fc.constantFrom(0, 0, 0, 1);
const isSlow = fc.constantFrom(false, false, true);
const line = fc.constantFrom<Line[]>(
  'good',
  'refused',
  'request lost',
  'reply lost',
  'reply lost',
  'late',
);
const story = fc.array(
  fc.oneof(
    { weight: 5, arbitrary: fc.record({ does: does('presses'), page, line, isSlow }) },
    {
      weight: 4,
      arbitrary: fc.record({
        does: does('writes'),
        page,
        text: fc.constantFrom(...TEXTS),
        isAnew: fc.constantFrom(true, false, false),
      }),
    },
    { weight: 2, arbitrary: fc.record({ does: does('leaves'), page }) },
    { weight: 1, arbitrary: fc.record({ does: does('looks'), isGood: fc.boolean(), isSlow }) },
    { weight: 1, arbitrary: fc.record({ does: does('waits') }) },
  ),
  { maxLength: 16, size: 'max' },
);

const lost: ReadResult<never> = { status: false, message: { message: 'Lost' }, data: null };
const refusal: ReadResult<never> = {
  status: false,
  message: { message: 'No', status: 422 },
  data: null,
};
const settled = async () => {
  for (let turn = 0; turn < 40; turn += 1) await Promise.resolve();
};

let count = 0;
const nextId = () => (count += 1);

/** Somebody writes for one place, on up to two pages. Resolves to what is wrong in the end. */
async function live(steps: readonly Step[], canAmend: boolean): Promise<string[]> {
  const key = `place ${nextId()}`;
  const wrong: string[] = [];
  const thoughts: Thought[] = [];
  const begin = (text: string): Thought => ({
    text,
    said: new Set([text]),
    ...{ isMeant: true, isTold: false, isLate: false },
  });

  // They have said all of it before.
  const stored = TEXTS.map((text): Stored => ({
    id: nextId(),
    body: bodyOf(text),
    thought: begin(text),
  }));
  const late: (() => void)[] = [];
  const inTime = <Reply>(isLate: boolean, answer: () => Reply): Promise<Reply> =>
    isLate
      ? new Promise((resolve) => late.push(() => resolve(answer())))
      : Promise.resolve().then(answer);

  let looks = { isGood: true, isSlow: false };
  const look = () => {
    const { isGood } = looks;
    return inTime(looks.isSlow, () =>
      isGood ? stored.map((one) => ({ ...one, mentions_data: mentionsIn(one.body) })) : null,
    );
  };

  type Press = Extract<Step, { does: 'presses' }>;
  function wayOf({ text, thought }: Content, press: Press, from: object): Way<Found> {
    const { line: how, isSlow: takesTime } = press;
    const request = (work: () => void): Promise<ReadResult<unknown>> => {
      if (how === 'reply lost') work();
      if (how === 'late') {
        thought!.isLate = true;
        late.push(work);
      }
      return inTime(takesTime, () => {
        if (how === 'refused') return refusal;
        if (how !== 'good') return lost;
        work();
        return { status: true, message: '', data: null };
      });
    };
    const body = bodyOf(text);
    return {
      words: { text },
      look,
      send: () =>
        request(() => stored.unshift({ id: nextId(), body, thought: thought!, page: from })),
      ...(canAmend && {
        amend: ({ id }) =>
          request(() => {
            const one = stored.find((other) => other.id === id)!;
            if (one.thought !== thought) wrong.push(`“${one.body}” became “${body}”`);
            one.body = body;
          }),
      }),
    };
  }

  /** `isBack`: nothing was sent from there since it opened. */
  const pages: ({ piece: Piece<Content>; close: () => void; isBack: boolean } | undefined)[] = [];
  function open(index: number) {
    const isBlank = (one: Content) => one.text === '';
    const isSame = (one: Content, other: Content) => one.text === other.text;
    const piece = takePiece<Content>(key, () => ({ text: '' }), { isSame, isBlank });
    return (pages[index] = { piece, close: piece.hold(), isBack: true });
  }
  function leave(index: number): void {
    pages[index]?.close();
    pages[index] = undefined;
  }

  function send(step: Press): void {
    const shown = pages[step.page] ?? open(step.page);
    const { piece } = shown;
    const { content, state } = piece.current();
    const { thought } = content;
    if (!thought || state === 'sending') return;
    shown.isBack = false;
    void piece.send(wayOf(content, step, shown), 'It waits.').then((sent) => {
      if (sent.state !== 'arrived') {
        thought.isTold ||= /arrived/.test(sent.message);
        if (!/after all/.test(sent.message)) return;
        const there = stored.filter((one) => thoughts.includes(one.thought));
        const isUnchanged = thought.said.size === 1 && there.some((one) => one.thought === thought);
        const isCorrected = there.every((one) => one.thought === thought && one.page === shown);
        if (isUnchanged || (canAmend && isCorrected)) wrong.push('They are told for nothing');
      } else if (pages[step.page] === shown) leave(step.page);
    });
  }

  function write({ page: index, text, isAnew }: Extract<Step, { does: 'writes' }>): void {
    const { piece, isBack } = pages[index] ?? open(index);
    const { content, state } = piece.current();
    const thought = isAnew ? undefined : content.thought;
    // Nobody says in two places what reads the same.
    const others = thoughts.filter((one) => one !== thought).flatMap(({ said }) => [...said]);
    const isSaid = others.some((other) => asRead(other) === asRead(text));
    if (isSaid || state === 'sending') return;
    if (thought) {
      thought.text = text;
      thought.said.add(text);
      piece.write({ text, thought });
    } else {
      if (content.thought) content.thought.isMeant = false;
      const next = begin(text);
      thoughts.push(next);
      // Where it has just failed, whoever only types over it corrects it.
      if (!isBack) piece.write({ text: '' });
      piece.write({ text, thought: next });
    }
    piece.prepare(look);
  }

  async function go(step: Step): Promise<void> {
    if (step.does === 'presses') send(step);
    if (step.does === 'writes') write(step);
    if (step.does === 'leaves') leave(step.page);
    if (step.does === 'looks') looks = step;
    if (step.does === 'waits') late.splice(0).forEach((arrive) => arrive());
    await settled();
  }
  for (const step of steps) await go(step);

  // The line is good again, and they press until nothing waits.
  await go({ does: 'looks', isGood: true, isSlow: false });
  const isBusy = () => late.length > 0 || pages.some(Boolean) || hasWaiting(key);
  for (let presses = 0; isBusy() && presses < 20; presses += 1) {
    await go({ does: 'waits' });
    for (const index of [0, 1]) {
      if (!pages[index] && !hasWaiting(key)) continue;
      await go({ does: 'presses', page: index, line: 'good', isSlow: false });
      if (!pages[index]?.piece.current().content.text) leave(index);
    }
  }
  if (isBusy()) wrong.push('Something waits for ever');

  for (const thought of thoughts.filter((one) => !one.isLate)) {
    const body = bodyOf(thought.text);
    const own = stored.filter((one) => one.thought === thought);
    if (own.length > 1 && !thought.isTold) wrong.push(`“${body}” is there ${own.length} times`);
    if (thought.isMeant && !own.some((one) => one.body === body)) wrong.push(`“${body}” is lost`);
  }
  return wrong;
}

it.each([
  ['can be changed', true],
  ['can’t be changed', false],
])('neither doubles, loses nor overwrites anything where it %s', async (_, canAmend) => {
  await fc.assert(
    fc.asyncProperty(story, async (steps) => {
      expect(await live(steps, canAmend)).toEqual([]);
    }),
    { numRuns: Number(process.env.RUNS ?? 1000), seed: Number(process.env.SEED ?? 1) },
  );
});
