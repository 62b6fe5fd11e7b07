import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { percentOfHeight } from '@/core/tables/windowShare';
import { getValidCoordinate } from '@/core/util/values';
import { regionAround } from '@/platform/map/regionAround';
import { StreetMap } from '@/platform/map/StreetMap';

import { MapPinHint } from '../mapPin/MapPinHint';

const HEIGHT = percentOfHeight(3);
const WIDTH = HEIGHT * 0.75;

interface Props {
  coordinate: { latitude: number | string; longitude: number | string };
}

/** Shows where an address lies. Fingers scroll the form that it stands in, not the map. */
export function AddressFormMap({ coordinate }: Props) {
  const point = getValidCoordinate(coordinate);
  return (
    <View style={styles.strip}>
      <StreetMap
        isStill
        region={regionAround(point)}
        markers={[{ ...point, id: 'address', view: pin }]}
      />
      <MapPinHint style={styles.hint} />
    </View>
  );
}

const styles = StyleSheet.create({
  // Right below the header: it doesn't need the space above a form.
  strip: { height: percentOfHeight(20), marginTop: -percentOfHeight(2) },
  hint: { position: 'absolute', top: fontRatio(8), alignSelf: 'center' },
  pin: { width: WIDTH, height: HEIGHT },
});

const pin = (
  <Image source={imageRegistry.themeLocationPin} style={styles.pin} contentFit="contain" />
);
