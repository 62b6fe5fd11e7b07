/*
 * Shows a popup about a newer app, with a button that opens the store of the platform the app runs
 * on. The caller decides whether it is shown and whether the person may decline; the component
 * keeps no state of its own.
 */
import { useEffect, useEffectEvent } from 'react';
import { Platform, StyleSheet, Text } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { percentOfWidth } from '@/core/tables/windowShare';
import { appAddresses } from '@/platform/links/appAddresses';
import { openAddress } from '@/platform/links/openAddress';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { BottomPopup } from '@/ui/popups/BottomPopup';
import { popupStyles } from '@/ui/popups/popupStyles';

interface Props {
  isShowModal: boolean;
  /** The app no longer works with the backend: there is no way round the update. */
  isForceUpdate: boolean;
  onRequestClose: () => void;
}

/**
 * Neither promise is awaited, so the store doesn't wait for the report to be delivered. Any
 * platform other than iOS gets the Play Store address.
 */
function openStore(): void {
  void combinedEvents('button_clicked', {
    Button_source: 'App Update Modal',
    Button_title: strings.UPDATE_APP,
  });
  void openAddress(Platform.OS === 'ios' ? appAddresses.appStore : appAddresses.playStore);
}

/** Sends the person to the store for a newer app. */
export function UpdateAppModal({ isShowModal, isForceUpdate, onRequestClose }: Props) {
  const announce = useEffectEvent(() => {
    if (!isShowModal) return;
    void combinedEvents('pop_up_shown', {
      Pop_up_type: 'App update - popup',
      Pop_up_page: 'Splash Screen',
    });
  });
  useEffect(() => announce(), []);

  // While hidden, the popup isn't mounted at all, so it starts afresh at its next showing.
  if (!isShowModal) return null;
  // A forced update passes no onClose, so nothing in here can call onRequestClose then; the text
  // changes along with it.
  return (
    <BottomPopup
      heading={strings.UPDATE_APP_TITLE}
      onClose={isForceUpdate ? undefined : onRequestClose}
    >
      <Text style={[popupStyles.messageText, styles.message]}>
        {isForceUpdate ? strings.UPDATE_FORCE : strings.UPDATE_OPTIONNAL}
      </Text>
      <PrimaryButton label={strings.UPDATE_APP} width={percentOfWidth(86)} onPress={openStore} />
    </BottomPopup>
  );
}

const styles = StyleSheet.create({
  message: { marginTop: fontRatio(14), marginBottom: fontRatio(22), lineHeight: fontRatio(20) },
});
