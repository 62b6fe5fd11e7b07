/** One city: `[name, pincode, lat, lon, "street; street; …"]` for each locality. */
export interface City {
  name: string;
  state: string;
  localities: readonly (readonly [string, string, number, number, string])[];
}
