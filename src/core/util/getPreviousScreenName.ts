/**
 * Nothing uses it: the name of the route n places from the top of a navigator's history, where 1 is
 * the one on show.
 */
export const getPreviousScreenName = (
  navigation: { getState(): { routes: readonly { name: string }[] } | undefined },
  n: number,
): string | undefined => navigation.getState()?.routes.at(-n)?.name;
