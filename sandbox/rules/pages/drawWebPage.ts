import { appFonts } from '../../data/appFonts';

const faces = appFonts
  .map(
    (name) => `@font-face{font-family:${name};src:url(/pages/fonts/${name}.ttf);font-display:swap}`,
  )
  .join('');

/** The app opens pages under a yellow bar with its back button: their titles go on from there. */
const STYLE = `${faces}
*{box-sizing:border-box}
body{margin:0;background:#fff;color:#1b1b1b;font:14px/1.6 Poppins-Regular,sans-serif}
header{background:#fbe84e;border-radius:0 0 24px 24px;padding:6px 20px 22px}
h1{margin:0;font:400 28px/1.2 SofiaSans-ExtraBold,sans-serif}
header p{margin:6px 0 0;max-width:34em}
main{max-width:42em;margin:0 auto;padding:18px 20px 40px}
section{padding:16px 18px;margin-top:12px;border-radius:14px;background:#f8f7fc}
h2{margin:0 0 4px;font:400 18px/1.35 SofiaSans-Bold,sans-serif;color:#7520a1}
main p{margin:0}
`;

export interface WebPage {
  title: string;
  /** Stands under the title. */
  lead: string;
  parts: readonly (readonly [heading: string, text: string])[];
}

/** A page of the product's website, in the app's own look. */
export const drawWebPage = ({ title, lead, parts }: WebPage): string => `<!doctype html>
<html lang="en"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title><style>${STYLE}</style></head><body>
<header><h1>${title}</h1><p>${lead}</p></header>
<main>${parts.map(([heading, text]) => `<section><h2>${heading}</h2><p>${text}</p></section>`).join('\n')}</main>
</body></html>`;
