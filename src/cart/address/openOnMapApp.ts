import { Platform } from 'react-native';

import { strings } from '@/core/tables/strings';
import { queryString } from '@/core/util/queryString';
import { showToastMessage } from '@/core/util/toast';
import type { Point } from '@/location/types';
import { openAddress } from '@/platform/links/openAddress';
import { position } from '@/platform/position/position';

const openGoogleMapsOnWeb = (destination: string) =>
  openAddress(
    queryString.stringifyUrl({
      url: 'https://www.google.com/maps/dir/',
      query: { api: 1, destination },
    }),
  );

/** Shows the way to a place in the map app that the device has. */
export async function openOnMapApp({ lat, lon }: Partial<Point>): Promise<void> {
  if (lat === undefined || lon === undefined) {
    showToastMessage({ type: 'error', title: strings.lblOOPS, message: strings.lblSomethingWent });
    return;
  }
  const destination = `${lat},${lon}`;
  // A browser opens a new tab only right after the press, and its maps find the person themselves.
  if (Platform.OS === 'web') return void (await openGoogleMapsOnWeb(destination));

  const here = await position.read();
  const start = here && `${here.latitude},${here.longitude}`;
  const inGoogleMaps = queryString.stringifyUrl({
    url: 'comgooglemaps://',
    query: {
      daddr: destination,
      directionsmode: 'driving',
      saddr: start,
      views: 'traffic',
      zoom: 14,
    },
  });
  if (await openAddress(inGoogleMaps, ['maps'])) return;
  if (Platform.OS !== 'ios') return void (await openGoogleMapsOnWeb(destination));
  await openAddress(
    queryString.stringifyUrl({
      url: 'http://maps.apple.com/',
      query: { daddr: destination, saddr: start, t: 'r', z: 14 },
    }),
  );
}
