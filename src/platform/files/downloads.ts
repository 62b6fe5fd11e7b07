import { requireOptionalNativeModule } from 'expo';

/** Android's folder for downloads. Documents in it have an address for other apps. */
interface Downloads {
  /** Null when there is none of that name from this app. */
  find(name: string): Promise<string | null>;
  /** Puts a copy there and announces it. Replaces the one before. */
  keep(path: string, name: string): Promise<string>;
}

/** Missing on an iPhone, where documents stay with the app. */
export const downloads = requireOptionalNativeModule<Downloads>('Downloads');
