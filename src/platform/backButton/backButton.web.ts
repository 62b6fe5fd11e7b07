/**
 * The browser's back button acts like Android's: one spare history entry lies on top of the page,
 * so that a press reaches the app first and only leaves the page when the app has nowhere to go.
 */
const handlers: (() => boolean)[] = [];

export function onBackButton(handler: () => boolean): () => void {
  handlers.push(handler);
  return () => {
    const position = handlers.lastIndexOf(handler);
    if (position >= 0) handlers.splice(position, 1);
  };
}

let listening = false;
let leaving = false;

/** Leaves the page for the one that the user came from. Call it from a handler only. */
export function closeApp(): void {
  leaving = true;
}

export function leaveScreensWithBackButton(goBack: () => boolean): void {
  handlers.unshift(goBack);
  if (listening) return;
  listening = true;
  window.history.pushState({ spare: true }, '');
  window.addEventListener('popstate', () => {
    const dealtWith = [...handlers].reverse().some((handler) => handler());
    if (dealtWith && !leaving) window.history.pushState({ spare: true }, '');
    else window.history.back();
    leaving = false;
  });
}
