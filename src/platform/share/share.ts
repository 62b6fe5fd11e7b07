/*
 * Opens the system's share sheet and answers false only if that fails.
 */
import { Share } from 'react-native';

import type { ShareText } from './types';

export const shareText: ShareText = async (message) => {
  try {
    await Share.share({ message });
    return true;
  } catch {
    return false;
  }
};
