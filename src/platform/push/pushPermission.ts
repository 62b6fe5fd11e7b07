import type { PushAnswer } from './types';

/** Whether this device shows notifications. Asks nobody. */
export async function isPushAllowed(): Promise<boolean> {
  try {
    const { getPermissionsAsync } = await import('expo-notifications');
    return (await getPermissionsAsync()).status === 'granted';
  } catch {
    return false;
  }
}

/** Has the system ask the person whether the app may show notifications. */
export async function askForPush(): Promise<PushAnswer> {
  try {
    const { getPermissionsAsync, requestPermissionsAsync } = await import('expo-notifications');
    const { status, canAskAgain } = await getPermissionsAsync();
    if (status === 'granted') return 'allowed';
    if (!canAskAgain) return 'refusedBefore';
    return (await requestPermissionsAsync()).status === 'granted' ? 'allowed' : 'refused';
  } catch {
    return 'refusedBefore';
  }
}
