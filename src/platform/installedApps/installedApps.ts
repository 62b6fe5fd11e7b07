import { Linking } from 'react-native';

import type { IsAppInstalled, SocialApp } from './types';

/**
 * An address that only the app itself can open. Both systems answer only for schemes that the
 * native project lists (`LSApplicationQueriesSchemes`, `<queries>`).
 */
const OWN_ADDRESS: Record<SocialApp, string> = {
  instagram: 'instagram://user',
  facebook: 'fb://profile',
  twitter: 'twitter://user',
  whatsapp: 'whatsapp://send',
};

export const isAppInstalled: IsAppInstalled = (app) => Linking.canOpenURL(OWN_ADDRESS[app]);
