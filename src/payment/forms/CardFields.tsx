/*
 * Draws the four fields of a card and shapes the number and expiry as they are typed. Each field
 * reads its value and error from the surrounding form, so a FormProvider has to be above it.
 * Digits of the number go out through askAbout, and the answer returns as check, which decides the
 * logo, the longest CVV and whether the number is marked as wrong.
 */
import { StyleSheet, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { useController, useFormContext } from '@/platform/forms/forms';

import { networkLogo } from '../logos';
import { CardFormInput } from './CardFormInput';
import { expiryProblem, type CardValues, type NumberCheck } from './cardRules';
import { cardNumberText, cvvLength, digitsOf, expiryText } from './cardTyping';

interface Props {
  check: NumberCheck;
  askAbout: (digits: string) => void;
}

/** One field of the form. Whoever types in it sees no longer what was wrong before. */
function useField(name: keyof CardValues) {
  const { control, clearErrors } = useFormContext<CardValues>();
  const { field, fieldState } = useController<CardValues>({ control, name });
  return {
    value: field.value,
    problem: fieldState.error?.message,
    inputRef: field.ref,
    // AddCard's form judges again only on submit, so without clearErrors the old message would
    // stay under the corrected text.
    onChangeText(text: string) {
      field.onChange(text);
      clearErrors(name);
    },
  };
}

export function CardFields({ check, askAbout }: Props) {
  const { setError, clearErrors, setFocus } = useFormContext<CardValues>();
  const number = useField('number');
  const expiry = useField('expiry');
  const cvv = useField('cvv');
  const name = useField('name');
  // Only a plain no counts. While the answer is out isValid is undefined, and the field must not
  // look wrong then.
  const isRefused = check.isValid === false;

  const typeNumber = (typed: string) => {
    const text = cardNumberText(typed);
    // Text that can't become a card number, such as one with a seventeenth digit, is dropped: the
    // form keeps its old value and the gateway isn't asked.
    if (text === null) return;
    number.onChangeText(text);
    askAbout(digitsOf(text));
  };

  const typeExpiry = (typed: string) => {
    // The old value tells a deletion from typing: "12" after "12/" becomes "1", but after "1" it
    // becomes "12/".
    const text = expiryText(typed, expiry.value);
    expiry.onChangeText(text);
    // Five characters are a full "MM/YY". A date that has passed keeps the focus here, where it
    // has to be corrected.
    if (text.length === 5 && !expiryProblem(text, new Date())) setFocus('cvv');
  };
  // Judges the date on leaving the field, ahead of the submit. A field left empty gets the message
  // about the month.
  const leaveExpiry = () => {
    const message = expiryProblem(expiry.value, new Date());
    if (message) setError('expiry', { message });
    else clearErrors('expiry');
  };

  return (
    <>
      <CardFormInput
        {...number}
        label={strings.lblCardNumber}
        problem={isRefused ? strings.msgValidCardNumberValidation : number.problem}
        isWrong={isRefused}
        logo={networkLogo(check.network)}
        keyboardType="number-pad"
        autoComplete="cc-number"
        // Without a longest length, which would cut the end off a number with a blank in front.
        onChangeText={typeNumber}
      />
      <View style={styles.row}>
        <CardFormInput
          {...expiry}
          label={strings.lblValidThrough}
          hasLabel={expiry.value + cvv.value !== ''}
          placeholder={strings.lblMMYY}
          keyboardType="number-pad"
          autoComplete="cc-exp"
          maxLength={5}
          onChangeText={typeExpiry}
          onBlur={leaveExpiry}
          style={styles.half}
        />
        <CardFormInput
          {...cvv}
          label={strings.lblCVV}
          hasLabel={expiry.value + cvv.value !== ''}
          secureTextEntry
          keyboardType="number-pad"
          autoComplete="cc-csc"
          maxLength={cvvLength(check.network)}
          style={styles.half}
        />
      </View>
      <CardFormInput
        {...name}
        label={strings.lblNameOnCard}
        autoComplete="cc-name"
        autoCapitalize="words"
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: fontRatio(12) },
  half: { flex: 1 },
});
