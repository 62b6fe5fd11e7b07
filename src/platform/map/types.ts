import type { ReactNode } from 'react';

export interface MapPoint {
  latitude: number;
  longitude: number;
}

/** A piece of the map by its centre and by how many degrees it reaches from edge to edge. */
export interface MapRegion extends MapPoint {
  latitudeDelta: number;
  longitudeDelta: number;
}

/** A disc with a smaller one in it. */
export interface MapDot {
  /** Across, in points. */
  size: number;
  coreSize: number;
  color: string;
  /** Of the inner disc and the edge. */
  lineColor: string;
}

/** Something that stands on the map: a pin, a restaurant, a bubble with the number of a cluster. */
export interface MapMarker extends MapPoint {
  id: string;
  /** The marker is as large as it. */
  view: ReactNode;
  /** What the view looks like, if it is as plain as that: a browser draws hundreds of them as one picture. */
  dot?: MapDot;
  /** The point lies under the middle of the view's lower edge, or under its centre. */
  anchor?: 'bottom' | 'center';
  /** What a screen reader calls it. */
  label?: string;
}

export interface MapCanvasProps {
  /** The map opens here. Another region makes it move there, the same values in a new record too. */
  region: MapRegion;
  /** Another list makes the map show all these points, the same ones in a new list too. */
  fit?: readonly MapPoint[];
  /** How many points at the map's foot are covered: `fit` leaves them free. */
  covered?: number;
  /** One whose record is the same as before isn't drawn again, which counts with hundreds of them. */
  markers?: readonly MapMarker[];
  /** With it all markers are buttons. */
  onPressMarker?: (id: string) => void;
  /** A dot where the device is, as far as the app may know. Never asks for the permission. */
  showsDevice?: boolean;
  /** Neither fingers nor keys move it. */
  isStill?: boolean;
  /** It stands in a page that scrolls, which keeps a mouse's wheel. */
  isInPage?: boolean;
  /** How long it takes to another `region`. Browsers have a pace of their own. */
  moveMs?: number;
  /** A finger or a mouse goes down on the map or a marker, also one that then moves nothing. */
  onTouchStart?: () => void;
  onMoveStart?: () => void;
  /** What is in view: as the map opens, and after each move, by whatever cause. */
  onMoveEnd?: (region: MapRegion) => void;
}
