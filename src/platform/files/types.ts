/**
 * Sends a file's content to an address by PUT, with no header of the app's own, and answers with the
 * HTTP status. Rejects when no reply comes or the signal calls it off.
 */
export type SendFile = (path: string, address: string, signal: AbortSignal) => Promise<number>;

/**
 * Frees what a picked file or a smaller copy takes up. The person's own photos stay, whatever the
 * path, and a file that can't be removed is left to the system.
 */
export type DiscardFile = (path: string) => void;
