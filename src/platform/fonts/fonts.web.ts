const files = require.context('../../../assets/fonts', false, /\.ttf$/);

/** Fonts of later pages, whose titles and counts would jump as they come. */
const SOON = ['Poppins-Bold', 'SofiaSans-ExtraBold'];

/** The first screen's own come first. */
const SOON_MS = 4000;

/**
 * Declares every font under the name of its file. The browser fetches one when a text first asks
 * for it, and shows the text in the system's font until then.
 */
export function installFonts(): void {
  const style = document.createElement('style');
  style.textContent = files
    .keys()
    .map((key) => {
      const family = key.replace(/^.*\/|\.ttf$/g, '');
      const address = (files(key) as string).replaceAll(' ', '%20');
      return `@font-face{font-family:"${family}";src:url("${address}") format("truetype");font-display:swap}`;
    })
    .join('');
  document.head.append(style);
  setTimeout(() => {
    for (const family of SOON) document.fonts.load(`16px "${family}"`).catch(() => undefined);
  }, SOON_MS);
}
