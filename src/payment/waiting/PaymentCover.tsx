import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { useRoom } from '@/core/tables/room';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { ModalLayer } from '@/ui/popups/ModalLayer';
import { PopupCard } from '@/ui/popups/PopupCard';
import { turnedStyles } from '@/ui/popups/turnedStyles';

import { Wait, type WaitProps } from './Wait';

export interface PaymentCoverProps extends Partial<WaitProps> {
  /** The person waits for the backend's word. Before that, for the bank's page. */
  isVerifying?: boolean;
  /** The back button: nobody leaves in another way before it is known where the money is. */
  onBack?: () => void;
}

/** Lies over a page from the press that pays until the end: nothing else can be pressed meanwhile. */
export function PaymentCover({
  isVerifying = false,
  onBack,
  pendingPayment = 0,
  ...wait
}: PaymentCoverProps) {
  const { isTurned } = useRoom();
  return (
    <ModalLayer animationType="fade" onClose={() => onBack?.()}>
      {isVerifying ? (
        <Wait pendingPayment={pendingPayment} {...wait} />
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
