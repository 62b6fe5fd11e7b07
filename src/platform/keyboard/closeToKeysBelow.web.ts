/**
 * Keeps keys from what a layer covers: the element just before it. What stands elsewhere stays open,
 * such as the way back. Returns the function that lets keys through again.
 */
export function closeToKeysBelow(layer: unknown): () => void {
  const covered = (layer as HTMLElement).previousElementSibling as HTMLElement | null;
  if (covered) covered.inert = true;
  return () => {
    if (covered) covered.inert = false;
  };
}
