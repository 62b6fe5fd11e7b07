/*
 * Draws a text link for the foot of a composer page, with its label in capitals and a pressable
 * area of at least 44 by 44 around it.
 */
import { StyleSheet, Text } from 'react-native';

import { textStyles } from '@/core/tables/textStyles';
import { Press } from '@/ui/buttons/Press';

interface Props {
  label: string;
  onPress: () => void;
}

/** A word to press in the foot of a composer. */
export const FootLink = ({ label, onPress }: Props) => (
  <Press onPress={() => onPress()} style={styles.link}>
    <Text style={textStyles.link}>{label.toUpperCase()}</Text>
  </Press>
);

const styles = StyleSheet.create({
  link: { minWidth: 44, minHeight: 44, justifyContent: 'center' },
});
