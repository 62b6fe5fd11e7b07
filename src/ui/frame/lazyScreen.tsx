import { useEffect, useState, type ComponentType } from 'react';
import { ActivityIndicator, Platform, StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { laterCode } from '@/platform/laterCode/laterCode';
import { useLaterCode } from '@/platform/laterCode/useLaterCode';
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
        {state === 'failed' && (
          <>
            <Text style={styles.text}>This page could not be loaded.</Text>
            <Press onPress={tryAgain}>
              <Text style={styles.again}>Try again</Text>
            </Press>
          </>
        )}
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
