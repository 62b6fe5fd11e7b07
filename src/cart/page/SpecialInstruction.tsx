/*
 * Lets a person write a note to the kitchen and sends it to the cart. What is typed is kept in an
 * outbox piece rather than in the component, so it outlives the popup while the request is under
 * way. Confirming closes the popup and drops the piece once the cart has accepted it; giving up
 * drops it at once.
 */
import { useRef } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { usePopupShown } from '@/core/analytics/usePopupShown';
import { takePiece, type Piece } from '@/core/outbox/outbox';
import { usePiece } from '@/core/outbox/usePiece';
import { useAppSelector } from '@/core/store/hooks';
import type { Id } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { BottomPopup } from '@/ui/popups/BottomPopup';
import { useFocusOnceShown } from '@/ui/popups/useFocusOnceShown';

import { presentOrder } from '../changeCart';
import { wishFor } from '../wishFor';
import { useNote } from './useNote';

const MOST_LETTERS = 120;

/**
 * The cart id is part of the key, so text left over from one cart doesn't turn up in the field of
 * another.
 */
const keyOf = (cartId: Id | null) => `note to the chef ${cartId}`;

/** Until the cart has it, the text waits for the next look at its field. */
async function save({ current, drop }: Piece<string>): Promise<void> {
  const { content: note } = current();
  // The text may change during the request. If "less salt" was sent and the field now says "no
  // salt", the two differ and the newer text is kept, as it is after a failed request.
  if ((await wishFor('note', note)) && current().content === note) drop();
}

/** Takes the note off the open cart, and with it what waits in the field. */
export function removeNote(): void {
  // The waiting text has to go too, or the field would open with it again after the note was
  // removed.
  takePiece(keyOf(presentOrder().cartId), () => '').drop();
  void wishFor('note', '');
}

/** A note to the kitchen. */
export function SpecialInstruction({ onClose }: { onClose: () => void }) {
  const cartId = useAppSelector(({ cartReducer }) => cartReducer.cartId);
  const note = useNote();
  // The cart's note is only the starting text; a piece still waiting under this key comes before
  // it.
  const { piece, content: text } = usePiece(keyOf(cartId), () => note);
  const field = useRef<TextInput>(null);
  useFocusOnceShown(() => field.current?.focus());

  usePopupShown('Add instruction - popup', 'Cart Screen');

  const confirm = () => {
    onClose();
    void save(piece);
    void combinedEvents('add_instruction', { Instructions: text, Cart_ID: cartId });
    void combinedEvents('button_clicked', {
      Button_source: 'Add Instruction Modal',
      Button_title: 'CONFIRM',
    });
  };

  // Closing the popup in any way but the button ends here, so unconfirmed text is lost.
  const giveUp = () => {
    piece.drop();
    onClose();
  };

  return (
    <BottomPopup heading={strings.lblAddSpecialInstruction} onClose={giveUp}>
      <TextInput
        ref={field}
        multiline
        accessibilityLabel={strings.lblAddSpecialInstruction}
        maxLength={MOST_LETTERS}
        placeholder={strings.lblSpecificInstruction}
        placeholderTextColor={colorPalette.silver}
        value={text}
        onChangeText={piece.write}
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
