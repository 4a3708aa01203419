import type { AnalyzeHistoryTask, MealType } from '@velmora/client';
import { useState } from 'react';
import { MealGrid } from '../shared/MealGrid';
import { Sheet } from '../shared/Sheet';
import { FormButtons } from './FormButtons';
import { mealOf } from './historyModel';

interface QuickRecordSheetProps {
  /** Closed without it. */
  task?: AnalyzeHistoryTask;
  onClose: () => void;
  onConfirm: (task: AnalyzeHistoryTask, mealType: MealType) => void;
}

export function QuickRecordSheet({ task, onClose, onConfirm }: QuickRecordSheetProps) {
  const [opened, setOpened] = useState(task);
  const [selected, setSelected] = useState<MealType>('lunch');
  if (task !== opened) {
    setOpened(task);
    if (task) setSelected(mealOf(task));
  }
  return (
    <Sheet
      visible={task !== undefined}
      title="选择记录餐次"
      hint="确认后会直接写入当天饮食记录"
      onClose={onClose}
      footer={
        <FormButtons
          onCancel={onClose}
          cancelSpoken="取消快速记录"
          confirm={{
            label: '确认记录',
            spoken: '确认记录到所选餐次',
            onPress: () => task && onConfirm(task, selected),
          }}
        />
      }
    >
      <MealGrid selected={selected} onSelect={setSelected} />
    </Sheet>
  );
}
