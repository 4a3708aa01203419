import { addEventListener, getInitialURL } from 'expo-linking';

let firstIsUsed = false;

/** The link that opened the app, and those that arrive while it runs. */
export const links = {
  first: async (): Promise<string | null> => (firstIsUsed ? null : getInitialURL().catch(() => null)),
  /** What it asked for is done; nobody else is to find it. */
  forgetFirst(): void {
    firstIsUsed = true;
  },
  listen(listener: (link: string) => void): () => void {
    const subscription = addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
