let last: Promise<unknown> = Promise.resolve();

/** Saves leave one after another: the last press decides, and no list loses what the one before added. */
export function inTurn<Outcome>(save: () => Promise<Outcome>): Promise<Outcome> {
  const saved = last.then(save);
  last = saved;
  return saved;
}

/** Lists are read when this has resolved, since a save sends back all that its list held. */
export const savesSettled = async (): Promise<void> => void (await last);
