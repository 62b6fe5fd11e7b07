import type { UserProfile } from '@/core/store/types';
import { config } from '@/platform/config';

import { viewer } from './viewer';

export interface GlobalSession {
  /** Who uses the app, the same as `viewer`. */
  readonly userObject: UserProfile | null;
  /** The latest answer of `isUserSessionActive`. */
  isSessionActive: boolean;
  /** Position of the active location; 0 while none is known. */
  latitude: number;
  longitude: number;
  /** The device's address for push messages. */
  DeviceToken: string;
  /** Whether app analytics and attribution may receive events. */
  AllowTracking: boolean;
  /** The last attribution link, until the link handler has acted on it. */
  singularLinkData: string | null;
  /** Kinds of search result. */
  readonly RESTAURANT: 'Restaurant';
  readonly CUISINE: 'Cuisine';
  readonly DISH: 'Dish';
  /** Shown for a dish without a picture. */
  readonly FALLBACK_IMG_FOR_ITEM: string;
}

/** What code outside the screens needs to know about the session; one record for the whole run. */
export const globalSession: GlobalSession = {
  get userObject() {
    return viewer();
  },
  isSessionActive: false,
  latitude: 0,
  longitude: 0,
  DeviceToken: '',
  AllowTracking: true,
  singularLinkData: null,
  RESTAURANT: 'Restaurant',
  CUISINE: 'Cuisine',
  DISH: 'Dish',
  FALLBACK_IMG_FOR_ITEM: config.FALLBACK_ITEM_IMAGE,
};
