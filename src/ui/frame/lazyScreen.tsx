import { useNavigation } from '@react-navigation/native';
import { useEffect, useState, type ComponentType } from 'react';
import { ActivityIndicator, Platform, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { percentOfWidth } from '@/core/tables/windowShare';
import { laterCode } from '@/platform/laterCode/laterCode';
import { useLaterCode } from '@/platform/laterCode/useLaterCode';
import { BackButton } from '@/ui/buttons/BackButton';
import { Press } from '@/ui/buttons/Press';

/** A spinner that comes and goes within a blink only makes the app look slow. */
const SPINNER_AFTER_MS = 300;

export type LazyScreen<Props extends object> = ComponentType<Props> & {
  /**
   * Fetches the code before somebody opens the screen; a failure shows when they do. Phones have the
   * whole program at hand.
   */
  fetchAhead: () => Promise<void>;
};

/** The page's own way back has not come either. */
function NotLoaded({ onRetry }: { onRetry: () => void }) {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  const leadsBack = (navigation.getState()?.index ?? 0) > 0;
  return (
    <>
      {leadsBack && (
        <View style={[styles.back, { top: top + fontRatio(6) }]}>
          <BackButton color="transparent" onPress={navigation.goBack} />
        </View>
      )}
      <Text style={styles.text}>This page could not be loaded.</Text>
      <Press onPress={onRetry}>
        <Text style={styles.again}>Try again</Text>
      </Press>
    </>
  );
}

/**
 * A screen whose code is fetched on its first visit. Once fetched it is drawn at once, without the
 * blank frame of React's own lazy; a failed fetch (offline) can be tried again.
 */
export function lazyScreen<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
  /** What stands there until then. A card over another page needs it to be transparent. */
  ground: string = colorPalette.pureWhite,
): LazyScreen<Props> {
  let Screen: ComponentType<Props> | undefined;
  const fetchCode = () =>
    laterCode()
      .then(load)
      .then((module) => {
        Screen = module.default;
      });

  function LazyScreen(props: Props) {
    const { state, tryAgain } = useLaterCode(Screen !== undefined, fetchCode);
    if (Screen) return <Screen {...props} />;
    return (
      <View style={[styles.page, { backgroundColor: ground }]}>
        {state === 'loading' && <LateSpinner />}
        {state === 'failed' && <NotLoaded onRetry={tryAgain} />}
      </View>
    );
  }
  const fetchAhead = async () => {
    if (Platform.OS === 'web') await fetchCode().catch(() => undefined);
  };
  return Object.assign(LazyScreen, { fetchAhead });
}

function LateSpinner() {
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), SPINNER_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
  return isSlow && <ActivityIndicator color={colorPalette.eggPlant} />;
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  back: { position: 'absolute', left: percentOfWidth(4) },
  text: {
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(13),
    color: colorPalette.black,
  },
  again: {
    padding: 14,
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(13),
    color: colorPalette.eggPlant,
  },
});
