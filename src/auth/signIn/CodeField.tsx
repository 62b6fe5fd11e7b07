/*
 * Shows a code as a row of boxes while a single text field on top of them takes the input. The
 * component holds no copy of the code: the parent passes it in, the boxes draw its characters, and
 * the field reports changes through onChange once readCode has made sense of the text. Its own
 * state is the focus, which decides whether a box is marked as the current one.
 */
import { useState, type Ref } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { useReturnKey } from '@/ui/buttons/formPresses';

import { CODE_LENGTH, readCode } from './oneTimeCode';

interface Props {
  code: string;
  onChange: (code: string) => void;
  isRefused?: boolean;
  inputRef?: Ref<TextInput>;
}

/**
 * The positions 0 to CODE_LENGTH - 1, built once because the number of boxes does not change.
 */
const BOXES = Array.from({ length: CODE_LENGTH }, (_, position) => position);

/**
 * Six boxes that belong to one invisible text field on top of them: so the system can offer the
 * code of a message, and a long touch can paste one.
 */
export function CodeField({ code, onChange, isRefused = false, inputRef }: Props) {
  const [isFocused, setIsFocused] = useState(false);
  const pressMainButton = useReturnKey();
  // The box that is marked, or -1 for none while the field has no focus. After three digits it is
  // position 3, the fourth box. With all six typed the length is 6, and the minimum keeps the mark
  // on the last box, position 5.
  const current = isFocused ? Math.min(code.length, CODE_LENGTH - 1) : -1;

  return (
    <View style={styles.row}>
      {BOXES.map((position) => (
        <View
          key={position}
          aria-hidden
          style={[styles.box, isRefused && styles.refused, position === current && styles.current]}
        >
          <Text style={[styles.digit, position >= code.length && styles.empty]}>
            {code[position] ?? '0'}
          </Text>
        </View>
      ))}
      <TextInput
        ref={inputRef}
        value={code}
        autoFocus
        caretHidden
        accessibilityLabel="Six-digit code"
        keyboardType="number-pad"
        textContentType="oneTimeCode"
        autoComplete="one-time-code"
        importantForAutofill="yes"
        style={styles.input}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        onSubmitEditing={pressMainButton}
        // Without a longest length, which would cut a pasted message before its code.
        onChangeText={(text) => {
          // Text from which readCode gets no code is null and goes no further; as the field is
          // controlled, it keeps the code it had. The check is for null and not for a falsy value,
          // so that an empty code still gets through when everything is deleted.
          const read = readCode(text);
          if (read !== null) onChange(read);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 4,
    height: fontRatio(43),
  },
  box: {
    width: fontRatio(44),
    height: fontRatio(42),
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colorPalette.silver,
    borderRadius: 5,
  },
  current: { borderColor: colorPalette.black },
  refused: { borderColor: colorPalette.meatRed },
  digit: {
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(16),
    color: colorPalette.black,
  },
  empty: { color: colorPalette.textPlaceHolderColor },
  input: {
    ...StyleSheet.absoluteFill,
    padding: 0,
    // Invisible, yet not to the system, which ignores fields without opacity.
    color: 'transparent',
    backgroundColor: 'transparent',
    fontSize: 16,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
