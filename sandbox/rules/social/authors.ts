/*
 * Reduces a person to the author fields sent along with posts and comments, without any
 * verification.
 */
import type { Author } from '@/core/store/socialTypes';

import type { Person } from '../../records/people';
import type { Sent } from '../../sent';

export const toAuthor = ({ id, displayName, username, imageUrl }: Person): Sent<Author> => ({
  id,
  name: displayName,
  username,
  image_url: imageUrl,
  verification_type: null,
});
