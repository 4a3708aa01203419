import { useRef, useState } from 'react';
import { apiClient } from '../../shared/apiClient';
import { useBodyChange } from '../../shared/body/bodyQueries';
import { pollExerciseTask, type ExerciseTaskCard } from './exerciseTask';

/** Follows the analysis handed in last, and sees each one to its end, also after the page was left. */
export function useExerciseTask(date: string) {
  const changed = useBodyChange();
  const [card, setCard] = useState<ExerciseTaskCard>();
  const [polling, setPolling] = useState(false);
  const newest = useRef(0);

  async function follow(taskId: string, desc: string, status = 'pending') {
    newest.current += 1;
    const number = newest.current;
    const show = (changes: Pick<ExerciseTaskCard, 'status' | 'errorMessage'>) => {
      // Another one was handed in meanwhile; the card is about that.
      if (number === newest.current) setCard({ taskId, desc, ...changes });
    };
    show({ status });
    setPolling(true);
    const { isOver, ...end } = await pollExerciseTask(
      () => apiClient.getAnalyzeTask(taskId),
      (now) => show({ status: now }),
    );
    if (end.status === 'done') await changed(date);
    show(end);
    if (number === newest.current) setPolling(false);
    return isOver;
  }

  return {
    card,
    polling,
    follow,
    refresh() {
      if (card && !polling) follow(card.taskId, card.desc, card.status);
    },
  };
}
