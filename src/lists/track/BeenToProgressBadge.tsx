/*
 * Draws progress as a ring with the figures in its middle. The ring is really a whole pie with a
 * white disc laid over it, and the share of value in maxValue drives how far the pie's animation
 * has run. All measures derive from size, so the badge scales as one.
 */
import { Easing, StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { VectorAnimation } from '@/platform/animation/VectorAnimation';
import { SolidShadowWrapper } from '@/ui/buttons/SolidShadowWrapper';
import { useMoveTo } from '@/ui/frame/useMoveTo';

interface Props {
  size?: number;
  value: number;
  maxValue: number;
}

/** A pie that fills up to the share that is done. */
export function BeenToProgressBadge({ size = fontRatio(40), value, maxValue }: Props) {
  // For 2 of 5 the share is 0.4. The move starts at 0, waits 300 ms and takes 500 ms. maxValue
  // must be above zero, since 0 / 0 gives no usable number.
  const share = useMoveTo(value / maxValue, {
    from: 0,
    duration: 500,
    delay: 300,
    easing: Easing.linear,
    // The pie follows the value itself.
    useNativeDriver: false,
  });
  // With a size of 40 the hole is about 23.5 wide, which leaves a ring of some 8 on each side. The
  // pie is drawn slightly larger than the circle, 42 by 41.6, and the circle's hidden overflow
  // cuts off the rest.
  const hole = size / 1.7;
  return (
    <SolidShadowWrapper shadowRadius={size / 2} shadowWidth={size * 0.02}>
      <View style={[styles.circle, { width: size, height: size, borderRadius: size / 2 }]}>
        <VectorAnimation
          source={imageRegistry.loaderPie}
          progress={share}
          style={[styles.pie, { width: size * 1.05, height: size * 1.04 }]}
        />
        <View style={[styles.hole, { width: hole, height: hole, borderRadius: hole / 2 }]}>
          <Text style={[styles.figures, { fontSize: size / 4 }]}>
            {value}/{maxValue}
          </Text>
        </View>
      </View>
    </SolidShadowWrapper>
  );
}

const styles = StyleSheet.create({
  circle: {
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colorPalette.black,
    backgroundColor: colorPalette.ligthGrey,
  },
  pie: { position: 'absolute' },
  hole: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colorPalette.pureWhite,
  },
  figures: { fontFamily: fontFamilies.secondaryBold, color: colorPalette.black },
});
