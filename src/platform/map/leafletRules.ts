/**
 * What the browser's map needs of its package's style sheet, which the app's bundle can't carry:
 * the layers, their order, and the movements. Its buttons and pop-ups are not used.
 */
export const leafletRules = `
.leaflet-container {
  position: absolute; inset: 0; overflow: hidden; z-index: 0;
  background: transparent; cursor: grab;
  font: 500 11px Poppins-Medium, sans-serif;
  -webkit-tap-highlight-color: transparent;
}
.leaflet-container:focus-visible { outline: 2px solid #7520A1; outline-offset: -2px; }
.leaflet-dragging .leaflet-grab { cursor: grabbing; }
.leaflet-pane, .leaflet-tile, .leaflet-marker-icon, .leaflet-tile-container, .leaflet-layer {
  position: absolute; left: 0; top: 0;
}
.leaflet-pane { z-index: 400; }
.leaflet-tile-pane { z-index: 200; }
.leaflet-marker-pane { z-index: 600; }
.leaflet-tile, .leaflet-marker-icon { user-select: none; -webkit-user-select: none; -webkit-user-drag: none; }
.leaflet-tile, .leaflet-zoom-box { pointer-events: none; }
.leaflet-container .leaflet-tile { width: auto; max-width: none; max-height: none; padding: 0; visibility: hidden; }
.leaflet-container .leaflet-tile-loaded { visibility: inherit; }
.leaflet-marker-icon { pointer-events: none; }
.leaflet-marker-icon.leaflet-interactive { pointer-events: auto; cursor: pointer; }
.map-dots { position: absolute; pointer-events: none; }
.map-marker { width: max-content; translate: -50% -50%; }
.map-marker.bottom { translate: -50% -100%; }
.leaflet-touch-drag.leaflet-touch-zoom { touch-action: none; }
.leaflet-fade-anim .leaflet-tile { will-change: opacity; }
.leaflet-zoom-animated { transform-origin: 0 0; }
.leaflet-zoom-anim .leaflet-zoom-animated { will-change: transform; transition: transform .25s cubic-bezier(0, 0, .25, 1); }
.leaflet-zoom-anim .leaflet-tile, .leaflet-pan-anim .leaflet-tile { transition: none; }
.leaflet-zoom-anim .leaflet-zoom-hide { visibility: hidden; }
.leaflet-control-container { position: absolute; left: 0; bottom: 0; z-index: 800; }
.leaflet-control-attribution { padding: 2px 6px; background: #ffffffcc; color: #1B1B1B; }
.map-device {
  border: 3px solid #fff; border-radius: 50%; box-sizing: border-box;
  background: #2E7CF6; box-shadow: 0 0 0 8px #2e7cf62e, 0 1px 4px #0006;
}
`;
