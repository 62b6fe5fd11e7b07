/*
 * Runs the support chat of Zoho SalesIQ on a phone, each call queued behind the loading of its
 * package.
 */
import { keys } from './keys';
import { outsideService } from './outsideService';
import type { SupportChat } from './types';

const withClient = outsideService(
  keys.SUPPORT_CHAT_APP_KEY,
  async () => (await import('react-native-zohosalesiq-mobilisten')).ZohoSalesIQ,
);

export const supportChat: SupportChat = {
  // The package answers through a callback, which resolves a promise that the queue can wait for.
  // No key or a failed load gives false.
  initialise: async () =>
    (await withClient(
      (chat) =>
        new Promise<boolean>((resolve) =>
          chat.initWithCallback(keys.SUPPORT_CHAT_APP_KEY, keys.SUPPORT_CHAT_ACCESS_KEY, resolve),
        ),
    )) ?? false,
  registerVisitor: (userId) => void withClient((chat) => chat.registerVisitor(userId)),
  unregisterVisitor: () => void withClient((chat) => chat.unregisterVisitor()),
  setVisitor: ({ name, contactNumber, info = {} }) =>
    void withClient((chat) => {
      chat.setVisitorName(name);
      chat.setVisitorContactNumber(contactNumber);
      for (const [key, value] of Object.entries(info)) chat.setVisitorAddInfo(key, value);
    }),
  // A failed lookup and an empty list both count as no open chat, so the message starts a new one.
  show: (firstMessage) =>
    void withClient((chat) =>
      chat.getChatsWithFilter(chat.TYPE_OPEN, (_error, open) => {
        if (open?.length) chat.openChat();
        else chat.startChat(firstMessage);
      }),
    ),
};
