/*
 * Covers the screen with a message once no more codes can be requested. The exported component
 * only decides whether the popup is mounted, and the inner one draws it and reports that it was
 * shown. There is no state in here: the "Go back" button and the modal layer both call onClose,
 * and the caller has to set visible to false for the popup to go.
 */
import { StyleSheet, Text, View } from 'react-native';

import { usePopupShown } from '@/core/analytics/usePopupShown';
import { colorPalette } from '@/core/tables/colors';
import { percentOfHeight } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import { ModalLayer } from '@/ui/popups/ModalLayer';
import { popupStyles } from '@/ui/popups/popupStyles';
import { DashBorder } from '@/ui/widgets/DashBorder';

interface Props {
  visible: boolean;
  onClose: () => void;
}

/** Tells somebody who has asked for too many codes to wait. */
export const OTPNotAvailablePopup = ({ visible, onClose }: Props) =>
  visible && <Popup onClose={onClose} />;

/**
 * A component of its own because a hook may not be called conditionally. Mounted only while
 * visible is true, it calls usePopupShown when the popup really appears, and starts afresh the
 * next time it opens.
 */
function Popup({ onClose }: Pick<Props, 'onClose'>) {
  usePopupShown('Login exhausted - popup', 'Login Screen');

  return (
    <ModalLayer animationType="fade" onClose={onClose}>
      <View style={styles.backdrop}>
        <View style={popupStyles.closePopupSection}>
          <Press
            hitSlop={percentOfHeight(1.5)}
            style={popupStyles.closePopupBtnView}
            onPress={() => onClose()}
          >
            <Text style={popupStyles.closePopupBtnText}>Go back</Text>
          </Press>
          <View style={popupStyles.whitebox}>
            <Text accessibilityRole="header" style={[popupStyles.popupHeading, styles.heading]}>
              Let&apos;s take a breather
            </Text>
            <DashBorder />
            <View style={popupStyles.messageSection}>
              <Text style={popupStyles.messageText}>
                Whoops, looks like you&apos;ve tried to login too many times. For security reasons,
                you&apos;ll need to wait a bit before trying again. Don&apos;t worry, no hard
                feelings.
              </Text>
            </View>
          </View>
        </View>
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: colorPalette.modalBackground },
  heading: { fontSize: percentOfHeight(2.5), lineHeight: percentOfHeight(3) },
});
