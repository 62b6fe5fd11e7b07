/** Whether each word of the wanted text, in lower case, begins one of the name. */
export function beginsIn(name: string, wanted: string): boolean {
  const words = ` ${name.toLowerCase()}`;
  return wanted.split(' ').every((word) => words.includes(` ${word}`));
}
