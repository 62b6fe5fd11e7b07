/*
 * Turns a type of payment method into the wording of a shared removal sheet. Heading and label go
 * in as props, the message as its child. Visibility belongs to the caller, which has to clear its
 * own state in onClose.
 */
import { Text } from 'react-native';

import { strings } from '@/core/tables/strings';
import { popupStyles } from '@/ui/popups/popupStyles';
import { RemovalSheet } from '@/ui/popups/RemovalSheet';

import type { PaymentMethodItem } from './paymentMethods';

/**
 * Rows are read by position as heading, message and label, and a type without a row would leave
 * nothing to destructure.
 */
const texts = {
  card: [strings.msgRemoveCard, strings.lblCardDetails, strings.btnYesRemoveCard],
  upi: [strings.msgRemoveVPA, strings.lblVPANoLongerSaved, strings.btnYesRemoveVPA],
  netbanking: [strings.msgRemoveBank, strings.lblBankNoLongerSaved, strings.btnYesRemoveBank],
} as const;

interface Props {
  type: PaymentMethodItem['type'];
  isVisible: boolean;
  onClose: () => void;
}

/** Asks before a method of payment goes. The samples stay, whatever the answer. */
export function RemoveMethodSheet({ type, isVisible, onClose }: Props) {
  const [heading, message, label] = texts[type];
  return (
    <RemovalSheet
      isVisible={isVisible}
      heading={heading}
      label={label}
      onRemove={() => undefined}
      onClose={onClose}
    >
      <Text style={[popupStyles.messageText, popupStyles.messageSection]}>{message}</Text>
    </RemovalSheet>
  );
}
