/*
 * Draws a pill with an icon on a disc, a label and an optional arrow, without handling presses
 * itself. The pill is built once and then placed either bare or inside the solid shadow. The
 * moving tag lies over the outcome in both cases.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { percentOfWidth } from '@/core/tables/windowShare';
import { VectorAnimation } from '@/platform/animation/VectorAnimation';
import { SolidShadowWrapper } from '@/ui/buttons/SolidShadowWrapper';

interface Props {
  image: number;
  label: string;
  /** A tag in motion, at the top right. */
  showNewTag?: boolean;
  withShadow?: boolean;
  /** An arrow says that it leads somewhere. */
  next?: boolean;
  withFullWidth?: boolean;
}

/**
 * Half the height that the disc gives the pill: 36 + 2 * 3 padding + 2 * 1 border = 44. The shadow
 * takes the same radius so that its corners follow the pill's.
 */
const RADIUS = 22;

/** The look of a way to contribute. Whoever wants it to be pressed puts it into a pressable. */
export function NavigationButton({
  image,
  label,
  showNewTag = false,
  withShadow = false,
  next = true,
  withFullWidth = false,
}: Props) {
  // A label too long for its single line shrinks instead of wrapping. In full width it also fills
  // the free room, which pushes the arrow to the right end.
  const button = (
    <View style={[styles.button, withShadow && styles.outlined, withFullWidth && styles.fullWidth]}>
      <IconsWithBackground image={image} />
      <Text
        numberOfLines={1}
        adjustsFontSizeToFit
        style={[styles.label, withFullWidth && styles.fill]}
      >
        {label}
      </Text>
      {next && (
        <Image
          source={imageRegistry.imgRightArrow}
          tintColor={colorPalette.darkBlack}
          style={styles.arrow}
          contentFit="contain"
        />
      )}
    </View>
  );
  // The outer view is what the tag is positioned against. The tag comes last, so it is painted
  // over the button.
  return (
    <View>
      {withShadow ? (
        <SolidShadowWrapper shadowWidth={3} shadowRadius={RADIUS}>
          {button}
        </SolidShadowWrapper>
      ) : (
        button
      )}
      {showNewTag && <VectorAnimation source={imageRegistry.newTagAnimation} style={styles.tag} />}
    </View>
  );
}

/**
 * Defined below its use, which works because it is looked up only when NavigationButton renders.
 */
const IconsWithBackground = ({ image }: { image: number }) => (
  <View style={styles.disc}>
    <Image source={image} style={styles.icon} contentFit="contain" />
  </View>
);

/**
 * The border is there in white even without the outline, so switching the outline on changes the
 * colour and not the size. The tag starts 20 above the button and is 36 high, so 16 of it overlap.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 3,
    paddingRight: 12,
    borderWidth: 1,
    borderColor: colorPalette.white,
    borderRadius: RADIUS,
    backgroundColor: colorPalette.white,
  },
  outlined: { borderColor: colorPalette.darkBlack },
  fullWidth: { width: percentOfWidth(75) },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
    borderRadius: 18,
    backgroundColor: colorPalette.newLightYellow,
  },
  icon: { width: 26, height: 26 },
  label: {
    marginHorizontal: 8,
    fontFamily: fontFamilies.sofiaBold,
    fontSize: fontRatio(18),
    color: colorPalette.darkBlack,
  },
  fill: { flex: 1 },
  arrow: { width: 16, height: 16 },
  tag: { position: 'absolute', top: -20, right: 10, width: 70, height: 36 },
});
