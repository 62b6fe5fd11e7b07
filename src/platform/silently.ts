/** Makes a call whose package would write to the device's log what nobody else may read. */
export function silently<Answer>(call: () => Answer): Answer {
  const { log } = console;
  Object.assign(console, { log: () => undefined });
  try {
    return call();
  } finally {
    Object.assign(console, { log });
  }
}
