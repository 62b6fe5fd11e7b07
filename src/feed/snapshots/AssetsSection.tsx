/*
 * Lays out up to four pictures in a row, sized by how many there are. Names stand below the
 * pictures that have one, and the last of four is covered with a count when others are left out.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';

import type { Asset } from './snapshot';

const MOST = 4;
const ROW = percentOfWidth(81);
const GAP = percentOfWidth(3);

/** The first few pictures of a post, and how many more there are. */
export function AssetsSection({ assets }: { assets: readonly Asset[] }) {
  const shown = assets.slice(0, MOST);
  // At least two places, so a single picture takes about half the row, and an empty list doesn't
  // divide by 0.
  const places = Math.max(shown.length, 2);
  // In percent of the window, two pictures get (81 - 2 * 3) / 2 = 37.5 each and four get 17.25.
  // The row spreads what is left between them.
  const width = (ROW - places * GAP) / places;
  return (
    <View style={styles.row}>
      {shown.map(({ url, name }, index) => {
        // The covered picture counts too: of 7, three stay clear and the fourth says +4.
        const more = index === MOST - 1 && assets.length > MOST ? assets.length - MOST + 1 : 0;
        const caption = more === 0 && name;
        const height = shown.length === MOST ? width : percentOfWidth(caption ? 14 : 20);
        const picture = (
          <GumletScaledImage
            key={index}
            source={{ uri: url }}
            style={{ width, height, borderRadius: fontRatio(8) }}
            contentFit="cover"
          />
        );
        // An empty name ends here as well, so no bare string gets into the View below.
        if (more === 0 && !caption) return picture;
        return (
          <View key={index} style={{ width }}>
            {picture}
            {more > 0 && (
              <View style={[styles.cover, { height }]}>
                <Text style={styles.more}>+{more} MORE</Text>
              </View>
            )}
            {caption && (
              <Text numberOfLines={1} style={styles.name}>
                {caption}
              </Text>
            )}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  cover: {
    position: 'absolute',
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: fontRatio(8),
    backgroundColor: '#00000099',
  },
  more: {
    textAlign: 'center',
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(11),
    lineHeight: fontRatio(15),
    color: colorPalette.pureWhite,
  },
  name: { ...textStyles.detail, marginTop: fontRatio(2) },
});
