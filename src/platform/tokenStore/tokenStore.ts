/*
 * Keeps the credential as JSON text under a single key of expo-secure-store. Writing and clearing
 * turn a failure into false, whereas reading lets it reject.
 */
import * as SecureStore from 'expo-secure-store';

import type { Credential, TokenStore } from './types';

const KEY = 'session';

export const tokenStore: TokenStore = {
  async write(credential) {
    try {
      await SecureStore.setItemAsync(KEY, JSON.stringify(credential));
      return true;
    } catch {
      return false;
    }
  },

  async read() {
    const text = await SecureStore.getItemAsync(KEY);
    // Text that isn't JSON rejects, too.
    return text ? (JSON.parse(text) as Credential) : null;
  },

  async clear() {
    try {
      await SecureStore.deleteItemAsync(KEY);
      return true;
    } catch {
      return false;
    }
  },
};
