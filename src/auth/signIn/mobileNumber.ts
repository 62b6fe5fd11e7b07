export const MOBILE_LENGTH = 10;

/** Whether a number field may hold this text: a number never begins with 0. */
const validPositiveNumber = (text: string): boolean =>
  text === '' || /^(0|\+?[1-9]\d*)$/.test(text);

/**
 * What the number field holds after a change to this text; null when it keeps what it had. A whole
 * number becomes its ten digits, however it is written where it was copied.
 */
export function readMobile(text: string): string | null {
  const whole = /^(?:\+?91|0)?([1-9]\d{9})$/.exec(text.replace(/[^\d+]/g, ''))?.[1];
  if (whole) return whole;
  return text.length <= MOBILE_LENGTH && validPositiveNumber(text) ? text : null;
}
