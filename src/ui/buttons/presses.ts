/** How often somebody has pressed something in this run: tells what a press sets off from what follows the next one. */
let count = 0;
/** While the action of a press runs that had to wait: others may have followed it. */
let late: number | null = null;

/** Part of every press that counts. */
export function notePress(): void {
  count += 1;
}

/** The latest press. */
export const latestPress = (): number => count;

/** The press whose action runs. */
export const presentPress = (): number => late ?? count;

/** Runs the action of an earlier press. */
export function runLate(press: number, action: () => void): void {
  late = press;
  try {
    action();
  } finally {
    late = null;
  }
}
