/** Addresses end in "…, city, state pincode, country"; shorter ones don't tell. */
export function cityOfArea(area: string): { city: string; state: string } {
  const pieces = area.split(',');
  return { city: pieces.at(-3) ?? '', state: pieces.at(-2) ?? '' };
}
