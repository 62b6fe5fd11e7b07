/*
 * Holds the state that a map and a list of restaurants share, and lays header, filters, notes,
 * buttons and sheets over whichever of the two is in view. Selection and sort order live here, so
 * they outlast a switch, while map and list are mounted in turn and report back through the
 * setters they are given. The header hands its height back, and the views use it as their offset
 * from the top.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { percentOfHeight } from '@/core/tables/windowShare';
import { dismissKeyboard } from '@/platform/keyboard/keyboard';
import { ScreenStatusBar } from '@/ui/frame/ScreenStatusBar';
import { SlidingSheet } from '@/ui/popups/SlidingSheet';

import { ForMembers } from '../ForMembers';
import { AddressSheet } from './AddressSheet';
import { ExploreButtonSection } from './ExploreButtonSection';
import { ExploreFilters } from './ExploreFilters';
import { ExploreFilterScreen } from './ExploreFilterScreen';
import { ExploreHeader, type ExploreView } from './ExploreHeader';
import { ExploreListView } from './ExploreListView';
import { ExploreMapView } from './ExploreMapView';
import {
  restaurantTypeOf,
  selectedIds,
  startSelection,
  withRestaurantType,
} from './exploreSelection';
import { MapZeroState } from './MapZeroState';
import type { ExploreZeroState } from './types';
import { useExploreFilters } from './useExploreFilters';

/** Where pinned friends have been or want to go, around the active location: on a map, or in a list. */
export default function ExploreMapListScreen(props: ScreenProps<'ExploreMapListScreen'>) {
  // FriendsPlaces is a component of its own so that its hooks, and the event they send, run only
  // once ForMembers renders its children.
  return (
    <ForMembers>
      <FriendsPlaces {...props} />
    </ForMembers>
  );
}

function FriendsPlaces({ navigation }: ScreenProps<'ExploreMapListScreen'>) {
  const [view, setView] = useState<ExploreView>('Map');
  const [selection, setSelection] = useState(startSelection);
  const [sortValue, setSortValue] = useState<string>();
  const { filters, sorts, choose } = useExploreFilters();
  // An empty object means that there is nothing to tell, and MapZeroState then draws nothing.
  const [zeroState, setZeroState] = useState<ExploreZeroState>({});
  // Zero until the header reports through onHeight, so the first render has no offset yet.
  const [headerHeight, setHeaderHeight] = useState(0);
  // One value for both sheets, so they can't be open at the same time.
  const [sheet, setSheet] = useState<'address' | 'filters' | null>(null);
  const [isCardOpen, setCardOpen] = useState(false);
  const isMap = view === 'Map';
  // Only the map has a card at its foot. While that is open, the note is given an empty object and
  // the buttons are taken out; zeroState itself is kept, so both come back when the card closes.
  const isFootCovered = isMap && isCardOpen;

  // Runs on mount as well as after a change of view or selection. A new sort order alone sends
  // nothing.
  useEffect(() => {
    void combinedEvents('ef_filter_applied', {
      View_type: view,
      Filters: selectedIds(selection).join(','),
    });
  }, [view, selection]);

  // The zero state belongs to the view being left. If it weren't cleared, its note would lie over
  // the next view until that one reported its own.
  const handleViewChange = (next: ExploreView) => {
    setView(next);
    setZeroState({});
  };
  const closeAddress = () => {
    setSheet(null);
    dismissKeyboard();
  };
  const addFriends = () => navigation.navigate('ExploreFriendsScreen');

  // Later siblings are painted over earlier ones, so the map or list has to come first. The note
  // gets no setToWishlist while the wishlist is already selected, which leaves out the link that
  // would lead nowhere new.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar backgroundColor={colorPalette.pureWhite} />
      {isMap ? (
        <ExploreMapView
          headerHeight={headerHeight}
          selectedFilters={selection}
          setZeroStateData={setZeroState}
          setIsMerchantPopUpVisible={setCardOpen}
        />
      ) : (
        <ExploreListView
          headerHeight={headerHeight}
          filters={selection}
          sortValue={sortValue}
          setZeroStateData={setZeroState}
        />
      )}
      <ExploreHeader
        view={view}
        onChangeView={handleViewChange}
        onBack={navigation.goBack}
        onPressAddress={() => setSheet('address')}
        onHeight={setHeaderHeight}
      >
        <ExploreFilters
          filtersList={filters}
          sortsList={sorts}
          sortValue={sortValue}
          selectedFilters={selection}
          updateFilters={setSelection}
          updateSort={setSortValue}
          choose={choose}
          showPopUp={() => setSheet('filters')}
          mapActive={isMap}
        />
      </ExploreHeader>
      <MapZeroState
        data={isFootCovered ? {} : zeroState}
        withBorder={!isMap}
        addFriends={addFriends}
        updateLocation={() => setSheet('address')}
        setToWishlist={
          restaurantTypeOf(selection) === 'wishlist'
            ? undefined
            : () => setSelection(withRestaurantType(selection, 'wishlist'))
        }
      />
      {!isFootCovered && (
        <ExploreButtonSection noPinnedFriends={zeroState.error_code === 'no_pinned_friends'} />
      )}
      <SlidingSheet
        toTheEdge
        isTall
        isVisible={sheet === 'filters'}
        onDismiss={() => setSheet(null)}
      >
        <View style={styles.whole}>
          <ExploreFilterScreen
            filtersArr={filters}
            selectedFilters={selection}
            updateFilters={setSelection}
            hidePopUp={() => setSheet(null)}
          />
        </View>
      </SlidingSheet>
      <AddressSheet
        isVisible={sheet === 'address'}
        onClose={closeAddress}
        onMap={(coordinates) => {
          // The sheet's state is cleared before leaving, so it isn't still open when people come
          // back to this screen.
          closeAddress();
          navigation.navigate('AddAddressMap', { coordinates, fromMapView: true });
        }}
      />
    </View>
  );
}

/**
 * The filters ask for the full height of the window, but flexShrink lets them give way to the room
 * the sheet really has.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: colorPalette.pureWhite },
  whole: { flexShrink: 1, height: percentOfHeight(100) },
});
