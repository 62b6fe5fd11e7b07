import { useEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { useController, useFormContext, useFormState } from '@/platform/forms/forms';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { AlertText } from '@/ui/frame/AlertText';
import { screenStyles } from '@/ui/frame/screenStyles';
import { useUnsaved } from '@/ui/frame/unsaved';
import { KeyboardAvoidingView } from '@/ui/inputs/KeyboardAvoidingView';

import type { AddressFields } from '../types';
import { AddressFormField } from './AddressFormField';
import { AddressFormTypes } from './AddressFormTypes';
import { nameForType, type AddressValues } from './addressRules';

interface Props {
  /** Stands above the fields and scrolls with them. */
  children?: ReactNode;
  submitActionLabel: string;
  /** Gets the address as the backend takes it. The button turns until this is done. */
  onSubmit: (address: AddressFields) => void | Promise<void>;
}

/**
 * The fields of an address and the button that submits them, once something was changed and all is
 * right. The screen holds the form's state: `useAddressForm` with a `FormProvider`.
 */
export function AddressForm({ children, submitActionLabel, onSubmit }: Props) {
  const { control, getValues, handleSubmit, setValue } = useFormContext<
    AddressValues,
    unknown,
    AddressFields
  >();
  const { errors, isDirty, isValid, isSubmitting } = useFormState({ control });
  const stays = useUnsaved(isDirty && !isSubmitting);
  const { field: type } = useController({ control, name: 'address_type' });

  useEffect(() => {
    const name = getValues('address_name');
    const wanted = nameForType(type.value, name);
    if (wanted === name) return;
    setValue('address_name', wanted, { shouldTouch: true, shouldValidate: true });
  }, [getValues, setValue, type.value]);

  async function submit(address: AddressFields): Promise<void> {
    if (await stays()) await onSubmit(address);
  }

  return (
    <KeyboardAvoidingView
      stickyFooter={
        <View style={[screenStyles.fixedBottom, screenStyles.spaceHorizontal]}>
          <PrimaryButton
            next
            label={submitActionLabel}
            disabled={!isDirty || !isValid}
            onPress={() => handleSubmit(submit)()}
          />
        </View>
      }
    >
      {children}
      <View style={screenStyles.spaceHorizontal}>
        {/* The place brings it along, so there is no field to mend it in. */}
        {errors.pincode && <AlertText style={styles.problem}>{errors.pincode.message}</AlertText>}
        <AddressFormTypes selectedType={type.value} onChange={type.onChange} />
        {type.value === 'Other' && (
          <AddressFormField name="address_name" label={strings.lblAddressNamePlaceholder} />
        )}
        <AddressFormField name="house" label={strings.lblHouseNoPlaceholder} />
        <AddressFormField name="building_name" label={strings.lblAppartmentNamePlaceholder} />
        <AddressFormField isLong name="delivery_area" label={strings.lblLocalityPlaceholder} />
        <AddressFormField
          name="delivery_instruction"
          label={strings.lblLandmarkPlaceholder}
          isRequired={false}
        />
      </View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  problem: { ...textStyles.body, marginTop: fontRatio(10), color: colorPalette.meatRed },
});
