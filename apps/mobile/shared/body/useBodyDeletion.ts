import { VelmoraApiError } from '@velmora/client';
import { useSaving } from '../forms/useSaving';
import { useAppDialog } from '../overlays/DialogProvider';
import { useBodyChange } from './bodyQueries';

interface Doomed {
  id?: string;
  /** The day that changes with it. */
  date: string;
  /** Said of an entry that has no id to be deleted by. */
  incomplete: string;
  title: string;
  message: string;
  remove: (id: string) => Promise<unknown>;
  /** Told at the end, where the change isn't plain to see. */
  done?: string;
}

/** Deletes weights, drinks and exercises, one at a time and only after a question. */
export function useBodyDeletion(failed: string) {
  const { alert, confirm } = useAppDialog();
  const changed = useBodyChange();
  const { busyWith, run } = useSaving<string>(failed);
  return {
    /** The id of the entry that is being deleted. */
    deleting: busyWith,
    async ask({ date, incomplete, title, message, remove, done, ...entry }: Doomed) {
      const id = String(entry.id ?? '').trim();
      if (!id) return void alert('无法删除', incomplete, 'warning');
      const sure = await confirm({ title, message, kind: 'danger', confirmText: '删除', cancelText: '取消' });
      if (!sure) return;
      await run(async () => {
        try {
          await remove(id);
        } catch (error) {
          // Deleted on another device: it has no place on the page any more.
          if (error instanceof VelmoraApiError && error.status === 404) changed(date);
          throw error;
        }
        await changed(date);
        if (done) alert('已删除', done, 'success');
      }, id);
    },
  };
}
