/** Until a font has come, its texts are in one of the same kind: a browser's own choice has serifs. */
export const fontStacks = <Names extends Record<string, string>>(
  names: Names,
): Record<keyof Names, string> =>
  Object.fromEntries(
    Object.entries(names).map(([key, name]) => [key, `${name},sans-serif`]),
  ) as Record<keyof Names, string>;
