/** Long enough for a reader that is still busy with something else. */
const GONE_AFTER_MS = 5000;

/**
 * Readers say what comes into a live region that was there before, and that nothing covers. Only they
 * find these words: on the page they stand elsewhere, or nowhere.
 */
const region = document.createElement('div');
region.ariaLive = 'polite';
region.style.cssText = 'position: absolute; width: 1px; height: 1px; overflow: hidden; opacity: 0';
const lines = region.attachShadow({ mode: 'closed' });
document.body.append(region);

export function announce(text: string | null | undefined): void {
  if (!text) return;
  const line = document.createElement('p');
  line.textContent = text;
  lines.append(line);
  setTimeout(() => line.remove(), GONE_AFTER_MS);
}

const inOneLine = (text: string | null): string => (text ?? '').replace(/\s+/g, ' ').trim();

/** Whether the same words have come up in the last seconds. */
export const isJustSaid = (text: string): boolean =>
  [...lines.children].some((line) => inOneLine(line.textContent) === inOneLine(text));

export const announceAlert = (_text: string | null | undefined): void => undefined;
