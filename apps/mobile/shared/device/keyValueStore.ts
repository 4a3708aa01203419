import AsyncStorage from '@react-native-async-storage/async-storage';

/** What the app keeps on the device, as texts. Nothing secret: tokens lie in `secretStore`. */
export const keyValueStore = {
  get: (key: string): Promise<string | null> => AsyncStorage.getItem(key),
  set: (key: string, value: string): Promise<void> => AsyncStorage.setItem(key, value),
  remove: (key: string): Promise<void> => AsyncStorage.removeItem(key),
  setMany: (entries: [key: string, value: string][]): Promise<void> => AsyncStorage.multiSet(entries),
  removeMany: (keys: string[]): Promise<void> => AsyncStorage.multiRemove(keys),
  keys: async (): Promise<string[]> => [...(await AsyncStorage.getAllKeys())],
};
