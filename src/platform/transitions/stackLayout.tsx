/** Phones move screens in and out by themselves. */
export const stackLayout = undefined;
