import { useState } from 'react';

import { whyUnsent } from '@/compose/uploads';
import { useUploads } from '@/compose/useUploads';
import type { ReadResult } from '@/core/net/results';
import { usePiece } from '@/core/outbox/usePiece';
import { viewer } from '@/core/session/viewer';
import { useUnsaved } from '@/ui/frame/unsaved';
import type { MediaFile } from '@/ui/media/mediaFile';

import { addMediaToRestaurant, fetchRestaurant } from '../api';
import type { Send } from '../contributions/contribute';
import { triggerRestaurantEvent } from '../restaurantEvents';
import type { RestaurantSocialDetails } from '../types';
import { createCustomImageArray } from './createCustomImageArray';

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

/** Without the host: each side may name another one. */
const pathOf = (address: string) => address.replace(/^https?:\/\/[^/]+/, '');

/** Files without those that the page shows already: only a reply got lost. */
function missingOn(page: RestaurantSocialDetails, files: readonly MediaFile[]): MediaFile[] {
  const shown = createCustomImageArray(page).map(({ media }) => pathOf(media.media_url));
  return files.filter(({ url }) => !url || !shown.includes(pathOf(url)));
}

/**
 * Photos and videos that somebody adds to a restaurant's page, until all have arrived or were given up:
 * `onDone` then makes room for new ones.
 */
export function useNewMedia(restaurant: RestaurantSocialDetails, onDone: () => void) {
  const { id, name } = restaurant;
  const { piece, content: files, state } = usePiece<readonly MediaFile[]>(`photos ${id}`, () => []);
  const missing = missingOn(restaurant, files);
  const uploads = useUploads(files, piece);
  const [isUploading, setIsUploading] = useState(false);
  const stays = useUnsaved(isUploading, piece.drop);

  /** Moderators may have yet to see one that has arrived: the same address again does no harm. */
  async function file(waiting: readonly MediaFile[]): Promise<ReadResult<unknown>> {
    piece.write(waiting);
    const [first, ...others] = waiting;
    if (!first) return { status: true, message: '', data: null };
    const media = { media_url: first.url!, media_type: first.type ?? 'image' };
    const reply = await addMediaToRestaurant(id, media);
    if (!reply.status) return reply;
    report(restaurant);
    return file(others);
  }

  /** `wasTried`: some may be there since. */
  async function fileMissing(
    waiting: readonly MediaFile[],
    wasTried: boolean,
  ): Promise<ReadResult<unknown>> {
    const page = wasTried && (await fetchRestaurant(id));
    return file(page && page !== 'gone' ? missingOn(page, waiting) : waiting);
  }

  const send: Send = async () => {
    const waiting = piece.current().content;
    setIsUploading(true);
    const addresses = await uploads.send(waiting).catch((error: unknown) => error);
    const isWanted = await stays();
    setIsUploading(false);
    if (!isWanted) return {};
    if (!Array.isArray(addresses)) return { trouble: whyUnsent(addresses, waiting) };
    const stored = waiting.map((one, index) => ({ ...one, url: addresses[index] as string }));
    const wasTried = waiting.some(({ url }) => url);
    const sent = await piece.send(
      { words: { text: '' }, send: () => fileMissing(stored, wasTried) },
      `What you added to ${name} could not be sent. It waits on the restaurant’s page.`,
    );
    if (sent.state !== 'arrived') return { trouble: sent.message };
    onDone();
    const isVideo = waiting.at(-1)!.type === 'video';
    return { thanks: `${isVideo ? 'Video' : 'Photo'} uploaded successfully` };
  };

  return {
    /** They failed, and can be sent again. */
    waiting: isUploading || state === 'sending' ? [] : missing,
    add: (picked: MediaFile) => piece.write([...missing, picked]),
    send,
    giveUp() {
      piece.drop();
      onDone();
    },
  };
}
