/*
 * Defines the app's arrows, the tails of speech boxes and the dashed pointers of the coachmarks.
 * Arrows that exist in the icon set are rows of a table for `glyphs`; the other shapes are written
 * as SVG paths and wrapped by `drawn`. Both give `Picture` objects with a `draw` function, and the
 * groups are joined into one list at the end.
 */
import { colorPalette } from '../../src/core/tables/colors';
import { drawn, glyphs } from './glyph';
import type { Picture } from './picture';

const { black, eggPlant, meatRed, pureWhite, silver } = colorPalette;

/** Shown very small, so the arrow fills its box and its line is bold. */
const small = { weight: 'bold', size: 16, span: 20 } as const;

/**
 * Each key gets a file of its own, even where two rows look the same, so one can change without
 * the other. Rows without a colour are black. With `small` the icon's box runs from -2 to 18 in a
 * picture of 16, which cuts off its outer margin.
 */
const carets = glyphs({
  rightArrowBlack: { icon: 'caret-right', weight: 'bold' },
  rightArrowBlue: { icon: 'caret-right', weight: 'bold', colour: eggPlant },
  newRightArrow: { icon: 'caret-right', weight: 'bold' },
  redArrow: { icon: 'caret-right', ...small, colour: meatRed },
  imgArrow: { icon: 'caret-right', ...small },
  imgArrowDown: { icon: 'caret-down', ...small },
  imgDownArrow: { icon: 'caret-down', ...small, colour: eggPlant },
  imgRightArrow: { icon: 'caret-right', ...small },
  imgLeftArrow: { icon: 'caret-left', ...small },
  upArrowBlack: { icon: 'caret-up', ...small },
  downArrowBlack: { icon: 'caret-down', ...small },
  toparrow: { icon: 'caret-up', ...small },
  darkTopArrow: { icon: 'caret-up', ...small },
  downArrow: { icon: 'caret-down', ...small },
});

const arrows = glyphs({
  customBack: { icon: 'arrow-left', size: 32 },
  mediaBack: { icon: 'arrow-left', size: 32 },
  customForward: { icon: 'arrow-right', size: 32 },
  newHomeArrow: { icon: 'arrow-right' },
  next: { icon: 'arrow-right', ...small },
  direct: { icon: 'arrow-up-right', ...small },
  upvoteProfile: { icon: 'arrow-fat-up' },
  imgReply: { icon: 'arrow-bend-up-left' },
  refresh: { icon: 'arrow-clockwise' },
  imgReplace: { icon: 'arrows-clockwise' },
  imgSort: { icon: 'arrows-down-up', ...small },
});

/*
 * Tails join a white box: their open side covers the box's border.
 */
const tailUp = (line: number, colour: string = black) =>
  `<path d="M3.5 15.2L10 4L16.5 15.2V16.6H3.5z" fill="${pureWhite}"/><path d="M3.5 15.2L10 4L16.5 15.2" fill="none" stroke="${colour}" stroke-width="${line}" stroke-linejoin="round"/>`;
/**
 * Its left edge is the tail's right edge, so it has to be painted before the tail; the other way
 * round it would cover half of the outline there.
 */
const tailShadow = `<path d="M10 4L11.8 3.6L18.8 15.2H16.5z" fill="${black}"/>`;

/**
 * The white of a tail reaches down to 16.6 while its outline stops at 15.2; the 1.4 between them
 * hides the border of the box. `dialogueTail` is mirrored from top to bottom, which takes the tip
 * from y 4 to y 16 but leaves the shadow on the right.
 */
const tails = [
  drawn(
    'dialogueTail',
    20,
    20,
    `<g transform="matrix(1 0 0 -1 0 20)">${tailShadow}${tailUp(0.9)}</g>`,
  ),
  drawn('dialogueTailUp', 20, 20, tailUp(0.7, silver)),
  drawn('shadowWhiteArrow', 20, 20, tailShadow, tailUp(0.9)),
  drawn(
    'gameCoachmarkArrow',
    20,
    20,
    `<path d="M2.5 14L9.2 3.2a1 1 0 0 1 1.6 0L17.5 14z" fill="${pureWhite}"/>`,
  ),
  drawn(
    'downTriangle',
    16,
    16,
    `<path d="M1.6 4h12.8a.8.8 0 0 1 .6 1.3l-6.3 7.2a.9.9 0 0 1-1.4 0L1 5.3A.8.8 0 0 1 1.6 4z" fill="${black}"/>`,
  ),
  drawn(
    'rightArrowWithShadow',
    28,
    24,
    `<path d="M2 4.5L25.5 13.8L2 23.5z" fill="${black}"/>`,
    `<path d="M0 2h1.5L23.6 10.6a1.2 1.2 0 0 1 0 2.2L1.5 21.5H0z" fill="${eggPlant}"/>`,
  ),
];

/** On the dimmed screen an arrow leads from the message to the control that it explains. */
const pointer = (path: string, head: string) =>
  `<g fill="none" stroke="${pureWhite}" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round"><path d="${path}" stroke-dasharray="7 6"/><path d="${head}"/></g>`;

/**
 * The head is a path of its own, so that the dashes do not break it, and it has to move along when
 * the end of the line moves. The line of `coachmarkDownArrow` ends at 30 8 and its tip is at 30 5,
 * near the top edge; `coachmarkUpArrow` has its tip at 30 80, near the bottom.
 */
const pointers = [
  drawn(
    'coachmarkDownArrow',
    60,
    126,
    pointer('M30 122C8 96 52 72 34 44C28 35 28 24 30 8', 'M19 18L30 5L41 17'),
  ),
  drawn(
    'coachmarkUpArrow',
    60,
    84,
    pointer('M30 4C10 24 50 40 34 58C29 64 29 70 30 78', 'M19 67L30 80L41 68'),
  ),
  drawn(
    'coachmarkCurveArrow',
    215,
    126,
    pointer(
      'M20 120C30 66 74 92 96 70C118 46 62 40 78 66C96 94 188 84 200 10',
      'M187 19L201 6L211 21',
    ),
  ),
];

export const pictures: Picture[] = [...carets, ...arrows, ...tails, ...pointers];
