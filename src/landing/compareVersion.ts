/**
 * Whether the app's version `own` is older than `other`. Releases differ in the first two numbers;
 * the third only counts builds. A version that lacks either number is never older.
 */
export function compareVersion(own: number | string, other: number | string): boolean {
  const [ownMajor = NaN, ownMinor = NaN] = String(own)
    .split('.')
    .map((part) => parseInt(part, 10));
  const [major = NaN, minor = NaN] = String(other)
    .split('.')
    .map((part) => parseInt(part, 10));
  return ownMajor < major || (ownMajor === major && ownMinor < minor);
}
