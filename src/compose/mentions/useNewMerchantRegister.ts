import { useState } from 'react';

import { toStoredText } from '@/core/text/editorMarkup';

import { createPlaces } from './places';

/** A text with mentions while it is written. */
export function useNewMerchantRegister(written = '') {
  const [places] = useState(createPlaces);
  const [content, setContent] = useState(written);
  return {
    content,
    setContent,
    registerNewMerchant: places.resolve,
    /** The text to send, with the restaurants that its places have become. */
    async getBody(): Promise<string> {
      await places.settled();
      return toStoredText(content, { resolveId: places.idOf });
    },
  };
}
