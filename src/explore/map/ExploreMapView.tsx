/*
 * Draws restaurants on a map around the active address and lets people look closer at what they
 * press. A new address, a pressed cluster and the locate button all move the map by setting
 * region; when a move ends, the part then seen goes to fetchExploreData, and the markers come back
 * through exploreData. A pressed restaurant only sets selectedId, which opens the card at the foot
 * and is reported to the parent.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { AppNavigation } from '@/core/navigation/screens';
import { globalSession } from '@/core/session/globalSession';
import { setRestaurantId } from '@/core/store/feedSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { Id } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { useRoom } from '@/core/tables/room';
import { strings } from '@/core/tables/strings';
import { percentOfWidth } from '@/core/tables/windowShare';
import { StreetMap } from '@/platform/map/StreetMap';
import type { MapPoint, MapRegion } from '@/platform/map/types';
import { IconButton } from '@/ui/buttons/IconButton';

import type { ExploreFilterSelection } from './exploreSelection';
import { liftedOffMap } from './liftedOffMap';
import { MapNote } from './MapNote';
import { MapWait } from './MapWait';
import { RestaurantInfoCard } from './RestaurantInfoCard';
import type { ExploreZeroState } from './types';
import { useDevicePlace } from './useDevicePlace';
import { useExploreMapData } from './useExploreMapData';

/** Five kilometres, in degrees. */
const STANDARD_SPAN = 5 / 111.04;
const MOVE_MS = 100;
/** By then the page covers the map. */
const CLOSE_AFTER_MS = 300;

interface Props {
  /** Of what lies over the top of the map. */
  headerHeight: number;
  selectedFilters: ExploreFilterSelection;
  setZeroStateData: (zeroState: ExploreZeroState) => void;
  /** Told whether the card of a restaurant covers the foot of the map. */
  setIsMerchantPopUpVisible: (isVisible: boolean) => void;
}

/**
 * The same span goes both ways: 5 / 111.04 is about 0.045 degrees.
 */
const around = ({ latitude, longitude }: MapPoint): MapRegion => ({
  latitude,
  longitude,
  latitudeDelta: STANDARD_SPAN,
  longitudeDelta: STANDARD_SPAN,
});

