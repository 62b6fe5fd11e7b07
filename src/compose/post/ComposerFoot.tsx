/*
 * Draws a strip with the token banner and the count of characters above, and the camera button and
 * the link to the guidelines below. It holds no state: the lengths, the permission to add media
 * and both actions come from the parent.
 */
import { Image } from 'expo-image';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { DashBorder } from '@/ui/widgets/DashBorder';
import { TokensBanner } from '@/ui/widgets/TokensBanner';

/**
 * The count includes markup, so it can be higher than the number of characters a person sees: a
 * short name may stand for a longer tag.
 */
interface Props {
  /** Of the text with the markup of its mentions. */
  length: number;
  /**
   * The count turns red only when `length` equals this exactly, as at 1000/1000. The parent
   * therefore has to stop the text at the limit, as a longer one would show in the usual colour.
   */
  longest: number;
  /**
   * When false, the press is disabled and the grey picture is shown, both from this one value.
   */
  canAddMedia: boolean;
  onAddMedia: () => void;
  onGuidelines: () => void;
}

/** Stands under the text while a post is written. */
export const ComposerFoot = ({ length, longest, canAddMedia, onAddMedia, onGuidelines }: Props) => (
  <View style={styles.foot}>
    <DashBorder />
    <View style={styles.row}>
      <View>
        <TokensBanner message="Earn tokens when people like your post!" />
      </View>
      <Text style={[styles.count, length === longest && styles.full]}>
        {length}/{longest}
      </Text>
    </View>
    <DashBorder />
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Add photos and videos"
        disabled={!canAddMedia}
        onPress={onAddMedia}
        style={({ pressed }) => [styles.target, pressed && styles.pressed]}
      >
        <Image
          source={canAddMedia ? imageRegistry.imgBlueCamera : imageRegistry.imgCameraDisabled}
          style={styles.camera}
          contentFit="contain"
        />
      </Pressable>
      <Pressable
        accessibilityRole="link"
        onPress={onGuidelines}
        style={({ pressed }) => [styles.target, pressed && styles.pressed]}
      >
        <Text style={styles.guidelines}>{strings.btnGuidelinesLbl.toUpperCase()}</Text>
      </Pressable>
    </View>
  </View>
);

/**
 * Both targets are at least 44 high and wide, however small the picture or the words are. Digits
 * of equal width keep the count from jittering while somebody types.
 */
const styles = StyleSheet.create({
  foot: { backgroundColor: colorPalette.pureWhite },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: fontRatio(12),
    minHeight: fontRatio(36),
    paddingHorizontal: percentOfWidth(5),
  },
  count: { ...textStyles.detail, fontVariant: ['tabular-nums'] },
  full: { color: colorPalette.meatRed },
  target: { minWidth: 44, minHeight: 44, justifyContent: 'center' },
  pressed: { opacity: 0.7 },
  camera: { width: fontRatio(26), height: fontRatio(26) },
  guidelines: textStyles.link,
});
