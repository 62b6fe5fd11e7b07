/*
 * Hands files pasted anywhere in the page to a listener, as the promise that `browserFiles` gives.
 */
import { browserFiles } from './browserFile';
import type { OnPaste } from './types';

/** Touch devices have no keyboard to do it with. */
export const canPaste = (): boolean => window.matchMedia('(hover: hover)').matches;

export const onPaste: OnPaste = (listener) => {
  const paste = (event: ClipboardEvent) => {
    const files = [...(event.clipboardData?.files ?? [])];
    // A paste without files, such as plain text, keeps the browser's own handling.
    if (files.length === 0) return;
    event.preventDefault();
    listener(browserFiles(files, {}));
  };
  document.addEventListener('paste', paste);
  return () => document.removeEventListener('paste', paste);
};
