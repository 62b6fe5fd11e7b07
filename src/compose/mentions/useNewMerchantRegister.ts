import { useState } from 'react';

import { toStoredText } from '@/core/text/editorMarkup';

import { createPlaces } from './places';

/** The text of a post or question while it is written. `written` is what there is already. */
export function useNewMerchantRegister(written = '') {
  const [content, setContent] = useState(written);
  const [places] = useState(createPlaces);
  return {
    content,
    setContent,
    registerNewMerchant: places.resolve,
    /** The restaurant that a place has become, once `getBody` has answered. */
    restaurantOf: places.idOf,
    /** The text to send, with the restaurants that its places have become. */
    async getBody(): Promise<string> {
      await places.settled();
      return toStoredText(content, { resolveId: places.idOf });
    },
  };
}
