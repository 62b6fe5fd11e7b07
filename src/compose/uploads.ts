import { apiEndpoints } from '@/core/net/endpoints';
import { requestCall } from '@/core/net/requests';
import { strings } from '@/core/tables/strings';
import { discardFile, sendFile } from '@/platform/files/files';
import { compress } from '@/platform/mediaPicker/compress';
import { NoCopy } from '@/platform/mediaPicker/types';
import type { MediaFile } from '@/ui/media/mediaFile';

import { readSignedUrls } from './uploadTypes';

/** Asks for an address for each file, signed so that only this file can be sent there. */
async function signedAddresses(names: string[], signal: AbortSignal): Promise<string[]> {
  const body = { media_files: names };
  const { data } = await requestCall(apiEndpoints.FEED_MEDIA_SIGNED_URL, body, 'v1/', {
    read: readSignedUrls,
    signal,
  });
  // They belong to the files by their order alone: with one too few, all could be wrong.
  if (data?.presigned_urls.length !== names.length) throw new Error('No addresses');
  return data.presigned_urls.map(({ presigned_url: address }) => address);
}

/** A photo that can't be sent, on whatever line. */
class Unsendable extends Error {
  constructor(readonly file: MediaFile) {
    super('Unsendable');
  }
}

/** What to say when `send` has failed for some of the files of a form. */
export function whyUnsent(error: unknown, files: readonly MediaFile[]): string {
  if (!(error instanceof Unsendable)) return strings.lblSomethingWent;
  const position = files.findIndex(({ path }) => path === error.file.path) + 1;
  return `Photo ${position} can’t be made ready for sending. Please take it out, or choose another one.`;
}

/** Answers with the address under which everybody can see the file. */
async function send(file: MediaFile, address: string, signal: AbortSignal): Promise<string> {
  const { path = '' } = file;
  const sent = await compress({ ...file, path }).catch((error: unknown) => {
    throw error instanceof NoCopy ? new Unsendable(file) : error;
  });
  try {
    const status = await sendFile(sent, address, signal);
    if (status < 200 || status >= 300) throw new Error(`Refused with ${status}`);
    return address.split('?')[0]!;
  } finally {
    if (sent !== path) discardFile(sent);
  }
}

export interface Uploads {
  /**
   * Sends the files at once and answers with an address for each. It fails with the first one that
   * fails; the others go on, and the next call sends only what is neither there nor on its way.
   */
  send: (files: readonly MediaFile[]) => Promise<string[]>;
  /** Their copies on this device go with the uploads. */
  keep: (files: readonly MediaFile[]) => void;
}

/** Photos and videos go straight to where they are kept, until `end` calls off what is on its way. */
function createUploads(end: AbortSignal): Uploads {
  // By the place on the device: the names of two files may be the same.
  const addresses = new Map<string | undefined, Promise<string>>();
  const copies = new Set<string>();
  end.addEventListener('abort', () => copies.forEach(discardFile));

  function start(files: readonly MediaFile[]): void {
    const signed = signedAddresses(
      files.map(({ fileName }) => fileName),
      end,
    );
    files.forEach((file, index) => {
      const address = signed.then((all) => send(file, all[index]!, end));
      addresses.set(file.path, address);
      address.catch(() => addresses.delete(file.path));
    });
  }

  return {
    send(files) {
      const missing = files.filter(({ path }) => !addresses.has(path));
      if (missing.length > 0) start(missing);
      return Promise.all(files.map(({ path }) => addresses.get(path)!));
    },
    keep(files) {
      for (const { path } of files) if (path) copies.add(path);
    },
  };
}

const known = new WeakMap<AbortSignal, Uploads>();

/** The uploads of what `end` puts an end to: a form, or a piece of writing that outlasts its page. */
export function uploadsUntil(end: AbortSignal): Uploads {
  const uploads = known.get(end) ?? createUploads(end);
  known.set(end, uploads);
  return uploads;
}
