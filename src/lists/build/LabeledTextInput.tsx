/*
 * Puts a label on a text input and, on request, a slider of sample names behind it. The caller
 * owns the value; the slider is drawn only while that is the empty string, so the first character
 * typed, even a space, removes it. Other TextInput props are passed on to the input.
 */
import type { Ref } from 'react';
import { StyleSheet, View, type TextInput, type TextInputProps } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { CustomInput } from '@/ui/inputs/CustomInput';
import { LabelAndError } from '@/ui/inputs/LabelAndError';

import { ListNamePlaceholderSlider } from './ListNamePlaceholderSlider';

interface Props extends TextInputProps {
  ref?: Ref<TextInput>;
  /**
   * Doubles as the accessibilityLabel, unless the caller passes one: inputProps are spread later
   * and win. The naming step has no visible label and does just that.
   */
  label?: string;
  value?: string;
  /** Shows names to choose from while the field is empty. */
  withPlaceholderSlider?: boolean;
}

/** The field for a list's name. */
export const LabeledTextInput = ({
  ref,
  label = '',
  value = '',
  withPlaceholderSlider = false,
  ...inputProps
}: Props) => (
  <LabelAndError
    labelProps={{ labelText: label, isMandatory: false }}
    containerStyle={styles.block}
  >
    <View style={styles.box}>
      {withPlaceholderSlider && value === '' && <ListNamePlaceholderSlider />}
      <CustomInput
        inputRef={ref}
        accessibilityLabel={label}
        value={value}
        {...inputProps}
        style={styles.input}
      />
    </View>
  </LabelAndError>
);

/**
 * The input's style is set after inputProps, so a style from the caller has no effect.
 */
const styles = StyleSheet.create({
  block: { marginTop: 0 },
  box: { height: fontRatio(42) },
  input: {
    flex: 1,
    minHeight: 0,
    paddingHorizontal: fontRatio(11),
    borderColor: colorPalette.silver,
    letterSpacing: 0,
  },
});
