/*
 * Shows a sheet with two ways to send a finished invitation to one contact. Each option reports
 * its channel to analytics, then builds an address from the message and number and passes it to
 * openAddress along with the scheme it uses. The caller owns visibility: cancelling only calls
 * onRequestClose, and choosing an option doesn't close the sheet.
 */
import { StyleSheet, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { Id } from '@/core/store/types';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { showDialog } from '@/platform/dialogs/dialogs';
import { openAddress } from '@/platform/links/openAddress';
import { ShareOption } from '@/sharing/ShareOption';
import { shareOptions } from '@/sharing/shareOptions';
import { PopupButton } from '@/ui/popups/PopupButton';
import { PopupCard } from '@/ui/popups/PopupCard';
import { SlidingSheet } from '@/ui/popups/SlidingSheet';

interface Props {
  isShowModal: boolean;
  onRequestClose: (isOpen: false) => void;
  msg: string;
  /** Without the country code. */
  phoneNumber: string;
  /** The invited person, for analytics. */
  userId: Id | undefined;
}

/** Invites one contact, by WhatsApp or as a text message. */
export function FriendInviteShare({
  isShowModal,
  onRequestClose,
  msg,
  phoneNumber,
  userId,
}: Props) {
  const cancel = () => onRequestClose(false);
  // The text ends up in a query, where a raw "&", "#" or line break from the message could cut it
  // short or start another parameter.
  const text = encodeURIComponent(msg);
  const number = encodeURIComponent(phoneNumber);
  const report = (channel: 'Whatsapp' | 'SMS') =>
    void combinedEvents('user_invited', { User_id: userId, Channel: channel });

  const onWhatsAppTap = async () => {
    // Counts the tap, not a sent message: it goes out before it is known whether WhatsApp opens.
    report('Whatsapp');
    // %2B is an encoded plus, since a bare one in a query can be read as a space. The number 98450
    // gives phone=%2B9198450. In the SMS address the number stands before the query, so its plus
    // is written as it is.
    const address = `whatsapp://send?text=${text}&phone=%2B91${number}`;
    if (await openAddress(address, ['whatsapp'])) return;
    showDialog({ title: 'Error Share', message: 'Whatsapp is not installed' });
  };
  const sendSmsData = () => {
    report('SMS');
    void openAddress(`sms:+91${number}?body=${text}`, ['sms']);
  };

  return (
    <SlidingSheet isVisible={isShowModal} onDismiss={cancel}>
      <PopupCard heading="Share Invite" onClose={cancel}>
        <View style={styles.options}>
          <ShareOption
            label={shareOptions.whatsapp.label}
            icon={imageRegistry.shareWhatsapp}
            onPress={() => void onWhatsAppTap()}
          />
          <ShareOption label="SMS" icon={imageRegistry.shareSms} onPress={sendSmsData} />
        </View>
        <PopupButton next noDebounce label={strings.BTNCANCELCAPS} onPress={cancel} />
      </PopupCard>
    </SlidingSheet>
  );
}

const styles = StyleSheet.create({
  options: { flexDirection: 'row', marginTop: fontRatio(16) },
});
