/*
 * Explains an empty page in one of two ways, depending on whether an unserved place is given. With
 * a place it shows a title, the name of the place and a button to ask about it again. Without one
 * there is another title with a text below, and nothing to check.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import type { ActiveLocation } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { asLines } from '@/core/text/asLines';
import { placeText } from '@/location/placeText';

import { CheckAgain } from './CheckAgain';

/**
 * Each pair of strings is joined by a line break, so the second half starts on its own line.
 */
const noPlace = {
  title: `${strings.lblShareLocation1}\n${strings.lblShareLocation2}`,
  text: `${strings.lblEnterLocation1}\n${strings.lblEnterLocation2}`,
};

/** Says why there are no restaurants to see. */
export function WhyHere({ unserved }: { unserved: ActiveLocation | undefined }) {
  // Undefined without a place, and possibly empty with one. The `!!name` below turns both into
  // false, because React Native doesn't accept a bare string inside a View.
  const name = unserved && placeText(unserved);
  return (
    <View style={styles.block}>
      <Image source={imageRegistry.mapZeroStateIcon} style={styles.picture} contentFit="contain" />
      <Text accessibilityRole="header" style={styles.title}>
        {unserved ? asLines(strings.lblShareLocation11) : noPlace.title}
      </Text>
      {!unserved && <Text style={styles.text}>{noPlace.text}</Text>}
      {!!name && (
        <Text numberOfLines={3} style={styles.text}>
          {strings.lblSelectedLocation}: <Text style={styles.name}>{name}</Text>
        </Text>
      )}
      {unserved && <CheckAgain place={unserved} />}
    </View>
  );
}

/**
 * `name` sets the font alone: as a Text within a Text it takes its size and colour from the one
 * around it.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', paddingTop: fontRatio(28), paddingBottom: fontRatio(22) },
  picture: { width: fontRatio(72), height: fontRatio(72) },
  title: {
    marginTop: fontRatio(14),
    textAlign: 'center',
    fontFamily: fontFamilies.sofiaExtraBold,
    fontSize: fontRatio(22),
    lineHeight: fontRatio(27),
    color: colorPalette.black,
  },
  text: {
    marginTop: fontRatio(8),
    textAlign: 'center',
    ...textStyles.body,
  },
  name: { fontFamily: fontFamilies.secondarySemiBold },
});
