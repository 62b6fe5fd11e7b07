/** A phone has the whole program at hand until it is updated as a whole. */
export const startAnew = async (): Promise<void> => undefined;
