export const CODE_LENGTH = 6;

/**
 * The digits of the code in what was typed, pasted or filled in from a message. A whole message
 * holds its code as the first six digits in a row.
 */
export function readCode(text: string): string {
  const inMessage = /\d{6}/.exec(text);
  return inMessage ? inMessage[0] : text.replace(/\D/g, '').slice(0, CODE_LENGTH);
}

/** Nobody types that fast: the code came from a message or the clipboard. */
export const cameWhole = (code: string, before: string): boolean =>
  code.length === CODE_LENGTH && code.length - before.length > 1;
