/*
 * Offers what can be done with one recognition task in a sheet: record, retry, keep, share or
 * delete. The parent owns all state: it opens the sheet by passing a task, closes it by taking the
 * task away, and carries out the action that onSelect reports. The entries are worked out anew
 * from the task on each render, and a busy flag blocks them together.
 */
import type { AnalyzeHistoryTask as Task } from '@velmora/client';
import { getMealTypeLabel } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { isText } from '../shared/food/analysisPages';
import { Sheet } from '../shared/overlays/Sheet';
import { useLast } from '../shared/useLast';
import { AppButton } from '../shared/views/AppButton';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon, type IconName } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { colors, spacing } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';
import { canRetry, hasMeal, mealOf, titleOf } from './historyModel';

export type TaskAction = 'record' | 'retry' | 'keep' | 'share' | 'delete';

interface Entry {
  action: TaskAction;
  icon: IconName;
  text: string;
  about: string;
  /**
   * Whether the task itself allows the action; the sheet combines this with `busy` when drawing.
   */
  enabled: boolean;
}

/**
 * All entries come back in a fixed order, and those that don't fit the task are disabled rather
 * than left out. A task without is_recorded counts as not yet recorded, since only `true` blocks
 * the first entry. Deleting fits any task.
 */
const entriesFor = (task: Task): Entry[] => [
  {
    action: 'record',
    icon: 'lightning',
    text: `快速记录到${getMealTypeLabel(mealOf(task))}`,
    about: '选择餐次后直接写入饮食记录',
    enabled: hasMeal(task) && task.is_recorded !== true,
  },
  {
    action: 'retry',
    icon: 'retry',
    text: isText(task) ? '用原文字重新识别' : '用原图重新识别',
    about: '失败或超时的记录可重新提交',
    enabled: canRetry(task),
  },
  {
    action: 'keep',
    icon: 'star',
    text: '收藏到我的餐食',
    about: '保存后可直接复用到餐食记录',
    enabled: hasMeal(task),
  },
  {
    action: 'share',
    icon: 'users-three',
    text: '分享到公共食物库',
    about: '带入图片和营养信息后继续完善',
    enabled: hasMeal(task),
  },
  {
    action: 'delete',
    icon: 'trash',
    text: '删除识别记录',
    about: '只删除历史，不影响已保存饮食',
    enabled: true,
  },
];

interface TaskActionsSheetProps {
  /** Closed without it. */
  task?: Task;
  /** Something is being done to it already. */
  busy: boolean;
  /**
   * Only tells assistive technology which action is under way; it disables nothing, which is the
   * part of `busy`.
   */
  running: Partial<Record<TaskAction, boolean>>;
  onClose: () => void;
  /**
   * Choosing an entry doesn't call onClose, so the parent has to clear the task if the sheet is to
   * close.
   */
  onSelect: (action: TaskAction, task: Task) => void;
}

export function TaskActionsSheet({ task, busy, running, onClose, onSelect }: TaskActionsSheetProps) {
  const palette = usePalette();
  // Keeps the last task at hand so the sheet still has its title and entries while it closes.
  // Visibility follows `task` itself.
  const shown = useLast(task);
  // Nothing has been opened yet. This return must stay below the hooks, which have to run in the
  // same order on every render.
  if (!shown) return null;

  // Looks at the entry's own flag and not at `busy`, so a retry that fits stays orange while
  // something runs and is merely dimmed.
  const inkOf = ({ action, enabled }: Entry) => {
    if (action === 'delete') return palette.danger;
    return action === 'retry' && enabled ? colors.orange : palette.textSecondary;
  };
  return (
    <Sheet
      visible={task !== undefined}
      label="识别记录操作"
      onClose={onClose}
      footer={<AppButton tall variant="plain" label="取消" spoken="取消识别记录操作" onPress={onClose} />}
    >
      <View style={styles.head}>
        <Text size="lg" role="heading">
          识别记录操作
        </Text>
        <Text size="sm" tone="textSecondary" numberOfLines={1}>
          {titleOf(shown)}
        </Text>
      </View>
      {entriesFor(shown).map((entry, index) => {
        // While busy even deleting is blocked, so a second action can't start on top of the first.
        const enabled = entry.enabled && !busy;
        return (
          <Touchable
            key={entry.action}
            label={entry.text}
            accessibilityHint={entry.about}
            disabled={!enabled}
            aria-busy={running[entry.action]}
            // A second tap finds the sheet on its way out.
            onPress={() => task && onSelect(entry.action, task)}
            style={styles.entry}
          >
            <View style={[styles.icon, !enabled && styles.dim]}>
              <Icon name={entry.icon} size={20} color={inkOf(entry)} />
            </View>
            <View style={[styles.about, index > 0 && [styles.next, { borderColor: palette.divider }]]}>
              <View style={!enabled && styles.dim}>
                <Text tone={entry.action === 'delete' ? 'danger' : 'text'}>{entry.text}</Text>
                <Text size="sm" tone="textSecondary">
                  {entry.about}
                </Text>
              </View>
            </View>
          </Touchable>
        );
      })}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  head: { paddingTop: spacing.sm, paddingBottom: spacing.sm },
  entry: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 36 },
  dim: { opacity: 0.5 },
  about: { flex: 1, paddingVertical: 9 },
  next: { borderTopWidth: StyleSheet.hairlineWidth },
});
