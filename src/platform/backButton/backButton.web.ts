/**
 * The browser's back button acts like Android's: a press reaches the app first, and leaves the page
 * when the app has nowhere to go. For that the page keeps entries in the browser's history, one more
 * than there are screens to leave. They are added when a screen opens and not at the press itself:
 * browsers pass over entries that a page adds without a touch since the last press.
 */
const handlers: (() => boolean)[] = [];
let leaveScreen: (() => boolean) | undefined;

/** Those below the present one. A reloaded page finds its own again. */
let entries = 0;
let isClosing = false;

export function onBackButton(handler: () => boolean): () => void {
  handlers.push(handler);
  return () => {
    const position = handlers.lastIndexOf(handler);
    if (position >= 0) handlers.splice(position, 1);
  };
}

/** Windows in front are told of the Escape key only, which is meant for nobody else. */
export const pressBackButton = (): void => undefined;

/** Leaves the page for the one that the user came from. Call it from a handler only. */
export function closeApp(): void {
  isClosing = true;
}

export function leaveScreensWithBackButton(goBack: () => boolean): void {
  if (!leaveScreen) {
    entries = window.history.state?.entries ?? 0;
    window.addEventListener('popstate', meetPress);
  }
  leaveScreen = goBack;
  expectPresses(0);
}

/** Says how many screens can be left before the first one. */
export function expectPresses(screens: number): void {
  while (entries <= screens) window.history.pushState({ entries: ++entries }, '');
}

function meetPress({ state }: PopStateEvent): void {
  const before = entries;
  entries = state?.entries ?? 0;
  // The forward button: what was left stays left.
  if (entries >= before) return;

  isClosing = false;
  const isDealtWith = [...handlers].reverse().some((handler) => handler()) || leaveScreen?.();
  if (!isDealtWith || isClosing) window.history.go(-entries - 1);
  else expectPresses(0);
}
