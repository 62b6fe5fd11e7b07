/*
 * Turns a Look (what a person is like) and a Pose (what they are doing) into SVG markup for the
 * head. Hair comes in two layers: hairBehind gives the part that belongs behind neck and face, and
 * head adds ears, face and front hair on top. The caller must therefore paint hairBehind first,
 * then the body, then head. All coordinates are fixed around x = 0; facing shifts the features of
 * the face, while the outline and the hair stay in place. Colours are mixed by darker, which needs
 * six-digit hex values.
 */
import { blend, circle, line, oval, shape } from './scene';

/* Heads of the people: hair, faces and what they wear on them. The chin is at y = -97. */

export type Point = [x: number, y: number];

export interface Look {
  skin: 'light' | 'tan' | 'brown' | 'deep';
  /**
   * Also covers headgear. Each kind has a case in hairFront; long, bob, bun, braid and scarf have
   * a back layer in hairBehind as well, so a new kind may need both.
   */
  hair:
    | 'long'
    | 'bob'
    | 'bun'
    | 'short'
    | 'curly'
    | 'turban'
    | 'scarf'
    | 'quiff'
    | 'braid'
    | 'cap'
    | 'bald'
    | 'helmet';
  /**
   * Colours the cloth or shell too when hair is a turban, scarf, cap or helmet. It must be written
   * as #RRGGBB, because it goes through darker.
   */
  hairColour?: string;
  /**
   * Colour of the clothes, also #RRGGBB: folds and sleeves are derived from it.
   */
  top: string;
  wear?: 'tee' | 'kurta' | 'saree' | 'apron';
  /**
   * Trim of the kurta and drape of the saree; tee and apron ignore it.
   */
  accent?: string;
  beard?: boolean;
  moustache?: boolean;
  glasses?: boolean;
  bindi?: boolean;
  /** Their colour. */
  earrings?: string;
}

export interface Pose {
  /** Where the hands are; an arm without a hand point hangs down. */
  left?: Point;
  /**
   * Left and right are the viewer's, with negative x on the left. Points use the body's
   * coordinates, where the waist is y = 0 and up is negative.
   */
  right?: Point;
  /** -1 looks to the left, 1 to the right. */
  facing?: number;
  /**
   * Without a mood the face smiles. 'savour' changes just the eyes and keeps the smiling mouth.
   */
  mood?: 'smile' | 'laugh' | 'savour' | 'sorry';
  /**
   * Degrees, clockwise when positive; turns the head but not the body or arms.
   */
  tilt?: number;
}

/**
 * The first tone is the lit skin, the second its shade, used for ears, neck, nose and arms.
 */
export const skins = {
  light: ['#F3C9A5', '#E5AE85'],
  tan: ['#DDA274', '#C98A5C'],
  brown: ['#B97A50', '#A0643E'],
  deep: ['#8D5636', '#774529'],
} as const;

/**
 * Scales the three channels by 1 - by, so by belongs between 0 and 1, and 0 keeps the colour.
 * '#FFFFFF' with 0.16 gives 255 * 0.84 = 214, hence '#d6d6d6'. The input needs all six digits: the
 * shifts read fixed positions, so a three-digit colour would come out as a different one. Padding
 * keeps small channels two digits wide.
 */
export function darker(colour: string, by = 0.16): string {
  const value = parseInt(colour.slice(1), 16);
  const part = (shift: number) =>
    Math.round(((value >> shift) & 255) * (1 - by))
      .toString(16)
      .padStart(2, '0');
  return `#${part(16)}${part(8)}${part(0)}`;
}

