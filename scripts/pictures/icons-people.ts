/*
 * Defines the icons for posts, friends, menus and media as four tables for `glyphs`, joined into
 * one list. Looks that several rows share are kept in constants and spread into them, so a change
 * to such a constant reaches all its users. Rows that name neither size nor colour are 24 wide and
 * black.
 */
import { colorPalette } from '../../src/core/tables/colors';
import { glyphs } from './glyph';
import type { Picture } from './picture';

const { black, eggPlant, meatRed, newYellow, palePurple, pureWhite, silver } = colorPalette;

/**
 * `pinFriend` fills the pin with the colour of its own line and so looks solid, while
 * `unPinFriend` has the same outline left empty. For `imgSend` and `mention` the span of 40
 * replaces the default of 43.2 on a disc of 72; icon and shadow are centred on the disc as a pair,
 * at 34.6 and 37.4.
 */
const posts = glyphs({
  postsProfile: { icon: 'image-square' },
  reccoProfile: { icon: 'seal-question' },
  listsProfile: { icon: 'list-bullets' },
  imgComment: { icon: 'chat-circle' },
  commentProfile: { icon: 'chat-circle' },
  shareProfile: { icon: 'paper-plane-tilt' },
  imgShareOwnPost: { icon: 'share-network' },
  share: { icon: 'share-network' },
  shareIcon: { icon: 'share-network', colour: eggPlant },
  imgPinPost: { icon: 'push-pin', face: newYellow },
  pinFriend: { icon: 'push-pin', colour: eggPlant, face: eggPlant },
  unPinFriend: { icon: 'push-pin', colour: eggPlant },
  imgSaveRestaurant: { icon: 'bookmark-simple', face: newYellow },
  imgUnSaveRestaurant: { icon: 'bookmark-simple' },
  imgFeatureIn: { icon: 'list-star' },
  moreVertical: { icon: 'dots-three-vertical', weight: 'bold' },
  editPostProfile: { icon: 'pencil-simple', colour: eggPlant },
  editPostProfile2: { icon: 'pencil-simple', size: 32 },
  imgPencil: { icon: 'pencil-simple', colour: eggPlant },
  deletePostProfile: { icon: 'trash', size: 32 },
  deleteBlack: { icon: 'trash' },
  deleteIcon: { icon: 'trash', colour: meatRed },
  imgDelete: { icon: 'trash' },
  whiteDeleteBox: { icon: 'trash', colour: pureWhite },
  imgSend: {
    icon: 'paper-plane-tilt',
    weight: 'light',
    size: 72,
    span: 40,
    disc: palePurple,
    face: newYellow,
    shadow: true,
  },
  mention: {
    icon: 'chat-circle-text',
    weight: 'light',
    size: 72,
    span: 40,
    disc: palePurple,
    face: newYellow,
    shadow: true,
  },
});

/**
 * In `lockWithShadow` the filled `lock-simple` serves as the face and also as the black shadow, so
 * the opening of the shackle stays free in both. The two icons need matching bodies, or the face
 * would stick out from under the lines.
 */
const people = glyphs({
  addFriends: { icon: 'user-plus' },
  contactIcon: { icon: 'address-book', weight: 'light', size: 40, face: newYellow, shadow: true },
  imgPublic: { icon: 'globe-hemisphere-east' },
  imgPrivate: { icon: 'lock' },
  imgLock: { icon: 'lock' },
  lockWithShadow: { icon: 'lock', size: 32, face: newYellow, faceOf: 'lock-simple', shadow: true },
});

/**
 * Four keys below refer to this one object. They still become four pictures with files of their
 * own; to change one of them, give it its own row.
 */
const search = { icon: 'magnifying-glass' } as const;

/**
 * The icons on a disc set a span of 20, slightly more than the 19.2 that a size of 32 would give
 * by default.
 */
const menu = glyphs({
  imgSearch: search,
  mingCuteSearch: search,
  searchLineFav: search,
  searchProfile: search,
  hamburgerHome: { icon: 'list', size: 32 },
  seeIcon: { icon: 'eye' },
  imgClock: { icon: 'clock' },
  time: { icon: 'clock', size: 16 },
  faqMenu: { icon: 'question' },
  supportIcon: { icon: 'headset' },
  orderSupport: { icon: 'headset', size: 32, span: 20, colour: eggPlant, disc: palePurple },
  notificationBellIco: { icon: 'bell' },
  notificationBellIco2: { icon: 'bell', size: 32 },
  bellIcFilled: { icon: 'bell', face: newYellow },
  articalIco: { icon: 'article' },
  logoutIco: { icon: 'sign-out' },
  imgWebsite: { icon: 'globe' },
  imgCall: { icon: 'phone' },
  imgCallTheme: { icon: 'phone', colour: eggPlant },
  orderCall: { icon: 'phone', size: 32, span: 20, colour: eggPlant, disc: palePurple },
  imgMobile: { icon: 'device-mobile' },
  rest_mobile: { icon: 'phone' },
});

/** Over photos and videos: light on a dark disc. */
const overMedia = { size: 32, colour: pureWhite, disc: '#1B1B1B99' } as const;
/**
 * Size and span are left to the rows that use it, and both are needed: without a size the picture
 * would be 24, and without a span the triangle would take 0.6 of the disc. The rows choose less,
 * 22 of 48 and 30 of 64.
 */
const playDisc = { icon: 'play', weight: 'fill', colour: eggPlant, disc: pureWhite } as const;

/**
 * Sound icons for audio and video are the same drawings under different keys. The 99 at the end of
 * their disc's colour makes it 60 percent opaque, so the photo stays visible behind it.
 * `playVideo` adds a black rim, which keeps the white disc visible on a light picture.
 */
const media = glyphs({
  imgCameraWithShadow: { icon: 'camera', face: newYellow, shadow: true },
  imgGallery: { icon: 'image', face: newYellow, shadow: true },
  imgBlueCamera: { icon: 'camera', colour: eggPlant },
  imgCameraDisabled: { icon: 'camera', colour: silver },
  imgPlay: { icon: 'play-circle', weight: 'fill', size: 48, colour: pureWhite },
  playIc: { ...playDisc, size: 48, span: 22 },
  playVideo: { ...playDisc, size: 64, span: 30, rim: black },
  audioMute: { icon: 'speaker-slash', ...overMedia },
  audioUnmute: { icon: 'speaker-high', ...overMedia },
  videoMute: { icon: 'speaker-slash', ...overMedia },
  videoUnmute: { icon: 'speaker-high', ...overMedia },
});

export const pictures: Picture[] = [...posts, ...people, ...menu, ...media];
