export interface Channel<Message> {
  send(message: Message): void;
  /** Calls the listener with every message from now on. Returns what ends that. */
  listen(listener: (message: Message) => void): () => void;
}

export function createChannel<Message>(): Channel<Message> {
  const listeners = new Set<(message: Message) => void>();
  return {
    // A copy, so that a listener may leave, or another one come, while a message goes round.
    send: (message) => [...listeners].forEach((listener) => listener(message)),
    listen(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}