export function hairBehind({ hair, hairColour = '#2B1B2E' }: Look): string {
  const back = darker(hairColour, 0.15);
  if (hair === 'long')
    return shape(
      'M-33 -136 C-38 -176 38 -176 33 -136 C34 -112 44 -98 37 -80 C20 -70 -20 -70 -37 -80 C-44 -98 -34 -112 -33 -136Z',
      back,
    );
  if (hair === 'bob')
    return shape(
      'M-34 -136 C-40 -178 40 -178 34 -136 C38 -118 42 -106 36 -98 C20 -92 -20 -92 -36 -98 C-42 -106 -38 -118 -34 -136Z',
      back,
    );
  if (hair === 'bun')
    return (
      circle(4, -170, 14, back) +
      shape('M-31 -132 C-34 -170 34 -170 31 -132 L26 -112 L-26 -112Z', back)
    );
  if (hair === 'braid')
    return shape('M-32 -134 C-36 -172 36 -172 32 -134 L28 -110 L-28 -110Z', back);
  if (hair === 'scarf')
    return shape(
      'M-36 -132 C-38 -178 38 -178 36 -132 C37 -108 46 -92 36 -76 L-36 -76 C-46 -92 -37 -108 -36 -132Z',
      back,
    );
  // The remaining kinds have nothing behind the head, and an empty string can be joined without a
  // check.
  return '';
}

