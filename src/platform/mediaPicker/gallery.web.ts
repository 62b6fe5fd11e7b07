import type { Gallery } from './types';

/** A page sees only the files that people choose, so there is nothing to ask for and nothing to show. */
export const gallery: Gallery = {
  checkAccess: async () => 'granted',
  requestAccess: async () => 'granted',
  recentPhotos: async () => [],
};
