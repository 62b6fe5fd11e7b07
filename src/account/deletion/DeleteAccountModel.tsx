import { usePopupShown } from '@/core/analytics/usePopupShown';
import { apiEndpoints } from '@/core/net/endpoints';
import { requestCall } from '@/core/net/requests';
import { isUserSessionActive } from '@/core/session/tokenStorage';
import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { showToastMessage } from '@/core/util/toast';
import { wait } from '@/platform/wait';
import { RemovalSheet } from '@/ui/popups/RemovalSheet';

import { redirectToLogin } from '../redirectToLogin';

/** The sheet is gone by then. */
const GOODBYE_AFTER_MS = 500;

interface Props {
  isShowModal: boolean;
  /** Why the person leaves. */
  reasons: string;
  onRequestClose: () => void;
}

/** Asks a last time, deletes the account and signs its owner out. Only its cross closes it. */
export function DeleteAccountModel({ isShowModal, reasons, onRequestClose }: Props) {
  // Reports count who came this far, whether or not they went on.
  usePopupShown('Delete account - popup', 'Delete Account');

  async function callDeleteAccountAPI(): Promise<void> {
    const { status, message } = await requestCall(apiEndpoints.DELETE_USER, {
      deleted_reason: reasons,
    });
    if (!status) {
      showToastMessage({ type: AlertType.Error, title: message.message });
      // The account may be gone already, and only the reply that said so was lost.
      if (message.status === 401 && !(await isUserSessionActive())) await redirectToLogin('logout');
      return;
    }
    onRequestClose();
    await wait(GOODBYE_AFTER_MS);
    showToastMessage({
      type: AlertType.Success,
      title: 'Alert',
      message: 'Your account has been deleted successfully!',
    });
    await redirectToLogin('accountDeleted');
  }

  return (
    <RemovalSheet
      wantsAnswer
      isVisible={isShowModal}
      heading={strings.msgAreYouSureDeleteAccount}
      label={strings.btnYesDeleteAccount}
      onRemove={callDeleteAccountAPI}
      onClose={onRequestClose}
    />
  );
}
