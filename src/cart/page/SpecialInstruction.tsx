import { useRef, useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { usePopupShown } from '@/core/analytics/usePopupShown';
import { useAppSelector } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { BottomPopup } from '@/ui/popups/BottomPopup';
import { useFocusOnceShown } from '@/ui/popups/useFocusOnceShown';

const MOST_LETTERS = 120;

interface Props {
  /** What was written before and couldn't be saved. */
  unsaved: string | undefined;
  onClose: () => void;
  updateCart: (text: string) => void;
}

/** A note to the kitchen. */
export function SpecialInstruction({ unsaved, onClose, updateCart }: Props) {
  const { cart, cartId } = useAppSelector(({ cartReducer }) => cartReducer);
  const [text, setText] = useState(unsaved ?? cart.cooking_instructions ?? '');
  const field = useRef<TextInput>(null);
  useFocusOnceShown(() => field.current?.focus());

  usePopupShown('Add instruction - popup', 'Cart Screen');

  const confirm = () => {
    updateCart(text);
    void combinedEvents('add_instruction', { Instructions: text, Cart_ID: cartId });
    void combinedEvents('button_clicked', {
      Button_source: 'Add Instruction Modal',
      Button_title: 'CONFIRM',
    });
  };

  return (
    <BottomPopup heading={strings.lblAddSpecialInstruction} onClose={onClose}>
      <TextInput
        ref={field}
        multiline
        accessibilityLabel={strings.lblAddSpecialInstruction}
        maxLength={MOST_LETTERS}
        placeholder={strings.lblSpecificInstruction}
        placeholderTextColor={colorPalette.silver}
        value={text}
        onChangeText={setText}
        style={styles.field}
      />
      <Text style={styles.counter}>{`${text.length}/${MOST_LETTERS}`}</Text>
      <View style={styles.button}>
        <PrimaryButton
          next
          label={strings.btnConfirm}
          width={percentOfWidth(86)}
          disabled={text.trim() === ''}
          onPress={confirm}
        />
      </View>
    </BottomPopup>
  );
}

const styles = StyleSheet.create({
  field: {
    ...textStyles.body,
    height: fontRatio(90),
    marginTop: fontRatio(14),
    padding: fontRatio(10),
    borderWidth: 1,
    borderColor: colorPalette.newLightGrey,
    borderRadius: fontRatio(8),
    textAlignVertical: 'top',
  },
  counter: { ...textStyles.detail, marginTop: fontRatio(4), textAlign: 'right' },
  button: { alignItems: 'center', marginTop: fontRatio(12) },
});
