import { useState } from 'react';

import { whyUnsent } from '@/compose/uploads';
import { useUploads } from '@/compose/useUploads';
import type { ReadResult } from '@/core/net/results';
import { usePiece } from '@/core/outbox/usePiece';
import { viewer } from '@/core/session/viewer';
import { useUnsaved } from '@/ui/frame/unsaved';
import type { MediaFile } from '@/ui/media/mediaFile';

import { addMediaToRestaurant } from '../api';
import type { Send } from '../contributions/contribute';
import { triggerRestaurantEvent } from '../restaurantEvents';
import type { RestaurantSocialDetails } from '../types';

function report({ id, name, merchant_id }: RestaurantSocialDetails): void {
  const person = viewer();
  triggerRestaurantEvent('restaurant_photo_uploaded', {
    Restaurant_ID: id,
    // Another restaurant may be in view by now.
    Restaurant_name: name,
    Merchant_ID: merchant_id ?? null,
    Merchant_name: name,
    Uploader_ID: person?.id,
    Uploader_username: person?.profile?.username,
  });
}

/**
 * Photos and videos that somebody adds to a restaurant's page, until all have arrived or were given up:
 * `onDone` then makes room for new ones.
 */
export function useNewMedia(restaurant: RestaurantSocialDetails, onDone: () => void) {
  const { id, name } = restaurant;
  const { piece, content: files, state } = usePiece<readonly MediaFile[]>(`photos ${id}`, () => []);
  const uploads = useUploads(files, piece);
  const [isUploading, setIsUploading] = useState(false);
  const stays = useUnsaved(isUploading, piece.drop);

  /** Moderators may have yet to see one that has arrived: the same address again does no harm. */
  async function file(
    waiting: readonly MediaFile[],
    addresses: readonly string[],
  ): Promise<ReadResult<unknown>> {
    const [first, ...others] = waiting;
    const [media_url, ...rest] = addresses;
    const media_type = first!.type ?? 'image';
    const reply = await addMediaToRestaurant(id, { media_url: media_url!, media_type });
    if (!reply.status) return reply;
    report(restaurant);
    piece.write(others);
    return others.length > 0 ? file(others, rest) : reply;
  }

  const send: Send = async () => {
    const waiting = piece.current().content;
    setIsUploading(true);
    const addresses = await uploads.send(waiting).catch((error: unknown) => error);
    const isWanted = await stays();
    setIsUploading(false);
    if (!isWanted) return {};
    if (!Array.isArray(addresses)) return { trouble: whyUnsent(addresses, waiting) };
    const sent = await piece.send(
      { words: { body: '' }, send: () => file(waiting, addresses) },
      `What you added to ${name} could not be sent. It waits on the restaurant’s page.`,
    );
    if (sent.state !== 'arrived') return { trouble: sent.message };
    onDone();
    const isVideo = waiting.at(-1)!.type === 'video';
    return { thanks: `${isVideo ? 'Video' : 'Photo'} uploaded successfully` };
  };

  return {
    /** They failed, and can be sent again. */
    waiting: isUploading || state === 'sending' ? [] : files,
    add: (file: MediaFile) => piece.write([...files, file]),
    send,
    giveUp() {
      piece.drop();
      onDone();
    },
  };
}