/** Where friends have been or want to go. A cluster leads nearer, a restaurant opens its card. */
export function ExploreMapView({
  headerHeight,
  selectedFilters,
  setZeroStateData,
  setIsMerchantPopUpVisible,
}: Props) {
  const navigation = useNavigation<AppNavigation>();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  // The first active location wins; the session's position stands in only where there is none.
  const { lat, lon } = useAppSelector(({ addressReducer }) => addressReducer.activeLocation[0]) ?? {
    // After a new sign-in only the position is left.
    lat: globalSession.latitude,
    lon: globalSession.longitude,
  };
  // Where the map was last sent, not where fingers have moved it since.
  const [region, setRegion] = useState(() => around({ latitude: lat, longitude: lon }));
  // The address that region was last set for. It is kept apart because clusters and the locate
  // button change region while the address stays the same.
  const [place, setPlace] = useState({ lat, lon });
  const [selectedId, setSelectedId] = useState<Id | null>(null);
  const device = useDevicePlace();
  const { left, right } = useSafeAreaInsets();
  const { isTurned } = useRoom();
  const map = useExploreMapData({ selectedFilters, setZeroStateData });

  // A map under another screen can't measure itself: it follows once it is in sight.
  if (isFocused && (place.lat !== lat || place.lon !== lon)) {
    // Set while rendering, not in an effect, so React renders again before the old place is
    // painted. Storing the new address in the same step makes the condition false the next time;
    // without it the render would repeat without end.
    setPlace({ lat, lon });
    setRegion(around({ latitude: lat, longitude: lon }));
  }

  const isCardOpen = selectedId !== null;
  // An effect event calls the latest setter without being a dependency, so the effect runs only
  // when the card opens or closes. Its cleanup reports false, so a map that is taken away with its
  // card open doesn't leave the parent believing that the foot is still covered.
  const tellOfCard = useEffectEvent(setIsMerchantPopUpVisible);
  useEffect(() => {
    tellOfCard(isCardOpen);
    return () => tellOfCard(false);
  }, [isCardOpen]);

  const pressMarker = (markerId: string) => {
    // Markers are looked up afresh, so a press on one that has since left exploreData does
    // nothing.
    const marker = map.exploreData.find(({ id }) => id === markerId)?.data;
    if (!marker) return;
    if (marker.is_cluster) {
      // The spans last seen go before those last set, since people may have zoomed by hand. A
      // quarter of each is kept: a view 0.04 degrees wide becomes 0.01 wide, with the cluster in
      // the middle.
      const { latitudeDelta, longitudeDelta } = map.lastRegion() ?? region;
      setRegion({
        latitude: marker.lat,
        longitude: marker.lon,
        latitudeDelta: latitudeDelta / 4,
        longitudeDelta: longitudeDelta / 4,
      });
      void combinedEvents('map_pin_clicked', {
        Pin_type: 'cluster',
        Restaurant_count: marker.restaurant_count,
      });
      // A cluster has no card, so selectedId must stay untouched.
      return;
    }
    setSelectedId(marker.id);
    void combinedEvents('map_pin_clicked', { Pin_type: 'restaurant', Restaurant_id: marker.id });
  };

  const openRestaurant = (restaurantId: Id) => {
    // Asked at the moment of the call, so a second press does nothing once another screen has the
    // focus.
    if (!navigation.isFocused()) return;
    // The modal is opened without params, so the id has to be in the store before navigating.
    dispatch(setRestaurantId(restaurantId));
    navigation.navigate('RestaurantInfoModal');
    // Closing at once would show the card sliding away while the page is still coming up.
    setTimeout(() => setSelectedId(null), CLOSE_AFTER_MS);
  };

  // A touch on the map closes the card. The note about failed data waits while a card is open, so
  // the two don't compete for the foot of the map. Marker ids are strings, hence the String() when
  // the name is looked up.
  return (
    <>
      <StreetMap
        showsDevice
        region={region}
        moveMs={MOVE_MS}
        markers={map.exploreData}
        onPressMarker={pressMarker}
        onTouchStart={() => setSelectedId(null)}
        onMoveEnd={(seen) => void map.fetchExploreData(seen)}
        renderFailure={(retry) => <Failure onRetry={retry} />}
      />
      <IconButton
        label="Show where I am"
        icon={imageRegistry.locateCurrentLocation}
        size={fontRatio(24)}
        box={fontRatio(40)}
        disabled={!device}
        onPress={() => device && setRegion(around(device))}
        style={[
          styles.locate,
          { top: headerHeight },
          // On a turned phone the round buttons take the whole side.
          isTurned ? { left: left + percentOfWidth(5) } : { right: right + percentOfWidth(5) },
          !device && styles.idle,
        ]}
      />
      {map.isAwaited && <MapWait top={headerHeight} />}
      {map.failed && !isCardOpen && <Failure onRetry={map.tryAgain} />}
      <RestaurantInfoCard
        merchantId={selectedId}
        name={map.exploreData.find(({ id }) => id === String(selectedId))?.data.name}
        onOpen={openRestaurant}
        onClose={() => setSelectedId(null)}
      />
    </>
  );
}

/**
 * Serves two failures, each with its own retry: the map itself, through renderFailure, and the
 * restaurants on it, through tryAgain.
 */
const Failure = ({ onRetry }: { onRetry: () => void }) => (
  <MapNote
    title={strings.lblSomethingWent}
    links={[{ label: strings.lblRefresh, follow: onRetry }]}
  />
);

const styles = StyleSheet.create({
  locate: {
    position: 'absolute',
    borderRadius: fontRatio(8),
    backgroundColor: colorPalette.pureWhite,
    ...liftedOffMap,
  },
  idle: { opacity: 0.6 },
});
