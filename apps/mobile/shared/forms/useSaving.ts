import { useRef, useState } from 'react';
import { useTellFailure } from './useTellFailure';

/**
 * Runs one save, deletion or other change at a time, and tells its failure under the given title.
 * Where a list changes its rows, `run` is told which row it is for, and `busyWith` names it.
 */
export function useSaving<Row = never>(failed: string, fallback?: string) {
  const tellFailure = useTellFailure();
  return useOneAtATime<Row>((error) => tellFailure(failed, error, fallback));
}

/** The same for a page that shows failures in a place of its own. */
export function useOneAtATime<Row = never>(onFailure: (error: unknown) => unknown) {
  const [running, setRunning] = useState<{ row?: Row }>();
  // A second tap may come before the button shows that the first is at work.
  const taken = useRef(false);

  async function run(save: () => Promise<unknown>, row?: Row) {
    if (taken.current) return;
    taken.current = true;
    setRunning({ row });
    try {
      await save();
    } catch (error) {
      onFailure(error);
    }
    taken.current = false;
    setRunning(undefined);
  }
  return { busy: running !== undefined, busyWith: running?.row, run };
}
