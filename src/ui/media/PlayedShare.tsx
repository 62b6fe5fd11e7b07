import { Animated, StyleSheet, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { browserStyle } from '@/platform/browserStyle';

/** A thin bar along the lower edge of a video: how much has been played, from 0 to 1. */
export const PlayedShare = ({ value }: { value: Animated.Value }) => (
  <View pointerEvents="none" style={styles.track}>
    <Animated.View
      style={[
        styles.fill,
        between,
        {
          transform: [
            { translateX: value.interpolate({ inputRange: [0, 1], outputRange: ['-100%', '0%'] }) },
          ],
        },
      ]}
    />
  </View>
);

/** Browsers tell it four times a second only. */
const between = browserStyle({
  transitionProperty: 'transform',
  transitionDuration: '250ms',
  transitionTimingFunction: 'linear',
});

const styles = StyleSheet.create({
  track: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: fontRatio(8),
    overflow: 'hidden',
    backgroundColor: '#ffffff33',
  },
  fill: { height: '100%', backgroundColor: '#ffffff80' },
});
