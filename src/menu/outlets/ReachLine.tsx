/*
 * Draws a finished text in a finished colour, with a clock of the same colour before it for
 * delivery.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import type { OrderingType } from '@/core/store/types';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';

import type { Reach } from './reach';

/** How far an outlet is, in the colour of a traffic light. */
export const ReachLine = ({
  reach: { text, color },
  mode,
}: {
  /**
   * `amount` is left out, so a caller that has the time only as words, as `SavedAddresses` does,
   * can use this too.
   */
  reach: Pick<Reach, 'text' | 'color'>;
  /**
   * Decides about the clock alone; the text and its colour must already suit the mode.
   */
  mode: OrderingType;
}) => (
  <View style={styles.row}>
    {mode === 'delivery' && (
      <Image
        source={imageRegistry.time}
        tintColor={color}
        contentFit="contain"
        style={styles.clock}
      />
    )}
    <Text style={[textStyles.strongBody, { color }]}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(4) },
  clock: { width: fontRatio(12), height: fontRatio(12) },
});