function hairFront(look: Look): string {
  const { hair, hairColour = '#2B1B2E' } = look;
  // The default hair colour is so dark that its shading would hardly show, so the blend starts
  // from a lighter tone instead. The comparison is on the exact text, so the same colour in lower
  // case would not match.
  const fill = blend(hairColour === '#2B1B2E' ? '#4A3150' : hairColour, darker(hairColour, 0.1));
  // There is no default on purpose of the types: all twelve kinds return, so with strict null
  // checks the compiler reports a kind that is added without a case.
  switch (hair) {
    case 'long':
    case 'bun': {
      const crown = shape(
        'M-31 -126 C-37 -172 -8 -175 4 -171 C31 -173 37 -146 31 -124 C28 -140 18 -150 2 -154 C-8 -146 -26 -142 -31 -126Z',
        fill,
      );
      // The bun shares the crown with long hair but stops here, before the two locks that fall
      // over the shoulders.
      if (hair === 'bun') return crown;
      return (
        crown +
        shape(
          'M-31 -130 C-24 -112 -24 -92 -20 -66 C-30 -62 -40 -66 -41 -78 C-42 -98 -36 -112 -31 -130Z M31 -130 C25 -112 24 -92 20 -66 C30 -62 40 -66 41 -78 C42 -98 36 -112 31 -130Z',
          fill,
        )
      );
    }
    case 'bob':
      return shape(
        'M-31 -108 C-44 -120 -42 -181 2 -177 C42 -179 44 -120 31 -108 C30 -124 30 -138 25 -147 C8 -140 -14 -141 -25 -147 C-30 -138 -30 -124 -31 -108Z',
        fill,
      );
    case 'cap':
      return (
        shape('M-32 -142 C-36 -184 36 -184 32 -142 C14 -148 -14 -148 -32 -142Z', fill) +
        shape(
          'M-30 -145 C-10 -153 30 -152 48 -138 C28 -141 4 -141 -30 -138Z',
          darker(hairColour, 0.3),
        )
      );
    case 'bald':
      return line('M-29 -132 Q-31 -142 -27 -148 M29 -132 Q31 -142 27 -148', hairColour, 5);
    case 'braid':
      // Four ovals hang down the right side from y = -106 to -67, each a unit narrower in radius
      // than the last and alternating between x = 30 and 32, which reads as plaiting.
      return (
        shape(
          'M-31 -128 C-38 -181 38 -181 31 -128 C27 -144 14 -154 0 -157 C-14 -154 -27 -144 -31 -128Z',
          fill,
        ) +
        [0, 1, 2, 3].map((i) => oval(30 + (i % 2) * 2, -106 + i * 13, 8.5 - i, 8.5, fill)).join('')
      );
    case 'short':
      return shape(
        'M-31 -130 C-37 -168 -14 -172 2 -169 C28 -172 36 -152 31 -130 C28 -134 28 -144 24 -148 C8 -144 -12 -146 -22 -150 C-28 -146 -28 -136 -31 -130Z',
        fill,
      );
    case 'quiff':
      return shape(
        'M-31 -130 C-34 -150 -30 -162 -20 -166 C-10 -182 30 -180 30 -158 C34 -150 32 -140 31 -130 C27 -136 27 -146 22 -151 C4 -150 -12 -150 -23 -150 C-28 -146 -28 -136 -31 -130Z',
        fill,
      );
    case 'curly':
      return [
        [-27, -140, 10],
        [-25, -154, 11],
        [-13, -164, 12],
        [2, -168, 12],
        [16, -163, 12],
        [26, -152, 11],
        [28, -139, 9],
        [-6, -156, 10],
        [10, -155, 10],
      ]
        .map(([x, y, r]) => circle(x!, y!, r!, fill))
        .join('');
    case 'turban':
      return (
        shape(
          'M-33 -140 C-42 -176 -10 -184 4 -180 C30 -184 42 -160 33 -140 C20 -148 -18 -152 -33 -140Z',
          blend(hairColour, darker(hairColour, 0.2)),
        ) +
        line(
          'M-32 -146 C-14 -160 12 -164 30 -170 M-34 -156 C-18 -168 2 -174 18 -179 M-20 -147 C2 -152 22 -154 35 -156',
          darker(hairColour, 0.28),
          2,
        )
      );
    case 'helmet':
      return (
        shape(
          'M-35 -122 C-42 -184 42 -184 35 -122 L29 -122 C29 -136 26 -142 22 -146 H-22 C-26 -142 -29 -136 -29 -122Z',
          blend(hairColour, darker(hairColour, 0.25), 60),
        ) +
        shape('M-27 -147 Q0 -158 27 -147 L24 -141 Q0 -150 -24 -141Z', '#1B1B1B', 'opacity="0.55"') +
        line('M-20 -160 Q-12 -168 0 -169', '#FFFFFF', 3, 'opacity="0.5"') +
        line('M-30 -122 Q-20 -98 0 -96 Q20 -98 30 -122', '#3A2A3C', 2.4)
      );
    case 'scarf':
      // With the even-odd rule the second outline becomes a hole, through which the face painted
      // earlier stays visible. The extra shape wraps the neck.
      return (
        shape(
          'M-36 -132 C-38 -176 38 -176 36 -132 C36 -108 22 -90 0 -88 C-22 -90 -36 -108 -36 -132Z M-25 -132 C-25 -106 -12 -98 0 -98 C12 -98 25 -106 25 -132 C25 -150 12 -157 0 -157 C-12 -157 -25 -150 -25 -132Z',
          fill,
          'fill-rule="evenodd"',
        ) +
        shape(
          'M-30 -100 C-10 -84 20 -84 34 -98 C40 -84 30 -70 12 -70 C-10 -70 -34 -80 -30 -100Z',
          fill,
        )
      );
  }
}

