import type { OnKeyboardChange } from './types';

/** A browser's own bars fold away too, but none of them is as tall as a keyboard. */
const LEAST_HEIGHT = 120;

let width = 0;
let tallest = 0;

export const isTyping = (): boolean =>
  document.activeElement?.matches('input, textarea, [contenteditable="true"]') ?? false;

/** Browsers report no keyboard, only that less of the page can be seen while somebody types. */
function keyboardHeight(viewport: VisualViewport): number {
  const height = viewport.height * viewport.scale;
  if (width !== window.innerWidth) {
    width = window.innerWidth;
    tallest = 0;
  }
  tallest = Math.max(tallest, height);
  const missing = Math.round(tallest - height);
  return missing >= LEAST_HEIGHT && isTyping() ? missing : 0;
}

if (window.visualViewport) keyboardHeight(window.visualViewport);

export const onKeyboardChange: OnKeyboardChange = (listener) => {
  const viewport = window.visualViewport;
  if (!viewport) return () => undefined;
  let last = keyboardHeight(viewport);
  const update = () => {
    const height = keyboardHeight(viewport);
    if (height === last) return;
    last = height;
    listener({ height, duration: 0 });
  };
  viewport.addEventListener('resize', update);
  return () => viewport.removeEventListener('resize', update);
};

export function dismissKeyboard(): void {
  if (isTyping()) (document.activeElement as HTMLElement).blur();
}

/** Whoever has a mouse has a keyboard on the desk. */
export const coversPage = (): boolean => !window.matchMedia('(hover: hover)').matches;
