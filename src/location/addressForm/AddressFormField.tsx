import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { percentOfHeight } from '@/core/tables/windowShare';
import { useController, useFormContext } from '@/platform/forms/forms';
import { CustomInput } from '@/ui/inputs/CustomInput';
import { Label } from '@/ui/inputs/Label';
import { LabelAndError } from '@/ui/inputs/LabelAndError';

import type { AddressValues } from './addressRules';

interface Props {
  name: 'address_name' | 'house' | 'building_name' | 'delivery_area' | 'delivery_instruction';
  /** Above the text; the empty field shows it inside. */
  label: string;
  isRequired?: boolean;
  /** Has room for two lines. */
  isLong?: boolean;
}

/** One line of the address. */
export function AddressFormField({ name, label, isRequired = true, isLong = false }: Props) {
  const { control } = useFormContext<AddressValues>();
  const { field, fieldState } = useController({ control, name });
  // Read at every drawing: the form reports mistakes only to who has asked for them.
  const { error } = fieldState;
  const [isTyped, setTyped] = useState(false);
  const text = field.value ?? '';
  // The form itself empties the name when the type changes: that is no mistake of the person's.
  const saysWhatIsWrong = isTyped || name !== 'address_name';

  return (
    <LabelAndError
      errorMessage={saysWhatIsWrong ? error?.message : undefined}
      containerStyle={styles.field}
    >
      <View style={styles.label}>
        {text !== '' && <Label labelText={label} isMandatory={isRequired} />}
      </View>
      <CustomInput
        inputRef={field.ref}
        fontSize={percentOfHeight(1.5)}
        active={text !== ''}
        value={text}
        placeholder={label}
        // All that names the field while it is empty, so it has to be readable.
        placeholderTextColor={colorPalette.slate}
        accessibilityLabel={label}
        keyboardType="ascii-capable"
        autoCapitalize="words"
        autoCorrect={false}
        multiline={isLong}
        numberOfLines={isLong ? 2 : undefined}
        submitBehavior="blurAndSubmit"
        // Phones put the keyboard away with this key: other lines may still be to come.
        {...(Platform.OS !== 'web' && { onSubmitEditing: undefined })}
        style={[styles.text, isLong && styles.long]}
        onBlur={field.onBlur}
        onChangeText={(changed) => {
          setTyped(true);
          field.onChange(changed);
        }}
      />
    </LabelAndError>
  );
}

const styles = StyleSheet.create({
  field: { marginTop: fontRatio(10) },
  // Keeps its place while the field is empty, so that nothing moves under the first letter.
  label: { height: fontRatio(22), justifyContent: 'flex-end' },
  // The long hints just fit.
  text: { letterSpacing: 0.2 },
  long: {
    minHeight: fontRatio(60),
    paddingVertical: fontRatio(8),
    lineHeight: fontRatio(20),
    textAlignVertical: 'center',
  },
});
