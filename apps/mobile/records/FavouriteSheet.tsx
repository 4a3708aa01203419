/*
 * Asks for a name under which a meal is kept as a favourite. A task opens the sheet, and its title
 * is offered as the name when the task changes. Both the button and the keyboard's done key end in
 * `confirm`, which hands the task and the name to the parent.
 */
import type { AnalyzeHistoryTask } from '@velmora/client';
import { useState } from 'react';
import { TextField } from '../shared/forms/TextField';
import { Sheet } from '../shared/overlays/Sheet';
import { SheetButtons } from '../shared/overlays/SheetButtons';
import { titleOf } from './historyModel';

const MOST_LETTERS = 50;

interface FavouriteSheetProps {
  /** Closed without it. */
  task?: AnalyzeHistoryTask;
  onClose: () => void;
  onConfirm: (task: AnalyzeHistoryTask, name: string) => void;
}

export function FavouriteSheet({ task, onClose, onConfirm }: FavouriteSheetProps) {
  const [opened, setOpened] = useState(task);
  const [name, setName] = useState('');
  // Setting state during rendering makes React render again before the old name is painted.
  // `opened` has to follow `task` here, or the condition would hold in every pass. When the task
  // goes away the name is left alone.
  if (task !== opened) {
    setOpened(task);
    // A meal told in words is titled by all of them.
    if (task) setName(titleOf(task).slice(0, MOST_LETTERS));
  }
  const confirm = () => task && onConfirm(task, name);
  return (
    <Sheet
      visible={task !== undefined}
      title="收藏餐食"
      hint="填写一个方便下次查找的名称"
      onClose={onClose}
      footer={
        <SheetButtons
          onCancel={onClose}
          cancelSpoken="取消收藏餐食"
          confirm={{ label: '确认收藏', spoken: '确认收藏餐食', onPress: confirm }}
        />
      }
    >
      <TextField
        aria-label="收藏餐食名称"
        accessibilityHint={`最多 ${MOST_LETTERS} 个字符`}
        placeholder="例如：工作日晚餐"
        maxLength={MOST_LETTERS}
        returnKeyType="done"
        value={name}
        onChangeText={setName}
        onSubmitEditing={confirm}
      />
    </Sheet>
  );
}
