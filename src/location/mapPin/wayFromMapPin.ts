export type WayOut = 'back' | 'addressForm' | 'backTwice' | 'App' | 'Auth' | 'ZeroState';

interface Confirmed {
  /** The search that led here lay over another map. */
  cameFromMap: boolean;
  isForCart: boolean;
  /** Screens in this stack, the map included. */
  depth: number;
  isServed: boolean;
  mustSignIn: boolean;
}

/** Where the person goes once the pin is confirmed. */
export function wayOut({ cameFromMap, isForCart, depth, isServed, mustSignIn }: Confirmed): WayOut {
  if (cameFromMap) return 'back';
  if (isForCart) return 'addressForm';
  // Over the search, back to whoever opened it.
  if (depth >= 3) return 'backTwice';
  if (!isServed) return 'ZeroState';
  return mustSignIn ? 'Auth' : 'App';
}

/** Where "change" leads, given the names of the stack's screens with the map as the last. */
export function wayToChange(routes: readonly string[]): 'back' | 'search' {
  // Before the app is entered, the search lies right below the map.
  if (routes.at(-1) === 'AddAddressMain' || routes.length < 3) return 'back';
  return routes.at(-3) === 'ZeroState' ? 'back' : 'search';
}
