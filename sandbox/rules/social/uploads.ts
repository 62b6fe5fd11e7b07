import type { PostMedia, SentMedia } from '../../data/postSeed';
import { Refusal } from '../../http/refusal';
import type { World } from '../../world';

/** Where the file lies here, without the host by which somebody reached it. */
const pathOf = (address: string): string => address.replace(/^https?:\/\/[^/]+/, '').split('?')[0]!;

/** The photos and videos that somebody posts. What was never uploaded can't be shown. */
export const uploadedMedia = (world: World, sent: readonly SentMedia[] = []): PostMedia[] =>
  sent.map((file) => {
    const path = pathOf(file.media_url);
    const isUpload = path.startsWith('/uploads/');
    // A file that still lies on the device is seen by nobody else.
    const isHere = isUpload ? world.uploads.has(path.slice('/uploads/'.length)) : path[0] === '/';
    if (!isHere) {
      throw new Refusal(422, `${file.media_name} was never uploaded.`);
    }
    const isPhoto = file.media_type === 'image';
    return {
      media_name: file.media_name,
      media_type: file.media_type,
      media_url: path,
      mime: null,
      thumbnail_url: isPhoto ? path : null,
    };
  });
