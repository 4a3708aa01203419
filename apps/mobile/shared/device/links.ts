import { addEventListener, getInitialURL } from 'expo-linking';

/** The link that opened the app, and those that arrive while it runs. */
export const links = {
  first: (): Promise<string | null> => getInitialURL().catch(() => null),
  listen(listener: (link: string) => void): () => void {
    const subscription = addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
