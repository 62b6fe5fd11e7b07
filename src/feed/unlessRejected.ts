/** For what can't be done with a post or comment that the moderators took down. */
export const unlessRejected =
  <Item extends { status?: string }, Rest extends unknown[]>(
    act: (item: Item, ...rest: Rest) => void,
  ) =>
  (item: Item, ...rest: Rest): void => {
    if (item.status !== 'rejected') act(item, ...rest);
  };
