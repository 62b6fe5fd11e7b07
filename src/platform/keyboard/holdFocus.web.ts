/**
 * Notes where the focus is, for a pop-up that is about to take it. The pop-up gives it back itself,
 * unless the button that opened it has gone: "ADD" makes room for a count. Call what this returns
 * when the pop-up closes, and the keyboard goes on from where the button was.
 */
export function holdFocus(): () => void {
  const around: HTMLElement[] = [];
  let element = document.activeElement as HTMLElement | null;
  for (; element && element !== document.body; element = element.parentElement) {
    around.push(element);
  }
  // While it is still there, the pop-up lets the focus go nowhere else.
  return () => setTimeout(() => focusWhatIsLeft(around));
}

function focusWhatIsLeft(around: HTMLElement[]): void {
  const place = around.find(({ isConnected }) => isConnected);
  if (!place || document.activeElement !== document.body) return;
  place.tabIndex = -1;
  place.style.outline = 'none';
  place.focus({ preventScroll: true });
}