function face(look: Look, { facing = 0, mood = 'smile' }: Pose): string {
  // Moves the features by up to 7 units inside an unmoved outline, which reads as a turned head.
  // Facing -1 puts the eyes at -18 and 4.
  const dx = facing * 7;
  const ink = '#2B1B2E';
  const eyes =
    mood === 'savour'
      ? line(`M${dx - 16} -131 q5 -5 10 0 M${dx + 6} -131 q5 -5 10 0`, ink, 2.6)
      : oval(dx - 11, -131, 3, 3.6, ink) +
        oval(dx + 11, -131, 3, 3.6, ink) +
        circle(dx - 10, -132.4, 1, '#FFFFFF') +
        circle(dx + 12, -132.4, 1, '#FFFFFF');
  const mouth =
    mood === 'laugh'
      ? shape(
          `M${dx - 9} -118 Q${dx} -116 ${dx + 9} -118 Q${dx + 7} -106 ${dx} -106 Q${dx - 7} -106 ${dx - 9} -118Z`,
          '#8B1F35',
        ) +
        shape(
          `M${dx - 7.5} -117.4 Q${dx} -115.6 ${dx + 7.5} -117.4 L${dx + 6.6} -114 Q${dx} -112.6 ${dx - 6.6} -114Z`,
          '#FFFFFF',
        )
      : mood === 'sorry'
        ? line(`M${dx - 6} -111 Q${dx} -117 ${dx + 6} -111`, '#8B1F35', 2.6)
        : line(`M${dx - 7} -116.5 Q${dx} -109.5 ${dx + 7} -116.5`, '#8B1F35', 2.6);
  // The nose shifts by 1.25 times dx, a little more than the eyes, to strengthen the turn.
  // Moustache and glasses come after mouth and eyes because they lie over them. For 'sorry' the
  // inner ends of the brows are raised.
  return (
    oval(dx - 18, -120, 5.5, 3.6, '#FF4561', 'opacity="0.22"') +
    oval(dx + 18, -120, 5.5, 3.6, '#FF4561', 'opacity="0.22"') +
    eyes +
    line(
      mood === 'sorry'
        ? `M${dx - 16} -138.5 q5 -1 9 -5 M${dx + 7} -143.5 q4 4 9 5`
        : `M${dx - 16} -140.5 q5 -3 10 -0.6 M${dx + 6} -141.1 q5 -2.4 10 0.6`,
      ink,
      2.2,
      'opacity="0.85"',
    ) +
    line(`M${dx * 1.25} -127 q2.6 4 -1.4 4.6`, skins[look.skin][1], 2.2) +
    mouth +
    (look.bindi ? circle(dx, -141, 2.4, '#C5182F') : '') +
    (look.moustache
      ? shape(
          `M${dx} -121.5 C${dx + 5} -125 ${dx + 13} -121 ${dx + 15} -117 C${dx + 9} -118 ${dx + 4} -117 ${dx} -118.5 C${dx - 4} -117 ${dx - 9} -118 ${dx - 15} -117 C${dx - 13} -121 ${dx - 5} -125 ${dx} -121.5Z`,
          look.hairColour ?? '#3A2A3C',
        )
      : '') +
    (look.glasses
      ? line(
          `M${dx - 19} -131 a8 8 0 1 0 16 0 a8 8 0 1 0 -16 0 M${dx + 3} -131 a8 8 0 1 0 16 0 a8 8 0 1 0 -16 0 M${dx - 3} -132 h6`,
          '#1B1B1B',
          1.8,
        )
      : '')
  );
}

export function head(look: Look, pose: Pose): string {
  const [skin, shade] = skins[look.skin];
  // The beard goes under the face so that the mouth stays visible on it. With a turban it takes a
  // fixed dark tone, since hairColour is then the cloth. A scarf covers the ears, so they are left
  // out.
  return (
    (look.hair === 'scarf' ? '' : oval(-29, -128, 5, 7, shade) + oval(29, -128, 5, 7, shade)) +
    shape(
      'M-29 -134 C-29 -172 29 -172 29 -134 C29 -108 14 -97 0 -97 C-14 -97 -29 -108 -29 -134Z',
      blend(skin, shade, 50),
    ) +
    (look.beard
      ? shape(
          'M-29 -128 C-29 -104 -14 -93 0 -93 C14 -93 29 -104 29 -128 C22 -120 14 -121 0 -121 C-14 -121 -22 -120 -29 -128Z',
          darker(look.hair === 'turban' ? '#3A2A3C' : (look.hairColour ?? '#3A2A3C'), 0),
        )
      : '') +
    face(look, pose) +
    hairFront(look) +
    (look.earrings
      ? circle(-30, -117, 3.4, look.earrings) + circle(30, -117, 3.4, look.earrings)
      : '')
  );
}
