/** Browsers get no push messages. */
export const isPushAllowed = async (): Promise<boolean> => false;
