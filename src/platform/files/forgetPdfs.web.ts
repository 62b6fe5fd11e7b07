/** A browser's page keeps them no longer than itself. */
export const forgetPdfs = async (): Promise<void> => undefined;
