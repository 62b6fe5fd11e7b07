import { Image } from 'expo-image';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { useMoveTo } from '@/ui/frame/useMoveTo';

const pictures = {
  HomeTab: [
    require('../../../assets/tabs/home.webp'),
    require('../../../assets/tabs/homeFace.webp'),
  ],
  FoodTab: [
    require('../../../assets/tabs/food.webp'),
    require('../../../assets/tabs/foodFace.webp'),
  ],
  FeedTab: [
    require('../../../assets/tabs/feed.webp'),
    require('../../../assets/tabs/feedFace.webp'),
  ],
  ProfileTab: [
    require('../../../assets/tabs/profile.webp'),
    require('../../../assets/tabs/profileFace.webp'),
  ],
};

export type TabWithIcon = keyof typeof pictures;

/** The yellow face slides in behind the lines of the chosen tab, and fades from the one left behind. */
const SHOWS_AFTER_MS = 300;
const HIDES_AFTER_MS = 200;

export function TabIcon({ tab, focused }: { tab: TabWithIcon; focused: boolean }) {
  // The bar goes and comes back with the screens that hide it: only a change of tab moves something.
  const shown = useMoveTo(focused ? 1 : 0, {
    delay: focused ? SHOWS_AFTER_MS : HIDES_AFTER_MS,
    duration: 300,
    easing: Easing.inOut(Easing.ease),
  });

  const [lines, face] = pictures[tab];
  const shift = shown.interpolate({ inputRange: [0, 1], outputRange: [0, fontRatio(1)] });
  return (
    <View style={styles.icon}>
      <Animated.View
        style={[
          styles.layer,
          { opacity: shown, transform: [{ translateX: shift }, { translateY: shift }] },
        ]}
      >
        <Image source={face} style={styles.icon} />
      </Animated.View>
      <View style={styles.layer}>
        <Image source={lines} style={styles.icon} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  icon: { width: fontRatio(35), height: fontRatio(35) },
  layer: { position: 'absolute' },
});
