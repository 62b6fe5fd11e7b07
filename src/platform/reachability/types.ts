/** Whether the device has a connection. Known from start-up on, so that nobody has to wait for it. */
export interface Reachability {
  /** Null until the device has reported for the first time. */
  current(): boolean | null;
  /** Calls the listener after each change. Returns what ends that. */
  subscribe(listener: () => void): () => void;
}
