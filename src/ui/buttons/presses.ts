/** How often somebody has pressed something in this run: tells what a press sets off from what follows the next one. */
let count = 0;

export const pressCount = (): number => count;

/** Part of every press that counts. */
export function notePress(): void {
  count += 1;
}
