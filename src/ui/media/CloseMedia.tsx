import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';

import { IconButton } from '../buttons/IconButton';

/** Leaves a page of photos and videos on a black ground, and lies over them. */
export function CloseMedia({ onPress }: { onPress: () => void }) {
  const { top } = useSafeAreaInsets();
  return (
    <IconButton
      label="Close"
      icon={imageRegistry.closePopupProfile}
      size={fontRatio(32)}
      onPress={onPress}
      style={[styles.close, { top: top + percentOfHeight(1) }]}
    />
  );
}

const styles = StyleSheet.create({
  close: { position: 'absolute', right: percentOfWidth(4) },
});
