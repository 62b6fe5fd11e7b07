/*
 * Shows the age confirmation as a picture of a box beside its text, the whole row being one press
 * target. The tick belongs to the parent: a press only reports the opposite of isChecked, and the
 * picture changes once the parent passes the new value back.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';

interface Props {
  isChecked: boolean;
  onChange: (isChecked: boolean) => void;
}

export function SignUpAgeBox({ isChecked, onChange }: Props) {
  return (
    <Press
      accessibilityRole="checkbox"
      aria-checked={isChecked}
      onPress={() => onChange(!isChecked)}
      style={styles.row}
    >
      <Image
        source={isChecked ? imageRegistry.imgCheckBox : imageRegistry.uncheck_blackbox}
        contentFit="contain"
        style={styles.box}
      />
      <Text style={styles.text}>{strings.lblAgeConfirmation}</Text>
    </Press>
  );
}

/**
 * The row stays at least 44 high however short the text, and flex lets a long text wrap beside the
 * box.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(8),
    minHeight: 44,
    marginTop: fontRatio(8),
  },
  box: { width: percentOfHeight(2.5), height: percentOfHeight(2.5) },
  text: {
    flex: 1,
    ...textStyles.body,
  },
});
