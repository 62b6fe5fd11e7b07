/*
 * Puts a label and an error around a text input, and passes everything else on to the input.
 */
import type { TextInputProps } from 'react-native';

import { CustomInput } from '@/ui/inputs/CustomInput';
import { LabelAndError } from '@/ui/inputs/LabelAndError';

/**
 * The value is required here, as it is trimmed on every drawing: blanks alone don't make the field
 * active.
 */
interface Props extends TextInputProps {
  label: string;
  value: string;
  isMandatory?: boolean;
  errorMessage: string | undefined;
}

export function SignUpField({ label, isMandatory, errorMessage, ...inputProps }: Props) {
  return (
    <LabelAndError labelProps={{ labelText: label, isMandatory }} errorMessage={errorMessage}>
      <CustomInput
        {...inputProps}
        active={inputProps.value.trim() !== ''}
        accessibilityLabel={label}
      />
    </LabelAndError>
  );
}
