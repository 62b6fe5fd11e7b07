/*
 * Offers two ways to a served place, searching for an address or detecting the location, and an
 * invitation to the community below them. The store's active location, the update check and the
 * screen's focus together decide when an effect replaces the navigation with the app itself. One
 * component serves two routes, and the route's name decides where back and search lead and whether
 * the food tab is chosen before the reset.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { resetRoot } from '@/core/navigation/resetAppStack';
import type { ScreenProps } from '@/core/navigation/screens';
import { setDeepLinking } from '@/core/store/homeSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { AlertType } from '@/core/tables/enums';
import { fontRatio } from '@/core/tables/fontRatio';
import { stack } from '@/core/tables/routes';
import { strings } from '@/core/tables/strings';
import { percentOfWidth } from '@/core/tables/windowShare';
import { rememberInstalledApps } from '@/core/util/installedApps';
import { showToastMessage } from '@/core/util/toast';
import { useLocationFinder } from '@/location/detection/useLocationFinder';
import { closeApp } from '@/platform/backButton/backButton';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { OnBackPress } from '@/ui/frame/OnBackPress';
import { Page, TOP_AND_SIDES } from '@/ui/frame/Page';
import { Loader } from '@/ui/loader/Loader';
import { SearchBar } from '@/ui/search/SearchBar';

import { CommunityInvitation } from './parts/CommunityInvitation';
import { OrLine } from './parts/OrLine';
import { WhyHere } from './parts/WhyHere';
import { UpdateAppModal } from './UpdateAppModal';
import { useAppUpdate } from './useAppUpdate';

/**
 * For people without a place, or with one where nobody delivers. As soon as they have a place that is
 * served, it leads on to the restaurants, unless the app has to be updated first.
 */
export default function ZeroStateScreen({
  navigation,
  route,
}: ScreenProps<'ZeroState' | 'ZeroStateListing'>) {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const isFocused = useIsFocused();
  // Undefined as long as the store holds no active location.
  const place = useAppSelector(({ addressReducer }) => addressReducer.activeLocation[0]);
  const hasHomeTab = useAppSelector(({ cartReducer }) => cartReducer.favOnboarding.homeTabVisible);
  const isInTabs = route.name === 'ZeroStateListing';
  // Only an explicit false counts. A place whose serviceable is missing passes as served, and
  // having no place isn't the same as having an unserved one: both cases give false here, and
  // canOrder below tells them apart.
  const isUnserved = place?.serviceable === false;
  const { update, isPassed, decline } = useAppUpdate();
  const { detect, isFinding, overlays } = useLocationFinder(() => {
    // The page may look the same as before: without a message the press would seem lost.
    if (isUnserved) showToastMessage({ type: AlertType.Info, title: strings.msgStillNotServed });
  });
  const canOrder = place !== undefined && !isUnserved;

  const announce = useEffectEvent(() => {
    // Someone without any place isn't reported under this type.
    if (!isUnserved) return;
    void combinedEvents('zero_state_viewed', { Zero_state_type: 'Non-serviceable location' });
  });
  useEffect(() => {
    announce();
    void rememberInstalledApps();
  }, []);

  // Focus, the update check and the place can become ready in any order: the effect runs again
  // when one of them changes and goes on once all three hold.
  useEffect(() => {
    // A place that turns up while the person searches for one waits for their return.
    if (!isFocused || !isPassed || !canOrder) return;
    // Has to come before the reset, so that the store already names the food tab when the new root
    // is built.
    if (isInTabs) dispatch(setDeepLinking({ route: stack.TAB_FOOD, params: {} }));
    resetRoot('App');
  }, [isFocused, isPassed, canOrder, isInTabs, dispatch]);

  // Three outcomes: outside the tabs the app closes, inside them the home tab opens if it is
  // visible, and without a home tab the press does nothing.
  const goBack = () => {
    // The listing underneath would only lead back here.
    if (!isInTabs) closeApp();
    else if (hasHomeTab) navigation.navigate('HomeTab');
  };
  // The search has a different route name inside the tabs than outside; the parameters are the
  // same.
  const search = () => {
    navigation.navigate(isInTabs ? 'SearchAddress' : 'SearchAddressMain', {
      changingAddressMain: true,
    });
  };

  // The loader fills the wait between having a served place and the end of the update check, and
  // gives way as soon as there is an update to show. Both it and the popup need focus, so neither
  // appears on account of this screen while the person is searching. The page itself clears only
  // the top and sides, so outside the tabs the invitation is handed the bottom inset.
  return (
    <Page color={colorPalette.white} clearOf={TOP_AND_SIDES}>
      <OnBackPress goBack={goBack} />
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <View style={styles.ways}>
          <WhyHere unserved={isUnserved ? place : undefined} />
          <SearchBar
            isButtonOnly
            renderSearch
            isFocused={false}
            placeholderText={strings.lblSearchForAnotherLocation}
            onSearchPress={search}
          />
          <OrLine />
          <PrimaryButton
            next
            label={strings.btnDetectMyLocation}
            loading={isFinding}
            onPress={() => {
              void combinedEvents('location_initiated', { Location_source: 'Zero State' });
              detect();
            }}
          />
        </View>
        <CommunityInvitation isInTabs={isInTabs} bottomInset={isInTabs ? 0 : bottom} />
      </ScrollView>
      {overlays}
      <Loader loading={isFocused && canOrder && !isPassed && !update} />
      <UpdateAppModal
        isShowModal={isFocused && update !== null}
        isForceUpdate={update === 'forced'}
        onRequestClose={decline}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  ways: { paddingHorizontal: percentOfWidth(5), paddingBottom: fontRatio(28) },
});
