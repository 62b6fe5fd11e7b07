import type { ReadResult } from '@/core/net/results';
import { personIs, personLeft } from '@/core/session/person';
import { toasts } from '@/core/util/toast';

import type { Found } from './nextStep';
import { hasWaiting, takePiece } from './outbox';
import type { Words } from './words';

const said = (id: number, body: string): Found => ({ id, body });
const ok: ReadResult<unknown> = { status: true, message: '', data: said(9, 'reply') };
const lost: ReadResult<unknown> = { status: false, message: { message: 'Lost' }, data: null };
const no: ReadResult<unknown> = {
  status: false,
  message: { message: 'Too long', status: 422 },
  data: null,
};

const settled = () => new Promise((resolve) => setTimeout(resolve));

interface Press {
  words: string;
  /** What the backend has got from the writer by then; null when the look fails. */
  there?: Found[] | null;
  answer?: ReadResult<unknown>;
  /** What the person sees: the requests that went out, and how it ended. */
  does: string;
}

/** Plays presses on one piece that was begun while the backend had `before`. */
async function play(before: Found[] | null, presses: Press[], { canAmend = true } = {}) {
  const piece = takePiece('post', () => 'text');
  piece.prepare(async () => before);
  await Promise.resolve();
  for (const { words, there = null, answer = ok, does } of presses) {
    const requests: string[] = [];
    const sent = await piece.send(
      {
        words: { body: words } satisfies Words,
        look: async () => there,
        send: async () => (requests.push('send'), answer),
        ...(canAmend && { amend: async ({ id }) => (requests.push(`amend ${id}`), answer) }),
      },
      'Unsent',
    );
    const end = 'isOlder' in sent && sent.isOlder ? 'older arrived' : sent.state;
    expect([...requests, end].join(', ')).toBe(does);
  }
  piece.drop();
}

const earlier = [said(1, 'Hello')];

it.each<[string, Found[] | null, Press[]]>([
  ['is sent once', earlier, [{ words: 'Hello', does: 'send, arrived' }]],
  [
    'has arrived although the reply was lost',
    earlier,
    [
      { words: 'Dosa', answer: lost, does: 'send, unanswered' },
      { words: 'Dosa', there: [said(2, 'Dosa'), ...earlier], does: 'arrived' },
    ],
  ],
  [
    'never arrived, and says what an earlier one says',
    earlier,
    [
      { words: 'Hello', answer: lost, does: 'send, unanswered' },
      { words: 'Hello', there: earlier, does: 'send, arrived' },
    ],
  ],
  [
    'is found under another id of the restaurant that it names',
    earlier,
    [
      { words: 'At <!Restaurant-ChIJ7>', answer: lost, does: 'send, unanswered' },
      { words: 'At <!Restaurant-ChIJ7>', there: [said(2, 'At <!Restaurant-71>')], does: 'arrived' },
    ],
  ],
  [
    'was changed after it had arrived',
    earlier,
    [
      { words: 'Dosa', answer: lost, does: 'send, unanswered' },
      { words: 'Idli', there: [said(2, 'Dosa')], answer: lost, does: 'amend 2, unanswered' },
      { words: 'Dosa', does: 'amend 2, arrived' },
    ],
  ],
  [
    'can not be looked for: its writer hears of it before it goes out again',
    earlier,
    [
      { words: 'Dosa', answer: lost, does: 'send, unanswered' },
      { words: 'Dosa', does: 'unanswered' },
      { words: 'Dosa', does: 'send, arrived' },
    ],
  ],
  [
    'can not be told from an earlier one when nobody noted those',
    null,
    [
      { words: 'Hello', answer: lost, does: 'send, unanswered' },
      { words: 'Hello', there: earlier, does: 'unanswered' },
      { words: 'Hello', there: earlier, answer: lost, does: 'send, unanswered' },
      // From that look on the earlier ones are known.
      { words: 'Hello', there: [said(2, 'Hello'), ...earlier], does: 'arrived' },
    ],
  ],
  [
    'was refused, and is sent as it was changed',
    earlier,
    [
      { words: 'Too long', answer: no, does: 'send, refused' },
      { words: 'Long', does: 'send, arrived' },
    ],
  ],
])('a piece that %s', async (_, before, presses) => play(before, presses));

it('shows the older words of what can not be changed', () =>
  play(
    earlier,
    [
      { words: 'Dosa?', answer: lost, does: 'send, unanswered' },
      { words: 'Idli?', there: [said(2, 'Dosa?')], does: 'older arrived' },
    ],
    { canAmend: false },
  ));

/** Opens the page of a place, and writes there. */
function write(text: string, place = 'post') {
  const piece = takePiece(place, () => '');
  const close = piece.hold();
  piece.write(text);
  return { piece, close };
}
/** What the next page of the place begins with, which sends it. */
function find(place = 'post'): string {
  const piece = takePiece(place, () => '');
  const { content } = piece.current();
  piece.drop();
  return content;
}

it('keeps each piece whose page has gone, for its writer alone', () => {
  personIs(1);
  const [first, second] = [write('First'), write('Second')];
  first.close();
  second.close();
  expect([find(), find(), find()]).toEqual(['First', 'Second', '']);
  // Nothing was written, or all was taken back.
  write('').close();
  const third = write('Third');
  third.piece.write('');
  third.close();
  expect(hasWaiting('post')).toBe(false);

  write('Fourth').close();
  // After a refused token.
  personIs(1);
  expect(hasWaiting('post')).toBe(true);
  personIs(2);
  expect(hasWaiting('post')).toBe(false);
  write('Fifth').close();
  personLeft();
  expect(hasWaiting('post')).toBe(false);
});

it('tells of what fails behind its writer, and where it waits', async () => {
  const told: unknown[] = [];
  const stop = toasts.listen(({ message }) => told.push(message));
  const { piece, close } = write('Dosa');
  const way = { words: { body: 'Dosa' }, look: async () => null, send: async () => lost };
  await piece.send(way, 'Your post waits.');
  expect(told).toEqual([]);

  let answer = (_: typeof lost) => {};
  const send = () => new Promise<typeof lost>((resolve) => (answer = resolve));
  const sent = piece.send({ ...way, look: async () => [], send }, 'Your post waits.');
  close();
  // Whoever writes meanwhile begins anew.
  expect(hasWaiting('post')).toBe(false);
  await settled();
  answer(lost);
  await sent;
  stop();
  expect(told).toEqual(['Your post waits.']);
  expect(find()).toBe('Dosa');
});

it('sends nothing that was given up, and lets go of what belongs to it with its page', async () => {
  const { piece, close } = write('Dosa');
  const send = jest.fn(async () => lost);
  await piece.send({ words: { body: 'Dosa' }, send }, '');
  const look = async () => (piece.drop(), []);
  await piece.send({ words: { body: 'Dosa' }, look, send }, '');
  expect(send).toHaveBeenCalledTimes(1);
  expect(piece.gone.aborted).toBe(false);
  close();
  expect(piece.gone.aborted).toBe(true);
  expect(hasWaiting('post')).toBe(false);
});
