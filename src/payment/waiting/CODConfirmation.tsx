/*
 * Asks for a last confirmation before an order is placed for cash, naming the amount to have
 * ready. It keeps no state: the amount comes from the store, and both ways out are callbacks of
 * the parent.
 */
import { StyleSheet, Text } from 'react-native';

import { useAppSelector } from '@/core/store/hooks';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { textStyles } from '@/core/tables/textStyles';
import { rupees } from '@/core/text/rupees';
import { BottomPopup } from '@/ui/popups/BottomPopup';
import { PopupButton } from '@/ui/popups/PopupButton';

/**
 * The button calls `placeMyOrder` alone, without `onClose`, so whoever shows the popup also has to
 * take it away after the order.
 */
interface Props {
  placeMyOrder: () => void;
  onClose: () => void;
}

/** Reminds of the cash to have at hand. */
export function CODConfirmation({ placeMyOrder, onClose }: Props) {
  // Read through a selector, so the text follows if the cart changes while the popup is open.
  const amount = useAppSelector(({ cartReducer }) => cartReducer.cart.gross_amount_round_up);
  return (
    <BottomPopup heading="Confirm cash on delivery" onClose={onClose}>
      <Text style={styles.message}>
        You are placing a cash on delivery order. Please ensure you have{' '}
        <Text style={styles.amount}>{rupees(amount)}</Text> in cash to pay your delivery agent.
      </Text>
      <PopupButton label="GOT IT, PLACE MY ORDER" onPress={placeMyOrder} />
    </BottomPopup>
  );
}

const styles = StyleSheet.create({
  message: { ...textStyles.body, paddingTop: fontRatio(16) },
  amount: { fontFamily: fontFamilies.secondarySemiBold },
});
