/** Gets the number of lines, and how far apart they stand. */
export type OnLines = (count: number, lineHeight: number) => void;
