/*
 * Shows a person as a round photo, as initials or as the general profile picture, depending on
 * whether there is an address and a name. The frame around it adds the border and, with onPress, a
 * pressable area.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { Press } from '@/ui/buttons/Press';

import { Avatar } from './Avatar';
import { GumletScaledImage } from './GumletScaledImage';

interface Props {
  name: string;
  url?: string | null;
  onPress?: () => void;
  size?: number;
  withBorder?: boolean;
}

const SMALLEST_TARGET = 44;

/** A person's round photo, or their initials. */
export function UserProfileImage({
  name,
  url,
  onPress,
  size = fontRatio(32),
  withBorder = false,
}: Props) {
  // The border lies inside the width, so one point on each side is added to leave the face its
  // full size.
  const outer = withBorder ? size + 2 : size;
  const frame = [{ width: outer, borderRadius: size }, withBorder && styles.border];
  // An address of mere spaces becomes empty here and counts as no photo.
  const face = <Face name={name} url={url?.trim()} size={size} />;
  if (!onPress) return <View style={frame}>{face}</View>;
  return (
    <View style={frame}>
      <Press
        accessibilityLabel={name}
        hitSlop={Math.max(0, (SMALLEST_TARGET - size) / 2)}
        onPress={onPress}
      >
        {face}
      </Press>
    </View>
  );
}

function Face({ name, url, size }: { name: string; url: string | undefined; size: number }) {
  // A blank name has no initials, so it falls through to the profile picture below.
  if (!url && name.trim()) {
    return (
      <Avatar name={name} height={size} width={size} fontSize={size / 2} borderRadius={size} />
    );
  }
  const style = { height: size, width: size, borderRadius: size };
  if (!url) return <Image source={imageRegistry.ic_profile} style={style} />;
  return (
    <GumletScaledImage
      source={{ uri: url }}
      defaultSource={imageRegistry.ic_profile}
      contentFit="cover"
      style={style}
    />
  );
}

const styles = StyleSheet.create({
  border: { borderWidth: 1, borderColor: colorPalette.black },
});
