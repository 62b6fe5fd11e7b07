/*
 * Draws the small caption of a form field, with a red asterisk after it when the field must be
 * filled in.
 */
import { StyleSheet, Text } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';

export interface LabelPropsType {
  labelText: string;
  isMandatory?: boolean;
}

/** The words above a field; a field is mandatory unless told otherwise. */
export function Label({ labelText, isMandatory = true }: LabelPropsType) {
  // The asterisk is nested in the same text, so it wraps with the words and takes over their font
  // and size; only its colour differs.
  return (
    <Text style={styles.label}>
      {labelText}
      {isMandatory && <Text style={styles.asterisk}> *</Text>}
    </Text>
  );
}

const styles = StyleSheet.create({
  label: {
    marginBottom: fontRatio(6),
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(10),
    color: colorPalette.black,
  },
  asterisk: { color: colorPalette.meatRed },
});
