import { colorPalette } from '../../src/core/tables/colors';
import { glyphs } from './glyph';
import { fileOf } from './manifest';
import { emojiVector, phosphor } from './material';
import type { Picture } from './picture';
import { backdrop, blend, box, bubble, card, centred, circle, coin, heart, line, oval, pin, place, scene, shadow, shape, sparkle } from './scene';
import { dosa, handi, paniPuri, thali } from './scene-food';
import { bars, star, tick, tokens } from './scene-social';

/* Small pictures: tokens, ratings, marks of the game, and the signs beside a heading or a line of text. */

function picture(key: string, width: number, height: number, ...content: string[]): Picture {
  return { key, file: fileOf(key), width, height, draw: () => scene(width, height, ...content) };
}

const { black, eggPlant, newYellow, offerColor } = colorPalette;
const LILAC = '#F0E3F7';
const CREAM = '#FCF3C4';

type Verdict = 'good' | 'ok' | 'bad';

/** The face of a rating: in colour when chosen, pale when not. */
function verdict(key: string, kind: Verdict, chosen: boolean): Picture {
  const ink = chosen ? black : '#8F8892';
  const skin = chosen ? blend('#FFF08A', kind === 'bad' ? '#F9A119' : '#FBD02E') : blend('#FFFFFF', '#ECE6F0');
  const loved = chosen ? offerColor : '#B9B0C0';
  const eyes = kind === 'good' ? place(-7, -3, heart(11, loved)) + place(7, -3, heart(11, loved)) : oval(-6.4, -3.4, 2, 2.8, ink) + oval(6.4, -3.4, 2, 2.8, ink);
  const mouth = {
    good: shape('M-8 4.6 Q0 6.6 8 4.6 Q7 12.6 0 12.6 Q-7 12.6 -8 4.6Z', ink),
    ok: line('M-6 7.4 H6', ink, 2.4),
    bad: line('M-6 9.6 Q0 3.4 6 9.6', ink, 2.4) + line('M-10 -9 L-4.6 -7.4 M10 -9 L4.6 -7.4', ink, 1.8),
  }[kind];
  return picture(key, 40, 40, place(20, 20, circle(0, 0, 18.2, skin, `stroke="${ink}" stroke-width="1.6"`) + eyes + mouth));
}

/** A round mark of the game, also shown large over a card. */
function mark110(key: string, from: string, to: string, icon: string): Picture {
  return picture(key, 110, 110, circle(55, 55, 54, '#FFFFFF'), circle(55, 55, 48, blend(from, to)), place(55, 55, centred(58, phosphor(icon, 'fill', '#FFFFFF', 58))));
}

const letter = (x: number, y: number, size: number) => place(x, y, centred(size, emojiVector('envelope', size)));

