/** In a browser, a change of height alone while a text field has the focus is the keyboard's doing. */
export const isKeyboardResize = (): boolean =>
  document.activeElement instanceof HTMLInputElement ||
  document.activeElement instanceof HTMLTextAreaElement;
