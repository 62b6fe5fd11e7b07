import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';

import { ModalLayer } from './ModalLayer';
import { PopupCard } from './PopupCard';

interface Props {
  heading?: string;
  /** A touch above the card, the close button and the back button ask for it. Left out, the card stays. */
  onClose?: () => void;
  children: ReactNode;
}

/** A card at the foot of the dimmed screen, for as long as it is mounted. */
export function BottomPopup({ heading, onClose, children }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <ModalLayer animationType="fade" onClose={() => onClose?.()}>
      <View style={[styles.backdrop, { paddingTop: top, paddingBottom: bottom + fontRatio(10) }]}>
        <PopupCard heading={heading} onClose={onClose}>
          {children}
        </PopupCard>
        {/* After the card, so that a browser gives the focus to the close button. */}
        <Pressable aria-hidden tabIndex={-1} style={styles.outside} onPress={() => onClose?.()} />
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: colorPalette.modalBackground },
  outside: { ...StyleSheet.absoluteFill, zIndex: -1 },
});
