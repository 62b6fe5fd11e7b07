import type { View } from 'react-native';

/**
 * Opens the system's sheet of ways to send a text on. Resolves to false when none came up: the device
 * has no such sheet, or a browser wants to see a fresh touch first.
 */
export type ShareText = (text: string) => Promise<boolean>;

/** Social apps that take a written message. */
export type MessageApp = 'whatsapp' | 'facebook' | 'twitter';

/** Opens the app with the message written. Resolves to false when it can't be opened. */
export type ShareToApp = (app: MessageApp, message: string) => Promise<boolean>;

/** What it takes to put a picture of a view into a story on Instagram. */
export interface Stories {
  /** Draws a mounted view into a JPEG file and gives back its path. `quality` goes from 0 to 1. */
  captureView(view: View, quality: number): Promise<string>;
  /** A picture's file, or the one at a web address, as "data:image/jpeg;base64,…". */
  readPicture(address: string): Promise<string>;
  openStory(story: Story): Promise<void>;
}

export interface Story {
  /** Android takes a file's path, an iPhone the picture itself. */
  sticker: string;
  /** Android takes the picture itself, an iPhone its web address. */
  background: string | undefined;
  /** Instagram wants to know who sends it. */
  appId: string;
}
