import { useEffect, useState } from 'react';

const TOLD_MS = 2200;

/** Words for a `Toast`, which go by themselves. */
export function useToast() {
  const [told, setTold] = useState<{ text: string }>();
  useEffect(() => {
    if (!told) return;
    const timer = setTimeout(() => setTold(undefined), TOLD_MS);
    return () => clearTimeout(timer);
  }, [told]);
  // An object of its own each time: what is told twice stays as long again.
  return { told: told?.text, tell: (text: string) => setTold({ text }) };
}
