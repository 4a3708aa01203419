import { useQueryClient } from '@tanstack/react-query';
import { useLayoutEffect, useState } from 'react';
import { readKeptHome } from '../home/useKeptHome';
import { useAuth } from '../shared/session/AuthProvider';
import { loadFonts } from './loadFonts';

const PATIENCE_MS = 3000;

// Begun while the rest of the code is still being read.
const patience = new Promise((resolve) => setTimeout(resolve, PATIENCE_MS));
const fonts = Promise.race([loadFonts().catch(() => {}), patience]);

/** True once all is there that the first picture needs. Words are readable without the fonts. */
export function useStart() {
  const { isBootstrapping, isAuthenticated } = useAuth();
  const client = useQueryClient();
  const [ready, setReady] = useState(false);
  // Right with the drawing: an ordinary effect waits for the next frame.
  useLayoutEffect(() => {
    if (isBootstrapping || ready) return;
    Promise.all([fonts, readKeptHome(client, isAuthenticated)]).then(() => setReady(true));
  }, [client, isBootstrapping, isAuthenticated, ready]);
  return ready;
}
