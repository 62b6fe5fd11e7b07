let begin: () => void;

/** The outside services stay idle until then, so that they never slow the start down. */
export const firstScreenShown = new Promise<void>((resolve) => {
  begin = resolve;
});

/** Called by `app/` once the first screen is drawn. Earlier calls have waited and are now made in order. */
export const startServices = (): void => begin();
