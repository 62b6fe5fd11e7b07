const clean = ({ history }: Window) => history.replaceState(history.state, '', '/');

/**
 * In a browser the page's own address is the link. It is taken off the page at once: reloading or
 * going back must not open it again. A wide window shows the app in a frame, whose page has the same
 * address.
 */
export function onIncomingLink(listener: (address: string) => void): () => void {
  const { href, pathname } = window.location;
  if (pathname !== '/') {
    try {
      if (window.parent !== window && window.parent.location.href === href) clean(window.parent);
    } catch {
      // Somebody else's page has the app in a frame.
    }
    clean(window);
    listener(href);
  }
  return () => undefined;
}
