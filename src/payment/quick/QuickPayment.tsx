import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type {
  PaymentError,
  SelectedPaymentMethod,
  VerifyPaymentResult,
} from '@/core/store/paymentTypes';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import type { UpiApp } from '@/platform/paymentGateway/types';
import { ModalLayer } from '@/ui/popups/ModalLayer';
import { PopupCard } from '@/ui/popups/PopupCard';

import { payQuickly } from './payQuickly';
import type { PurchaseEvents } from '../afterPayment';
import { paymentWorld } from '../paymentWorld';
import { Wait } from '../waiting/Wait';

interface Props {
  selectedMethod: SelectedPaymentMethod | UpiApp;
  closePopup: (error: PaymentError) => void;
  popupConfirmation: (result: VerifyPaymentResult) => void;
  eventDataforPurchaseEvent: PurchaseEvents;
}

const stay = () => undefined;

/** Pays for the open cart as soon as it is mounted. Nobody can leave it before it has an end. */
export function QuickPayment({
  selectedMethod,
  closePopup,
  popupConfirmation,
  eventDataforPurchaseEvent,
}: Props) {
  const [isVerifying, setVerifying] = useState(false);
  const [pendingPayment, setPendingPayment] = useState(0);

  const pay = useEffectEvent(async () => {
    const outcome = await payQuickly(paymentWorld, selectedMethod, eventDataforPurchaseEvent, {
      // An earlier payment may have been asked about before.
      onOrder: () => setVerifying(false),
      onVerifying: () => setVerifying(true),
      onPending: ({ time_left: seconds = 0 }) => setPendingPayment(seconds),
    });
    if (outcome.kind === 'paid') popupConfirmation(outcome.result);
    if (outcome.kind === 'failed') closePopup(outcome.error);
  });
  useEffect(() => void pay(), []);

  return (
    <ModalLayer animationType="fade" onClose={stay}>
      {isVerifying ? (
        <Wait pendingPayment={pendingPayment} />
      ) : (
        <View style={styles.backdrop}>
          <PopupCard>
            <Text accessibilityRole="header" style={styles.title}>
              {strings.lblWait}
            </Text>
            <Text style={styles.text}>{strings.lblInitiatingPayment}</Text>
          </PopupCard>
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
