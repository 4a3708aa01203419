import type { AnalyzeHistoryTask } from '@velmora/client';
import { apiClient } from '../shared/apiClient';
import { usePageChange, usePages, type Page } from '../shared/queries';
import { isListed } from './historyModel';

const PAGE_SIZE = 20;
const HISTORY = ['analyze-history'];

export const useHistory = (search: string) =>
  usePages<AnalyzeHistoryTask>([...HISTORY, search], (from) => loadPage(search, Number(from ?? 0)), {
    keepLast: true,
  });

async function loadPage(search: string, offset: number): Promise<Page<AnalyzeHistoryTask>> {
  const answer = await apiClient.listAnalyzeTasks({ search, offset, limit: PAGE_SIZE });
  const tasks = answer.tasks ?? [];
  const items = tasks.filter(isListed);
  const next = Math.max(offset, Math.floor(answer.next_offset ?? offset + tasks.length));
  if (answer.has_more !== true || next === offset) return { items };
  // A page without anything to show couldn't be scrolled to its end.
  return items.length ? { items, next } : loadPage(search, next);
}

/** What was just done to some analyses stands in the list without loading it again. */
export function useHistoryChange() {
  const change = usePageChange<AnalyzeHistoryTask>(HISTORY);
  return {
    recorded: (taskId: string, record_id: string) =>
      change((page) => ({
        ...page,
        items: page.items.map((task) =>
          task.id === taskId ? { ...task, is_recorded: true, record_id } : task,
        ),
      })),
    removed: (taskIds: string[]) =>
      change(({ items, next }) => ({
        items: items.filter(({ id }) => !taskIds.includes(id)),
        // The backend's list is shorter now too.
        next: next === undefined ? next : Math.max(0, Number(next) - taskIds.length),
      })),
  };
}
