/*
 * Stacks a field's label, the field itself and its error message, leaving out the label or the
 * message when there is no text for it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { percentOfHeight } from '@/core/tables/windowShare';
import { AlertText } from '@/ui/frame/AlertText';

import { Label, type LabelPropsType } from './Label';

interface Props {
  children: ReactNode;
  labelProps?: LabelPropsType;
  errorMessage?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A field between its label and what is wrong with its text. */
export function LabelAndError({ children, labelProps, errorMessage, containerStyle }: Props) {
  // `Boolean` turns an empty string into false, so no bare string ends up as a child of the
  // `View`. An empty message, with which `judged` stops a form silently, therefore draws nothing
  // here.
  return (
    <View style={[styles.block, containerStyle]}>
      {Boolean(labelProps?.labelText) && <Label {...labelProps!} />}
      {children}
      {Boolean(errorMessage) && <AlertText style={styles.error}>{errorMessage}</AlertText>}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: fontRatio(16) },
  error: {
    marginTop: percentOfHeight(0.5),
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(8),
    color: colorPalette.meatRed,
  },
});
