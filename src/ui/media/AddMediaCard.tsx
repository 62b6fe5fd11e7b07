/*
 * Draws the dashed card that adds photos and videos to the strip. It keeps no state: a press goes
 * straight to the caller, which decides when the card is shown.
 */
import { Image } from 'expo-image';
import { Text } from 'react-native';

import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { Press } from '@/ui/buttons/Press';

import { mediaListStyles } from './mediaListStyles';

export function AddMediaCard({ onPress }: { onPress: () => void }) {
  return (
    <Press onPress={onPress} style={[mediaListStyles.card, mediaListStyles.addMediaCardContainer]}>
      <Image source={imageRegistry.imgBlueCamera} style={mediaListStyles.addMediaIcon} />
      <Text style={mediaListStyles.addMediaLabel}>{strings.lblAddMedia}</Text>
    </Press>
  );
}
