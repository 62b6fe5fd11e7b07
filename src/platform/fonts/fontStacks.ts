/** What a style names to have a font: on phones the font alone. */
export const fontStacks = <Names extends Record<string, string>>(
  names: Names,
): Record<keyof Names, string> => names;
