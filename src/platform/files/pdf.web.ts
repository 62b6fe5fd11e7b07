import { isPdf, MARK_LENGTH, type DownloadPdf, type FindPdf, type OpenPdf } from './pdfTypes';

export const downloadPdf: DownloadPdf = async ({ address, headers, signal }) => {
  try {
    const reply = await fetch(address, { headers, signal });
    const bytes = new Uint8Array(await reply.arrayBuffer());
    if (!reply.ok || !isPdf(bytes.subarray(0, MARK_LENGTH))) return null;
    // The type is ours: as a page, what was sent could run scripts in the app's name.
    return URL.createObjectURL(new Blob([bytes], { type: 'application/pdf' }));
  } catch {
    return null;
  }
};

/** What the browser has kept, it tells nobody. */
export const findPdf: FindPdf = () => Promise.resolve(null);

export const openPdf: OpenPdf = (place, name) => {
  if (window.open(place, '_blank')) return;
  // A browser that lets no page open another one keeps the file instead.
  const link = document.createElement('a');
  link.href = place;
  link.download = name;
  link.click();
};
