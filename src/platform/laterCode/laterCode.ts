/** Phones have the whole program at hand. */
export const laterCode = (): Promise<void> => Promise.resolve();
