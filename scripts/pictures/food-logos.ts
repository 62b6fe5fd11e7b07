/*
 * Builds the square SVG logos that `food.ts` turns into files and lists in the manifest.
 * `drawLogos` walks through `signs` and picks a paint and a badge from the row's index alone; the
 * badge function returns SVG text drawn around the point 0 0, and the emblem is laid over it. The
 * order of `signs` therefore matters: a row put in the middle gives the rows after it other paints
 * and badges.
 */
import { colorPalette } from '../../src/core/tables/colors';
import { at, emojiVector } from './material';
import { box, circle, line, place, scene, shape } from './scene';

/* Signs of the sandbox's restaurants: an emblem on a badge, without letters, so that any name fits. */

export const SIZE = 360;
const HALF = SIZE / 2;
const { eggPlant, newYellow } = colorPalette;

interface Paint {
  ground: string;
  badge: string;
  /**
   * Has to stand out from both other colours, as the second badge draws its rays straight on the
   * ground. The badge functions rename it to `colour`, because the fourth one also calls the
   * imported `line`.
   */
  line: string;
}

const paints: Paint[] = [
  { ground: eggPlant, badge: '#FBF3FF', line: newYellow },
  { ground: '#F3BE3B', badge: '#FFF8E2', line: '#8A3E12' },
  { ground: '#C8452D', badge: '#FFF1DF', line: '#FFD27A' },
  { ground: '#1E6E5C', badge: '#F1FBEF', line: '#F3BE3B' },
  { ground: '#23304F', badge: '#F2F5FF', line: '#FF8A5C' },
  { ground: '#FFF3E0', badge: '#FFFFFF', line: '#C8452D' },
  { ground: '#F6B8B0', badge: '#FFF6F3', line: '#8C2F4B' },
  { ground: '#2B2730', badge: '#FFF8E7', line: '#F3BE3B' },
];

/**
 * The steps start at 0 and stop one short of 360, so the first and the last piece do not coincide:
 * 40 dots stand 9 degrees apart, 24 rays 15.
 */
function ringOf(count: number, r: number, make: (angle: number, i: number) => string): string {
  return Array.from({ length: count }, (_, i) => make((i * 360) / count, i)).join('');
}

/** Four badges; each turns the same colours into another sign. */
const badges: ((paint: Paint) => string)[] = [
  ({ badge, line: colour }) =>
    circle(0, 0, 146, badge) +
    circle(0, 0, 132, 'none', `stroke="${colour}" stroke-width="5"`) +
    ringOf(
      40,
      0,
      (angle) => `<circle r="3.4" cx="0" cy="-120" fill="${colour}" transform="rotate(${angle})"/>`,
    ),
  ({ badge, line: colour }) =>
    ringOf(
      24,
      0,
      (angle) =>
        `<path d="M0 0L-17 -262H17Z" fill="${colour}" opacity="0.3" transform="rotate(${angle})"/>`,
    ) +
    circle(0, 0, 124, badge) +
    circle(0, 0, 124, 'none', `stroke="${colour}" stroke-width="7"`),
  ({ badge, line: colour }) => {
    // Points 2 degrees apart go round once; the last falls on the first again, so the closing Z
    // adds no visible edge.
    const wave = Array.from({ length: 181 }, (_, i) => {
      const angle = (i * Math.PI) / 90;
      // Sixteen waves between radius 129 and 147, which keeps the dotted circle at 116 inside the
      // troughs. With a broken number of waves the ends would not meet.
      const r = 138 + 9 * Math.cos(16 * angle);
      return `${(r * Math.cos(angle)).toFixed(1)} ${(r * Math.sin(angle)).toFixed(1)}`;
    });
    return (
      shape(`M${wave.join('L')}Z`, badge) +
      circle(
        0,
        0,
        116,
        'none',
        `stroke="${colour}" stroke-width="5" stroke-dasharray="2 13" stroke-linecap="round"`,
      )
    );
  },
  ({ badge, line: colour }) =>
    box(-134, -134, 268, 268, 66, badge) +
    box(-120, -120, 240, 240, 54, 'none', `stroke="${colour}" stroke-width="5"`) +
    line('M-40 92 Q0 108 40 92', colour, 7),
];

