/**
 * Tells of each key by its name, such as "ArrowLeft" or "Escape", wherever the focus is. A pop-up
 * keeps Escape to itself. Returns the function that ends the subscription.
 */
export function onKey(listener: (key: string) => void): () => void {
  const tell = ({ key }: KeyboardEvent) => listener(key);
  window.addEventListener('keyup', tell);
  return () => window.removeEventListener('keyup', tell);
}
