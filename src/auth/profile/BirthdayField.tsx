/*
 * Shows the birthday in an input that can't be typed in and lays a button around it that opens a
 * date picker. The chosen date goes to the parent as text and comes back as value; the component
 * itself remembers just whether the picker is open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { strings } from '@/core/tables/strings';
import { Press } from '@/ui/buttons/Press';
import { DatePicker } from '@/ui/dates/DatePicker';

import { BillingField } from './BillingField';
import { writeBirthday } from './billingRules';

interface Props {
  /** "DD-MM-YYYY", or empty. */
  value: string;
  /** It has been saved before and stays. */
  isFixed: boolean;
  /**
   * Gets the text that writeBirthday makes of the date, not a Date.
   */
  onChange: (birthday: string) => void;
}

/** Shows the birthday; a touch asks for it while it can still be chosen. */
export function BirthdayField({ value, isFixed, onChange }: Props) {
  const [isPicking, setIsPicking] = useState(false);
  return (
    <>
      <Press
        accessibilityLabel={`${strings.lblDateOfBirth}: ${value || 'not chosen'}`}
        disabled={isFixed}
        onPress={() => setIsPicking(true)}
      >
        <View aria-hidden style={styles.untouched}>
          <BillingField
            label={strings.lblDateOfBirth}
            isMandatory={false}
            hint={strings.lblSocialDOB}
            value={value}
            placeholder={strings.lblDateOfBirthPlaceholder}
            editable={false}
            tabIndex={-1}
            style={isFixed && styles.fixed}
          />
        </View>
      </Press>
      {isPicking && (
        <DatePicker
          heading={strings.lblDateOfBirth}
          latest={new Date()}
          onClose={() => setIsPicking(false)}
          onPick={(date) => {
            // Closing the picker without a choice skips this, so the former value stays.
            onChange(writeBirthday(date));
            setIsPicking(false);
          }}
        />
      )}
    </>
  );
}

/**
 * Touches pass through the input to the button around it. That button also speaks for the hidden
 * input, with "not chosen" for an empty value.
 */
const styles = StyleSheet.create({
  untouched: { pointerEvents: 'none' },
  fixed: { color: colorPalette.silver, borderColor: colorPalette.textPlaceHolderColor },
});
