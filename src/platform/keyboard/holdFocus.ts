/** Needed in a browser only: see `holdFocus.web.ts`. */
export const holdFocus = (): (() => void) => () => undefined;
