import { strings } from '@/core/tables/strings';
import { showDialog } from '@/platform/dialogs/dialogs';

/** Says that files are too large to be sent. Its button should take them out of the list. */
export const showOversizeAlert = (onOk: () => void): void =>
  showDialog({
    title: strings.lblImageLarge,
    message: strings.lblFileLimitExceed,
    buttons: [{ text: strings.btnOk, onPress: onOk }],
  });
