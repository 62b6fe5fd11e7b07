/*
 * Checks the rules of the game by playing scripts of turns through `play`, without timers or a
 * screen. `deal` builds a loaded game from pile sizes, `playAll` feeds it the words of a script
 * one by one, and the tables compare where it ends. Time passes only where a script says "wait".
 */
import { cardsOf, newGame, play, type Game, type Turn } from './playGame';
import { readGame } from './types';

const question = (id: number, restaurants: number) => ({
  id,
  slug: `q${id}`,
  post_type: 'question',
  restaurant_details: Array.from({ length: restaurants }, (_, index) => ({
    restaurant_id: index + 1,
    name: `R${index + 1}`,
  })),
});
/**
 * One number for each question: `deal(1, 5)` has a first question with one card and a second with
 * five. The reply goes through `readGame`, as a fetched one does. The balance starts at 100.
 */
const deal = (...piles: number[]): Game => {
  const reccos = piles.map((restaurants, index) => question(index, restaurants));
  const reply = readGame({ reccos, user: { total_tokens: 100, name: 'Priya' } })!;
  return play(newGame, { type: 'loaded', reply });
};

/**
 * `at` is the question's place in the game, from 0, which `play` compares with `visibleQuestion`;
 * it isn't an id.
 */
const tokens = (type: 'voted' | 'mentioned', at: number, count = 0): Turn => ({
  type,
  question: at,
  tokens: count,
});
/**
 * The words a script may use; one that is missing here makes `play` throw. As "!" always adds
 * "vote 0", it suits cards of the first question only.
 */
const turns: Record<string, Turn> = {
  up: { type: 'decided', action: 'upvote' },
  skip: { type: 'decided', action: 'skip' },
  wait: { type: 'waited' },
  close: { type: 'boxClosed' },
  leave: { type: 'left' },
  'vote 0': tokens('voted', 0),
  'vote 0 +5': tokens('voted', 0, 5),
  'vote 1 +5': tokens('voted', 1, 5),
  'mention 0': tokens('mentioned', 0),
  'mention 0 +5': tokens('mentioned', 0, 5),
};
/** "up; wait; leave". A card that is decided and flies off: "up!", with its vote answered. */
const playAll = (game: Game, script: string): Game =>
  script
    .split('; ')
    .filter(Boolean)
    .flatMap((word) => (word.endsWith('!') ? [word.slice(0, -1), 'wait', 'vote 0'] : [word]))
    .reduce((now, word) => play(now, turns[word]!), game);

// Of seven, R6 and R7 are dropped; the rest is turned round, so the top card has the highest
// index, 4.
test('the first five recommendations lie in a pile, the first on top', () => {
  const { questions, visibleIndex } = deal(7);
  const cards = cardsOf(questions[0]);
  expect(cards.map(({ name }) => name)).toEqual(['R5', 'R4', 'R3', 'R2', 'R1']);
  expect(cards[visibleIndex]!.name).toBe('R1');
});

