/*
 * Composes the pictures about inviting and following friends: portraits linked to a phone, a gift
 * held between two people, handshakes, and small icons and banners. Every picture is a stack of
 * SVG strings painted from back to front, with people and portraits placed over the backdrop, and
 * hearts, coins or sparkles mostly at the end. The gift and the handshake are emoji centred on
 * their own origin, so the same helper serves several sizes. The helpers are constants and must be
 * defined before the list, which calls them while the module loads.
 */
import { emojiVector, phosphor } from './material';
import type { Picture } from './picture';
import {
  LILAC,
  CREAM,
  picture,
  backdrop,
  box,
  bubble,
  centred,
  circle,
  coin,
  confetti,
  heart,
  line,
  place,
  shadow,
  sparkle,
} from './scene';
import { counter } from './scene-city';
import { chai, dosa, handi, paniPuri, thali, vadaPav } from './scene-food';
import { cast, person, portrait } from './scene-people';
import { phone, star, tick, tokens } from './scene-social';

/* Friends who invite, greet and follow one another. */

const gift = (size: number) => centred(size, emojiVector('wrapped-gift', size));
/**
 * The handshake is centred on zero, so the caller's place call names its middle rather than a
 * corner.
 */
const shake = (size: number) => centred(size, emojiVector('handshake', size));

/**
 * Two keys share this drawing and differ in nothing but the name, so a change here alters both
 * pictures.
 */
function invite(key: string): Picture {
  // The handshake stands 2 units below the middle at 28, which leaves room above. Its box begins
  // at 30 - 20 = 10, so the heart at height 8 overlaps that edge and comes last to stay in front.
  return picture(
    key,
    56,
    56,
    place(28, 28, backdrop(55, 52, LILAC)),
    place(28, 30, shake(40)),
    sparkle(47, 11, 9) + sparkle(10, 13, 7, '#9A45C8') + place(28, 8, heart(9)),
  );
}

/**
 * The dotted links of 'shareContactLogo' are painted before the phone and the portraits, which
 * then cover their ends. Its phone rows stand 14 units apart, at -18, -4 and 10, and each bar
 * starts 2 units higher than its dot's centre because it is 4 tall. In 'followForMore' the dishes
 * stand at 88 + i × 27, so 88, 115, 142 and 169; discs 23 wide leave gaps of 4. The offsets and
 * scales there are matched to the dishes by index, so a further dish needs an entry in both
 * arrays.
 */
