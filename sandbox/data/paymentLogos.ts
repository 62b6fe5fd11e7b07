/** Logos of ways to pay by the names of their files: what they say, and on which colour. */
const LOGOS: Record<string, readonly [text: string, colour: string, ink?: string]> = {
  'visa.svg': ['VISA', '#ffffff', '#1a1f71'],
  'mastercard.svg': ['', '#ffffff'],
  'americanexpress.svg': ['AMEX', '#016fd0'],
  'hdfc.svg': ['H', '#004c8f'],
  'kotak.svg': ['K', '#ed1c24'],
  'axis.svg': ['A', '#97144d'],
  'freecharge.jpg': ['F', '#e0522d'],
  'payzapp.png': ['Z', '#0a5ea8'],
  'airtelmoney.png': ['A', '#e40000'],
  'amazonpay.png': ['a', '#232f3e', '#ff9900'],
  'jiomoney.png': ['J', '#0f3cc9'],
  'mobikwik.png': ['M', '#1f6fe5'],
  'olamoney.png': ['O', '#1c1c1c', '#d7e021'],
  'phonepe.jpg': ['Pe', '#5f259f'],
  'paytm.png': ['P', '#00baf2'],
};

const CIRCLES =
  '<circle cx="24" cy="32" r="15" fill="#eb001b"/><circle cx="40" cy="32" r="15" fill="#f79e1b" fill-opacity=".9"/>';

/** As an SVG, or undefined when there is none of that name. */
export function drawLogo(file: string): string | undefined {
  const logo = LOGOS[file];
  if (!logo) return undefined;
  const [text, colour, ink = '#ffffff'] = logo;
  const size = text.length > 2 ? 19 : 34;
  const mark = text
    ? `<text x="32" y="${32 + size * 0.36}" fill="${ink}" text-anchor="middle" font-family="Arial,Helvetica,sans-serif" font-weight="bold" font-size="${size}">${text}</text>`
    : CIRCLES;
  const edge = colour === '#ffffff' ? ' stroke="#d9d9d9"' : '';
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64" width="64" height="64"><rect x=".5" y=".5" width="63" height="63" rx="14" fill="${colour}"${edge}/>${mark}</svg>`;
}
