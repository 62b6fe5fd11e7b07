import type { ReadResult } from '@/core/net/results';
import { personIs, personLeft } from '@/core/session/person';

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
  const piece = takePiece('post', 'text');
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

it('keeps each piece whose page has gone, for its writer alone', () => {
  personIs(1);
  const write = (content: string) => {
    const piece = takePiece('post', '');
    piece.write(content);
    return piece;
  };
  const [first, second] = [write('First'), write('Second')];
  first.release();
  second.release();
  expect(takePiece('post', '').current().content).toBe('First');
  expect(takePiece('post', '').current().content).toBe('Second');
  second.release();

  // After a refused token.
  personIs(1);
  expect(hasWaiting('post')).toBe(true);
  personIs(2);
  expect(hasWaiting('post')).toBe(false);

  takePiece('post', '').release();
  expect(hasWaiting('post')).toBe(false);
  write('Third').release();
  personLeft();
  expect(hasWaiting('post')).toBe(false);
});
