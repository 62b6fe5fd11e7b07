/*
 * Lets a person move a map under a fixed pin and makes the confirmed place the active location. A
 * point from the route or the device first goes through `open`, which asks the cart's outlet if
 * there is one to ask, and only then shows the map. When the map rests elsewhere, the pin takes
 * the new point and has it judged by the same `judge`. `confirm` waits for the pin, asks whether
 * anybody delivers there, stores place and answer together and leaves.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { afterInteractions } from '@/core/afterInteractions';
import { combinedEvents } from '@/core/analytics/combinedEvents';
import { FEATURE_FLAG_KEY } from '@/core/analytics/flags';
import { useFlag } from '@/core/analytics/useFlag';
import { resetRoot } from '@/core/navigation/resetAppStack';
import type { ScreenProps } from '@/core/navigation/screens';
import { useLatestOnly } from '@/core/paging/latestOnly';
import { viewer } from '@/core/session/viewer';
import { store } from '@/core/store/store';
import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { showToastMessage } from '@/core/util/toast';
import { regionAround } from '@/platform/map/regionAround';
import type { MapRegion } from '@/platform/map/types';

import { changeActiveLocation } from '../activeLocation';
import { checkServiceability, isServed } from '../api';
import type { Point } from '../types';
import { MapPinNotServed } from './MapPinNotServed';
import { MapPinPermission } from './MapPinPermission';
import { MapPinView } from './MapPinView';
import { useMapPinDevice } from './useMapPinDevice';
import { useMapPinPlace, type Verdict } from './useMapPinPlace';
import { wayOut, wayToChange } from './wayFromMapPin';

/**
 * Tells no answer ("unknown") from a no. An answer that doesn't say `true` outright counts as
 * "refused".
 */
async function askOutlet(point: Point, signal: AbortSignal): Promise<Verdict> {
  const { activeMerchant, orderingType } = store.getState().cartReducer;
  const answer = await checkServiceability(
    { merchantId: activeMerchant, orderType: orderingType, point, isSettingUp: true },
    { signal },
  );
  if (!answer) return 'unknown';
  return answer.is_serviceable === true ? 'accepted' : 'refused';
}

