/*
 * Draws the clock as a switch by handing `ModeButton` an icon in place of its text. The label is
 * therefore heard by screen readers but not seen, and it changes with `isOn` to say what the next
 * press will do.
 */
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { percentOfWidth } from '@/core/tables/windowShare';

import { ModeButton } from './ModeButton';

interface Props {
  /** An order for later is set up: the next press takes it back. */
  isOn: boolean;
  onPress: () => void;
}

/** Schedules an order, beside delivery and pickup. */
export const ClockButton = ({ isOn, onPress }: Props) => (
  <ModeButton
    isOn={isOn}
    label={isOn ? 'Order for now' : strings.lblScheduleOrder}
    width={CLOCK_WIDTH}
    onPress={onPress}
  >
    <Image
      source={imageRegistry.imgClock}
      tintColor={isOn ? colorPalette.black : colorPalette.newSilver}
      style={styles.icon}
      contentFit="contain"
    />
  </ModeButton>
);

/**
 * Shared with `TourClock`, so both clocks are equally wide. `ClockButton` reads it only while
 * rendering, when the module has already loaded.
 */
export const CLOCK_WIDTH = percentOfWidth(12.77);

const styles = StyleSheet.create({ icon: { width: fontRatio(22), height: fontRatio(22) } });
