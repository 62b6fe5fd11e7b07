import type { ShareText } from './types';

export const shareText: ShareText = async (text) => {
  if (!navigator.share) return false;
  try {
    await navigator.share({ text });
    return true;
  } catch (error) {
    // Who closes the sheet has seen it.
    return error instanceof DOMException && error.name === 'AbortError';
  }
};
