/*
 * A pressable label with an arrow for opening the tax breakdown. The open state belongs to the
 * parent, which must pass the new value back in for the arrow to turn.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { Press } from '@/ui/buttons/Press';

interface Props {
  isOpen: boolean;
  /**
   * Receives the state wanted next, not a request to toggle.
   */
  setIsOpen: (isOpen: boolean) => void;
}

/** The taxes of a bill in one word; a press shows what they are made of. */
export const TaxesLabel = ({ isOpen, setIsOpen }: Props) => (
  <Press aria-expanded={isOpen} hitSlop={8} style={styles.label} onPress={() => setIsOpen(!isOpen)}>
    <Text style={textStyles.body}>{strings.lblApplicableTaxes}</Text>
    <Image
      source={imageRegistry.imgArrowDown}
      style={[styles.arrow, isOpen && styles.turned]}
      contentFit="contain"
    />
  </Press>
);

/**
 * Half a turn makes the down arrow point up while the breakdown is open.
 */
const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(6) },
  arrow: { width: fontRatio(10), height: fontRatio(10) },
  turned: { transform: [{ rotate: '180deg' }] },
});
