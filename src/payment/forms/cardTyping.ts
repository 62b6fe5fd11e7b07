export const LEAST_DIGITS = 15;
const MOST_DIGITS = 16;

export const digitsOf = (number: string): string => number.replace(/\s/g, '');

/** "4111 1111 1"; null for what can't become the number of a card. */
export function cardNumberText(typed: string): string | null {
  const digits = digitsOf(typed);
  if (!/^(0|[1-9]\d*)?$/.test(digits) || digits.length > MOST_DIGITS) return null;
  return digits.match(/.{1,4}/g)?.join(' ') ?? '';
}

const isMonth = (text: string): boolean => /^(0[1-9]|1[0-2])$/.test(text);

/** What the field "MM/YY" shows after a key: it puts in the zero and the slash by itself. */
export function expiryText(typed: string, before: string): string {
  // The slash was deleted, and the next key would only bring it back.
  if (`${typed}/` === before) return typed.slice(0, 1);
  const text = /^[2-9]$/.test(typed) ? `0${typed}` : typed;
  if (text.length !== 2) return text;
  return isMonth(text) ? `${text}/` : before;
}

/** Month and year of the text as it stands, whichever way it came to be; empty where it has none. */
export function expiryOf(text: string): { month: string; year: string } {
  const [, month = '', year = ''] = /^(\d\d)\/?(.*)$/.exec(text) ?? [];
  return { month: isMonth(month) ? month : '', year: /^\d\d$/.test(year) ? year : '' };
}

/** As long as they can be. */
export function cvvLength(network: string): number {
  return network === 'visa' || network === 'mastercard' ? 3 : 4;
}
