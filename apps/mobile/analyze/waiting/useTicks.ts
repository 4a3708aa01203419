import { useEffect, useState } from 'react';

/** How many times `everyMs` has passed since the view appeared, or since `of` changed. */
export function useTicks(everyMs: number, of?: string) {
  const [counted, setCounted] = useState({ of, ticks: 0 });
  useEffect(() => {
    const start = Date.now();
    // Timers stand still while the phone sleeps; the clock doesn't.
    const count = () => setCounted({ of, ticks: Math.max(0, Math.floor((Date.now() - start) / everyMs)) });
    const timer = setInterval(count, everyMs);
    return () => clearInterval(timer);
  }, [everyMs, of]);
  return counted.of === of ? counted.ticks : 0;
}
