/*
 * Hands three sample names to a vertical LoopingCarousel that can't be scrolled by hand. The rows
 * are built once, when the module loads, since they depend on nothing that changes. Touches pass
 * through the layer and screen readers skip it, so the input it lies behind works as if it weren't
 * there.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { percentOfWidth } from '@/core/tables/windowShare';
import { LoopingCarousel } from '@/ui/carousel/LoopingCarousel';

const PlaceHolderText = ({ text }: { text: string }) => (
  <View style={styles.row}>
    <Text numberOfLines={1} style={styles.text}>
      {text}
    </Text>
  </View>
);

/**
 * Shared by the carousel and its rows, so that one name fills exactly the height that shows.
 */
const ROW = fontRatio(30);

/**
 * Each text is also its key, so no name may occur twice.
 */
const names = ['My Wishlist', 'All Time Favourites', 'My Go-to Japanese Places'].map((text) => (
  <PlaceHolderText key={text} text={text} />
));

/** Names that a list could have, one after another. Lies behind an empty field. */
export const ListNamePlaceholderSlider = () => (
  <View aria-hidden pointerEvents="none" style={styles.box}>
    <LoopingCarousel
      data={names}
      width={percentOfWidth(90)}
      height={ROW}
      interval={2000}
      horizontal={false}
      scrollEnabled={false}
    />
  </View>
);

/**
 * absoluteFill takes the box out of the layout, so it adds no height to the field.
 */
const styles = StyleSheet.create({
  box: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
  row: { height: ROW, justifyContent: 'center', paddingHorizontal: fontRatio(12) },
  text: {
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(14),
    color: colorPalette.newLightSilver,
  },
});