const TWO = [5, 5];
// `card` is the index of the top card at the end, -1 when the pile is used up. In "asks once" the
// third skip both fills the count and empties the pile; closing the box then finds no cards and no
// open vote, and the question is left. A question that has been left keeps its index until the
// pause is over, hence the 4 after "up; leave".
test.each<[string, piles: number[], script: string, phase: Game['phase'], card: number]>([
  ['a card flies before the next can be decided', TWO, 'up; up; skip', 'flying', 4],
  ['then the next one is on top', TWO, 'up; wait', 'choosing', 3],
  ['three skips in a row ask for a mention', TWO, 'skip!; skip!; skip!', 'mentioning', 1],
  ['a vote in between starts over', TWO, 'skip!; skip!; up!; skip!', 'choosing', 0],
  ['after the last card, too', TWO, 'skip!; skip!; up!; skip!; skip!', 'mentioning', -1],
  ['back to the cards', TWO, 'skip!; skip!; skip!; close', 'choosing', 1],
  ['which is asked once', TWO, 'skip!; skip!; skip!; close; skip!; skip!', 'pausing', -1],
  [
    'the third skip on the last card asks once',
    [3, 5],
    'skip!; skip!; skip!; close',
    'pausing',
    -1,
  ],
  ['a mention leaves the question', TWO, 'skip!; skip!; skip!; mention 0', 'pausing', 1],
  ['cards left or not', [1, 5], 'up!; mention 0 +5', 'thanking', -1],
  ['the last vote is waited for', [1, 5], 'up; wait; close', 'counting', -1],
  ['until its tokens are there', [1, 5], 'up; wait; close; vote 0 +5', 'thanking', -1],
  ['but not for ever', [1, 5], 'up; wait; close; wait', 'pausing', -1],
  ['a question without cards is left by hand', [0, 5], 'up; skip; wait; close', 'choosing', -1],
  ['also while a card flies', TWO, 'up; leave', 'pausing', 4],
  ['the last question ends the game at once', [5], 'leave', 'over', 4],
  ['and nothing begins it again', [5], 'leave; leave; up; wait; close; mention 0', 'over', 4],
])('%s', (_case, piles, script, phase, card) => {
  const game = playAll(deal(...piles), script);
  expect([game.phase, game.visibleIndex]).toEqual([phase, card]);
});

// A second "leave" falls into the pause, the thanks or the arrival of the next question, where it
// does nothing. Late replies name question 0 while 1 is on the table, so they don't move the game
// on.
test.each<[string, script: string, at: number]>([
  ['twice at once', 'leave; leave', 0],
  ['after the pause', 'leave; leave; wait; leave', 1],
  ['during the thanks', 'up; vote 0 +5; leave; leave; wait; wait; leave; leave; wait; leave', 2],
  ['by a mention that comes late', 'skip!; skip!; skip!; leave; mention 0; wait; mention 0', 1],
  ['by a vote that comes late', 'up; leave; vote 0; wait; vote 0; wait; vote 0', 1],
])('no question is left unseen: %s', (_case, script, at) => {
  expect(playAll(deal(5, 5, 5, 5), script).visibleQuestion).toBe(at);
});

// `awaited` is earned but not yet in the balance. In "until it is left" the first 5 move over on
// leaving, which makes 105; the second 5 come during the thanks, outlast the change of question
// and move with the next leave: 110. `initialTokens` stays at 100 throughout.
test.each<[string, script: string, balance: number, awaited: number]>([
  ['with the question', 'up; vote 0 +5; leave', 105, 0],
  ['not before', 'up; vote 0 +5; wait', 100, 5],
  ['during the thanks, with the next', 'up; vote 0 +5; leave; vote 0 +5', 105, 5],
  ['which keeps them', 'up; vote 0 +5; leave; vote 0 +5; wait; wait', 105, 5],
  ['until it is left', 'up; vote 0 +5; leave; vote 0 +5; wait; wait; leave', 110, 0],
  ['after the end at once', 'leave; wait; wait; up; leave; vote 1 +5; mention 0 +5', 110, 0],
])('tokens get into the balance once: %s', (_case, script, balance, awaited) => {
  const { userTokens, questionPts, initialTokens } = playAll(deal(5, 5), script);
  expect([userTokens, questionPts, initialTokens]).toEqual([balance, awaited, 100]);
});

// An empty reply still brings the balance, a failed one leaves it unknown at -1. A retry gives
// back exactly the new game, because a failure changes nothing but the phase.
test('without questions there is no game', () => {
  expect(deal()).toMatchObject({ phase: 'empty', userTokens: 100 });
  const failed = play(newGame, { type: 'loaded', reply: null });
  expect(failed).toMatchObject({ phase: 'failed', userTokens: -1 });
  expect(play(failed, { type: 'retried' })).toEqual(newGame);
});
