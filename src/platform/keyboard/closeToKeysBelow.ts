/** On phones, keys go nowhere but to a field, and a field loses them with its keyboard. */
export const closeToKeysBelow =
  (_layer: unknown): (() => void) =>
  () =>
    undefined;
