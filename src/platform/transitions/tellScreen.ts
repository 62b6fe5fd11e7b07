import { announce, isJustSaid } from '../announce/announce.web';

/** A screen may have to fetch its code and its words first. */
const LOOKS_EVERY_MS = 200;
const LONGEST_WAIT_MS = 3000;

let timer: ReturnType<typeof setTimeout>;

/**
 * A browser changes screens without a word: says the heading of the new one, once it is there. A card
 * over a page becomes a dialog of that name, and has the focus.
 */
export function tellScreen(screen: Element | null | undefined, isCard: boolean): void {
  clearTimeout(timer);
  const latest = Date.now() + LONGEST_WAIT_MS;
  const look = () => {
    const heading = [...(screen?.querySelectorAll<HTMLElement>('h1') ?? [])].find(isShown);
    if (heading && isCard) beDialog(screen as HTMLElement, heading);
    else if (heading) tellOnce(heading.innerText);
    else if (Date.now() < latest) timer = setTimeout(look, LOOKS_EVERY_MS);
  };
  timer = setTimeout(look, LOOKS_EVERY_MS);
}

/** Safari has `checkVisibility` only since version 17.4. */
const isShown = (element: HTMLElement): boolean =>
  element.getClientRects().length > 0 && getComputedStyle(element).visibility === 'visible';

/** Some screens have their heading said themselves, as it can change. */
function tellOnce(heading: string): void {
  if (!isJustSaid(heading)) announce(heading);
}

function beDialog(card: HTMLElement, heading: HTMLElement): void {
  card.role = 'dialog';
  card.ariaLabel = heading.innerText;
  if (card.contains(document.activeElement)) return;
  card.tabIndex = -1;
  card.style.outline = 'none';
  card.focus({ preventScroll: true });
}
