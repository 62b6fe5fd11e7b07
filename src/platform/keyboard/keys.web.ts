/**
 * Tells of each pressed key by its name, such as "ArrowLeft" or "Escape", wherever the focus is. A
 * listener that returns true has dealt with it; otherwise the browser does what it always does.
 * Returns the function that ends the subscription.
 */
export function onKey(listener: (key: string) => boolean): () => void {
  const tell = (event: KeyboardEvent) => {
    // A pop-up keeps all keys to itself.
    if (event.repeat || document.querySelector('[aria-modal="true"]')) return;
    if (listener(event.key)) event.preventDefault();
  };
  // Text fields let no key out.
  window.addEventListener('keydown', tell, true);
  return () => window.removeEventListener('keydown', tell, true);
}
