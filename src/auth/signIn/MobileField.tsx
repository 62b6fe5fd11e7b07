/*
 * Draws the number field with its fixed country code in one box. The text belongs to the parent,
 * which gets each change as it was typed, without a check in here. Local state tells whether the
 * field has the focus, and the border of the box follows it.
 */
import { useState, type RefObject } from 'react';
import { Pressable, StyleSheet, Text, TextInput, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { loginStyles } from '@/core/tables/loginStyles';
import { strings } from '@/core/tables/strings';
import { useReturnKey } from '@/ui/buttons/formPresses';

interface Props {
  /**
   * Owned by the parent, and needed on both sides: the parent can focus the field from outside,
   * and a press on the box, the "+91" included, focuses it from here. The box itself is left out
   * of the tab order and is no accessibility element, so the text field is the one stop.
   */
  inputRef: RefObject<TextInput | null>;
  mobile: string;
  onChangeText: (text: string) => void;
}

/** Takes an Indian mobile number, without the "+91" in front of it. */
export function MobileField({ inputRef, mobile, onChangeText }: Props) {
  const [isTyping, setIsTyping] = useState(false);
  // Given to the field as its submit handler, so that the return key acts for the form's main
  // button.
  const pressMainButton = useReturnKey();

  return (
    <View style={loginStyles.actionSection}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        style={[loginStyles.viewMain, isTyping && styles.typing]}
        onPress={() => inputRef.current?.focus()}
      >
        <Text style={loginStyles.countryCode}>+91</Text>
        <View style={loginStyles.viewSeparator} />
        <TextInput
          ref={inputRef}
          value={mobile}
          style={[loginStyles.txtNumberInput, styles.input]}
          accessibilityLabel={strings.lblMobileNumber}
          placeholder={strings.mobileFieldPlaceholder}
          placeholderTextColor={colorPalette.textPlaceHolderColor}
          keyboardType="numeric"
          returnKeyType="done"
          autoComplete="tel-national"
          textContentType="telephoneNumber"
          onFocus={() => setIsTyping(true)}
          onBlur={() => setIsTyping(false)}
          onSubmitEditing={pressMainButton}
          onChangeText={onChangeText}
        />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  typing: { borderColor: colorPalette.black },
  // The box around it shows the focus.
  input: { height: '100%', outlineStyle: 'solid', outlineWidth: 0, color: colorPalette.black },
});
