/**
 * Plays the network for `laterCode`: scripts are added to the page but answered by hand, and the
 * bundler's loader is a mock. The one test goes through a shared file that loads, one that fails
 * twice, and a screen that needs a second address, in this order, because the module remembers
 * what it has fetched.
 */
const SCREEN = '/Screen.js';

/** Answers the last script that the page has asked for. */
function answer(event: 'load' | 'error'): string {
  const script = [...document.querySelectorAll('script')].at(-1)!;
  const { pathname, search } = new URL(script.src);
  script.dispatchEvent(new Event(event));
  return pathname + search;
}

test('a screen’s file waits for what it shares with others, also after a failed try', async () => {
  const loadFile = jest.fn(async () => undefined);
  // Both have to be set before the import: the module reads them once, while it loads, and wraps
  // the loader only if both are there.
  window.__laterCode = { home: ['/home.js'], needs: { [SCREEN]: ['/home.js', '/forms.js'] } };
  window.__loadBundleAsync = loadFile;
  const { laterCode } = await import('./laterCode');

  const home = laterCode();
  expect(answer('load')).toBe('/home.js');
  await home;

  // Home's file is known by now, so only `/forms.js` is asked for.
  const failed = window.__loadBundleAsync(SCREEN);
  expect(answer('error')).toBe('/forms.js');
  // The second try starts in a promise callback. Until then the last script is `/home.js` again,
  // as a failed one is removed.
  await new Promise((resolve) => setTimeout(resolve));
  expect(answer('error')).toBe('/forms.js?again');
  await expect(failed).rejects.toThrow('/forms.js');
  expect(loadFile).not.toHaveBeenCalled();

  // Safari answers with a failed preload for good, unless the address is another one.
  loadFile.mockRejectedValueOnce(new Error('kept'));
  // The failure was forgotten, so the plain address is tried first once more.
  const loaded = window.__loadBundleAsync(SCREEN);
  expect(answer('load')).toBe('/forms.js');
  await loaded;
  expect(loadFile.mock.calls).toEqual([[SCREEN], [`${SCREEN}?again`]]);
});
