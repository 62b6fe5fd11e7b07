const TURNING = /^(Page(Up|Down)|Home|End)$/;
/** Not the space bar: somebody may be typing ahead of a field that is about to come. */
const MOVING = /^Arrow(Up|Down)$/;
const FIELDS = 'input, textarea, [contenteditable], [role="slider"]';

/**
 * Browsers let keys scroll what was clicked last or has the focus. On a new screen nothing has, and
 * below a header or over a tab bar neither: there the keys go to the list in the middle.
 */
window.addEventListener('keydown', ({ key, target, defaultPrevented }) => {
  const focused = target as Element;
  const isFree = focused === document.body;
  if (defaultPrevented || !(TURNING.test(key) || (isFree && MOVING.test(key)))) return;
  if (focused.matches(FIELDS) || listAround(focused)) return;
  const list = listAround(document.elementFromPoint(innerWidth / 2, innerHeight / 2));
  if (!list) return;
  list.tabIndex = -1;
  list.style.outline = 'none';
  list.focus({ preventScroll: true });
});

function listAround(element: Element | null): HTMLElement | null {
  const scrolls = ({ scrollHeight, clientHeight }: Element) => scrollHeight > clientHeight;
  while (element && !(scrolls(element) && /auto|scroll/.test(getComputedStyle(element).overflowY)))
    element = element.parentElement;
  return element as HTMLElement | null;
}
