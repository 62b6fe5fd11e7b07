import { Image } from 'expo-image';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { resetAppStack, resetRoot } from '@/core/navigation/resetAppStack';
import { colorPalette } from '@/core/tables/colors';
import { imageRegistry } from '@/core/tables/images';
import { percentOfWidth } from '@/core/tables/windowShare';
import { supportChat } from '@/platform/services/supportChat';

import { findFirstRoute, type FirstRoute } from './firstRoute';

/** Shown until the app knows who the user is and where, then replaced by the first real screen. */
export function SplashScreen() {
  useEffect(() => {
    let gone = false;
    void supportChat.initialise();
    void findFirstRoute()
      // Whatever went wrong, the user can still sign in.
      .catch((): FirstRoute => 'OnBoardAuth')
      .then((route) => {
        if (gone) return;
        if (route === 'App') resetAppStack();
        else resetRoot(route);
      });
    return () => {
      gone = true;
    };
  }, []);

  return (
    <View style={styles.page}>
      <Image source={imageRegistry.splashLoader} style={styles.picture} contentFit="contain" />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: colorPalette.eggPlant,
  },
  picture: { width: percentOfWidth(200), height: percentOfWidth(200) },
});
