import { useEffect, useState } from 'react';
import { loadFonts } from './loadFonts';

const PATIENCE_MS = 3000;

// Begun while the rest of the code is still being read.
const patience = new Promise((resolve) => setTimeout(resolve, PATIENCE_MS));
const settled = Promise.race([loadFonts().catch(() => {}), patience]);

/** True once the fonts are loaded, or have failed to for long enough: words are readable without them. */
export function useAppFonts() {
  const [done, setDone] = useState(false);
  useEffect(() => {
    settled.then(() => setDone(true));
  }, []);
  return done;
}
