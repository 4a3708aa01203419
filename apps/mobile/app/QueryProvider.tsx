import { focusManager, QueryClient, QueryClientProvider, type Query } from '@tanstack/react-query';
import { useEffect, useState, type ReactNode } from 'react';
import { AppState, Platform } from 'react-native';
import { useAuth } from '../shared/session/AuthProvider';
import { isSignInRefused } from '../shared/session/signInRefused';

// With the library's defaults a request made offline waits in silence instead of failing.
const always = { retry: false, networkMode: 'always' } as const;
const newClient = () => new QueryClient({ defaultOptions: { queries: always, mutations: always } });

/**
 * Holds what the backend said, for one session: whoever comes next starts with nothing. An answer
 * that is still on its way reaches only the client that asked for it. Mounted queries would keep
 * theirs, so the screens are made anew as well (see `ScreenBoundary`).
 */
export function QueryProvider({ children }: { children: ReactNode }) {
  const { session, signInAsked } = useAuth();
  const [held, setHeld] = useState(() => ({ session, client: newClient() }));
  if (held.session !== session) setHeld({ session, client: newClient() });

  const { client } = held;
  useEffect(() => {
    // What was refused is asked for again as soon as the same person has signed in again.
    // At the start nothing has failed, and the code that knows failures can wait.
    const refused = ({ state: { error } }: Query) => error !== null && isSignInRefused(error);
    if (!signInAsked) client.refetchQueries({ predicate: refused });
  }, [signInAsked, client]);

  useEffect(() => {
    if (Platform.OS === 'web') return;
    const subscription = AppState.addEventListener('change', (state) =>
      focusManager.setFocused(state === 'active'),
    );
    return () => subscription.remove();
  }, []);

  return <QueryClientProvider client={client}>{children}</QueryClientProvider>;
}
