/** Room for the hexagon and for its shadow. */
export const HEXAGON_BOX = '0 0 34 40';

/** It stands on a vertex, with round corners. */
export const HEXAGON =
  'M18.08 3.3L29.42 9.85Q31.5 11.05 31.5 13.45V26.55Q31.5 28.95 29.42 30.15L18.08 36.7Q16 37.9 13.92 36.7L2.58 30.15Q.5 28.95 .5 26.55V13.45Q.5 11.05 2.58 9.85L13.92 3.3Q16 2.1 18.08 3.3Z';

export interface HexagonColors {
  backgroundColor: string;
  /** Of the outline, too. */
  shadowColor: string;
}