/**
 * The emblem also becomes the file name, so a second row with the same one would overwrite the
 * first one's picture.
 */
const signs: [emblem: string, words: string][] = [
  ['rooster', 'chicken, north indian, grill, fried chicken'],
  ['elephant', 'north indian, south indian, thali, mughlai'],
  ['peacock', 'rajasthani, gujarati, north indian, thali'],
  ['pot-of-food', 'biryani, hyderabadi, north indian'],
  ['curry-rice', 'biryani, curry, rice, bengali'],
  ['lotus', 'south indian, veg, healthy'],
  ['coconut', 'kerala, coastal, south indian'],
  ['diya-lamp', 'sweets, mithai, indian sweets'],
  ['hot-pepper', 'street food, chaat, andhra, chinese'],
  ['flatbread', 'punjabi, north indian, rolls'],
  ['tiger-face', 'bengali, north indian, kebab'],
  ['fire', 'barbecue, kebab, tandoor, grill'],
  ['meat-on-bone', 'mughlai, kebab, non-veg'],
  ['poultry-leg', 'fried chicken, chicken, american'],
  ['fish', 'seafood, coastal, goan, bengali'],
  ['shrimp', 'seafood, coastal, asian'],
  ['crab', 'seafood, mangalorean, coastal'],
  ['hamburger', 'burger, fast food, american'],
  ['french-fries', 'fast food, snacks, american'],
  ['hot-dog', 'fast food, american'],
  ['pizza', 'pizza, italian'],
  ['spaghetti', 'italian, pasta, continental'],
  ['taco', 'mexican, tacos'],
  ['stuffed-flatbread', 'lebanese, wraps, rolls, shawarma'],
  ['steaming-bowl', 'chinese, noodles, asian, thai'],
  ['panda', 'chinese, asian, momos'],
  ['dumpling', 'momos, tibetan, chinese'],
  ['takeout-box', 'chinese, noodles, indo chinese'],
  ['sushi', 'japanese, sushi, asian'],
  ['green-salad', 'healthy, salads, continental'],
  ['avocado', 'healthy, cafe, vegan'],
  ['egg', 'breakfast, egg, cafe'],
  ['hot-beverage', 'cafe, coffee, tea, chai'],
  ['teapot', 'tea, chai, cafe, snacks'],
  ['croissant', 'bakery, cafe, french, breakfast'],
  ['cupcake', 'bakery, cakes, desserts'],
  ['doughnut', 'bakery, desserts'],
  ['soft-ice-cream', 'ice cream, desserts'],
  ['tropical-drink', 'juices, beverages, shakes'],
  ['mango', 'juices, lassi, beverages, shakes'],
];

export function drawLogos(): { name: string; words: string[]; svg: string }[] {
  return signs.map(([emblem, words], i) => {
    // A step of 3 through eight paints visits them all before one returns: 0, 3, 6, 1, 4, 7, 2, 5.
    // The badge index below gains one more after each eight logos; without that a paint would
    // always meet the same badge, as 4 divides 8. Logo 8 has paint 0 again, but badge 1 instead of
    // 0; the pairs repeat from logo 32.
    const paint = paints[(i * 3) % paints.length]!;
    return {
      name: emblem,
      words: words.split(', '),
      svg: scene(
        SIZE,
        SIZE,
        box(0, 0, SIZE, SIZE, 0, paint.ground),
        place(
          HALF,
          HALF,
          badges[(i + Math.floor(i / 8)) % badges.length]!(paint) +
            at(0, -4, 172, emojiVector(emblem, 172)),
        ),
      ),
    };
  });
}
