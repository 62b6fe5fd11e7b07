import { Image } from 'expo-image';
import { Pressable, StyleSheet, Text } from 'react-native';

import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';

import { mediaListStyles } from './mediaListStyles';

export function AddMediaCard({ onPress }: { onPress: () => void }) {
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [
        mediaListStyles.card,
        mediaListStyles.addMediaCardContainer,
        pressed && styles.pressed,
      ]}
    >
      <Image source={imageRegistry.imgBlueCamera} style={mediaListStyles.addMediaIcon} />
      <Text style={mediaListStyles.addMediaLabel}>{strings.lblAddMedia}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.5 } });
