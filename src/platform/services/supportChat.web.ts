/*
 * Stands in for the support chat in a browser: calls are recorded for the sandbox, and the user
 * gets a dialog that points to the phone app and, if there is one, to support's address. A flag
 * remembers whether a chat was started.
 */
import { showDialog } from '../dialogs/dialogs';
import { openAddress } from '../links/openAddress';
import { callsTo } from './recorder';
import type { SupportChat } from './types';

const call = callsTo('Zoho SalesIQ');
let hasOpenChat = false;

export const supportChat: SupportChat = {
  initialise: async () => {
    call('initWithCallback')();
    return true;
  },
  registerVisitor: call('registerVisitor'),
  unregisterVisitor: () => {
    hasOpenChat = false;
    call('unregisterVisitor')();
  },
  setVisitor: ({ name, contactNumber, info = {} }) => {
    call('setVisitorName')(name);
    call('setVisitorContactNumber')(contactNumber);
    for (const [key, value] of Object.entries(info)) call('setVisitorAddInfo')(key, value);
  },
  show: (firstMessage, supportAddress) => {
    // The first show records startChat with the message, the second openChat, until
    // unregisterVisitor clears the flag.
    if (hasOpenChat) call('openChat')();
    else call('startChat')(firstMessage);
    hasOpenChat = true;
    const place = 'Our team answers in the chat of the Morsle app on your phone';
    // Without an address the message ends after the sentence about the app, and Close is the only
    // button.
    showDialog({
      title: 'Contact support',
      message: supportAddress ? `${place}, or write to them here.` : `${place}.`,
      buttons: [
        { text: 'Close', style: 'cancel' },
        ...(supportAddress
          ? [
              {
                text: 'Write to us',
                onPress: () => void openAddress(supportAddress, ['whatsapp', 'phone', 'mail']),
              },
            ]
          : []),
      ],
      cancelable: true,
    });
  },
};
