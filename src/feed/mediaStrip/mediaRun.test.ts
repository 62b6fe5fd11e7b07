/*
 * Plays runs through stepOn to their end and compares the cards and photos passed on the way. Each
 * row of the table gives a starting run, the number of photos per post and the expected steps,
 * where 2.1 is the second photo of the third card.
 */
import { RUN_START, resumeRun, showCards, stepOn, type MediaRun } from './mediaRun';

/** Card and photo of each step until nothing moves any more. */
function play(run: MediaRun, counts: number[]): string[] {
  // stepOn returns the very same object once the run is over, which ends the recursion.
  const next = stepOn(run, counts);
  const here = `${run.active}.${run.media}`;
  return next === run ? [here] : [here, ...play(next, counts)];
}

const scrolledTo = (first: number, last: number) => showCards(RUN_START, first, last);

test.each<[string, MediaRun, number[], string[]]>([
  ['before anybody scrolls, the first card plays alone', RUN_START, [3, 2], ['0.0', '0.1', '0.2']],
  ['cards in view play in turn', scrolledTo(1, 3), [1, 2, 1, 1], ['1.0', '1.1', '2.0', '3.0']],
  ['the last card in view ends the run', scrolledTo(1, 2), [1, 1, 2, 9], ['1.0', '2.0', '2.1']],
  ['the last post stops on its last photo', scrolledTo(1, 2), [1, 2], ['1.0', '1.1']],
  ['a single photo hands over to the end card', scrolledTo(1, 2), [1, 1], ['1.0', '2.0']],
  ['a post without photos ends it', scrolledTo(1, 3), [1, 0, 1, 1], ['1.0']],
])('%s', (_, run, counts, steps) => {
  expect(play(run, counts)).toEqual(steps);
});

test('a card that plays goes on when others come into view, and the strip resumes with the first', () => {
  // Moves from 1.0 to 1.1, as post 1 has three photos.
  const playing = stepOn(scrolledTo(1, 2), [1, 3, 1, 1]);
  expect(showCards(playing, 1, 3)).toMatchObject({ active: 1, media: 1, end: 2 });
  expect(resumeRun({ ...playing, active: 2, media: 1 })).toMatchObject({ active: 1, media: 0 });
});
