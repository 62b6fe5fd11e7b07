/** Phones have none to listen to. */
export const onKey =
  (_listener: (key: string) => boolean): (() => void) =>
  () =>
    undefined;
