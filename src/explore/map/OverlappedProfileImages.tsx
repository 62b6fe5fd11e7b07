/*
 * Draws up to three overlapping round faces and, where there are more friends than faces, a veil
 * with a number on the last one. The faces come from profiles and the number from profilesCount,
 * which may be greater than the length of that list.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { Avatar } from '@/ui/images/Avatar';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';

import type { ExploreMapMarker } from './types';

const MOST_SHOWN = 3;

interface Props {
  profiles: ExploreMapMarker['friends'];
  /** How many friends there are in all. */
  profilesCount: number;
  /** They stand before the name, not behind it. */
  positionLeft: boolean;
}

/** The first few friends who know a restaurant, and how many more there are. */
export function OverlappedProfileImages({ profiles, profilesCount, positionLeft }: Props) {
  // Without a face there is nothing to carry the veil, so nothing is drawn, whatever profilesCount
  // says.
  if (profiles.length === 0) return null;
  const shown = profiles.slice(0, MOST_SHOWN);
  // With 3 faces for 10 friends this is 7, and the veil reads +8, as the covered face is counted
  // too. From 100 friends on it reads 99+. At zero or below there is no veil.
  const hidden = profilesCount - shown.length;
  // A picture address that is missing or only spaces falls back to an Avatar made from the name.
  return (
    <View style={[styles.row, positionLeft ? styles.before : styles.behind]}>
      {shown.map(({ id, display_name, image_url }, index) => (
        <View key={id} style={[styles.face, index > 0 && styles.overlap]}>
          {image_url?.trim() ? (
            <GumletScaledImage
              source={{ uri: image_url }}
              contentFit="cover"
              style={styles.picture}
            />
          ) : (
            <Avatar
              name={display_name}
              width={FACE}
              height={FACE}
              borderRadius={FACE / 2}
              fontSize={fontRatio(10)}
            />
          )}
          {index === shown.length - 1 && hidden > 0 && (
            <View style={styles.veil}>
              <Text numberOfLines={1} style={styles.count}>
                {/* The one under the veil counts, too. */}
                {profilesCount > 99 ? '99+' : `+${hidden + 1}`}
              </Text>
            </View>
          )}
        </View>
      ))}
    </View>
  );
}

/**
 * The component may use this from above because it reads it only when rendering. The styles below
 * are built while the module loads, so it must stay before them.
 */
const FACE = fontRatio(20);

/**
 * Hidden overflow cuts the picture and the square veil to the round face.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  before: { marginRight: fontRatio(2) },
  behind: { marginLeft: fontRatio(2) },
  face: {
    width: FACE,
    height: FACE,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colorPalette.pureWhite,
    borderRadius: FACE / 2,
    backgroundColor: colorPalette.ligthGrey,
  },
  overlap: { marginLeft: -6 },
  picture: { width: FACE, height: FACE },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#00000099',
  },
  count: {
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(7),
    color: colorPalette.pureWhite,
  },
});
