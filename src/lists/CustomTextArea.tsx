import { useEffect, useRef } from 'react';
import { StyleSheet, type TextInput } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { focusAtEnd } from '@/platform/keyboard/focusAtEnd';
import { CustomInput } from '@/ui/inputs/CustomInput';
import { LabelAndError } from '@/ui/inputs/LabelAndError';

interface Props {
  label?: string;
  /** Names the field where no label stands above it. */
  accessibilityLabel?: string;
  placeholder?: string;
  value?: string;
  onChangeText: (text: string) => void;
  /** Takes the focus, also when it turns true later. */
  autoFocus?: boolean;
}

/** A box for a few lines about a list, or about a restaurant in it. */
export function CustomTextArea({
  label = '',
  accessibilityLabel = label,
  placeholder,
  value = '',
  onChangeText,
  autoFocus = false,
}: Props) {
  const field = useRef<TextInput>(null);
  useEffect(() => {
    if (autoFocus) focusAtEnd(field.current);
  }, [autoFocus]);

  return (
    <LabelAndError
      labelProps={{ labelText: label, isMandatory: false }}
      containerStyle={styles.block}
    >
      <CustomInput
        multiline
        inputRef={field}
        accessibilityLabel={accessibilityLabel}
        placeholder={placeholder}
        value={value}
        onChangeText={onChangeText}
        style={styles.box}
      />
    </LabelAndError>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: 0 },
  box: {
    height: fontRatio(106),
    padding: fontRatio(10),
    borderColor: colorPalette.silver,
    borderRadius: 4,
    letterSpacing: 0,
    textAlignVertical: 'top',
  },
});
