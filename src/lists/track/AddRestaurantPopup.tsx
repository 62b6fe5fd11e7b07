/*
 * Hosts the telling of a visit to one restaurant, from the rating form to the success screen. The
 * outer component decides only whether the popup exists and when the screen is left; the inner one
 * holds the form and picks what is shown. Closing, a finished game and a leaving person all set
 * the same flag, and an effect goes back once that flag is set and the screen has focus. Because
 * the flag outlasts a loss of focus, leaving can wait without being forgotten.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { ScreenProps } from '@/core/navigation/screens';
import { onPersonLeft } from '@/core/session/person';
import { setBeenToRestaurantAddInList } from '@/core/store/homeSlice';
import { useAppDispatch } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { isStringNonEmpty } from '@/core/util/values';
import { OnBackPress } from '@/ui/frame/OnBackPress';
import { ScreenStatusBar } from '@/ui/frame/ScreenStatusBar';
import { FullScreenLoader } from '@/ui/loader/FullScreenLoader';
import { CardOverPage } from '@/ui/popups/CardOverPage';

import { SuccessScreen } from './SuccessScreen';
import { TrackForm } from './TrackForm';
import { useAddRestaurantPopup } from './useAddRestaurantPopup';

type Props = ScreenProps<'AddRestaurantPopup'>;

/** Tells that somebody has been to a restaurant, and how it was. */
export default function AddRestaurantPopup({ navigation, route }: Props) {
  const { merchant } = route.params;
  const isNamed = isStringNonEmpty(merchant.name);
  // Without a name there is nothing to ask about, so the screen starts out as over: it draws
  // nothing and goes back on its first focus.
  const [isOver, setOver] = useState(!isNamed);
  const isFocused = useIsFocused();
  const end = () => setOver(true);

  // What a person was about to tell is not for the next one.
  useEffect(() => onPersonLeft(end), []);
  // Something else may lie over it by then: it goes when it is in front again.
  useEffect(() => {
    if (isOver && isFocused) navigation.goBack();
  }, [isOver, isFocused, navigation]);

  // Behind another screen the popup stays mounted as long as it isn't over, so what was entered is
  // kept. Once over, it is unmounted right away if it is behind, but in front it stays drawn until
  // going back has taken the screen away.
  return isNamed && (isFocused || !isOver) && <Popup merchant={merchant} onClose={end} />;
}

interface PopupProps {
  merchant: Props['route']['params']['merchant'];
  onClose: () => void;
}

function Popup({ merchant, onClose }: PopupProps) {
  const dispatch = useAppDispatch();
  const form = useAddRestaurantPopup(merchant);
  const [doItLaterNudge, setDoItLaterNudge] = useState(false);
  const { merchantDetails } = form;
  const about = { Restaurant_name: merchant.name, Restaurant_id: merchant.id };

  // The next restaurant doesn't go into the same list by itself.
  useEffect(() => () => void dispatch(setBeenToRestaurantAddInList(null)), [dispatch]);

  const doItLater = () => {
    void combinedEvents('restaurant_scoring_game_dismissed', about);
    form.giveUp();
    onClose();
  };

  /** Who leaves the game is asked once whether that is meant. */
  const handleOnClose = () => {
    // Leaves straight away if there are no details yet, if they offer no game, or if the nudge is
    // already up. With a game on offer the first close only raises the nudge, and the second one
    // goes through.
    if (!merchantDetails?.eligible_for_restaurant_review || doItLaterNudge) return doItLater();
    void combinedEvents('close_restaurant_scoring_game_popup', about);
    setDoItLaterNudge(true);
  };

  return (
    <CardOverPage onClose={handleOnClose} style={styles.card}>
      <OnBackPress goBack={handleOnClose} />
      <ScreenStatusBar backgroundColor={colorPalette.pureWhite} />
      <View style={styles.content}>
        <FullScreenLoader isLoading={form.isLoading} message={form.loadingStatus}>
          {merchantDetails && form.ratingId ? (
            <SuccessScreen
              ratingId={form.ratingId}
              merchant={merchantDetails}
              doItLaterNudge={doItLaterNudge}
              doItLater={doItLater}
              onGameOver={onClose}
            />
          ) : (
            <TrackForm merchant={merchant} form={form} />
          )}
        </FullScreenLoader>
      </View>
    </CardOverPage>
  );
}

const styles = StyleSheet.create({
  card: { paddingTop: 0, paddingHorizontal: 0 },
  content: {
    flexShrink: 1,
    overflow: 'hidden',
    borderTopLeftRadius: fontRatio(16),
    borderTopRightRadius: fontRatio(16),
  },
});
