import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

/** The phone's keychain or keystore, for what signs a person in. */
export const secretStore = {
  get: (key: string): Promise<string | null> => getItemAsync(key),
  set: (key: string, value: string): Promise<void> => setItemAsync(key, value),
  remove: (key: string): Promise<void> => deleteItemAsync(key),
  /** Calls when another window of the app has changed this; a phone has only one. Gives what ends it. */
  watch: (_key: string, _onChange: () => void) => () => {},
};
