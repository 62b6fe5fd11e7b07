/*
 * Lets a person choose a point under a fixed pin and carries the place found there into the
 * address draft, then on to the form. The first point comes from the route or from the device;
 * both go through `open`, which gives the map its region and the pin its point. Later rests of the
 * map go straight to the pin, and `confirm` waits for the pin to settle before it writes the
 * draft.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { afterInteractions } from '@/core/afterInteractions';
import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { ScreenProps } from '@/core/navigation/screens';
import { setAddressInEditMode } from '@/core/store/addressSlice';
import { store } from '@/core/store/store';
import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { showToastMessage } from '@/core/util/toast';
import { regionAround } from '@/platform/map/regionAround';
import type { MapRegion } from '@/platform/map/types';

import type { Point } from '../types';
import { MapPinPermission } from './MapPinPermission';
import { MapPinView } from './MapPinView';
import { useMapPinDevice } from './useMapPinDevice';
import { useMapPinPlace } from './useMapPinPlace';

/** Sets the place of a saved address, or of a new one. Where the person orders for stays as it is. */
export default function MapPinForUpdateScreen({
  navigation,
  route,
}: ScreenProps<'AddressOnMapForUpdate'>) {
  const { coordinates, isForNewAddress } = route.params ?? {};
  const [region, setRegion] = useState<MapRegion>();
  const [isConfirming, setConfirming] = useState(false);
  const pin = useMapPinPlace();

  // Map and pin have to start from the same point: the region is what the map shows, the pin holds
  // the place that `confirm` reads.
  const open = (point: Point) => {
    setRegion(regionAround({ latitude: point.lat, longitude: point.lon }));
    pin.pinTo(point);
  };
  const device = useMapPinDevice(open);

  const start = useEffectEvent(() => {
    // A search for the device from an earlier start must not outlast the new parameters, so it is
    // called off before a way is chosen.
    device.cancel();
    // Saved addresses may bring their position as text.
    if (coordinates) open({ lat: Number(coordinates.lat), lon: Number(coordinates.long) });
    else if (store.getState().addressReducer.locationEnable) device.locate();
    else device.ask();
  });
  // Each search brings new parameters, also for the same place: the map goes there once more.
  useEffect(() => afterInteractions(start), [route.params]);

  const confirm = async () => {
    setConfirming(true);
    const place = await pin.settled();
    // Cleared before the focus check, so that the button isn't left loading when the person comes
    // back to this screen.
    setConfirming(false);
    if (!navigation.isFocused()) return;
    if (!place) {
      showToastMessage({ type: AlertType.Error, title: strings.msgNoAddressAtPin });
      return;
    }
    const { lat, lon, address, locality = '', pincode } = place;
    // The old draft is spread first: its other fields survive, while the five that describe the
    // place are replaced. The place's `address` goes in as `delivery_area`.
    const draft = {
      ...store.getState().addressReducer.addressInEditMode,
      lat,
      lon,
      delivery_area: address,
      locality,
      pincode,
    };
    store.dispatch(setAddressInEditMode(draft));
    navigation.navigate('EditAddress', draft);
    void combinedEvents('button_clicked', {
      Button_source: 'Add Address Map',
      Button_title: strings.btnConfirmLocation,
    });
  };

  return (
    <>
      <MapPinView
        title={strings.lblSelectedLocation}
        region={region}
        pin={pin}
        isLost={device.isLost}
        isConfirming={isConfirming}
        onRest={pin.follow}
        onBack={navigation.goBack}
        onChange={() =>
          navigation.navigate(
            'SearchAddressForUpdate',
            isForNewAddress ? { isForNewAddress } : undefined,
          )
        }
        onConfirm={() => void confirm()}
      />
      <MapPinPermission isShown={device.isAsking} onAnswer={device.answer} />
    </>
  );
}
