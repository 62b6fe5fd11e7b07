/** Gets for each line whether anything is written on it, and the `lineHeight` of a style that fits them. */
export type OnLines = (lines: readonly boolean[], lineHeight: number) => void;
