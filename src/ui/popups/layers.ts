import { createChannel } from '@/core/util/channel';
import { createWatched } from '@/platform/watched';

/** What each open pop-up does at a press of the back button, from the bottom up. */
const layers = new Set<() => void>();

/** How many pop-ups are open. */
export const openLayers = createWatched(0);

/** Tells of each pop-up that begins to open. */
export const layerOpens = createChannel<void>();

/** Returns what takes the layer away again. */
export function addLayer(close: () => void): () => void {
  layers.add(close);
  openLayers.put(layers.size);
  layerOpens.send();
  return () => {
    layers.delete(close);
    openLayers.put(layers.size);
  };
}

/** How many have come up so far. What has to lie over them all comes up anew after each. */
export const layersShown = createWatched(0);

/** A pop-up lies over the screens: nothing may open below it unasked. */
export const isCovered = (): boolean => layers.size > 0;

/** For a page that is opened from outside: what the back button would close doesn't hide it. */
export const closeLayers = (): void => [...layers].reverse().forEach((close) => close());
