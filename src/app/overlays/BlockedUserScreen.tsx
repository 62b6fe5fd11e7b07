/*
 * Shows a card that tells people why they can't contribute for now, with a button to contact
 * support. The route's `type` picks one of two texts. On mount it also clears up after the refused
 * action: open pop-ups are closed, and what waited in the feed's state is dropped. Closing the
 * card only goes back, to the screen that lay beneath it.
 */
import { Image } from 'expo-image';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';

import { contactSupport } from '@/account/contactSupport';
import type { ScreenProps } from '@/core/navigation/screens';
import { setClickSaveList, setRestaurantInfo } from '@/core/store/feedSlice';
import { useAppDispatch } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { percentOfWidth } from '@/core/tables/windowShare';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { ScreenStatusBar } from '@/ui/frame/ScreenStatusBar';
import { CardOverPage } from '@/ui/popups/CardOverPage';
import { closeLayers } from '@/ui/popups/layers';

const texts = {
  blocked: {
    title: 'Account Blocked',
    message:
      'You’ve been blocked for not following our community guidelines. You can no longer create content',
  },
  cool_off: {
    title: 'Great Job! Take a Break',
    message:
      "You've been super active-awesome! \nHow about taking a break and coming back tomorrow? \nOur team will review your profile to ensure that your contributions are valuable to the community.",
  },
};

/** Lies over the screen whose request the backend refused. The user stays signed in. */
export default function BlockedUserScreen({ navigation, route }: ScreenProps<'BlockedUserModal'>) {
  const dispatch = useAppDispatch();
  // Only `blocked` gets the first text. Any other type, and a visit without params, falls to
  // `cool_off`, so there is a title and a message in every case.
  const { title, message } = texts[route.params?.type === 'blocked' ? 'blocked' : 'cool_off'];

  // An effect, because closing layers and dispatching change other components, which must not
  // happen while this one renders. `dispatch` keeps its identity, so it runs on mount and leaves
  // alone what opens later.
  useEffect(() => {
    // The pop-up whose action was refused would cover the card.
    closeLayers();
    // What was about to be saved would otherwise be saved by surprise later.
    dispatch(setClickSaveList(false));
    // The restaurant held in the feed's state goes together with the flag, so neither is left over
    // for the next action.
    dispatch(setRestaurantInfo(null));
  }, [dispatch]);

  return (
    <CardOverPage hasList onClose={navigation.goBack} style={styles.card}>
      <ScreenStatusBar backgroundColor={colorPalette.white} />
      {/* On a phone held sideways it is taller than the window. */}
      <ScrollView style={styles.scroller} contentContainerStyle={styles.content}>
        <Image source={imageRegistry.imgNoData} style={styles.picture} />
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.message}>{message}</Text>
        <Text style={styles.help}>Need help?</Text>
        <PrimaryButton
          next
          label={strings.lblSupport.toUpperCase()}
          onPress={() => contactSupport('Block Screen')}
        />
      </ScrollView>
    </CardOverPage>
  );
}

/**
 * The card gives up its own side padding, and the content inside the scroller brings 5% of the
 * width instead. `flexGrow: 0` overrides the growth a `ScrollView` has by default, so the card is
 * no taller than its text needs, while the scroller can still shrink and scroll.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: 0 },
  scroller: { flexGrow: 0 },
  // Inside the scroller, which would cut off the button's shadow.
  content: { alignItems: 'center', paddingBottom: 4, paddingHorizontal: percentOfWidth(5) },
  picture: { width: fontRatio(75), height: fontRatio(110) },
  title: {
    marginTop: fontRatio(14),
    fontFamily: fontFamilies.sofiaBold,
    fontSize: fontRatio(20),
    textAlign: 'center',
    color: colorPalette.black,
  },
  message: {
    marginTop: fontRatio(8),
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(13),
    lineHeight: fontRatio(20),
    textAlign: 'center',
    color: colorPalette.slate,
  },
  help: {
    marginTop: fontRatio(20),
    marginBottom: fontRatio(8),
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(13),
    color: colorPalette.black,
  },
});
