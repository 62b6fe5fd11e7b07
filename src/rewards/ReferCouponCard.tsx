/*
 * Shows one coupon as a row of a picture, a dashed divider, a text and a button that copies the
 * code. A lock changes the whole row: another picture, a waiting line instead of the code, a paler
 * ground and no button. The one piece of state is the copied flag, which is raised only after
 * copyCode reports success.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { copyCode } from '@/core/util/copyCode';
import { Press } from '@/ui/buttons/Press';
import { useBriefly } from '@/ui/frame/useBriefly';
import { DashedDivider } from '@/ui/widgets/DashedDivider';

interface Props {
  /**
   * Not drawn while the coupon is locked; the waiting line takes its place.
   */
  couponCode: string;
  /** The line under the code. */
  offerSavingTitle?: string;
  /**
   * Takes away the copy button alone, and the code stays readable. A locked coupon has no button
   * whatever is passed here.
   */
  hideBtn?: boolean;
  /** The coupon can't be used yet. */
  isLocked?: boolean;
}

/**
 * How long the button says that the code is copied, in milliseconds.
 */
const SAYS_COPIED_MS = 2000;

/** A coupon that inviting somebody has brought. */
export function ReferCouponCard({
  couponCode,
  offerSavingTitle = '',
  hideBtn = false,
  isLocked = false,
}: Props) {
  // The flag turns the label and colours of the button and also disables it, so a second press
  // does nothing until the flag falls. A copy that fails leaves it down, and the button can be
  // pressed again at once.
  const [isCopied, sayCopied] = useBriefly(SAYS_COPIED_MS);

  return (
    <View style={[styles.card, isLocked && styles.locked]}>
      <Image
        source={isLocked ? imageRegistry.lockWithShadow : imageRegistry.referralIcon}
        style={styles.icon}
        contentFit="contain"
      />
      <DashedDivider />
      {isLocked ? (
        <Text numberOfLines={2} style={[textStyles.detail, styles.texts]}>
          Your coupon will be available to redeem within 3 hours!
        </Text>
      ) : (
        <View style={styles.texts}>
          <Text numberOfLines={1} style={textStyles.cardTitle}>
            {couponCode}
          </Text>
          {offerSavingTitle !== '' && (
            <Text numberOfLines={1} style={textStyles.detail}>
              {offerSavingTitle}
            </Text>
          )}
        </View>
      )}
      {!hideBtn && !isLocked && (
        <Press
          disabled={isCopied}
          hitSlop={10}
          onPress={() => void copyCode(couponCode).then((isDone) => isDone && sayCopied())}
        >
          <Text style={[styles.copy, isCopied && styles.copied]}>
            {isCopied ? 'Copied' : 'Copy'}
          </Text>
        </Press>
      )}
    </View>
  );
}

/**
 * The locked ground is white at about half opacity, as hex 80 is 128 of 255. The copy label hides
 * its overflow because iOS would otherwise paint the background of a text past its rounded
 * corners.
 */
const styles = StyleSheet.create({
  card: {
    width: percentOfWidth(90),
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(12),
    padding: fontRatio(12),
    borderWidth: 1,
    borderColor: colorPalette.silver,
    borderRadius: fontRatio(8),
    backgroundColor: colorPalette.pureWhite,
  },
  locked: { backgroundColor: '#FFFFFF80' },
  icon: { width: fontRatio(32), height: fontRatio(32) },
  texts: { flex: 1 },
  copy: {
    overflow: 'hidden',
    paddingHorizontal: fontRatio(10),
    paddingVertical: fontRatio(5),
    borderWidth: 1,
    borderColor: colorPalette.eggPlant,
    borderRadius: fontRatio(6),
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(11),
    lineHeight: fontRatio(16),
    color: colorPalette.eggPlant,
    backgroundColor: colorPalette.pureWhite,
  },
  copied: {
    borderColor: colorPalette.green,
    color: colorPalette.pureWhite,
    backgroundColor: colorPalette.green,
  },
});
