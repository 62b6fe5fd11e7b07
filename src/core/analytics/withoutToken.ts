/** User records hold the session token in memory; it must never leave with an event or a profile. */
export function withoutToken(properties: object): object {
  const { token: _token, ...rest } = properties as { token?: unknown };
  return rest;
}
