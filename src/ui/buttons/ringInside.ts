/**
 * For a picture to press whose frame cuts off what lies outside: a browser then draws the ring of the
 * keyboard's focus inside its edge (scripts/web/index.html). Phones ignore it.
 */
export const ringInside: object = { dataSet: { ring: 'inside' } };
