/*
 * Shows a fixed explanation in a sheet, which `RestaurantFacts` mounts when a pending line is
 * pressed. It keeps no state, and `onClose` has to unmount it.
 */
import { StyleSheet, Text } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { BottomPopup } from '@/ui/popups/BottomPopup';

/** Tells why nobody can read yet what people have added. */
export const VerificationAlert = ({ onClose }: { onClose: () => void }) => (
  <BottomPopup heading={strings.lblPendingVerification} onClose={onClose}>
    <Text style={styles.message}>{strings.msgAlertVerification}</Text>
  </BottomPopup>
);

const styles = StyleSheet.create({
  message: { ...textStyles.body, marginTop: fontRatio(14), lineHeight: fontRatio(20) },
});
