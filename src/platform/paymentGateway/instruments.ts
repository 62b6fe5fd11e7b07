/** What a card number and a UPI id tell of themselves, for where the gateway's package is missing. */

const NETWORKS: readonly [network: string, begins: RegExp, digits: number][] = [
  ['amex', /^3[47]/, 15],
  ['visa', /^4/, 16],
  ['mastercard', /^(5[1-5]|2(2[2-9]|[3-6]|7[01]|720))/, 16],
  ['rupay', /^(60|65|81|82|508)/, 16],
];

const networkRow = (number: string) => NETWORKS.find(([, begins]) => begins.test(number));

/** "visa" and the like; empty for any other. */
export const networkOf = (number: string): string => networkRow(number)?.[0] ?? '';

/** Whether its last digit fits the others, as it does on every card. */
export function isCardNumber(number: string): boolean {
  const [, , digits = 16] = networkRow(number) ?? [];
  if (!/^\d+$/.test(number) || number.length !== digits) return false;
  const sum = [...number].reverse().reduce((total, digit, index) => {
    const value = Number(digit) * (index % 2 === 0 ? 1 : 2);
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return sum % 10 === 0;
}

/** "name@bank" */
export const isUpiId = (id: string): boolean => /^[\w.-]{2,256}@[a-z][a-z\d]{1,63}$/i.test(id);
