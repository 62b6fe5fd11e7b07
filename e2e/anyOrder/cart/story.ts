/** For tests: what has happened in a story, and what a cart has to be like after it. */
export function createStory(beginsAt: number) {
  let lines: string[] = [];
  /** The last wish of each kind. */
  let wishes: Record<string, { is: unknown; at: number }> = {};
  let toldAt = 0;
  /** How many of each dish this phone's presses can have left. Until its answer comes, one may count or not. */
  let counts: { least: number; most: number; open: number }[] = [];

  const note = (line: string) =>
    void lines.push(`${((Date.now() - beginsAt) / 1000).toFixed(1).padStart(5)} ${line}`);

  return {
    begin(): void {
      [lines, wishes, toldAt] = [[], {}, 0];
      counts = [0, 1].map(() => ({ least: 0, most: 0, open: 0 }));
    },
    note,
    lines: () => lines,
    /** The person reads something. */
    tell(words: string): void {
      toldAt = Date.now();
      note(`  “${words}”`);
    },

    wish: (what: string, is: unknown) => void (wishes[what] = { is, at: Date.now() }),
    /** From here on anything is right, as long as everybody has the same. */
    forget: (what: string) => void delete wishes[what],
    async press(dish: number, by: 1 | -1, sent: Promise<object | null>): Promise<void> {
      const count = counts[dish]!;
      if (by > 0) count.most += 1;
      else count.least -= 1;
      count.open += 1;
      const isDone = (await sent) !== null;
      count.open -= 1;
      if (!isDone) return;
      if (by > 0) count.least += 1;
      else count.most -= 1;
    },
    /** Somebody else puts a dish in, which another order may have taken away. */
    addElsewhere: (dish: number) => void (counts[dish]!.most += 1),
    /** Nothing is left of what is ordered. What is on its way may land in a new cart. */
    order(): void {
      counts = counts.map(({ open }) => ({ least: 0, most: open, open }));
      delete wishes.note;
    },

    isUnderWay: () => counts.some(({ open }) => open > 0),
    hasDishes: () => counts.some(({ least }) => least > 0),
    wrongDishes: (there: readonly number[]): string[] =>
      counts.flatMap(({ least, most }, dish) =>
        there[dish]! >= least && there[dish]! <= most
          ? []
          : [`Dish ${dish}: ${there[dish]} there, ${least} to ${most} wished.`],
      ),
    /** What was wished by a moment, isn't there, and nobody said so. */
    missing: (has: Record<string, unknown>, by = Infinity): string[] =>
      Object.entries(wishes)
        .filter(([what, { at }]) => what in has && at <= by && toldAt < at)
        .filter(([what, { is }]) => (has[what] ?? '') !== (is ?? ''))
        .map(([what, { is }]) => `${what}: ${String(is)} was wished, it is ${String(has[what])}.`),
  };
}
