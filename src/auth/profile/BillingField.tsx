/*
 * Draws one labelled input of the billing form, with an optional hint below it and an optional
 * problem that LabelAndError shows.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, Text } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { CustomInput } from '@/ui/inputs/CustomInput';
import { LabelAndError } from '@/ui/inputs/LabelAndError';

interface Props extends ComponentProps<typeof CustomInput> {
  label: string;
  isMandatory?: boolean;
  /** What the text is for. */
  hint?: string;
  problem?: string;
}

/**
 * The remaining props are spread last, so a caller's own accessibilityLabel or active wins over
 * the ones derived here. By default the input is active as soon as its value isn't empty.
 */
export const BillingField = ({ label, isMandatory, hint, problem, ...inputProps }: Props) => (
  <LabelAndError labelProps={{ labelText: label, isMandatory }} errorMessage={problem}>
    <CustomInput accessibilityLabel={label} active={Boolean(inputProps.value)} {...inputProps} />
    {hint && <Text style={styles.hint}>{hint}</Text>}
  </LabelAndError>
);

const styles = StyleSheet.create({
  hint: { ...textStyles.detail, marginTop: fontRatio(4) },
});
