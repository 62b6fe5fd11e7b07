/**
 * For tests, in place of expo-secure-store:
 *
 *     jest.mock('expo-secure-store', () => jest.requireActual('@/platform/tokenStore/secureStoreInMemory'));
 */
const kept = new Map<string, string>();
let writable: Promise<void> = Promise.resolve();

export const getItemAsync = async (key: string): Promise<string | null> => kept.get(key) ?? null;

export async function setItemAsync(key: string, value: string): Promise<void> {
  await writable;
  kept.set(key, value);
}

export async function deleteItemAsync(key: string): Promise<void> {
  kept.delete(key);
}

/** Makes writes wait until the returned function is called. */
export function holdWrites(): () => void {
  let release = (): void => {};
  writable = new Promise((resolve) => {
    release = resolve;
  });
  return release;
}
