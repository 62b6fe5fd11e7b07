import { DEVICE_ID_KEY } from './device.web';

/** What outlasts a run, in localStorage. The device's own id stays when all else is emptied. */
export const keyValueStore = {
  get: async (key: string): Promise<string | null> => localStorage.getItem(key),
  set: async (key: string, text: string): Promise<void> => localStorage.setItem(key, text),
  remove: async (key: string): Promise<void> => localStorage.removeItem(key),
  async clear(): Promise<void> {
    const keys = Object.keys(localStorage).filter((key) => key !== DEVICE_ID_KEY);
    keys.forEach((key) => localStorage.removeItem(key));
  },
  all: async (): Promise<[key: string, text: string][]> => Object.entries(localStorage),
};
