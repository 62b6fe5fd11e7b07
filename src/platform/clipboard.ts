import { setStringAsync } from 'expo-clipboard';

/** Resolves to false when the device refuses. */
export const copyText = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false);
