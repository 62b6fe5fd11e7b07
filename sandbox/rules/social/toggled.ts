/** Adds somebody, or takes them out again. Doing it twice changes nothing. */
export const toggled = (people: readonly number[], id: number, isIn: boolean): number[] => [
  ...people.filter((one) => one !== id),
  ...(isIn ? [id] : []),
];