/** Sets where to order for, to the metre: the map moves under a pin that stays. */
export default function MapPinScreen({
  navigation,
  route,
}: ScreenProps<'AddAddressMap' | 'AddAddressMain'>) {
  const params: ScreenProps<'AddAddressMap'>['route']['params'] = route.params;
  const { coordinates, fromMapView = false, isForCart = false } = params ?? {};
  const { lat, long } = coordinates ?? {};
  const isSignInForced = useFlag(FEATURE_FLAG_KEY.force_login);
  // Renders again when the focus changes, which restarts the map and hides the refusal. After an
  // await `navigation.isFocused()` is asked instead, because this value is the one from the render
  // that began the work.
  const isFocused = useIsFocused();
  // Each opening takes a new signal, so a slow verdict about an earlier point can't open the map
  // there.
  const starts = useLatestOnly();
  const [region, setRegion] = useState<MapRegion>();
  // Shared by the first opening and the later rests of the map: both lead to the same popup.
  const [isRefused, setRefused] = useState(false);
  const [isConfirming, setConfirming] = useState(false);

  /** Only a restaurant with a cart has a say in where the pin may stand. */
  const judge = async (point: Point, signal: AbortSignal): Promise<Verdict> =>
    isForCart ? askOutlet(point, signal) : 'accepted';
  const pin = useMapPinPlace(async (point, signal) => {
    const verdict = await judge(point, signal);
    // An aborted signal means that the question is out of date, and its refusal must not cover the
    // map. "unknown" raises no popup here, unlike in `open`.
    if (verdict === 'refused' && !signal.aborted) setRefused(true);
    return verdict;
  });

  const open = async (point: Point) => {
    const signal = starts.next();
    const verdict = await judge(point, signal);
    if (signal.aborted) return;
    // Before there is a map, "unknown" stops the way just as "refused" does: no region is set and
    // the pin gets no point.
    if (verdict !== 'accepted') {
      setRefused(true);
      void combinedEvents('pop_up_shown', {
        Pop_up_type: 'Non serviceable location - popup',
        Pop_up_page: 'Add Address Map Screen',
      });
      return;
    }
    setRegion(regionAround({ latitude: point.lat, longitude: point.lon }));
    // The verdict has been given above, and the flag hands it on with the point.
    pin.pinTo(point, { isAccepted: true });
  };
  const device = useMapPinDevice((point) => void open(point));

  // Starts from a clean state: the search for the device is called off and an old refusal taken
  // down. Coordinates from the route come first. Without them an enabled location or an active
  // place is enough to locate the device, and only with neither does the popup ask.
  const start = useEffectEvent(() => {
    device.cancel();
    setRefused(false);
    const { locationEnable, activeLocation } = store.getState().addressReducer;
    if (lat && long) void open({ lat, lon: long });
    else if (locationEnable || activeLocation.length > 0) device.locate();
    else {
      device.ask();
      void combinedEvents('pop_up_shown', {
        Pop_up_type: 'Location permission - popup',
        Pop_up_page: 'Add Address Map Screeen',
      });
    }
  });
  // Coming back from the screens that lie on top, the map opens anew. A map is heavy: it waits
  // until the screen has slid in.
  useEffect(() => (isFocused ? afterInteractions(start) : undefined), [isFocused, lat, long]);

  const change = () => {
    const { routes, index } = navigation.getState();
    // The names from the bottom of the stack up to and including this screen; with index 1 these
    // are the first two.
    const names = routes.slice(0, index + 1).map(({ name }) => name);
    if (wayToChange(names) === 'back') navigation.goBack();
    else navigation.navigate('SearchAddress', { isForCart });
  };

  const leave = (isPlaceServed: boolean) => {
    // The index counts from 0, the depth from 1: a screen right above the first has index 1 and
    // depth 2.
    const way = wayOut({
      cameFromMap: fromMapView,
      isForCart,
      depth: navigation.getState().index + 1,
      isServed: isPlaceServed,
      mustSignIn: isSignInForced && !viewer(),
    });
    if (way === 'back') navigation.goBack();
    else if (way === 'backTwice') navigation.pop(2);
    else if (way === 'addressForm') {
      navigation.navigate('AddAddress');
      // The form opens on top and this screen can be returned to, so its button has to work again.
      setConfirming(false);
    } else resetRoot(way);
  };

  const confirm = async () => {
    setConfirming(true);
    void combinedEvents('button_clicked', {
      Button_source: 'Confirm Location Map Screen',
      Button_title: strings.btnConfirmLocation,
    });
    const place = await pin.settled();
    // The delivery question is asked only for a place that was found and while the screen is still
    // in front. As the answer takes time, the focus is checked once more below.
    const serviceable = place !== null && navigation.isFocused() && (await isServed(place));
    // Who goes back meanwhile has changed their mind.
    if (!place || !navigation.isFocused()) {
      setConfirming(false);
      if (navigation.isFocused()) {
        showToastMessage({ type: AlertType.Error, title: strings.msgNoAddressAtPin });
      }
      return;
    }
    // Nothing is stored before this line, so going back earlier leaves the former place in use.
    // `auto_detected` is true only if the route brought no coordinates.
    changeActiveLocation({ ...place, serviceable, auto_detected: !coordinates }, 'pinned', {
      isCurrentLocationServiceable: serviceable,
    });
    leave(serviceable);
  };

  return (
    <>
      <MapPinView
        title={strings.lblSelectLocation}
        region={region}
        pin={pin}
        isLost={device.isLost}
        isConfirming={isConfirming}
        onRest={(point) => {
          // A map that isn't laid out yet reports the zero point, which no outlet serves.
          if (!isForCart || point.lon > 0) pin.follow(point);
        }}
        onBack={navigation.goBack}
        onChange={change}
        onConfirm={() => void confirm()}
      />
      <MapPinPermission isShown={device.isAsking} onAnswer={device.answer} />
      <MapPinNotServed
        isShown={isRefused && isFocused}
        onClose={() => {
          setRefused(false);
          navigation.goBack();
        }}
        onChange={() => {
          // Taken down before leaving: if the search opens on top, the popup would otherwise be
          // back on return until `start` clears it.
          setRefused(false);
          change();
        }}
      />
    </>
  );
}
