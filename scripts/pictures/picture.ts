/** One picture of the app: where it is used (its key), its size on screen in points, and how it is drawn. */
export interface Picture {
  /** Key in the image registry. */
  key: string;
  /** File below `assets/`, for example `images/imgSearch.webp`. The ending decides the format. */
  file: string;
  width: number;
  height: number;
  /** Pixels for each point, where `DENSITY` would make a large moving picture too heavy. */
  density?: number;
  /** Draws the picture as SVG text of exactly `width` × `height` units, or, for an animated one, one SVG for each frame. */
  draw: () => string | Promise<string> | Frames | Promise<Frames>;
}

export interface Frames {
  /** SVG text of each frame, in order; the last one leads back to the first. */
  frames: string[];
  /** Milliseconds for which each frame stands. */
  delay: number;
}

/** Files are drawn at three times the size on screen, the density of the best phones. */
export const DENSITY = 3;
