import { CTLocationUpdate } from '@/core/analytics/profiles';
import { globalSession } from '@/core/session/globalSession';
import { keepForReturn } from '@/core/session/person';
import { sessionNumber } from '@/core/session/sessionEnd';
import {
  setActiveLocation,
  setActiveLocationObj,
  setIsLocationConfirmedByUser,
  setLocationEnable,
  setSelectedAddress,
} from '@/core/store/addressSlice';
import { store } from '@/core/store/store';
import type { ActiveLocation, UserAddress } from '@/core/store/types';
import { storeActiveAddressLocally } from '@/core/util/storedAddress';

interface Effects {
  /** What the place in the store says beyond what was given; the copy for the next run doesn't. */
  marks?: Partial<ActiveLocation>;
  /** Keeps the place for the next run. */
  isStored?: boolean;
  /** Requests that carry the position of the active location carry this one from now on. */
  isMirrored?: boolean;
  /** The cart delivers there: a saved address becomes the selected one, any other place clears it. */
  isSelected?: boolean;
  /** Finding the position works on this device. */
  wasLocated?: boolean;
  /** The person said so: no screen asks again in this run whether the place is right. */
  isConfirmed?: boolean;
  /**
   * The person wanted this place: a detection that began earlier no longer counts, and the listings
   * start anew even if it is the same place again.
   */
  isChoice?: boolean;
}

const now = { this_update: true, prev_session: false };
const located = { isStored: true, isMirrored: true, isSelected: true, wasLocated: true };

const occasions = {
  /** Start-up brings back the place of the last run. */
  restored: { marks: { this_update: false, prev_session: true }, isMirrored: true },
  /** The app looked by itself where the device is. */
  detected: { marks: now, ...located },
  /** The person asked the app to find them. */
  located: { marks: now, ...located, isChoice: true },
  /** "Deliver there? Yes." */
  confirmed: { marks: now, isConfirmed: true, isChoice: true },
  /** A pin set on the map. */
  pinned: { marks: now, isStored: true, isMirrored: true, isConfirmed: true, isChoice: true },
  /** One of the saved addresses, picked in the search. */
  picked: {
    marks: { ...now, serviceable: true },
    isStored: true,
    isMirrored: true,
    isConfirmed: true,
    isChoice: true,
  },
  /** A saved address, new or old, that the cart is to be delivered to. */
  delivery: {
    marks: now,
    isStored: true,
    isMirrored: true,
    isSelected: true,
    isConfirmed: true,
    isChoice: true,
  },
  /** The saved address in use was moved or deleted in the address book. */
  followed: { isStored: true, isMirrored: true, isSelected: true },
  /** The person has signed in again and finds it as it was. */
  returned: { isStored: true, isMirrored: true, isSelected: true, isChoice: true },
  /** The listing found out whether the place is served. */
  corrected: { isStored: true },
} satisfies Record<string, Effects>;

export type Occasion = keyof typeof occasions;

let choices = 0;
/** The place as the next run finds it. */
let copy: ActiveLocation | undefined;

// Whoever signs in again after a refused token finds their place, unless they have chosen another since.
keepForReturn(() => {
  const [place] = store.getState().addressReducer.activeLocation;
  const { isLocationConfirmedByUser: isConfirmed } = store.getState().addressReducer;
  const [choice, stored] = [choices, copy];
  return () => {
    if (!place || choice !== choices) return;
    // As at every start, that of the last run gives way to where the app has found them.
    if (place.prev_session && store.getState().addressReducer.activeLocation.length > 0) return;
    changeActiveLocation(stored ?? place, 'returned', place);
    store.dispatch(setIsLocationConfirmedByUser(isConfirmed));
  };
});

/**
 * The one way to change where the app orders for. `onlyNow` holds what is true of the place in
 * this run alone and must not be stored with it.
 */
export function changeActiveLocation(
  place: ActiveLocation,
  occasion: Occasion,
  onlyNow: Partial<ActiveLocation> = {},
): void {
  const effects: Effects = occasions[occasion];
  // What an earlier version of the app has stored may hold its position as text.
  const stored = { ...place, lat: Number(place.lat), lon: Number(place.lon) };
  const active = { ...stored, ...effects.marks, ...onlyNow };
  const { dispatch, getState } = store;
  const [before] = getState().addressReducer.activeLocation;

  if (effects.isChoice) choices += 1;
  // Whoever reacts to the new place sends its position along.
  if (effects.isMirrored) {
    globalSession.latitude = stored.lat;
    globalSession.longitude = stored.lon;
    CTLocationUpdate(stored.lat, stored.lon);
  }
  if (effects.wasLocated) dispatch(setLocationEnable(true));
  if (effects.isSelected) dispatch(setSelectedAddress(isSavedAddress(stored) ? [stored] : []));
  if (effects.isConfirmed) dispatch(setIsLocationConfirmedByUser(true));
  // What the app merely knows better about a place is no reason to load its restaurants again.
  const isNews = effects.isChoice || !isSamePlace(before, active);
  dispatch(isNews ? setActiveLocation([active]) : setActiveLocationObj([active]));
  if (effects.isStored || occasion === 'restored') copy = stored;
  // A device that refuses to store costs the next run a question, no more.
  if (effects.isStored) storeActiveAddressLocally(stored).catch(() => undefined);
}

/** A saved address has an id, a place that was only located has none. */
export const isSavedAddress = (place: ActiveLocation): place is ActiveLocation & UserAddress =>
  place.id !== undefined;

/** About fifty metres, in degrees: positions waver by so much from one reading to the next. */
const HERE = 5e-4;

export const isSamePlace = (
  a: ActiveLocation | undefined,
  b: ActiveLocation | undefined,
): boolean =>
  a !== undefined &&
  b !== undefined &&
  a.id === b.id &&
  Math.abs(a.lat - b.lat) < HERE &&
  Math.abs(a.lon - b.lon) < HERE;

/**
 * For what finds a place while the person goes on: the answer turns false once somebody has chosen
 * a place, or signed out, since the call.
 */
export function untilNextChoice(): () => boolean {
  const [choice, session] = [choices, sessionNumber()];
  return () => choice === choices && session === sessionNumber();
}
