import { Platform } from 'react-native';

/**
 * Build-time settings. Expo writes `process.env.EXPO_PUBLIC_…` into the bundle, so each must be
 * named in full here; `scripts/` passes the plain names (BASE_URL …) on under that prefix.
 */
const ownOrigin = Platform.OS === 'web' ? `${globalThis.location?.origin ?? ''}/` : '';

const SANDBOX_KEY = 'sandbox';

const baseUrl = process.env.EXPO_PUBLIC_BASE_URL || ownOrigin;

export const config = {
  /** The backend's address, ending in a slash. A browser build talks to the origin that served it. */
  BASE_URL: baseUrl,
  X_API_KEY: process.env.EXPO_PUBLIC_X_API_KEY || SANDBOX_KEY,
  /** So far only "staging" makes a difference: see `map/mapProvider.ts`. */
  ENV: process.env.EXPO_PUBLIC_ENV || 'sandbox',
  MIX_PANEL_KEY: process.env.EXPO_PUBLIC_MIX_PANEL_KEY || '',
  GROWTH_KEY: process.env.EXPO_PUBLIC_GROWTH_KEY || '',
  /** Host of the feature-flag service, without a slash at the end. A build without a key asks its backend. */
  GROWTH_HOST:
    process.env.EXPO_PUBLIC_GROWTH_HOST ||
    (process.env.EXPO_PUBLIC_GROWTH_KEY ? 'https://cdn.growthbook.io' : baseUrl.replace(/\/$/, '')),
  /** Key id of the payment gateway. A build without it, and every browser, pays at the sandbox's bank. */
  RAZORPAY_KEY: process.env.EXPO_PUBLIC_RAZORPAY_KEY || '',
  FB_APP_ID: process.env.EXPO_PUBLIC_FB_APP_ID || '',
  /** Host of the service that scales pictures; left out, the backend's own host does it. */
  IMAGE_CDN_HOST: process.env.EXPO_PUBLIC_IMAGE_CDN_HOST || '',
  /** Address of the picture for a dish that has none. */
  FALLBACK_ITEM_IMAGE: process.env.EXPO_PUBLIC_FALLBACK_ITEM_IMAGE || '',
  /** The web address of restaurants, invitations and referrals; left out, the browser app's own. */
  ORDERING_WEB_URL: process.env.EXPO_PUBLIC_ORDERING_WEB_URL || ownOrigin || baseUrl,
  /** The web address of shared posts, lists and questions; left out, the browser app's own. */
  SOCIAL_WEB_URL: process.env.EXPO_PUBLIC_SOCIAL_WEB_URL || ownOrigin || baseUrl,
  /** Address of the browser map's tiles: ".../{z}/{x}/{y}.png". */
  MAP_TILES: process.env.EXPO_PUBLIC_MAP_TILES || `${baseUrl}map/{z}/{x}/{y}.svg`,
  /** Whom the map has to name as the source of its tiles. */
  MAP_TILES_CREDIT: process.env.EXPO_PUBLIC_MAP_TILES_CREDIT || '',
  /** For the map on phones. Without it an iPhone shows Apple's, Android plain ground. */
  GOOGLE_MAPS_KEY: process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY || '',
  /** The app's number in the App Store. */
  APP_STORE_ID: process.env.EXPO_PUBLIC_APP_STORE_ID || '',
  /** Address that issues short links, and the domain under which they stand. */
  SHORT_LINK_SERVICE: process.env.EXPO_PUBLIC_SHORT_LINK_SERVICE || '',
  SHORT_LINK_DOMAIN: process.env.EXPO_PUBLIC_SHORT_LINK_DOMAIN || '',
} as const;

/**
 * Whether the backend is the sandbox, which plays the bank and the analytics services as well. No
 * other one may be sent what is meant for these: cards, for one.
 */
export const isSandbox = (): boolean => config.X_API_KEY === SANDBOX_KEY;
