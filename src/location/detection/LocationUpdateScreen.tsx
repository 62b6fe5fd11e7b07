/*
 * Shows the first active location in a sheet at the bottom of the page and offers two ways on:
 * keep it, or go to the search for another. Keeping it sets the busy state, waits for running
 * interactions, stores the place again as confirmed and closes the sheet a moment later. Without a
 * place only the confirmation flag is set. Either outcome stops checkForActiveLocation from
 * opening the sheet again in this run.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { afterInteractions } from '@/core/afterInteractions';
import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { ScreenProps } from '@/core/navigation/screens';
import { setIsLocationConfirmedByUser } from '@/core/store/addressSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { store } from '@/core/store/store';
import type { ActiveLocation } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { PrimaryButtonOutline } from '@/ui/buttons/PrimaryButtonOutline';

import { changeActiveLocation, isSavedAddress } from '../activeLocation';
import { placeText } from '../placeText';
import { addressTitle } from '../savedAddresses';

const CLOSE_AFTER_MS = 300;

/**
 * Gives the title and the smaller line below it. A place that isn't a saved address is named by
 * its locality, or else its city, followed by the state; missing parts are dropped with their
 * comma. With city Bengaluru and state Karnataka the title is "Bengaluru, Karnataka", with the
 * city alone just "Bengaluru". The second line may be undefined.
 */
const linesOf = (place: ActiveLocation): [title: string, line?: string] =>
  isSavedAddress(place)
    ? [addressTitle(place.address_name), placeText(place)]
    : [[place.locality || place.city, place.state].filter(Boolean).join(', '), place.address];

/** Asks whether the last place still holds. It lies over the restaurants, which load meanwhile. */
export default function LocationUpdateScreen({ navigation }: ScreenProps<'LocationUpdateModal'>) {
  const dispatch = useAppDispatch();
  // Added to the sheet's own bottom padding, so the buttons stay clear of the system's gesture
  // area.
  const { bottom } = useSafeAreaInsets();
  // Undefined while the list is empty. The subscription redraws the sheet when the background
  // detection replaces the place.
  const place = useAppSelector(({ addressReducer }) => addressReducer.activeLocation[0]);
  const [isBusy, setBusy] = useState(false);
  // Without a place both are undefined, and the sheet shows just its two buttons.
  const [title, line] = place ? linesOf(place) : [];

  const confirm = () => {
    // The place may have been found anew since the press.
    const [active] = store.getState().addressReducer.activeLocation;
    if (active) {
      void combinedEvents('location_updated', {
        Location_type: 'Manual',
        Location_source: 'Location Confirmation Page',
        Latitude: active.lat,
        Longitude: active.lon,
      });
      // Storing the same place again is what marks it as this run's choice.
      changeActiveLocation(active, 'confirmed');
    } else dispatch(setIsLocationConfirmedByUser(true));
    setTimeout(() => {
      // In the meantime the person may have gone on to the search or been led elsewhere; going
      // back then would close the wrong screen.
      if (navigation.isFocused()) navigation.goBack();
      setBusy(false);
    }, CLOSE_AFTER_MS);
  };

  return (
    <View accessibilityViewIsModal style={styles.page}>
      <View style={[styles.sheet, { paddingBottom: bottom + fontRatio(16) }]}>
        {place && (
          <View style={styles.place}>
            <Image
              source={imageRegistry.newLocationConfirmation}
              style={styles.picture}
              contentFit="contain"
            />
            <View style={styles.texts}>
              <Text accessibilityRole="header" style={styles.label}>
                {strings.LBLDELIVERINGTO}
              </Text>
              <Text numberOfLines={2} style={styles.title}>
                {title}
              </Text>
              <Text numberOfLines={3} style={styles.line}>
                {line}
              </Text>
            </View>
          </View>
        )}
        <PrimaryButton
          label={strings.btnContinue}
          disabled={isBusy}
          loading={isBusy}
          onPress={() => {
            // The busy state ends as soon as the sheet is told to go, so this check is what
            // ignores a press made while it is still closing.
            if (!navigation.isFocused()) return;
            // Set before the work is put off, so the button shows at once that the press has
            // counted.
            setBusy(true);
            afterInteractions(confirm);
          }}
        />
        <View style={styles.second}>
          <PrimaryButtonOutline
            label={strings.BTNUPDATELOCATION}
            height={fontRatio(44)}
            isBusy={isBusy}
            onPress={() => {
              // Replacing takes the sheet off the stack, so going back from the search doesn't
              // land on it again. Nothing is confirmed on this way.
              navigation.replace('SearchAddress', { changingAddress: true });
            }}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'flex-end', backgroundColor: colorPalette.modalBackground },
  sheet: {
    paddingTop: fontRatio(20),
    paddingHorizontal: percentOfWidth(5),
    borderTopLeftRadius: fontRatio(16),
    borderTopRightRadius: fontRatio(16),
    backgroundColor: colorPalette.white,
  },
  place: { flexDirection: 'row', alignItems: 'center', marginBottom: fontRatio(20) },
  picture: { width: fontRatio(64), height: fontRatio(64), marginRight: percentOfWidth(4) },
  texts: { flex: 1 },
  label: {
    ...textStyles.detail,
  },
  title: {
    marginTop: fontRatio(2),
    ...textStyles.cardTitle,
  },
  line: {
    marginTop: fontRatio(2),
    ...textStyles.body,
  },
  second: { marginTop: fontRatio(12) },
});
