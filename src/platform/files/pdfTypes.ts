interface PdfRequest {
  address: string;
  headers: Record<string, string>;
  /** What the file is called on the device. */
  name: string;
  signal: AbortSignal;
}

/**
 * Fetches a document and keeps it on the device. Resolves to where it lies, or to null, with nothing
 * left behind, when the reply is a refusal or no PDF, or doesn't come.
 */
export type DownloadPdf = (request: PdfRequest) => Promise<string | null>;

/** The place of a document that was downloaded before; null when there is none. */
export type FindPdf = (name: string) => Promise<string | null>;

/** Whether documents may be kept: "free" where the system asks nobody. */
export type AskForDownloads = () => Promise<'free' | 'allowed' | 'refused'>;

/** Shows a document that was downloaded. */
export type OpenPdf = (place: string, name: string) => void;

/** What every PDF begins with, whatever a reply says of itself. */
export const isPdf = (firstBytes: Uint8Array): boolean =>
  String.fromCharCode(...firstBytes).startsWith('%PDF-');

export const MARK_LENGTH = 5;
