import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface MapPoint {
  latitude: number;
  longitude: number;
}

/** A piece of the map by its centre and by how many degrees it reaches from edge to edge. */
export interface MapRegion extends MapPoint {
  latitudeDelta: number;
  longitudeDelta: number;
}

/** Something that stands on the map: a pin, a restaurant, a bubble with the number of a cluster. */
export interface MapMarker extends MapPoint {
  id: string;
  view: ReactNode;
  /** Of the view, in points. */
  width: number;
  height: number;
  /** The point lies under the middle of the view's lower edge, or under its centre. */
  anchor?: 'bottom' | 'center';
  /** What a screen reader calls it. */
  label?: string;
  onPress?: () => void;
}

export interface MapCanvasProps {
  /** The map opens here. Another region makes it move there, the same values in a new record too. */
  region: MapRegion;
  /** Another list makes the map show all these points, the same ones in a new list too. */
  fit?: readonly MapPoint[];
  /** How many points at the map's foot are covered: `fit` leaves them free. */
  covered?: number;
  markers?: readonly MapMarker[];
  /** A dot where the device is, as far as the app may know. Never asks for the permission. */
  showsDevice?: boolean;
  /** Neither fingers nor keys move it. */
  isStill?: boolean;
  /** It stands in a page that scrolls, which keeps a mouse's wheel. */
  isInPage?: boolean;
  onMoveStart?: () => void;
  /** What is in view after each move, by whatever cause. May report the first region as well. */
  onMoveEnd?: (region: MapRegion) => void;
}

export interface StreetMapProps extends MapCanvasProps {
  style?: StyleProp<ViewStyle>;
}
