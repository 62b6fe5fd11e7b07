import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { useReturnKey } from '@/ui/buttons/formPresses';

interface Props extends TextInputProps {
  /** Draws the border dark: the screens set it while the field holds text. */
  active?: boolean;
  fontSize?: number;
  inputRef?: Ref<TextInput>;
  /** Runs when the field loses focus, unless `onBlur` is given. */
  customOnBlur?: () => void;
}

/** The text field of all forms. Takes every property of a text input. */
export function CustomInput({
  value,
  active = false,
  fontSize = fontRatio(14),
  style,
  inputRef,
  customOnBlur,
  ...inputProps
}: Props) {
  const pressMainButton = useReturnKey();
  return (
    <TextInput
      ref={inputRef}
      value={value}
      // A filled field would have no name.
      accessibilityLabel={inputProps.placeholder}
      keyboardType="default"
      placeholderTextColor={colorPalette.textPlaceHolderColor}
      onBlur={customOnBlur}
      onSubmitEditing={pressMainButton}
      {...inputProps}
      style={[
        styles.input,
        { fontSize },
        value ? styles.text : styles.hint,
        active && styles.active,
        style,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  input: {
    minHeight: percentOfHeight(6),
    paddingHorizontal: percentOfWidth(2),
    paddingVertical: fontRatio(8),
    borderWidth: 1,
    borderColor: colorPalette.blackWithOpactity,
    borderRadius: 5,
    letterSpacing: 1,
    color: colorPalette.black,
  },
  active: { borderColor: colorPalette.black },
  text: { fontFamily: fontFamilies.secondaryRegular },
  hint: { fontFamily: fontFamilies.secondaryPoppinsRegular },
});
