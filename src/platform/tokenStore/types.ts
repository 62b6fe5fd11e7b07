/** The one credential of the app: who is signed in, and the session token. */
export interface Credential {
  userId: string;
  token: string;
}

/** Keeps the credential out of reach of anything that can read the key-value store. */
export interface TokenStore {
  /** Replaces what was stored. Resolves to false when the device refuses. */
  write(credential: Credential): Promise<boolean>;
  /** Null when nothing is stored. Rejects when the store can't be read. */
  read(): Promise<Credential | null>;
  clear(): Promise<boolean>;
}
