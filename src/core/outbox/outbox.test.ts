import type { ReadResult } from '@/core/net/results';
import { personIs, personLeft } from '@/core/session/person';
import { toasts } from '@/core/util/toast';

import type { Delivery, Way } from './deliver';
import { hasWaiting, takePiece } from './outbox';
import type { Found } from './words';

const lost: ReadResult<unknown> = { status: false, message: { message: 'Lost' }, data: null };
const refusal = { message: 'No', status: 422 };
const settled = () => new Promise((resolve) => setTimeout(resolve));

/**
 * Some can be changed, some can't, and some may be sent twice without harm. Of notes and reviews there is room
 * for one alone, and only notes can be changed.
 */
type Kind = 'post' | 'question' | 'change' | 'note' | 'review';
/** What becomes of a press. On a dead line nobody can look either, on a half-dead one nobody can look. */
type Line = 'good' | 'request lost' | 'reply lost' | 'refused' | 'dead' | 'half-dead';
type Press = [words: string, line: Line, outcome: string];

const endOf = (sent: Delivery<Found>): string => {
  if (sent.state === 'arrived') return sent.isOlder ? 'arrived as it was' : 'arrived';
  if (sent.message.startsWith('This may have arrived')) return 'may have arrived';
  return sent.message.startsWith('What you sent') ? 'earlier has arrived' : sent.state;
};

/** A backend that holds what has arrived, at the end of a line that breaks as it is told. */
function backend(before: string[]) {
  const pieces = before.map((body, id): Found => ({ id, body }));
  let line: Line = 'good';
  const answer = (store: () => void): ReadResult<unknown> => {
    if (line === 'refused') return { status: false, message: refusal, data: null };
    if (line === 'request lost' || line === 'dead') return lost;
    store();
    return line === 'reply lost' ? lost : { status: true, message: '', data: null };
  };
  const look = async () => (line === 'dead' || line === 'half-dead' ? null : [...pieces]);
  const wayOf = (kind: Kind, body: string): Way<Found> => ({
    words: { text: body },
    ...(kind !== 'change' && { look }),
    isOnlyOne: ['note', 'review'].includes(kind),
    send: async () => answer(() => pieces.unshift({ id: pieces.length, body })),
    ...(['post', 'note'].includes(kind) && {
      amend: async ({ id }) =>
        answer(() => {
          const index = pieces.findIndex((piece) => piece.id === id);
          pieces[index] = { id, body };
        }),
    }),
  });
  return {
    breaks: (next: Line) => void (line = next),
    look,
    wayOf,
    /** What others read by now, the latest first. */
    read: () => pieces.map(({ body }) => body).join(),
  };
}

/** A new piece, on a page that stays open. */
function begin() {
  const piece = takePiece('post', () => '', { isNew: true });
  piece.hold();
  return piece;
}

it.each<[Kind, what: string, presses: Press[], read: string]>([
  ['post', 'on a good line', [['Dosa', 'good', 'arrived']], 'Dosa,Idli'],
  [
    'post',
    'that never arrived is sent again, also with the words of an earlier one',
    [
      ['Idli', 'request lost', 'unanswered'],
      ['Idli', 'good', 'arrived'],
    ],
    'Idli,Idli',
  ],
  [
    'post',
    'that arrived unnoticed is there once',
    [
      ['Dosa', 'reply lost', 'unanswered'],
      ['Dosa', 'good', 'arrived'],
    ],
    'Dosa,Idli',
  ],
  [
    'post',
    'that arrived unnoticed says what was made of it since, however often that is tried',
    [
      ['Dosa', 'reply lost', 'unanswered'],
      ['Vada', 'reply lost', 'unanswered'],
      ['Dosa', 'request lost', 'unanswered'],
      ['Dosa', 'good', 'arrived'],
    ],
    'Dosa,Idli',
  ],
  [
    'question',
    'that arrived unnoticed stays as it was asked first, and its writer decides about another one',
    [
      ['Dosa?', 'reply lost', 'unanswered'],
      ['Vada?', 'good', 'earlier has arrived'],
      ['Vada?', 'good', 'arrived'],
    ],
    'Vada?,Dosa?,Idli',
  ],
  [
    'change',
    'may go out twice: it changes the same',
    [
      ['Dosa', 'request lost', 'unanswered'],
      ['Dosa', 'good', 'arrived'],
    ],
    'Dosa,Idli',
  ],
  [
    'post',
    'that nobody can look for waits until somebody can',
    [
      ['Dosa', 'reply lost', 'unanswered'],
      ['Dosa', 'dead', 'may have arrived'],
      ['Dosa', 'good', 'arrived'],
    ],
    'Dosa,Idli',
  ],
  [
    'post',
    'that nobody can ever look for goes out again, after its writer was told',
    [
      ['Dosa', 'request lost', 'unanswered'],
      ['Dosa', 'half-dead', 'may have arrived'],
      ['Dosa', 'half-dead', 'arrived'],
    ],
    'Dosa,Idli',
  ],
  [
    'post',
    'that was refused is sent as it was changed',
    [
      ['Too long', 'refused', 'refused'],
      ['Long', 'good', 'arrived'],
    ],
    'Long,Idli',
  ],
  [
    'note',
    'that arrived unnoticed is changed: a second one would be lost',
    [
      ['Dosa', 'reply lost', 'unanswered'],
      ['Vada', 'good', 'arrived'],
    ],
    'Vada',
  ],
  [
    'review',
    'that arrived unnoticed stays, and its writer is told',
    [
      ['Dosa', 'reply lost', 'unanswered'],
      ['Vada', 'good', 'arrived as it was'],
    ],
    'Dosa',
  ],
])('a %s %s', async (kind, _, presses, read) => {
  const isOnlyOne = kind === 'note' || kind === 'review';
  const { breaks, look, wayOf, read: readNow } = backend(isOnlyOne ? [] : ['Idli']);
  const piece = begin();
  piece.prepare(look);
  await settled();
  for (const [words, line, outcome] of presses) {
    breaks(line);
    const sent = await piece.send(wayOf(kind, words), '');
    expect(endOf(sent)).toBe(outcome);
  }
  expect(readNow()).toBe(read);
});

