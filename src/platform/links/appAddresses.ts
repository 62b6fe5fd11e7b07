import { config } from '../config';

const withSlash = (address: string): string => (address.endsWith('/') ? address : `${address}/`);

const packageName = 'app.morsle';

/** Where the product can be found outside the app. */
export const appAddresses = {
  /** Pages of restaurants, invitations and referrals. Ends in a slash, like the next. */
  orderingWeb: withSlash(config.ORDERING_WEB_URL),
  /** Pages of shared posts, lists and questions. */
  socialWeb: withSlash(config.SOCIAL_WEB_URL),
  /** On iOS the same text is the bundle id. */
  packageName,
  playStore: `https://play.google.com/store/apps/details?id=${packageName}`,
  appStore: `https://apps.apple.com/in/app/id${config.APP_STORE_ID}`,
} as const;
