/** True for a text with more than spaces in it, and for any number. */
export const isStringNonEmpty = (value: unknown): value is string | number =>
  typeof value === 'number' || (typeof value === 'string' && value.trim() !== '');

/** True for anything that isn't a record or list with something in it. */
export const isEmptyObject = (value: unknown): boolean =>
  typeof value !== 'object' || value === null || Object.keys(value).length === 0;

/** A copy without the fields that are null. */
export const removeNullValues = <Value extends object>(record: Value): Partial<Value> =>
  Object.fromEntries(
    Object.entries(record).filter(([, value]) => value !== null),
  ) as Partial<Value>;

/** Leaves only the letters a to z. */
export const sanitiseName = (name: string | undefined): string | undefined =>
  name?.replace(/[^A-Za-z]/g, '');

export const replacedBlankSpaceWithHyphonFromString = <Value extends string | undefined>(
  text: Value,
): Value => text?.replaceAll(' ', '-') as Value;

/** Coordinates arrive as numbers or as texts. */
const parseCoordinateValue = (value: number | string): number =>
  typeof value === 'string' ? parseFloat(value) : value;

export const getValidCoordinate = (place: {
  latitude: number | string;
  longitude: number | string;
}): { latitude: number; longitude: number } => ({
  latitude: parseCoordinateValue(place.latitude),
  longitude: parseCoordinateValue(place.longitude),
});