export const pictures: Picture[] = [
  picture('coinIcon', 24, 24, place(12, 12, coin(23.4))),
  picture(
    'coinBig',
    160,
    140,
    shadow(80, 122, 130, 0.4),
    [0, 1, 2].map((i) => oval(44, 112 - i * 11, 30, 11, '#D98B11') + oval(44, 108 - i * 11, 30, 11, blend('#FFE38F', '#F4B92B'))).join(''),
    [0, 1].map((i) => oval(122, 114 - i * 10, 26, 9.5, '#D98B11') + oval(122, 110 - i * 10, 26, 9.5, blend('#FFE38F', '#F4B92B'))).join(''),
    place(84, 66, coin(92), 1, -8),
    sparkle(20, 42, 18) + sparkle(142, 30, 22) + sparkle(128, 76, 12, '#FFFFFF') + place(28, 72, coin(18), 1, 12),
  ),
  picture('tokenIcon', 24, 24, circle(12, 12, 9, 'none', `stroke="${black}" stroke-width="1.5"`), line('M8.4 15 V11.4 A1.8 1.8 0 0 1 12 11.4 V15 M12 11.4 A1.8 1.8 0 0 1 15.6 11.4 V15', black, 1.5)),
  verdict('ratingGood', 'good', false),
  verdict('ratingGoodActive', 'good', true),
  verdict('ratingOk', 'ok', false),
  verdict('ratingOkActive', 'ok', true),
  verdict('ratingBad', 'bad', false),
  verdict('ratingBadActive', 'bad', true),
  mark110('swipeSelect', '#35C244', '#19A427', 'arrow-fat-up'),
  mark110('swipeUnselect', '#FF7A8E', '#FF4561', 'x'),
  picture('successCheckGifFrame', 48, 48, place(24, 24, tick(44))),
  picture('ballon', 88, 88, place(52, 44, centred(78, emojiVector('balloon', 78))), place(24, 52, centred(46, emojiVector('balloon', 46)), 1, -12), sparkle(18, 16, 11, '#F9A119') + sparkle(80, 72, 9, '#19A427')),
  picture('momentStar', 72, 72, place(36, 37, backdrop(70, 66, CREAM)), place(36, 37, star(46)), sparkle(61, 13, 11, '#9A45C8') + sparkle(10, 20, 8, '#FF4561') + circle(60, 58, 2.4, '#9A45C8')),
  picture('favStore', 64, 64, place(32, 34, backdrop(62, 58, LILAC)), place(30, 34, centred(40, phosphor('storefront', 'fill', eggPlant, 40))), place(50, 16, circle(0, 0, 9.5, '#FFFFFF') + heart(15))),
  picture('favMmm', 64, 64, place(32, 32, backdrop(62, 60, CREAM)), place(32, 34, centred(42, emojiVector('face-savoring-food', 42))), place(52, 14, heart(12))),
  picture('orderMood', 96, 96, place(48, 48, backdrop(94, 90, CREAM)), shadow(48, 76, 80), place(48, 77, handi(), 0.76), place(74, 20, heart(16)) + sparkle(18, 26, 11, '#9A45C8')),
  picture(
    'newLocationConfirmation',
    96,
    80,
    place(48, 42, backdrop(94, 74, LILAC)),
    place(40, 48, centred(54, emojiVector('house-with-garden', 54))),
    shadow(72, 70, 20, 0.4) + place(72, 70, pin(40)),
    sparkle(16, 14, 9, '#F9A119'),
  ),
  // A hungry morsel on its way along the letters: the code may lie in the spam folder.
  picture(
    'otpPacman',
    56,
    37,
    shape('M16 18.5 L28.6 10 A15 15 0 1 0 28.6 27Z', blend('#FFF08A', '#F9C21F'), `stroke="${black}" stroke-width="1.4" stroke-linejoin="round"`) + circle(17, 10.6, 1.9, black),
    letter(35, 18.5, 11) + letter(49, 18.5, 11),
  ),
  picture('imgPost', 32, 32, place(16, 16, card(25, 28, box(-10, -11.4, 20, 14, 2.6, blend('#FFE9A6', '#FFD0B0')) + place(0, 1.2, handi(), 0.17) + place(-7, 8, heart(7)) + box(-1.6, 6.6, 11, 2.6, 1.3, '#CDB8DB'), 4.5))),
  picture('imgList', 32, 32, place(16, 16, card(25, 28, [-8, 0, 8].map((y) => place(-6.8, y, tick(6)) + box(-1.4, y - 1.4, 10, 2.8, 1.4, '#CDB8DB')).join(''), 4.5))),
  picture('imgRecco', 32, 32, place(16, 14, bubble(28, 21, '', 'left', eggPlant)) + place(16, 14, centred(15, phosphor('question-mark', 'bold', newYellow, 15)))),
  picture('gourmetSection', 160, 100, box(0, 0, 160, 100, 12, blend('#F0E3F7', '#E2C9F0')), shadow(80, 82, 130), place(80, 84, thali(), 0.86), sparkle(24, 26, 12, '#FFFFFF') + place(136, 26, star(18))),
  picture('newSection', 160, 100, box(0, 0, 160, 100, 12, blend('#FCF8D6', '#FBE08A')), place(80, 80, dosa(), 0.98), sparkle(26, 26, 15, '#FFFFFF') + sparkle(132, 22, 11, '#9A45C8') + sparkle(118, 40, 8, '#FFFFFF')),
  picture('offersSection', 160, 100, box(0, 0, 160, 100, 12, blend('#FFEBEE', '#FFC2CB')), place(66, 82, paniPuri(), 0.96), tokens([[128, 34, 34], [112, 62, 20], [144, 66, 16]])),
  ...glyphs({
    plusTab: { icon: 'plus', weight: 'bold', size: 52, span: 26, disc: newYellow, rim: black },
    fullMenu: { icon: 'book-open-text', size: 64, span: 32, disc: newYellow, rim: black },
    exploreGourmetIcon: { icon: 'crown-simple', size: 32, face: newYellow },
    exploreNewIcon: { icon: 'sparkle', size: 32, face: newYellow },
    imgChef: { icon: 'chef-hat', size: 32, face: newYellow },
    listGuidelines: { icon: 'book-open', colour: eggPlant },
    imgGuidlines: { icon: 'book-open', colour: eggPlant },
    earth_blue: { icon: 'globe-hemisphere-east', colour: colorPalette.blue },
    Search_BG: { icon: 'magnifying-glass', size: 32 },
    imgStep1: { icon: 'gear-six', weight: 'fill', colour: eggPlant },
    imgStep2: { icon: 'squares-four', weight: 'fill', colour: eggPlant },
    imgStep3: { icon: 'navigation-arrow', weight: 'fill', colour: eggPlant },
    imgStep4: { icon: 'check-circle', weight: 'fill', colour: eggPlant },
  }),
];
void bars;
