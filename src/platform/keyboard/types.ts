export interface KeyboardChange {
  /**
   * How far the keyboard reaches up, 0 when it is closed. iPhones count from the edge of the
   * screen, Android from above its navigation bar.
   */
  height: number;
  /** Milliseconds that the keyboard takes to get there; 0 when it is there already. */
  duration: number;
}

/** Tells of each change from now on. Returns the function that ends the subscription. */
export type OnKeyboardChange = (listener: (keyboard: KeyboardChange) => void) => () => void;
