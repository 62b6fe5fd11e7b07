/**
 * Builds the SVG picture for a stage of an order, or for the rider on the map, and returns its
 * bytes. ICONS maps a name to bare path data, which drawOrderIcon wraps in a group that sets
 * stroke and colour; a name without an entry gives undefined.
 */
const SCOOTER = `<circle cx="6" cy="17.5" r="2.4"/><circle cx="18" cy="17.5" r="2.4"/>
  <path d="M8.4 17.5h5.2c.4-3 1.8-4.6 3.9-5.2L15.6 6h-2.4M3.6 14.6c.6-2.2 2.2-3.1 4.4-3.1h4.2M4.2 5.8h5v5.7h-5z"/>`;
const BAG = '<path d="M5.2 8h13.6l1 12.5H4.2zM9 10V7a3 3 0 0 1 6 0v3"/>';

/** On a grid of 24, as lines. */
const ICONS: Record<string, string> = {
  'order-placed': '<path d="M6 3h12v18l-3-2-3 2-3-2-3 2zM9.2 8h5.6M9.2 12h5.6"/>',
  'food-preparing': `<path d="M5 10.5h14V16a4 4 0 0 1-4 4H9a4 4 0 0 1-4-4zM2.5 13H5M19 13h2.5M9.3 7.5c0-1.7 1.4-1.7 1.4-3.4M13.3 7.5c0-1.7 1.4-1.7 1.4-3.4"/>`,
  'rider-picked-up': SCOOTER,
  delivered: '<path d="m3.5 11.5 8.5-7.7 8.5 7.7M6 9.5V20h12V9.5M10 20v-5.5h4V20"/>',
  'ready-for-pickup': BAG,
  'picked-up': `${BAG}<path d="m9 15 2.2 2.2 4-4.2"/>`,
  rider: SCOOTER,
};

/** The stages of an order, and its rider as a mark on the map. */
export function drawOrderIcon(name: string): Buffer | undefined {
  const lines = ICONS[name];
  if (!lines) return undefined;
  // The rider gets white lines, shrunk to .68, over a filled disc. Its radius 11.4 plus half the
  // stroke, 0.6, makes 12, so the disc just touches the edge of the grid.
  const isMark = name === 'rider';
  return Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="192" height="192">
    ${isMark ? '<circle cx="12" cy="12" r="11.4" fill="#7520a1" stroke="#fff" stroke-width="1.2"/>' : ''}
    <g fill="none" stroke="${isMark ? '#fff' : '#7520a1'}" stroke-width="1.7" stroke-linecap="round" stroke-linejoin="round"
      transform="${isMark ? 'translate(3.8 3.4) scale(.68)' : ''}">${lines}</g></svg>`);
}
