/*
 * Draws round faces in three moods, each pale and in colour, and round marks with a sign in the
 * middle. verdict derives ink, skin, eyes and mouth from its two choices, while gameMark is handed
 * its colours and sign by the list at the end. The parts of a face are laid out around the origin
 * and moved to the middle of the canvas together.
 */
import { phosphor } from './material';
import type { Picture } from './picture';
import { picture, blend, centred, circle, heart, line, oval, place, shape } from './scene';
import { tick } from './scene-social';
import { colorPalette } from '../../src/core/tables/colors';

/* How it was: the faces of a rating, and the marks of a choice made. */

const { black, offerColor } = colorPalette;

type Verdict = 'good' | 'ok' | 'bad';

/** The face of a rating: in colour when chosen, pale when not. */
function verdict(key: string, kind: Verdict, chosen: boolean): Picture {
  const ink = chosen ? black : '#8F8892';
  const skin = chosen
    ? blend('#FFF08A', kind === 'bad' ? '#F9A119' : '#FBD02E')
    : blend('#FFFFFF', '#ECE6F0');
  const loved = chosen ? offerColor : '#B9B0C0';
  const eyes =
    kind === 'good'
      ? place(-7, -3, heart(11, loved)) + place(7, -3, heart(11, loved))
      : oval(-6.4, -3.4, 2, 2.8, ink) + oval(6.4, -3.4, 2, 2.8, ink);
  // All three mouths are built and the kind picks one, so a new Verdict needs an entry here to
  // compile.
  const mouth = {
    good: shape('M-8 4.6 Q0 6.6 8 4.6 Q7 12.6 0 12.6 Q-7 12.6 -8 4.6Z', ink),
    ok: line('M-6 7.4 H6', ink, 2.4),
    bad:
      line('M-6 9.6 Q0 3.4 6 9.6', ink, 2.4) + line('M-10 -8 L-5 -10.6 M10 -8 L5 -10.6', ink, 1.8),
  }[kind];
  // The radius of 18.2 and half the line of 1.6 make 19, one unit inside the canvas.
  return picture(
    key,
    40,
    40,
    place(20, 20, circle(0, 0, 18.2, skin, `stroke="${ink}" stroke-width="1.6"`) + eyes + mouth),
  );
}

/** A round mark of the game, also shown large over a card. */
function gameMark(key: string, from: string, to: string, sign: string): Picture {
  // Discs of 54 and 48 leave a white rim of 6. The sign has to be drawn at 58, the size it is
  // centred by.
  return picture(
    key,
    110,
    110,
    circle(55, 55, 54, '#FFFFFF'),
    circle(55, 55, 48, blend(from, to)),
    place(55, 55, centred(58, sign)),
  );
}

export const pictures: Picture[] = [
  verdict('ratingGood', 'good', false),
  verdict('ratingGoodActive', 'good', true),
  verdict('ratingOk', 'ok', false),
  verdict('ratingOkActive', 'ok', true),
  verdict('ratingBad', 'bad', false),
  verdict('ratingBadActive', 'bad', true),
  gameMark('swipeSelect', '#35C244', '#19A427', phosphor('arrow-fat-up', 'fill', '#FFFFFF', 58)),
  gameMark('swipeUnselect', '#FF7A8E', '#FF4561', phosphor('x', 'bold', '#FFFFFF', 58)),
  picture('successCheckGifFrame', 48, 48, place(24, 24, tick(44))),
];
