/*
 * Edits the bio inside a social form and counts its characters below the input. The text lives in
 * the form that control belongs to, under the name 'bio', so this component keeps no state.
 */
import { StyleSheet, Text } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight } from '@/core/tables/windowShare';
import { useController, type Control } from '@/platform/forms/forms';
import { CustomInput } from '@/ui/inputs/CustomInput';
import { LabelAndError } from '@/ui/inputs/LabelAndError';

import type { SocialValues } from './socialForms';

/**
 * Both the limit of the input and the second number of the counter: "Biryani." shows as 8/150.
 */
const LONGEST = 150;

export function BioField({ control }: { control: Control<SocialValues> }) {
  // The value has to be a string from the start, as its length is read while rendering. Handing
  // field.ref to the input lets setFocus('bio') reach it.
  const { field } = useController({ control, name: 'bio' });
  return (
    <LabelAndError labelProps={{ labelText: 'Bio', isMandatory: false }}>
      <CustomInput
        inputRef={field.ref}
        value={field.value}
        active={field.value !== ''}
        accessibilityLabel="Bio"
        placeholder="Enter bio"
        multiline
        maxLength={LONGEST}
        returnKeyType="done"
        onChangeText={field.onChange}
        style={styles.input}
      />
      <Text style={styles.count}>
        {field.value.length}/{LONGEST}
      </Text>
    </LabelAndError>
  );
}

const styles = StyleSheet.create({
  input: { height: percentOfHeight(20), textAlignVertical: 'top' },
  count: { ...textStyles.detail, marginTop: fontRatio(4), textAlign: 'right' },
});
