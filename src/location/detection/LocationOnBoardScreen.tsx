/*
 * Offers two ways to a delivery place, detecting it or searching for it by hand, and leaves as
 * soon as the store holds one. Neither button handles a result itself: an effect watches the
 * active location and replaces the navigation stack. Where it leads depends on whether the person
 * is choosing favourites and whether the place is served.
 */
import { useIsFocused } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { resetAppStack, resetRoot } from '@/core/navigation/resetAppStack';
import type { ScreenProps } from '@/core/navigation/screens';
import { setForceLogin } from '@/core/store/cartSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { rememberInstalledApps } from '@/core/util/installedApps';
import { closeApp } from '@/platform/backButton/backButton';
import { BackButton } from '@/ui/buttons/BackButton';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { PrimaryButtonOutline } from '@/ui/buttons/PrimaryButtonOutline';
import { OnBackPress } from '@/ui/frame/OnBackPress';
import { ScreenStatusBar } from '@/ui/frame/ScreenStatusBar';

import { useLocationFinder } from './useLocationFinder';

/** Asks a person without a place for one, and goes on into the app as soon as there is one. */
export default function LocationOnBoardScreen({
  navigation,
  route,
}: ScreenProps<'LocationOnBoard'>) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  // Undefined while no place is active, which is what keeps the person on this screen.
  const place = useAppSelector(({ addressReducer }) => addressReducer.activeLocation[0]);
  const isChoosingFavourites = useAppSelector(({ cartReducer }) =>
    Boolean(cartReducer.favOnboarding.status),
  );
  // The overlays belong to the finder and have to be rendered below, whatever state it is in.
  const { detect, isFinding, overlays } = useLocationFinder();
  const { top, bottom } = useSafeAreaInsets();

  // An effect event, so it reads the current values without making the effect below run again when
  // they change. Choosing favourites takes precedence over a place that isn't served, and in other
  // cases nothing is reported.
  const announce = useEffectEvent(() => {
    if (isChoosingFavourites) {
      void combinedEvents('zero_state_viewed', { Zero_state_type: 'Favourites' });
    } else if (place?.serviceable === false) {
      // Compared with false, because a place whose service isn't known yet must not be reported as
      // not served.
      void combinedEvents('zero_state_viewed', { Zero_state_type: 'Non-serviceable location' });
    }
  });
  // The empty list makes this run on mount alone, so that one visit isn't reported again with
  // every change of place.
  useEffect(() => {
    announce();
    void rememberInstalledApps();
  }, []);

  // The params may be absent, in which case this is undefined and is passed on as such.
  const isNewUser = route.params?.isNewUser;
  // Also runs on mount, so a place that is already there leads straight on. Focus is among the
  // dependencies because coming back from the search has to trigger it even if the place was set
  // earlier.
  useEffect(() => {
    // A place that turns up while the person searches for one waits for their return.
    if (!place || !isFocused) return;
    // Just a place known not to be served is held back from the sign-in. One with an undefined
    // answer passes.
    if (isChoosingFavourites && place.serviceable !== false) {
      // Set before the root is replaced, so that the store already holds it when the sign-in
      // opens.
      dispatch(setForceLogin(true));
      resetRoot('OnBoardAuth');
    } else {
      // Reached by everyone who isn't choosing favourites, and also by those who are when their
      // place isn't served.
      resetAppStack(isNewUser);
    }
  }, [place, isFocused, isChoosingFavourites, isNewUser, dispatch]);

  // The device's back action is given `closeApp`, while the back button in the bar goes to the
  // previous screen and shows just when there is one.
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom + percentOfHeight(2) }]}>
      <OnBackPress goBack={closeApp} />
      <ScreenStatusBar backgroundColor={colorPalette.white} />
      <View style={styles.bar}>
        {navigation.canGoBack() && <BackButton onPress={navigation.goBack} />}
      </View>
      <Text accessibilityRole="header" style={styles.title}>
        {strings.lblShareYourLocation}
      </Text>
      <Text style={styles.subtitle}>{strings.msgShareLocation}</Text>
      <View style={styles.middle}>
        <Image source={imageRegistry.locationMarker} style={styles.picture} contentFit="contain" />
      </View>
      <PrimaryButton
        next
        label={strings.btnEnableLocation}
        loading={isFinding}
        onPress={() => {
          void combinedEvents('location_initiated', { Location_source: 'Zero State' });
          // Starts the search without waiting for it. `isFinding` shows the progress on the
          // button, and a place found arrives through the store.
          detect();
        }}
      />
      <View style={styles.second}>
        <PrimaryButtonOutline
          next
          label={strings.btnEnterLocationManually}
          fontSize={fontRatio(14)}
          height={fontRatio(44)}
          onPress={() => {
            // Pushes the search above this screen, which loses focus, so the effect above holds
            // still until the person returns.
            navigation.navigate('SearchAddressMain', { changingAddress: false });
          }}
        />
      </View>
      {overlays}
    </View>
  );
}

/**
 * The bar has a fixed height, so the title stays in place without a back button. The picture takes
 * 60 percent of the window's width, but `maxHeight` keeps it within the space left between the
 * text and the buttons on low windows.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: percentOfWidth(5), backgroundColor: colorPalette.white },
  bar: { height: fontRatio(40), marginTop: fontRatio(6), marginLeft: fontRatio(-6) },
  title: {
    marginTop: fontRatio(10),
    ...textStyles.pageTitle,
  },
  subtitle: {
    marginTop: fontRatio(6),
    ...textStyles.body,
  },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: percentOfWidth(60), height: percentOfWidth(60), maxHeight: '100%' },
  second: { marginTop: fontRatio(12) },
});
