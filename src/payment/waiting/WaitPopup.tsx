/*
 * Shows a short notice with a text chosen by the caller, and reports its appearance.
 */
import { StyleSheet, Text } from 'react-native';

import { usePopupShown } from '@/core/analytics/usePopupShown';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { BottomPopup } from '@/ui/popups/BottomPopup';

/** Before a payment can begin. `desc` says what is being waited for. */
export function WaitPopup({ desc }: { desc: string }) {
  usePopupShown('Payment processing - popup', 'Payment Options Screen');
  // It has neither a button nor an `onClose` to hand over, so it stays until the parent stops
  // rendering it.
  return (
    <BottomPopup heading={strings.lblWait}>
      <Text style={styles.desc}>{desc}</Text>
    </BottomPopup>
  );
}

const styles = StyleSheet.create({
  desc: { ...textStyles.detail, paddingVertical: fontRatio(16) },
});
