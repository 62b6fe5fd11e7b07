const left = new WeakMap<Element, HTMLElement>();

/** Remembers where a screen was left, for the keys of somebody who comes back to it. */
export function noteFocus(screen: Element | null | undefined, focused: Element | null): void {
  if (screen?.contains(focused)) left.set(screen, focused as HTMLElement);
}

export function focusAgain(screen: Element | null | undefined): void {
  const focused = screen && left.get(screen);
  // In a field, a phone would open its keyboard.
  if (document.activeElement !== document.body || focused?.matches('input, textarea')) return;
  focused?.focus({ preventScroll: true });
}
