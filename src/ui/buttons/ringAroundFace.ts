/**
 * For a button that reaches beyond what one sees of it, its only child: a browser then draws the ring
 * of the keyboard's focus around that (scripts/web/index.html). Phones ignore it.
 */
export const ringAroundFace: object = { dataSet: { ring: 'face' } };
