/*
 * Asks for which meal a task is to be recorded, by filling the shared `MealSheet` with its
 * wording. The task opens the sheet and suggests the meal; 'lunch' merely fills the prop while
 * there is no task, and confirming then does nothing.
 */
import type { AnalyzeHistoryTask, MealType } from '@velmora/client';
import { MealSheet } from '../shared/food/MealSheet';
import { mealOf } from './historyModel';

interface QuickRecordSheetProps {
  /** Closed without it. */
  task?: AnalyzeHistoryTask;
  onClose: () => void;
  onConfirm: (task: AnalyzeHistoryTask, mealType: MealType) => void;
}

export const QuickRecordSheet = ({ task, onClose, onConfirm }: QuickRecordSheetProps) => (
  <MealSheet
    visible={task !== undefined}
    title="选择记录餐次"
    hint="确认后会直接写入当天饮食记录"
    usual={task ? mealOf(task) : 'lunch'}
    cancelSpoken="取消快速记录"
    confirm={{ label: '确认记录', spoken: () => '确认记录到所选餐次' }}
    onClose={onClose}
    onConfirm={(mealType) => task && onConfirm(task, mealType)}
  />
);
