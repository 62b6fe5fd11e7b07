/*
 * Defines the pictures around ordering food: diet marks, seals and coupons for offers, a voucher
 * and the icons of the cart. Small helpers fix the shape of a family, so that its members differ
 * in sign and colour alone. The seals, coupons and voucher call `phosphor` as soon as the module
 * is loaded, since their content is passed as finished text; the rows given to `glyphs` do so when
 * they are drawn.
 */
import { colorPalette } from '../../src/core/tables/colors';
import { drawn, glyphs } from './glyph';
import { at, phosphor } from './material';
import type { Picture } from './picture';

const { black, eggPlant, green, meatRed, newYellow, offerColor, pureWhite, toastOrange } =
  colorPalette;

/** The marks that Indian law asks for on food: a square with a dot or a triangle. */
const diet = (key: string, colour: string, sign: string) =>
  drawn(
    key,
    16,
    16,
    `<rect x="1.25" y="1.25" width="13.5" height="13.5" rx="2" fill="${pureWhite}" stroke="${colour}" stroke-width="1.5"/>`,
    `<g fill="${colour}">${sign}</g>`,
  );

/**
 * The signs have no fill of their own, because they take the colour of the group that `diet` puts
 * around them; that keeps the mark and its frame alike.
 */
const diets = [
  diet('imgVeg', green, '<circle cx="8" cy="8" r="3.5"/>'),
  diet(
    'imgNonVeg',
    meatRed,
    '<path d="M7.3 4.6a.8.8 0 0 1 1.4 0l3 5.6a.8.8 0 0 1-.7 1.2H5a.8.8 0 0 1-.7-1.2z"/>',
  ),
  diet(
    'imgEgg',
    toastOrange,
    '<path d="M8 4.1c1.7 0 3.1 2.4 3.1 4.5a3.1 3.1 0 0 1-6.2 0C4.9 6.5 6.3 4.1 8 4.1z"/>',
  ),
];

/**
 * Its keys are the values that `seal` and `coupon` accept, so a new sort of offer starts here.
 * Inside `diet` the same name is a parameter with SVG text, not this table.
 */
const sign = { percent: 'percent', rupee: 'currency-inr' } as const;

/** An offer's seal, as wide as a thumbnail. */
const seal = (key: string, what: keyof typeof sign, colour: string) =>
  drawn(
    key,
    36,
    36,
    at(18, 18, 40, phosphor('seal', 'fill', colour, 40)),
    at(18, 18, 18, phosphor(sign[what], 'bold', pureWhite, 18)),
  );

/** A coupon with its two notches. */
const coupon = (key: string, what: keyof typeof sign, colour: string) =>
  drawn(
    key,
    32,
    24,
    `<path d="M4 2h24a3 3 0 0 1 3 3v4a3 3 0 0 0 0 6v4a3 3 0 0 1-3 3H4a3 3 0 0 1-3-3v-4a3 3 0 0 0 0-6V5a3 3 0 0 1 3-3z" fill="${colour}"/>`,
    at(16, 12, 15, phosphor(sign[what], 'bold', pureWhite, 15)),
  );

/**
 * An applied coupon has the size and outline of the one it replaces and differs in colour, so
 * nothing moves when the two are exchanged.
 */
const offers = [
  seal('percentageOff', 'percent', eggPlant),
  seal('percentageOffGreen', 'percent', green),
  seal('amountOff', 'rupee', eggPlant),
  seal('amountOffGreen', 'rupee', green),
  seal('dishPercentageOff', 'percent', offerColor),
  seal('dishRupeeOff', 'rupee', offerColor),
  coupon('couponPercentage', 'percent', eggPlant),
  coupon('couponPercentageApplied', 'percent', green),
  coupon('couponAmount', 'rupee', eggPlant),
  coupon('couponAmountApplied', 'rupee', green),
];

/** A tall voucher for the cards on what tokens are worth. */
const voucherShape =
  'M10 3h42a5 5 0 0 1 5 5v42a5 5 0 0 0 0 10v12a5 5 0 0 1-5 5H10a5 5 0 0 1-5-5V60a5 5 0 0 0 0-10V8a5 5 0 0 1 5-5z';
/**
 * The outline is painted twice: first in black, moved by 2 and 3 as the shadow, then in yellow on
 * top. Moved, it ends at 59 and 80, which still fits into 62 by 82. The notches run from y 50 to
 * 60, so the dashed line at 55 joins their middles; a change to `voucherShape` has to move it too.
 */
const voucher = drawn(
  'offersWithRs',
  62,
  82,
  `<path d="${voucherShape}" fill="${black}" transform="translate(2 3)"/>`,
  `<path d="${voucherShape}" fill="${newYellow}" stroke="${black}" stroke-width="1.5"/>`,
  `<path d="M12 55h38" stroke="${black}" stroke-width="1.5" stroke-dasharray="3.5 3.5" stroke-linecap="round"/>`,
  at(31, 28, 44, phosphor('seal', 'fill', eggPlant, 44)),
  at(31, 28, 21, phosphor('currency-inr', 'bold', pureWhite, 21)),
  `<path d="M18 64h26M23 70h16" stroke="${black}" stroke-width="2.5" stroke-linecap="round"/>`,
);

/**
 * `filterIcon` is the one row with a smaller size; without a span its icon is 16 as well and is
 * not cropped.
 */
const cart = glyphs({
  cartClock: { icon: 'clock' },
  cartLocationPin: { icon: 'map-pin' },
  cartDelivery: { icon: 'tote' },
  cartPickup: { icon: 'storefront' },
  cartInstruction: { icon: 'chef-hat' },
  twoWheeler: { icon: 'moped' },
  orderHistory: { icon: 'receipt' },
  offerCopy: { icon: 'copy', colour: eggPlant },
  codIcon: { icon: 'money', colour: green },
  imgFunnel: { icon: 'funnel' },
  filterIcon: { icon: 'sliders-horizontal', weight: 'bold', size: 16 },
});

export const pictures: Picture[] = [...diets, ...offers, voucher, ...cart];
