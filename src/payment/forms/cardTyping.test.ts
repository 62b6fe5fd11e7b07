/*
 * Checks the text helpers of the card form with tables: what a field shows after typing, and what
 * is read back from an expiry.
 */
import { cardNumberText, expiryOf, expiryText } from './cardTyping';

// A no-break space is a blank like the others. A zero is let in alone but not with digits after
// it.
test.each([
  ['4', '4'],
  ['41111', '4111 1'],
  ['4111 1111 1111 1111', '4111 1111 1111 1111'],
  [' 4111\u00a01111 1111 1111\n', '4111 1111 1111 1111'],
  ['378282246310005', '3782 8224 6310 005'],
  ['4111 1111 1111 1111 1', null],
  ['04', null],
  ['4111-1', null],
  ['', ''],
])('the number %j is shown as %j', (typed, shown) => {
  expect(cardNumberText(typed)).toBe(shown);
});

test.each([
  ['a month begun', '', '1', '1'],
  ['a month of one digit', '', '4', '04/'],
  ['a month', '1', '12', '12/'],
  ['no month', '1', '13', '1'],
  ['the slash deleted', '12/', '12', '1'],
  ['another month over the old one', '05/', '7', '07/'],
  ['a year', '12/', '12/3', '12/3'],
  ['all at once', '', '12/30', '12/30'],
])('expiry: %s', (_, before, typed, shown) => {
  expect(expiryText(typed, before)).toBe(shown);
});

// Month and year fail separately: "13/30" keeps its year. "6/30" lacks the two leading digits, so
// both are empty.
test.each([
  ['06/30', '06', '30'],
  ['0630', '06', '30'],
  ['06/3', '06', ''],
  ['06/', '06', ''],
  ['13/30', '', '30'],
  ['6/30', '', ''],
])('%s is month %j and year %j', (text, month, year) => {
  expect(expiryOf(text)).toEqual({ month, year });
});
