import { Image } from 'expo-image';
import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { isStringNonEmpty } from '@/core/util/values';
import { closeToKeysBelow } from '@/platform/keyboard/closeToKeysBelow';

interface Props {
  isLoading?: boolean;
  message?: string;
}

/** Covers its parent while the parent waits. Put it right behind what is not to be changed. */
export const FullScreenLoader = ({ isLoading = true, message }: Props) =>
  isLoading && <Cover message={message} />;

function Cover({ message }: Pick<Props, 'message'>) {
  const layer = useRef<View>(null);
  useLayoutEffect(() => closeToKeysBelow(layer.current), []);
  return (
    <View
      ref={layer}
      accessibilityRole="progressbar"
      accessibilityLabel="Loading"
      style={styles.layer}
    >
      <View style={styles.tile}>
        <Image source={imageRegistry.morsle_loader_cropped} style={styles.picture} />
      </View>
      {isStringNonEmpty(message) && (
        <Text aria-live="polite" style={styles.message}>
          {message}
        </Text>
      )}
    </View>
  );
}

const SIDE = percentOfWidth(20);

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 999,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colorPalette.whiteWithOpacity,
  },
  tile: {
    overflow: 'hidden',
    borderRadius: percentOfWidth(3),
    backgroundColor: colorPalette.accent,
  },
  picture: { width: SIDE, height: SIDE },
  message: {
    marginTop: percentOfWidth(2),
    paddingHorizontal: percentOfWidth(5),
    textAlign: 'center',
    ...textStyles.cardTitle,
  },
});
