/*
 * Connects one text field of the sign-up form to the input that shows it, with the label and error
 * around it. The form is found through context, so the field must be rendered inside the
 * FormProvider.
 */
import type { TextInputProps } from 'react-native';

import { useController } from '@/platform/forms/forms';
import { CustomInput } from '@/ui/inputs/CustomInput';
import { LabelAndError } from '@/ui/inputs/LabelAndError';

import type { SignUpValues } from './signUpRules';

interface Props extends TextInputProps {
  name: 'name' | 'email' | 'referralCode';
  label: string;
  isMandatory?: boolean;
  /** What the account already says; the emptied field offers it again. */
  known?: string;
  onLeave: () => void;
}

/**
 * An empty form value falls back to known for display: with known "Asha Rao", deleting the last
 * letter shows "Asha Rao" again, and nothing here writes it to the form. inputProps are spread
 * first, so the props set after them win.
 */
export function SignUpField({ name, label, isMandatory, known, onLeave, ...inputProps }: Props) {
  const { field, fieldState } = useController<SignUpValues, Props['name']>({ name });
  const { error } = fieldState;
  const value = field.value || (known ?? '');
  return (
    <LabelAndError labelProps={{ labelText: label, isMandatory }} errorMessage={error?.message}>
      <CustomInput
        {...inputProps}
        inputRef={field.ref}
        value={value}
        active={value.trim() !== ''}
        accessibilityLabel={label}
        onChangeText={field.onChange}
        onBlur={() => {
          field.onBlur();
          onLeave();
        }}
      />
    </LabelAndError>
  );
}