export const pictures: Picture[] = [
  picture(
    'shareContactLogo',
    220,
    180,
    place(110, 92, backdrop(206, 170, LILAC)),
    line(
      'M44 56 Q74 84 110 92 Q150 70 176 52 M48 136 Q80 112 110 92 Q148 118 174 134',
      '#9A45C8',
      2,
      'stroke-dasharray="1 6"',
    ),
    place(
      110,
      92,
      phone(
        [0, 1, 2]
          .map(
            (i) =>
              circle(-7.5, -18 + i * 14, 4, ['#FBC02D', '#FF4561', '#573FE7'][i]!) +
              box(-1, -20 + i * 14, 12, 4, 2, '#E2D6EA'),
          )
          .join('') + place(0, 21, tick(10)),
        false,
      ),
      1.9,
      -4,
    ),
    place(42, 52, portrait(50, cast.mira, '#FFE27A')),
    place(178, 48, portrait(54, cast.arjun, '#ADD7FF')),
    place(46, 138, portrait(46, cast.tara, '#FFD0B0', { mood: 'laugh' })),
    place(176, 136, portrait(50, cast.zoya, '#C9EBC9', { mood: 'laugh' })),
    place(110, 16, coin(24)) +
      sparkle(82, 24, 10) +
      sparkle(214, 92, 10, '#F9A119') +
      place(8, 96, heart(13)),
  ),
  picture(
    'referFriend',
    214,
    214,
    place(107, 104, backdrop(206, 190, CREAM)),
    place(
      64,
      186,
      person(cast.mira, { facing: 0.8, right: [44, -52], mood: 'laugh', tilt: 3 }),
      0.82,
    ),
    place(
      154,
      186,
      person(cast.dev, { facing: -0.8, left: [-44, -52], mood: 'savour', tilt: -3 }),
      0.82,
    ),
    place(109, 124, gift(56)),
    place(107, 182, counter(186, 16)),
    place(60, 188, vadaPav(), 0.62) + place(156, 187, chai(false), 0.62),
    place(109, 46, heart(30)) +
      tokens([
        [74, 28, 20],
        [146, 24, 24],
      ]) +
      sparkle(20, 44, 13, '#9A45C8') +
      sparkle(196, 56, 12, '#F9A119'),
  ),
  picture(
    'refereeCongrats',
    220,
    170,
    place(110, 90, backdrop(212, 156, LILAC)),
    place(
      68,
      152,
      person(cast.rhea, { facing: 0.5, left: [-50, -118], right: [40, -40], mood: 'laugh' }),
      0.76,
    ),
    place(
      152,
      152,
      person(cast.dev, { facing: -0.5, left: [-40, -40], right: [50, -118], mood: 'laugh' }),
      0.76,
    ),
    place(110, 112, gift(48)),
    place(110, 148, counter(184, 15)),
    place(110, 26, coin(30)),
    confetti([
      [18, 28, 7, '#F9A119'],
      [44, 12, 6, '#FF4561'],
      [74, 22, 5, '#573FE7'],
      [92, 10, 7, '#FBC02D'],
      [136, 14, 5, '#19A427'],
      [158, 8, 5, '#FF4561'],
      [196, 20, 7, '#9A45C8'],
      [206, 58, 5, '#F9A119'],
      [10, 74, 5, '#573FE7'],
    ]),
  ),
  invite('handShake'),
  invite('handshakeIcon'),
  picture(
    'gifts',
    40,
    40,
    place(20, 21, backdrop(39, 37, LILAC)),
    place(20, 20, gift(29)),
    sparkle(34, 8, 8, '#F9A119') + sparkle(6, 12, 6, '#9A45C8'),
  ),
  picture('referralIcon', 32, 32, circle(16, 16, 16, LILAC), place(16, 15.5, gift(21))),
  picture(
    'morsleTribe',
    120,
    100,
    place(60, 52, backdrop(116, 92, CREAM)),
    place(34, 40, portrait(40, cast.mira, '#FFE27A', { mood: 'laugh' })) +
      place(84, 38, portrait(44, cast.dev, '#E2C9F0')),
    place(60, 70, portrait(42, cast.zoya, '#C9EBC9')),
    place(104, 80, heart(15)) + sparkle(12, 76, 10, '#9A45C8'),
  ),
  picture(
    'friends',
    64,
    40,
    place(20, 20, portrait(32, cast.rhea, '#FFE27A')) +
      place(43, 20, portrait(32, cast.arjun, '#ADD7FF')),
  ),
  picture(
    'followForMore',
    195,
    42,
    place(97.5, 14, bubble(186, 27, '', 'right', '#7520A1')),
    place(22, 14, portrait(21, cast.mira, '#FFE27A')) +
      place(
        31,
        21,
        circle(0, 0, 5, '#FBE84E') + centred(7, phosphor('plus', 'bold', '#1B1B1B', 7)),
      ),
    line('M46 14 H68 M63 9 L68 14 L63 19', '#FBE84E', 2.4),
    [dosa(), handi(), paniPuri(), thali()]
      .map((dish, i) =>
        place(
          88 + i * 27,
          14,
          circle(0, 0, 11.5, '#FFFFFF') +
            place(0, [3.4, 6.6, 4, 3.6][i]!, dish, [0.145, 0.22, 0.2, 0.13][i]),
        ),
      )
      .join(''),
  ),
  picture(
    'spotlight',
    120,
    120,
    place(60, 62, backdrop(114, 108, LILAC)),
    shadow(60, 96, 92),
    place(60, 96, handi(), 0.94),
    place(60, 26, star(24)) + sparkle(28, 34, 12) + sparkle(94, 36, 12),
  ),
];
