/*
 * Checks as tables which way leads on from a confirmed pin, and where "change" leads from a given
 * stack of screens.
 */
import { wayOut, wayToChange } from './wayFromMapPin';

/**
 * Unchanged, this gives "backTwice"; a row names only what differs.
 */
const fromSearch = {
  cameFromMap: false,
  isForCart: false,
  depth: 3,
  isServed: true,
  mustSignIn: false,
};

// Rows that set two flags fix the order of the rules: the map below wins over the cart, and a
// place that is not served wins over the sign-in.
test.each([
  ['back to the map that the search lay over', { cameFromMap: true, isForCart: true }, 'back'],
  ['the cart, to the rest of the address', { isForCart: true, depth: 4 }, 'addressForm'],
  ['over the search, to who opened it', {}, 'backTwice'],
  ['the same for a place that is not served', { isServed: false }, 'backTwice'],
  ['into the app', { depth: 2 }, 'App'],
  ['first to the sign-in', { depth: 2, mustSignIn: true }, 'Auth'],
  ['nowhere to order from', { depth: 2, isServed: false, mustSignIn: true }, 'ZeroState'],
])('a confirmed pin leads %s', (_way, situation, expected) => {
  expect(wayOut({ ...fromSearch, ...situation })).toBe(expected);
});

// With three or more screens, the third from the end decides; shorter stacks lead back.
test.each([
  [['Home', 'SearchAddress', 'AddAddressMap'], 'search'],
  [['Home', 'CartScreen', 'AddAddressMap'], 'search'],
  [['ZeroState', 'SearchAddress', 'AddAddressMap'], 'back'],
  [['SearchAddress', 'AddAddressMap'], 'back'],
  [['OnBoarding', 'LocationOnBoard', 'SearchAddressMain', 'AddAddressMain'], 'back'],
])('with %j open, another place is found by going: %s', (routes, expected) => {
  expect(wayToChange(routes)).toBe(expected);
});
