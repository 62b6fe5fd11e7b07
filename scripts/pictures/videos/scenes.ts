/** Where the camera is over a picture: its centre as shares of the picture, and how much closer than it has to be. */
export interface Shot {
  /**
   * 0 is the left edge and 1 the right. Values near an edge are pulled inwards while filming, as
   * far as the zoom demands, so a small change there may not show.
   */
  x: number;
  y: number;
  /**
   * 1 fills the frame with 2 percent to spare, and larger values go closer. A turn enlarges the
   * picture further to cover the corners.
   */
  zoom: number;
  /** Degrees. */
  turn?: number;
}

/**
 * Handed to the browser page as it is, so it may hold plain data but no functions.
 */
export interface Scene {
  /**
   * Names both the `.mp4` and the `.webp`, so a second scene with the same name would overwrite
   * the first.
   */
  name: string;
  /**
   * Length of the whole clip, split evenly among the pictures: three in 6 seconds get 2 each.
   */
  seconds: number;
  /** Dishes, or tables as the sandbox names their photos. Several follow each other with a cut. */
  pictures: readonly string[];
  /**
   * Each picture of the scene starts here anew after a cut, and not where the last one stopped.
   */
  from: Shot;
  /**
   * Reached with a soft start and stop. A larger zoom than in `from` moves in, a smaller one draws
   * back.
   */
  to: Shot;
  /** Steam that rises from a spot, given as shares of the video. */
  steam?: { x: number; y: number; width: number; strength: number };
  /** What falls into the picture, by colour. */
  falls?: readonly string[];
  /**
   * Adds 30 glowing dots that rise from the lower edge, on top of steam and falling bits; their
   * number and colour are fixed.
   */
  sparks?: boolean;
}

/**
 * Filmed one after the other in this order. A picture name with `~` is photographed as a table,
 * any other as a single dish. The clips add up to 70 seconds, or 1680 frames to paint and encode.
 */
export const scenes: readonly Scene[] = [
  {
    name: 'biryani-opened',
    seconds: 6,
    pictures: ['chicken-biryani'],
    from: { x: 0.5, y: 0.5, zoom: 1 },
    to: { x: 0.49, y: 0.38, zoom: 1.35 },
    steam: { x: 0.5, y: 0.4, width: 0.42, strength: 1 },
  },
  {
    name: 'chai-poured',
    seconds: 5,
    pictures: ['masala-chai'],
    from: { x: 0.42, y: 0.45, zoom: 1.3 },
    to: { x: 0.58, y: 0.42, zoom: 1.15 },
    steam: { x: 0.5, y: 0.26, width: 0.5, strength: 0.9 },
  },
  {
    name: 'coffee-by-the-leaf',
    seconds: 4,
    pictures: ['filter-coffee'],
    from: { x: 0.5, y: 0.6, zoom: 1.25 },
    to: { x: 0.48, y: 0.42, zoom: 1.1 },
    steam: { x: 0.4, y: 0.3, width: 0.24, strength: 0.8 },
  },
  {
    name: 'momos-from-the-steamer',
    seconds: 6,
    pictures: ['steamed-momos'],
    from: { x: 0.5, y: 0.5, zoom: 1.45, turn: -5 },
    to: { x: 0.5, y: 0.5, zoom: 1.1, turn: 3 },
    steam: { x: 0.5, y: 0.55, width: 0.7, strength: 1.3 },
  },
  {
    name: 'dosa-end-to-end',
    seconds: 7,
    pictures: ['masala-dosa~idli-sambar~filter-coffee~1'],
    from: { x: 0.22, y: 0.48, zoom: 1.05 },
    to: { x: 0.78, y: 0.46, zoom: 1.1 },
  },
  {
    name: 'thali-tour',
    seconds: 8,
    pictures: ['gujarati-thali~puri-bhaji~buttermilk~1'],
    from: { x: 0.25, y: 0.5, zoom: 1.2 },
    to: { x: 0.75, y: 0.5, zoom: 1.2 },
  },
  {
    name: 'pizza-out-of-the-oven',
    seconds: 5,
    pictures: ['pizza-margherita'],
    from: { x: 0.5, y: 0.5, zoom: 1.7, turn: -14 },
    to: { x: 0.5, y: 0.5, zoom: 1.2, turn: 6 },
    steam: { x: 0.5, y: 0.6, width: 0.6, strength: 0.6 },
    falls: ['#2f7d32', '#3f9b43'],
  },
  {
    name: 'kebabs-on-the-coals',
    seconds: 6,
    pictures: ['tandoori-chicken~malai-tikka~garlic-naan~1'],
    from: { x: 0.35, y: 0.5, zoom: 1.1 },
    to: { x: 0.55, y: 0.48, zoom: 1.3 },
    steam: { x: 0.5, y: 0.5, width: 0.8, strength: 0.7 },
    sparks: true,
  },
  {
    name: 'pani-puri-round',
    seconds: 6,
    pictures: ['pani-puri'],
    from: { x: 0.5, y: 0.52, zoom: 1, turn: -16 },
    to: { x: 0.5, y: 0.52, zoom: 1, turn: 16 },
    falls: ['#f2b632', '#e79b1e', '#c43b3b'],
  },
  {
    name: 'ramen-close-up',
    seconds: 5,
    pictures: ['ramen'],
    from: { x: 0.5, y: 0.42, zoom: 1.6 },
    to: { x: 0.48, y: 0.5, zoom: 1.1 },
    steam: { x: 0.48, y: 0.45, width: 0.5, strength: 1.1 },
  },
  {
    name: 'sweet-things',
    seconds: 6,
    pictures: ['ice-cream', 'gulab-jamun', 'brownie'],
    from: { x: 0.5, y: 0.5, zoom: 1.05 },
    to: { x: 0.5, y: 0.5, zoom: 1.25 },
    falls: ['#ff7aa2', '#ffd24d', '#7ad1ff', '#ffffff'],
  },
  {
    name: 'one-evening-three-plates',
    seconds: 6,
    pictures: ['vada-pav', 'pav-bhaji', 'misal-pav'],
    from: { x: 0.52, y: 0.52, zoom: 1.25 },
    to: { x: 0.48, y: 0.48, zoom: 1.1 },
  },
];
