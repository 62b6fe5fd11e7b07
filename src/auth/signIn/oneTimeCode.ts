export const CODE_LENGTH = 6;

/**
 * The digits of the code in what was typed, pasted or filled in from a message; null when it is a
 * message without a code. A message holds its code as the first six digits in a row.
 */
export function readCode(text: string): string | null {
  const inMessage = /\d{6}/.exec(text);
  if (inMessage) return inMessage[0];
  // "482 913" and "482-913" are codes as well.
  return /[^\d\s-]/.test(text) ? null : text.replace(/\D/g, '').slice(0, CODE_LENGTH);
}

/** Nobody types that fast: the code came from a message or the clipboard. */
export const cameWhole = (code: string, before: string): boolean =>
  code.length === CODE_LENGTH && code.length - before.length > 1;
