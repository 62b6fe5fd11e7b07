import { File, Paths } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import { Platform, Share } from 'react-native';

import { downloads } from './downloads';
import { onDevice } from './onDevice';
import { isPdf, MARK_LENGTH, type DownloadPdf, type FindPdf, type OpenPdf } from './pdfTypes';

function beginsAsPdf(file: File): boolean {
  const handle = onDevice(file).open('r');
  try {
    return isPdf(handle.readBytes(MARK_LENGTH));
  } finally {
    handle.close();
  }
}

const pathOf = (file: File) => decodeURIComponent(new URL(onDevice(file).uri).pathname);

/**
 * The document gets its name once it is whole: nobody ever opens half of one. Only then does the system
 * hear of it, which needs no token for what is there already.
 */
export const downloadPdf: DownloadPdf = async ({ address, headers, name, signal }) => {
  const arriving = new File(Paths.cache, `${name}.part`);
  try {
    await File.downloadFileAsync(address, arriving, { headers, signal, idempotent: true });
    if (!beginsAsPdf(arriving)) throw new Error('Not a PDF');
    if (downloads) {
      const address = await downloads.keep(pathOf(arriving), name);
      onDevice(arriving).delete();
      return address;
    }
    const document = new File(Paths.document, name);
    await onDevice(arriving).move(document, { overwrite: true });
    return onDevice(document).uri;
  } catch {
    if (onDevice(arriving).exists) onDevice(arriving).delete();
    return null;
  }
};

export const findPdf: FindPdf = async (name) => (await downloads?.find(name)) ?? null;

const MAY_READ = 1;

export const openPdf: OpenPdf = (place) => {
  // iOS shows the document on top of what can be done with it.
  const opened: Promise<unknown> =
    Platform.OS === 'ios'
      ? Share.share({ url: place })
      : startActivityAsync('android.intent.action.VIEW', {
          data: place,
          type: 'application/pdf',
          flags: MAY_READ,
        });
  opened.catch(() => {
    // No app on the device can show it.
  });
};
