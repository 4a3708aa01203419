/*
 * Polls an analysis task until there is something final to say, and supplies the texts for each
 * status. Statuses on the way go out through onStatus, while the end is the return value, so a
 * caller must handle both. A failed look does not reject: it comes back as a failed end too.
 */
import type { AnalysisTask } from '@velmora/client';
import { hasFailed } from '@velmora/domain/hasFailed';
import { userFacingErrorMessage, userFacingMessage } from '../../shared/errorTexts';

/** The analysis that the page follows. */
export interface ExerciseTaskCard {
  taskId: string;
  desc: string;
  status: string;
  errorMessage?: string;
}

/**
 * The pause comes before each look, the first included, so no result arrives sooner than this.
 */
const LOOK_EVERY_MS = 2200;
const PATIENCE_MS = 90_000;

interface End extends Pick<ExerciseTaskCard, 'status' | 'errorMessage'> {
  /** Nothing will come of it any more; after a lost connection something may. */
  isOver?: boolean;
}

/** Looks at a task until it ends, time runs out or nothing answers. */
export async function pollExerciseTask(
  look: () => Promise<Pick<AnalysisTask, 'status' | 'error_message'>>,
  onStatus: (status: string) => void,
): Promise<End> {
  const start = Date.now();
  // Checked before the pause and not during a look, so the last look may come a little after the
  // limit and a slow answer is still waited for.
  while (Date.now() - start < PATIENCE_MS) {
    await new Promise((resolve) => setTimeout(resolve, LOOK_EVERY_MS));
    try {
      const task = await look();
      if (task.status === 'done') return { status: 'done' };
      // Every status that counts as failed, such as 'violated' or 'timed_out', becomes plain
      // 'failed', for which texts has an entry.
      if (hasFailed(task.status)) {
        return { status: 'failed', errorMessage: exerciseTaskError(task), isOver: true };
      }
      // Reached just while the task goes on; a missing status is reported as 'pending'.
      onStatus(task.status || 'pending');
    } catch (error) {
      // One failed look ends the polling. isOver stays unset because the task itself may still be
      // running.
      return { status: 'failed', errorMessage: userFacingErrorMessage(error, '刷新结果失败') };
    }
  }
  return { status: 'failed', errorMessage: '分析时间较长，请稍后手动刷新。' };
}

const exerciseTaskError = ({ error_message }: Pick<AnalysisTask, 'error_message'>) =>
  userFacingMessage(error_message, '运动分析失败');

const WAITING = '系统识别运动内容后会自动刷新当天记录。';
const texts: Record<string, { label: string; line: string; runs?: boolean }> = {
  pending: { label: '排队', line: WAITING, runs: true },
  queued: { label: '排队', line: WAITING, runs: true },
  running: { label: '识别', line: WAITING, runs: true },
  processing: { label: '识别', line: WAITING, runs: true },
  done: { label: '完成', line: '分析已完成，页面已刷新当天运动记录。' },
  failed: { label: '失败', line: '本次分析没有完成，可以调整内容后重新提交，或稍后刷新结果。' },
};

/**
 * A status without an entry is shown under its own name, with the advice to refresh by hand.
 */
export const taskTexts = (status: string) =>
  texts[status] ?? { label: status, line: '可手动刷新查看最新结果。' };
