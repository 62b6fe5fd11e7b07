export interface PickedFile {
  /** Where the file can be read. */
  path: string;
  /** What no other picked file is called, where the last piece of the path doesn't say so. */
  name?: string;
  /** Its MIME type. */
  mime: string;
  /** In bytes, of the file that the person chose, even if `path` leads to a smaller copy. */
  size: number;
  /** In milliseconds, for videos. */
  duration?: number;
  width?: number;
  height?: number;
  /** The picture as JPEG in Base64, when it was asked for. */
  data?: string;
  /** Why it can't be taken: browsers let people choose any file, and pictures that they can't show. */
  problem?: 'neither photo nor video' | 'unreadable';
}

export interface PickOptions {
  /** "any" is both photos and videos. */
  mediaType?: 'any' | 'photo' | 'video';
  /** For the gallery only. */
  multiple?: boolean;
  maxFiles?: number;
  /** Larger photos are scaled down to these sides, in pixels. */
  compressImageMaxWidth?: number;
  compressImageMaxHeight?: number;
  includeBase64?: boolean;
  /** Something was chosen. Reading it may take seconds. */
  onChosen?: () => void;
}

/** Answers with an empty list when the person cancels. */
export type PickMedia = (options?: PickOptions) => Promise<PickedFile[]>;

/**
 * What the app may see of the gallery. "limited": some photos, which the person has picked.
 * "blocked": the system no longer asks; only its settings can change that.
 */
export type GalleryAccess = 'granted' | 'limited' | 'denied' | 'blocked';

/** Reads the gallery itself, to show what is in it before anything is chosen. Never rejects. */
export interface Gallery {
  /** Without asking. "denied" also means that nobody was asked yet. */
  checkAccess(): Promise<GalleryAccess>;
  requestAccess(): Promise<GalleryAccess>;
  /** The latest ones first. Photos that can't be read are left out. */
  recentPhotos(count: number): Promise<PickedFile[]>;
}

/** Media that the person pastes into the page. Returns what ends the listening. */
export type OnPaste = (listener: (pasted: Promise<PickedFile[]>) => void) => () => void;

export const NO_CAMERA_PERMISSION = 'E_PICKER_NO_CAMERA_PERMISSION';

export class PickerError extends Error {
  constructor(
    readonly code: string,
    /** The system itself has just told the person. */
    readonly isTold = false,
  ) {
    super(code);
  }
}

/** A picked photo or video as the rest of the app keeps it. */
interface MediaToSend {
  path: string;
  type?: 'image' | 'video';
  width?: number;
  height?: number;
}

export interface SendOptions extends PickOptions {
  /** Cameras note down in a photo where it was taken: a copy goes without that, whatever its size. */
  withoutNotes?: boolean;
}

/** Photos are sent no larger than any screen shows them, and tell nobody where somebody lives. */
export const LARGEST_SENT: SendOptions = {
  compressImageMaxWidth: 2000,
  compressImageMaxHeight: 2000,
  withoutNotes: true,
};

/** A copy is needed and can't be made, as for a photo that may tell everybody where it was taken. */
export class NoCopy extends Error {}

/**
 * Answers with the path of the copy to send, or with the file's own path where it needs none, as every
 * video. Fails with `NoCopy` where it needs one and none can be made.
 */
export type Compress = (media: MediaToSend) => Promise<string>;
