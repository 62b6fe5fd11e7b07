/** Work that waits for its turn. */
export interface Queue {
  /**
   * Begins once everything has ended that was added before and is about one of the same things; what
   * names none of them is about the same as all else without a name. One that fails stops nobody.
   */
  add: <Outcome>(work: () => Promise<Outcome>, about?: readonly string[]) => Promise<Outcome>;
  /** Resolves once nothing waits any more, also of what is added meanwhile. */
  settled: (about?: readonly string[]) => Promise<void>;
}

const ALL = ['all'];

/** A line of its own, in which one thing is done after another. */
export function createQueue(): Queue {
  /** By what it is about: the last that was added. */
  const last = new Map<string, Promise<unknown>>();
  const before = (about: readonly string[]) => Promise.all(about.map((thing) => last.get(thing)));

  return {
    add(work, about = ALL) {
      const done = before(about).then(work);
      const ended = done
        .catch(() => undefined)
        .then(() => {
          for (const thing of about) if (last.get(thing) === ended) last.delete(thing);
        });
      for (const thing of about) last.set(thing, ended);
      return done;
    },
    async settled(about) {
      for (;;) {
        const things = about ?? [...last.keys()];
        if (!things.some((thing) => last.has(thing))) return;
        await before(things);
      }
    },
  };
}
