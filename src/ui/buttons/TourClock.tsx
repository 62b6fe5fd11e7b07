/*
 * Shows the clock icon in a bordered box that the caller makes as high as it needs, while the
 * width is that of `ClockButton`. `isOn` only picks colours here: a white icon on a filled box, or
 * a silver icon in a silver border. The label stays the same in both states.
 */
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';

import { CLOCK_WIDTH } from './ClockButton';
import { Press } from './Press';

interface Props {
  /** An order for later is set up. */
  isOn: boolean;
  height: number;
  onPress: () => void;
}

/** The clock that schedules an order, as the tours show it. */
export const TourClock = ({ isOn, height, onPress }: Props) => (
  <Press
    accessibilityLabel={strings.lblScheduleOrder}
    onPress={onPress}
    style={[styles.clock, { height }, isOn && styles.on]}
  >
    <Image
      source={imageRegistry.imgClock}
      tintColor={isOn ? colorPalette.white : colorPalette.silver}
      style={styles.icon}
      contentFit="contain"
    />
  </Press>
);

/**
 * `on` comes after `clock` in the style list, so its border colour wins, while width, border
 * thickness and corners stay as they are.
 */
const styles = StyleSheet.create({
  clock: {
    width: CLOCK_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: colorPalette.silver,
    borderRadius: 4,
  },
  on: { borderColor: colorPalette.eggPlant, backgroundColor: colorPalette.eggPlant },
  icon: { width: fontRatio(22), height: fontRatio(22) },
});
