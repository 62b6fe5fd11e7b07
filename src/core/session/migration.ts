import { afterInteractions } from '@/core/afterInteractions';
import { keyValueStore } from '@/platform/keyValueStore';

import { purgeSecrets, SESSION_NAME } from './storedRecords';
import { clearToken, inTurn, writeToken } from './tokenStorage';

/**
 * To be called once, first thing at start-up. Older versions kept the token inside the stored user
 * record: it moves to the token store, and requests wait until it has arrived there.
 */
export function checkAndPurgeSecretsFromAsyncStorage(): void {
  afterInteractions(() => void markFirstInstall());
  inTurn(moveToken).catch(() => {
    // An unreadable record is left as it is, and tried again at the next start.
  });
}

async function moveToken(): Promise<void> {
  const text = await keyValueStore.get(SESSION_NAME.USER_INFO);
  if (!text?.includes('token')) return;
  const user = JSON.parse(text);
  if (await writeToken(user.id, user.token)) {
    await keyValueStore.set(SESSION_NAME.USER_INFO, JSON.stringify(purgeSecrets(user, ['token'])));
  }
}

/** Some devices keep the token when the app is removed. Without a user record it is a leftover. */
export async function markFirstInstall(): Promise<void> {
  try {
    await inTurn(async () => {
      const user = await keyValueStore.get(SESSION_NAME.USER_INFO);
      if (user?.trim()) return;
      await clearToken();
    });
  } catch {
    // The record can't be read: better to keep a token too many than to sign somebody out.
  }
}
