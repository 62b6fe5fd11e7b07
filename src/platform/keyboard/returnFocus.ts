import { UIManager } from 'react-native';

/** Pop-ups call it to give the focus back to what opened them. */
const browser = UIManager as unknown as { focus: (element: HTMLElement) => void };

/**
 * What opened a pop-up can be out of sight by the time it closes, as when a choice scrolls on to the
 * restaurants. The page stays where it went.
 */
browser.focus = (element) => {
  // Blocks take the focus only with a number of their own.
  if (element.tabIndex < 0) element.tabIndex = -1;
  element.focus({ preventScroll: true });
};
