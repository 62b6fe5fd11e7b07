import { useEffect, useState } from 'react';

import { toStoredText } from '@/core/text/editorMarkup';

import { forgetUnsent, unsentOn, type Written } from '../unsent';
import { createPlaces } from './places';

/**
 * The text of a post or question while it is written. It begins with what is `written` already, or with
 * what has failed on this `page` since its writer left.
 */
export function useNewMerchantRegister(written = '', page?: string) {
  const [begunWith] = useState<Written>(
    () => (page && unsentOn(page)) || { content: written, places: createPlaces() },
  );
  const [content, setContent] = useState(begunWith.content);
  const { places, files } = begunWith;

  useEffect(() => {
    if (page) forgetUnsent(page);
  }, [page]);

  return {
    content,
    setContent,
    places,
    /** Those of a text that has failed. */
    files,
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
