/*
 * Defines the icons for addresses and shops and the markers for maps. The first two groups are
 * tables for `glyphs`; the markers are drawn by hand, because their shape has to fit the place
 * they stand for. `pin` draws one outline in two sizes, scaled by the height.
 */
import { colorPalette } from '../../src/core/tables/colors';
import { drawn, glyphs } from './glyph';
import { at, phosphor } from './material';
import type { Picture } from './picture';

const { black, eggPlant, newYellow, palePurple, pureWhite } = colorPalette;

const addresses = glyphs({
  home: { icon: 'house' },
  homeAddress: { icon: 'house' },
  workAddress: { icon: 'briefcase' },
  otherAddress: { icon: 'map-pin' },
  addrHome: { icon: 'house' },
  addrBag: { icon: 'briefcase' },
  addrOther: { icon: 'map-pin' },
  savedAddress: { icon: 'map-pin-line' },
  deleteAddr: { icon: 'trash' },
  nwLocationPin: { icon: 'map-pin', size: 32, face: newYellow },
  newLocationPin: { icon: 'map-pin', weight: 'fill', colour: eggPlant },
  purpleLocationPin: { icon: 'map-pin', weight: 'fill', colour: eggPlant },
  imgLocation: { icon: 'map-pin', size: 32, face: newYellow },
  orderLocationPin: { icon: 'map-pin', colour: eggPlant, size: 32, span: 20, disc: palePurple },
  androidLocation: { icon: 'map-pin', weight: 'fill', colour: eggPlant },
  androidSettings: { icon: 'gear-six', weight: 'fill', colour: eggPlant },
  imgGPS: { icon: 'gps' },
  newCurrentLocation: { icon: 'gps-fix', colour: eggPlant },
  locateCurrentLocation: { icon: 'gps-fix' },
  newDirection: { icon: 'share-fat' },
});

/**
 * The discs leave out the span, so their icons are 0.6 of 32, which is 19.2.
 */
const stores = glyphs({
  storefront: { icon: 'storefront', weight: 'light', size: 48, face: newYellow, shadow: true },
  imgStoreFront: { icon: 'storefront' },
  orderStore: { icon: 'storefront', size: 32, disc: pureWhite, rim: black },
  orderStoreYellow: { icon: 'storefront', size: 32, disc: newYellow, rim: black },
  orderHome: { icon: 'house', size: 32, disc: pureWhite, rim: black },
});

/** A pin whose point touches the bottom edge, because maps set it there on the very place. */
const pin = (key: string, width: number, height: number, line: number, inside: string) =>
  drawn(
    key,
    width,
    height,
    `<g transform="scale(${height / 34})" stroke="${black}" stroke-width="${line}" stroke-linejoin="round">`,
    `<path d="M12.5 33.2C6 25.6 1 19.5 1 12.5a11.5 11.5 0 0 1 23 0C24 19.5 19 25.6 12.5 33.2z" fill="${eggPlant}"/>`,
    `<circle cx="12.5" cy="12.5" r="6.8" fill="${newYellow}"/></g>`,
    inside,
  );

/**
 * What goes inside a pin is not scaled with it and is given in points of the finished picture. For
 * `mapLocationPin` the scale is 78 / 34, about 2.29: the yellow circle's centre moves from 12.5 to
 * 28.7, where the fork and knife are set, and a line of 0.8 becomes 1.8 wide. Another height needs
 * new numbers for both. `currentLocationMarker` has no point; its dot sits in the middle of the
 * picture, so a map has to anchor it at the centre.
 */
const pins = [
  pin('themeLocationPin', 25, 34, 1.2, ''),
  pin('mapLocationPin', 58, 78, 0.8, at(28.7, 28.7, 21, phosphor('fork-knife', 'fill', black, 21))),
  drawn(
    'currentLocationMarker',
    32,
    32,
    `<circle cx="16" cy="16" r="15.5" fill="${eggPlant}" fill-opacity="0.2"/>`,
    `<circle cx="16" cy="16" r="7.5" fill="${eggPlant}" stroke="${pureWhite}" stroke-width="2.5"/>`,
  ),
];

export const pictures: Picture[] = [...addresses, ...stores, ...pins];
