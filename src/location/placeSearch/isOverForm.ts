interface Navigation {
  getState(): { routes: readonly { name: string }[] };
}

/**
 * Whether the search in front lies over a half-written address. The map that comes next is then pushed: the
 * one that first led to the form lies below it, and to return there would take the form away.
 */
export const isOverForm = (navigation: Navigation): boolean =>
  ['AddAddress', 'EditAddress'].includes(navigation.getState().routes.at(-2)?.name ?? '');
