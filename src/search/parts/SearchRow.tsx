import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { getHighlightText, getSubstringHighlighted } from '@/core/text/highlight';
import { Press } from '@/ui/buttons/Press';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';
import { UserProfileImage } from '@/ui/images/UserProfileImage';
import { ResultSkeleton } from '@/ui/skeletons/ResultSkeleton';

interface Props {
  name: string;
  /** Left out: the row searches for its name, and has a magnifying glass. */
  image?: string | null;
  detail?: string;
  /** What is purple in the name. */
  term?: string;
  isRound?: boolean;
  /** Without a photo, initials stand for somebody. */
  isPerson?: boolean;
  /** Shows how the name begins, rather than the words around the term. */
  isFromStart?: boolean;
  onPress: () => void;
}

/** A row of the search page: a suggestion, a restaurant, or a text to search for. */
export function SearchRow({
  name,
  image,
  detail,
  term,
  isRound = false,
  isPerson = false,
  isFromStart = false,
  onPress,
}: Props) {
  return (
    <Press onPress={onPress} style={styles.row}>
      {isPerson ? (
        <View aria-hidden>
          <UserProfileImage name={name} url={image} size={SIDE} />
        </View>
      ) : image === undefined ? (
        <View style={[styles.picture, styles.iconBox]}>
          <Image source={imageRegistry.mingCuteSearch} style={styles.icon} contentFit="contain" />
        </View>
      ) : (
        <GumletScaledImage
          source={{ uri: image }}
          defaultSource={isRound ? imageRegistry.cuisineFallback : undefined}
          style={[styles.picture, isRound && styles.round]}
          contentFit="cover"
        />
      )}
      <View style={styles.texts}>
        {isFromStart ? (
          <Text numberOfLines={2} style={[textStyles.strongBody, styles.name]}>
            {getSubstringHighlighted(name, term, NAME) ?? name}
          </Text>
        ) : (
          getHighlightText(name, term, styles.name, 1)
        )}
        {Boolean(detail) && (
          <Text numberOfLines={1} style={styles.detail}>
            {detail}
          </Text>
        )}
      </View>
    </Press>
  );
}

const SIDE = Math.round(fontRatio(44));
const CORNER = percentOfWidth(2);
const GAP = fontRatio(12);
const SPACE = fontRatio(7);
const NAME = fontRatio(13);

/** Stands in for a row of the search page while a search is on its way. */
export const SearchRowSkeleton = () => (
  <View style={styles.skeleton}>
    <ResultSkeleton side={SIDE} corner={CORNER} gap={GAP} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: SPACE },
  skeleton: { height: SIDE + 2 * SPACE, paddingTop: SPACE },
  picture: { width: SIDE, height: SIDE, borderRadius: CORNER },
  round: { borderRadius: SIDE / 2 },
  iconBox: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colorPalette.newLightYellow,
  },
  icon: { width: fontRatio(20), height: fontRatio(20) },
  texts: { flex: 1, marginLeft: GAP },
  name: { fontSize: NAME, lineHeight: fontRatio(19) },
  detail: {
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(10.5),
    lineHeight: fontRatio(16),
    color: colorPalette.slate,
  },
});
