import { Animated, Platform, StyleSheet, View, type ViewStyle } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';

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
const between =
  Platform.OS === 'web'
    ? ({
        transitionProperty: 'transform',
        transitionDuration: '250ms',
        transitionTimingFunction: 'linear',
      } as unknown as ViewStyle)
    : undefined;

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
