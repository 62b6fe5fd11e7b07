import { useState, type ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { useRoom } from '@/core/tables/room';
import { createFormPresses, FormPresses } from '@/ui/buttons/formPresses';

import { ModalLayer } from './ModalLayer';
import { PopupCard } from './PopupCard';
import { turnedStyles } from './turnedStyles';
import { Veil } from './Veil';

interface Props {
  heading?: string;
  /** Under the heading. */
  subtitle?: string;
  /** A touch above the card, the close button and the back button ask for it. Left out, the card stays. */
  onClose?: () => void;
  /** See `PopupCard`. */
  hasList?: boolean;
  children: ReactNode;
}

/**
 * A card at the foot of the dimmed screen, for as long as it is mounted. It rises with the keyboard,
 * whose return key presses its main button.
 */
export function BottomPopup({ heading, subtitle, onClose, hasList, children }: Props) {
  const { isTurned } = useRoom();
  const { top, bottom } = useSafeAreaInsets();
  const [presses] = useState(createFormPresses);
  return (
    <ModalLayer animationType="fade" onClose={() => onClose?.()}>
      <KeyboardAvoidingView behavior="padding" style={styles.backdrop}>
        <View
          style={[
            styles.room,
            isTurned && turnedStyles.card,
            { paddingTop: top, paddingBottom: bottom + fontRatio(10) },
          ]}
        >
          <PopupCard heading={heading} subtitle={subtitle} hasList={hasList} onClose={onClose}>
            <FormPresses value={presses}>{children}</FormPresses>
          </PopupCard>
        </View>
        {/* After the card, so that a browser gives the focus to the close button. */}
        <Veil style={styles.outside} onPress={() => onClose?.()} />
      </KeyboardAvoidingView>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  // Without a level of its own, a phone would put `outside` behind it, where no touch arrives.
  backdrop: { flex: 1, zIndex: 0, backgroundColor: colorPalette.modalBackground },
  room: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  outside: { ...StyleSheet.absoluteFill, zIndex: -1 },
});
