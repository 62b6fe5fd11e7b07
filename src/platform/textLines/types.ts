/** Gets for each line whether anything is written on it, and how far apart they stand. */
export type OnLines = (lines: readonly boolean[], lineHeight: number) => void;