it('knows a piece again that was sent before anybody could note the earlier ones', async () => {
  const { breaks, wayOf, read } = backend(['Idli']);
  const piece = begin();
  breaks('reply lost');
  await piece.send(wayOf('post', 'Dosa'), '');
  breaks('good');
  expect((await piece.send(wayOf('post', 'Dosa'), '')).state).toBe('arrived');
  expect(read()).toBe('Dosa,Idli');
});

it('can’t tell a piece from an earlier one that nobody has noted, and says so', async () => {
  const { breaks, wayOf, read } = backend(['Dosa']);
  const piece = begin();
  const press = async (line: Line) => {
    breaks(line);
    return (await piece.send(wayOf('post', 'Dosa'), '')).state;
  };
  expect([await press('request lost'), await press('good'), read()]).toEqual([
    'unanswered',
    'unanswered',
    'Dosa',
  ]);
  // From that look on the earlier ones are known.
  expect([await press('reply lost'), await press('good'), read()]).toEqual([
    'unanswered',
    'arrived',
    'Dosa,Dosa',
  ]);
});

it('takes no note of another phone for one that never arrived', async () => {
  const { breaks, wayOf, read } = backend([]);
  const piece = begin();
  breaks('request lost');
  await piece.send(wayOf('note', 'Dosa'), '');
  breaks('good');
  await begin().send(wayOf('note', 'Vada'), '');
  await piece.send(wayOf('note', 'Dosa'), '');
  expect(read()).toBe('Dosa');
});

it('knows a piece by its words and pictures, whatever ids its mentions have by now', async () => {
  const media = (name: string) => ({ media_data: [{ media_name: name }] });
  const places = { idOf: (id: string) => (id === 'ChIJ-8' ? 72 : id) };
  const words = {
    places,
    text: 'At @[Bun Om](ChIJ-7), @[Podi](ChIJ-8) #[new](new) ',
    ...media('a'),
  };
  const body = 'At <!Restaurant-71>, <!Restaurant-72> <!Tag-7>';
  const mentions_data = {
    Restaurant: { 71: { id: 71, name: 'Bun Om' }, 72: { id: 72, name: 'Podi & Co.' } },
    Tag: { 7: { id: 7, name: 'new' } },
  };
  const look = async () => [
    { id: 1, body, mentions_data, ...media('b') },
    { id: 2, body, mentions_data, ...media('a') },
  ];
  const piece = begin();
  piece.prepare(async () => []);
  await piece.send({ words, look, send: async () => lost }, '');
  const sent = await piece.send({ words, look, send: async () => lost }, '');
  expect(sent).toMatchObject({ state: 'arrived', found: { id: 2 } });
});

/** Opens the page for posts, and writes there. */
function write(text: string) {
  const piece = takePiece('post', () => '');
  const close = piece.hold();
  piece.write(text);
  return { piece, close };
}
/** What the next page begins with, which sends it. */
function find(): string {
  const piece = takePiece('post', () => '');
  const { content } = piece.current();
  piece.drop();
  return content;
}

it('keeps each piece whose page has gone, for its writer alone', async () => {
  personIs(1);
  const [first, second] = [write('First'), write('Second')];
  first.close();
  second.close();
  expect([find(), find(), find()]).toEqual(['First', 'Second', '']);
  // Nothing was written, or all was taken back.
  write('').close();
  const lostOne = write('Lost');
  await lostOne.piece.send({ words: { text: 'Lost' }, send: async () => lost }, '');
  lostOne.piece.write('');
  lostOne.close();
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
  const way = { words: { text: 'Dosa' }, look: async () => null, send: async () => lost };
  await piece.send(way, 'Your post waits.');
  expect(told).toEqual([]);

  let answer = (_: typeof lost) => {};
  const send = () => new Promise<typeof lost>((resolve) => (answer = resolve));
  const there: Found[] = [];
  const goOn = { ...way, look: async () => [...there], send };
  const sent = piece.send(goOn, 'Your post waits.');
  close();
  // Whoever writes meanwhile begins anew.
  expect(hasWaiting('post')).toBe(false);
  await settled();
  answer(lost);
  await sent;
  expect(told).toEqual(['Your post waits.']);

  // Only the reply is lost.
  const again = write('Dosa');
  expect(again.piece).toBe(piece);
  const arrives = again.piece.send(goOn, 'Your post waits.');
  again.close();
  await settled();
  there.push({ id: 1, body: 'Dosa' });
  answer(lost);
  expect((await arrives).state).toBe('arrived');
  stop();
  expect(told).toHaveLength(1);
  expect(hasWaiting('post')).toBe(false);
});

it('sends nothing that was given up, and lets go of what belongs to it with its page', async () => {
  const { piece, close } = write('Dosa');
  const send = jest.fn(async () => lost);
  await piece.send({ words: { text: 'Dosa' }, send }, '');
  const look = async () => (piece.drop(), []);
  await piece.send({ words: { text: 'Dosa' }, look, send }, '');
  expect(send).toHaveBeenCalledTimes(1);
  expect(piece.gone.aborted).toBe(false);
  close();
  expect(piece.gone.aborted).toBe(true);
  expect(hasWaiting('post')).toBe(false);
});
