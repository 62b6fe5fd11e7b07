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
  show: (firstMessage) => {
    if (hasOpenChat) call('openChat')();
    else call('startChat')(firstMessage);
    hasOpenChat = true;
  },
};
