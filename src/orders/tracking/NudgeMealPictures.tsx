/*
 * Shows a line about sharing meal pictures for tokens, but only while the order's stage is the
 * rider's pick-up and that stage is still in progress. Both fields must match: with another stage,
 * another status or a missing value the component yields false, which React draws as nothing, so
 * the parent can render it without a check of its own.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { TokensBanner } from '@/ui/widgets/TokensBanner';

import type { StageDetails } from '../trackingTypes';

/** While the rider carries the food, there is time to think of its pictures. */
export const NudgeMealPictures = ({ stageDetails }: { stageDetails: StageDetails }) =>
  stageDetails.status === 'in progress' &&
  stageDetails.current_stage === 'rider_picked_up' && (
    <TokensBanner withFullWidth withoutRoundedBorders>
      <View style={styles.row}>
        <Image source={imageRegistry.coinIcon} style={styles.coin} />
        <Text style={styles.text}>
          Share pictures of your experience & earn tokens for likes you get!
        </Text>
      </View>
    </TokensBanner>
  );

/**
 * The text may shrink, so a long line wraps beside the coin instead of pushing it out.
 */
const styles = StyleSheet.create({
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: fontRatio(5),
  },
  text: {
    flexShrink: 1,
    textAlign: 'center',
    fontFamily: fontFamilies.sofiaBold,
    fontSize: fontRatio(10),
    lineHeight: fontRatio(15),
    color: colorPalette.black,
  },
  coin: { width: fontRatio(10), height: fontRatio(10) },
});
