import { Dimensions } from 'react-native';

import type { MapPoint, MapRegion } from './types';

/** About a kilometre: the next few streets. */
const SPAN = 0.01;

/** Points that stay free around markers which the map shows all at once. */
export const FIT_MARGIN = 50;

const { width, height } = Dimensions.get('window');

/** The neighbourhood of a point, in the proportions of the window. */
export const regionAround = ({ latitude, longitude }: MapPoint): MapRegion => ({
  latitude,
  longitude,
  latitudeDelta: SPAN,
  longitudeDelta: (SPAN * width) / height,
});
