import { Image } from 'expo-image';
import { StyleSheet, Text } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { Press } from '@/ui/buttons/Press';

interface Props {
  label: string;
  /** For screen readers, where the same label stands on every coupon. */
  name?: string;
  isDisabled?: boolean;
  onPress: () => unknown;
}

/** What can be done about an offer, in a word with an arrow. */
export const OfferLink = ({ label, name, isDisabled = false, onPress }: Props) => (
  <Press
    accessibilityLabel={name}
    disabled={isDisabled}
    hitSlop={10}
    onPress={onPress}
    style={styles.link}
  >
    <Text style={textStyles.link}>{label}</Text>
    <LinkArrow />
  </Press>
);

export const LinkArrow = () => (
  <Image source={imageRegistry.newRightArrow} contentFit="contain" style={styles.arrow} />
);

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: fontRatio(4) },
  arrow: { width: fontRatio(12), height: fontRatio(12) },
});
