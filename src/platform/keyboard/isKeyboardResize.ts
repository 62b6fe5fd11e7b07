/** A phone's keyboard lies over the window and never changes its size. */
export const isKeyboardResize = (): boolean => false;
