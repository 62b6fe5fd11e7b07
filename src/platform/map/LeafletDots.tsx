/*
 * Paints the dots of a Leaflet map on a single canvas, so a press has no element of its own to
 * land on. The component keeps that canvas in the overlay pane and repaints it when the map has
 * moved or the places change. A click on the map is compared with the places and passed on as
 * `markerpress` with the nearest one's id.
 */
import type { LeafletMouseEvent, Map as LeafletMap } from 'leaflet';
import { useEffect, useEffectEvent, useState } from 'react';

import type { MapDot, MapMarker } from './types';

interface Props {
  map: LeafletMap;
  places: readonly MapMarker[];
}

/** A finger that comes as near as this means the dot. */
const REACH = 16;

/** One picture of all dots in view. It moves with the map, and is drawn again where that comes to rest. */
export function LeafletDots({ map, places }: Props) {
  const [canvas] = useState(createCanvas);
  // An effect event sees the latest places, so new ones don't take the canvas and the listeners
  // off the map.
  const draw = useEffectEvent(() => drawDots(map, canvas, places));

  const press = useEffectEvent(({ containerPoint }: LeafletMouseEvent) => {
    // Starting from REACH leaves out whatever is 16 or more away; of two equally near, the first
    // wins.
    let [nearest, least] = ['', REACH];
    for (const { id, latitude, longitude } of places) {
      const away = map.latLngToContainerPoint([latitude, longitude]).distanceTo(containerPoint);
      if (away < least) [nearest, least] = [id, away];
    }
    if (nearest) map.fire('markerpress', { id: nearest });
  });

  useEffect(() => {
    map.getPane('overlayPane')!.append(canvas);
    const redraw = () => draw();
    const pressed = (event: LeafletMouseEvent) => press(event);
    map.on('moveend', redraw).on('click', pressed);
    return () => {
      map.off('moveend', redraw).off('click', pressed);
      canvas.remove();
    };
  }, [map, canvas]);

  useEffect(() => draw(), [places]);

  return null;
}

function createCanvas(): HTMLCanvasElement {
  const canvas = document.createElement('canvas');
  // While the map zooms, its points have no place.
  canvas.className = 'map-dots leaflet-zoom-hide';
  return canvas;
}

function drawDots(map: LeafletMap, canvas: HTMLCanvasElement, places: readonly MapMarker[]): void {
  const context = canvas.getContext('2d');
  if (!context) return;
  const { x: width, y: height } = map.getSize();
  const scale = window.devicePixelRatio;
  // Dragging shifts the pane with the canvas in it; this corner puts it back over the view.
  const corner = map.containerPointToLayerPoint([0, 0]);
  // Setting the size also clears the canvas, so no dots remain from the last drawing.
  canvas.width = width * scale;
  canvas.height = height * scale;
  canvas.style.cssText = `width: ${width}px; height: ${height}px; left: ${corner.x}px; top: ${corner.y}px`;

  const pictures = new Map<string, HTMLCanvasElement>();
  for (const { latitude, longitude, dot } of places) {
    if (!dot) continue;
    // Dots that look alike share one picture within a drawing.
    const look = JSON.stringify(dot);
    const picture = pictures.get(look) ?? pictureOf(dot, scale);
    pictures.set(look, picture);
    const { x, y } = map.latLngToContainerPoint([latitude, longitude]);
    // Centres the picture in canvas pixels: at a scale of 2, x 30 and a picture 24 wide give 60 -
    // 12 = 48.
    context.drawImage(picture, x * scale - picture.width / 2, y * scale - picture.height / 2);
  }
}

function pictureOf({ size, coreSize, color, lineColor }: MapDot, scale: number) {
  const picture = document.createElement('canvas');
  // A canvas drops fractions of a pixel: size 11 at a scale of 1.5 is 16.5 and needs 17, not 16.
  picture.width = picture.height = Math.ceil(size * scale);
  const context = picture.getContext('2d')!;
  const disc = (across: number, fill: string) => {
    context.beginPath();
    context.arc(picture.width / 2, picture.height / 2, (across / 2) * scale, 0, 2 * Math.PI);
    context.fillStyle = fill;
    context.fill();
  };
  // The order matters, as each disc covers the one before: a rim 1 wide stays visible around the
  // fill, and the core lies on top.
  disc(size, lineColor);
  disc(size - 2, color);
  disc(coreSize, lineColor);
  return picture;
}
