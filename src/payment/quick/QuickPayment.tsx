import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { useRoom } from '@/core/tables/room';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { ModalLayer } from '@/ui/popups/ModalLayer';
import { PopupCard } from '@/ui/popups/PopupCard';
import { turnedStyles } from '@/ui/popups/turnedStyles';

import { Wait } from '../waiting/Wait';

/** How far a payment in one touch is. */
export interface QuickPaymentStage {
  /** The person waits for the backend's word. */
  isVerifying: boolean;
  /** For which the backend still waits for the bank; 0 when the bank isn't what it waits for. */
  secondsLeft: number;
}

const stay = () => undefined;

/** Lies over the cart while it is paid for. Nobody can leave it before that has an end. */
export function QuickPayment({ isVerifying, secondsLeft }: QuickPaymentStage) {
  const { isTurned } = useRoom();
  return (
    <ModalLayer animationType="fade" onClose={stay}>
      {isVerifying ? (
        <Wait pendingPayment={secondsLeft} />
      ) : (
        <View style={styles.backdrop}>
          <View style={isTurned && turnedStyles.card}>
            <PopupCard>
              <Text accessibilityRole="header" style={styles.title}>
                {strings.lblWait}
              </Text>
              <Text style={styles.text}>{strings.lblInitiatingPayment}</Text>
            </PopupCard>
          </View>
        </View>
      )}
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    justifyContent: 'flex-end',
    paddingBottom: fontRatio(16),
    backgroundColor: colorPalette.modalBackground,
  },
  title: { ...textStyles.heading, textAlign: 'center' },
  text: { ...textStyles.detail, paddingVertical: fontRatio(12), textAlign: 'center' },
});
