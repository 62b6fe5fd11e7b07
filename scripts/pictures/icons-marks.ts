/*
 * Defines the marks that show a state: choices, close buttons, ticks and warnings, stars and
 * hearts, and a switch. Nearly all are rows for `glyphs`, where a face lies under the lines of the
 * icon. That is how `mediaChecked` gets a white tick over a photo, and the B3 at the end of the
 * face of `mediaUnchecked` lets about 30 percent of the photo through.
 */
import { colorPalette } from '../../src/core/tables/colors';
import { drawn, glyphs } from './glyph';
import type { Picture } from './picture';

const {
  black,
  eggPlant,
  green,
  meatRed,
  newYellow,
  offerColor,
  orange,
  pureWhite,
  silver,
  textPlaceHolderColor,
} = colorPalette;

/** Chosen and not chosen share their outline, so that a tap changes nothing but the mark. */
const choices = glyphs({
  radio_checked: { icon: 'radio-button', weight: 'fill', colour: eggPlant },
  radio_unchecked: { icon: 'circle', colour: silver },
  imgSelected: { icon: 'radio-button', weight: 'fill', colour: green },
  imgUnSelected: { icon: 'circle', colour: silver },
  imgCheckBox: { icon: 'check-square', weight: 'fill', colour: eggPlant },
  imgBox: { icon: 'square', colour: silver },
  checked_blackbox: { icon: 'check-square', weight: 'fill' },
  uncheck_blackbox: { icon: 'square' },
  mediaChecked: { icon: 'check-square', weight: 'fill', colour: eggPlant, face: pureWhite },
  mediaUnchecked: { icon: 'square', colour: black, face: '#FFFFFFB3' },
  list_unchecked: { icon: 'square', colour: silver },
  tickCircle: { icon: 'check-circle', weight: 'fill', colour: green },
  addRestaurantButton: { icon: 'plus-circle' },
});

/**
 * The span is set because the default on a disc would be 0.6 of the size, here 19.2. There is no
 * colour, so the cross is black.
 */
const roundClose = { icon: 'x', weight: 'bold', size: 32, span: 18 } as const;

/**
 * A rim makes the disc a little smaller, so that the line stays within the picture: with a size of
 * 32 the radius is 15.05 with a rim and 15.75 without. In `times` the span of 15 exceeds the size
 * of 12, so 1.5 of the icon's box is cut off on each side.
 */
const closes = glyphs({
  imgClose: { icon: 'x' },
  permissionClose: { icon: 'x' },
  imgCross: { icon: 'x', weight: 'bold', size: 16, colour: pureWhite },
  times: { icon: 'x', weight: 'bold', size: 12, span: 15, colour: pureWhite },
  crossIcon: { icon: 'x-circle', weight: 'fill', colour: meatRed },
  popupClose: { ...roundClose, disc: pureWhite, rim: black },
  imgRoundClose: { ...roundClose, disc: pureWhite, rim: black },
  closePopupProfile: { ...roundClose, disc: pureWhite },
  imgYellowClose: { ...roundClose, disc: newYellow },
});

/**
 * `iconError` has a white face, which shows through the gap of the exclamation mark on any ground;
 * `exclaim` has none, so there the ground itself shows. The toasts' icons are plain white and need
 * a coloured ground to be seen.
 */
const signs = glyphs({
  plusWhite: { icon: 'plus', weight: 'bold', colour: pureWhite },
  plusBlack: { icon: 'plus', weight: 'bold' },
  add_tag: { icon: 'plus', weight: 'bold', colour: eggPlant },
  imgMark: { icon: 'check', weight: 'bold' },
  imgDash: { icon: 'minus', weight: 'bold' },
  checkMark: { icon: 'check', weight: 'bold', colour: eggPlant },
  rightIcon: { icon: 'check-circle', weight: 'fill', colour: green },
  imgCheckCircle: { icon: 'check-circle', weight: 'fill', colour: green },
  orderCheckCircleGreen: { icon: 'check-circle', weight: 'fill', colour: green },
  orderCancelCircleRed: { icon: 'x-circle', weight: 'fill', colour: meatRed },
  imgVerified: { icon: 'seal-check', weight: 'fill', colour: eggPlant },
  iconError: { icon: 'warning-circle', weight: 'fill', colour: meatRed, face: pureWhite },
  exclaim: { icon: 'warning-circle', weight: 'fill', colour: eggPlant },
  imgInfo: { icon: 'info' },
  help: { icon: 'question' },
  successToast: { icon: 'check-circle', weight: 'fill', colour: pureWhite },
  warningToast: { icon: 'x-circle', weight: 'fill', colour: pureWhite },
  errorToast: { icon: 'warning', weight: 'fill', colour: pureWhite },
  infoToast: { icon: 'info', weight: 'fill', colour: pureWhite },
});

/**
 * A heart with a face keeps the outline of the empty one, so a like changes just the inside. The
 * shadow of `imgHeartNew` is offset by 40 / 14, about 2.9; the icon moves up and left by half of
 * that, to 18.6, and the shadow sits at 21.4, so that both together are centred on 20.
 */
const tokens = glyphs({
  imgStar: { icon: 'star', weight: 'fill', size: 16, span: 18, colour: newYellow },
  imgStartCurated: { icon: 'star', face: newYellow },
  autoApplyStar: { icon: 'sparkle', weight: 'fill', colour: green },
  light: { icon: 'lightning', weight: 'fill', colour: pureWhite },
  imgLighting: { icon: 'lightning', weight: 'fill', colour: orange },
  imgHeart: { icon: 'heart' },
  heartProfile: { icon: 'heart' },
  imgHeartForLiked: { icon: 'heart', face: offerColor },
  imgHeartNew: { icon: 'heart', weight: 'light', size: 40, face: offerColor, shadow: true },
  like_gray: { icon: 'heart', colour: silver },
  imgFavorite: { icon: 'heart', face: offerColor },
});

/**
 * The knob shares its centre with the round left end of the track, which leaves an even gap of 2.5
 * around it. Its radius and the track's height have to change together.
 */
const toggle = drawn(
  'switch',
  40,
  24,
  `<rect width="40" height="24" rx="12" fill="${textPlaceHolderColor}"/>`,
  `<circle cx="12" cy="12" r="9.5" fill="${pureWhite}"/>`,
);

/**
 * `toggle` is a single picture and not a list, hence no spread.
 */
export const pictures: Picture[] = [...choices, ...closes, ...signs, ...tokens, toggle];
