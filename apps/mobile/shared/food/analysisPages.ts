/*
 * Sorts analysis tasks by their type and picks the page for a result, returned as a name with its
 * params.
 */
import type { AnalysisTask } from '@velmora/client';
import { needsPrecisionUserAction } from '@velmora/domain';
import type { Routes } from '../navigation/routes';

export const isPackaged = ({ task_type: type = '' }: AnalysisTask) =>
  type.startsWith('packaged') || type.includes('packaged_food') || type.includes('nutrition_label');

/**
 * A payload whose source is text counts too, whatever the task type says.
 */
export const isText = ({ task_type: type = '', payload }: AnalysisTask) =>
  type.startsWith('food_text') || payload?.source_type === 'text';

/**
 * Ties each name to its own params, so a mismatched pair doesn't compile.
 */
type Page = {
  [Name in 'TextResult' | 'PrecisionConfirm' | 'Result']: [name: Name, params: Routes[Name]];
};

/** Where a finished analysis of a meal is looked at. */
export function resultPage(
  task: AnalysisTask,
  { imageUri, ...meal }: Omit<Routes['Result'], 'task'>,
  fromText = isText(task),
): Page[keyof Page] {
  // Text wins over a pending confirmation, and only Result gets the picture.
  if (fromText) return ['TextResult', { task, ...meal }];
  if (needsPrecisionUserAction(task)) return ['PrecisionConfirm', { taskId: task.id, ...meal }];
  return ['Result', { task, imageUri, ...meal }];
}
