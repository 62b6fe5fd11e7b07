type Key = string | number;
type KeyOf<Item> = ((item: Item) => Key) | undefined;

/** What has arrived and isn't shown yet. */
export function withoutDoubles<Item>(
  shown: readonly Item[],
  arrived: readonly Item[],
  keyOf: KeyOf<Item>,
): readonly Item[] {
  if (!keyOf) return arrived;
  const known = new Set(shown.map(keyOf));
  return arrived.filter((item) => {
    const key = keyOf(item);
    return !known.has(key) && known.add(key);
  });
}

/**
 * What has arrived, with all other rows that are shown: each stays behind the one that it stands behind.
 * Where rows can't be told apart, the shown ones stay as they are.
 */
export function withOthers<Item>(
  arrived: readonly Item[],
  shown: readonly Item[],
  keyOf: KeyOf<Item>,
): readonly Item[] {
  if (!keyOf) return shown;
  const known = new Set(arrived.map(keyOf));
  const behind = new Map<Key | undefined, Item[]>([[undefined, []]]);
  let group = behind.get(undefined)!;
  for (const item of shown) {
    const key = keyOf(item);
    if (!known.has(key)) group.push(item);
    else behind.set(key, (group = []));
  }
  return [
    ...behind.get(undefined)!,
    ...arrived.flatMap((item) => [item, ...(behind.get(keyOf(item)) ?? [])]),
  ];
}
