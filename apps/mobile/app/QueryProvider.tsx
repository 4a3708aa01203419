import { focusManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { useEffect, useState, type ReactNode } from 'react';
import { AppState, Platform } from 'react-native';
import { useAuth } from '../shared/AuthProvider';

// With the library's defaults a request made offline waits in silence instead of failing.
const always = { retry: false, networkMode: 'always' } as const;
const newClient = () => new QueryClient({ defaultOptions: { queries: always, mutations: always } });

/** Holds what the backend said, for one person: whoever signs in next starts with nothing. */
export function QueryProvider({ children }: { children: ReactNode }) {
  const { isAuthenticated } = useAuth();
  const [held, setHeld] = useState(() => ({ isAuthenticated, client: newClient() }));
  if (held.isAuthenticated !== isAuthenticated) setHeld({ isAuthenticated, client: newClient() });

  useEffect(() => {
    if (Platform.OS === 'web') return;
    const subscription = AppState.addEventListener('change', (state) =>
      focusManager.setFocused(state === 'active'),
    );
    return () => subscription.remove();
  }, []);

  return <QueryClientProvider client={held.client}>{children}</QueryClientProvider>;
}
