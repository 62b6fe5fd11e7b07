/*
 * Draws one round face of an overlapping row, pulled to the left over its neighbour. The last face
 * shown gets a dark cover with a count when the group has more people than faces shown. The caller
 * must give the same two counts to each face of a row, since both the overlap and the label follow
 * from them.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';

import { GumletScaledImage } from './GumletScaledImage';

interface Props {
  url: string;
  /** From 1. */
  position: number;
  shownCount: number;
  totalCount: number;
}

/** What stands on the last face: how many there are from it on. */
const restLabel = (shownCount: number, totalCount: number): string =>
  totalCount > 99 ? '99+' : `+${totalCount - shownCount + 1}`;

/** One face of a row, over the edge of the one before. */
export function OverlappedImage({ url, position, shownCount, totalCount }: Props) {
  // The overlap shrinks along the row: with three faces the second moves by 4 * 2 = 8 and the
  // third by 4 * 1 = 4, before scaling. The first has nothing to its left to cover.
  const overlap = position === 1 ? 0 : fontRatio(4 * (shownCount - position + 1));
  const place = { marginLeft: -overlap };
  if (position < shownCount || shownCount === totalCount) {
    return (
      <GumletScaledImage source={{ uri: url }} style={[styles.circle, place]} contentFit="cover" />
    );
  }
  // The covered face counts among the rest: with 3 shown of 10 the label is +8, for the 7 unseen
  // and this one.
  return (
    <View style={[styles.circle, place]}>
      <GumletScaledImage source={{ uri: url }} style={styles.picture} contentFit="cover" />
      <View style={styles.cover}>
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.count}>
          {restLabel(shownCount, totalCount)}
        </Text>
      </View>
    </View>
  );
}

const SIDE = fontRatio(22);

/**
 * The picture's margins of -1 make up for the circle's border, inside which it would otherwise
 * start.
 */
const styles = StyleSheet.create({
  circle: {
    width: SIDE,
    height: SIDE,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colorPalette.pureWhite,
    borderRadius: SIDE / 2,
    backgroundColor: colorPalette.ligthGrey,
  },
  picture: { width: SIDE, height: SIDE, marginLeft: -1, marginTop: -1 },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#00000099',
  },
  count: {
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(10),
    color: colorPalette.white,
  },
});
