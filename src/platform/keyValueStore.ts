import AsyncStorage from '@react-native-async-storage/async-storage';

/** Texts by key that outlive the run. Secrets never go here: they belong in the token store. */
export const keyValueStore = {
  get: (key: string): Promise<string | null> => AsyncStorage.getItem(key),
  set: (key: string, text: string): Promise<void> => AsyncStorage.setItem(key, text),
  remove: (key: string): Promise<void> => AsyncStorage.removeItem(key),
  clear: (): Promise<void> => AsyncStorage.clear(),
  all: async (): Promise<[key: string, text: string][]> => {
    const entries = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
    return entries.flatMap(([key, text]) => (text === null ? [] : [[key, text]]));
  },
};
