let begin: () => void;

/** The outside services stay idle until then, so that they never slow the start down. */
export const firstScreenShown = new Promise<void>((resolve) => {
  begin = resolve;
});

/** Called by `app/` once the first screen stands. Calls made before are kept and then made in order. */
export const startServices = (): void => begin();
