/*
 * Offers what can be done with one entry: editing and deleting for an own one; special following,
 * blocking and reporting for someone else's. The entry opens the sheet by being there and closes
 * it by going away. A choice is only reported through `onSelect`, and the owner has to take the
 * entry away.
 */
import { ActionSheetButton } from '../../shared/overlays/ActionSheetButton';
import { Sheet } from '../../shared/overlays/Sheet';
import { useLast } from '../../shared/useLast';
import { AppButton } from '../../shared/views/AppButton';
import type { FeedEntry } from '../feedEntry';

/**
 * `priority` stands for both directions; only the button's label and icon tell which.
 */
export type FeedAction = 'edit' | 'delete' | 'priority' | 'block' | 'report';

interface FeedActionSheetProps {
  /** Closed without it. */
  entry?: FeedEntry;
  /** Its author is specially followed. */
  priority: boolean;
  onClose: () => void;
  onSelect: (action: FeedAction, entry: FeedEntry) => void;
}

export function FeedActionSheet({ entry, priority, onClose, onSelect }: FeedActionSheetProps) {
  const shown = useLast(entry);
  // Nothing has been opened yet. Later `entry` decides on visibility and `shown` on the contents.
  if (!shown) return null;
  // A second tap finds the sheet on its way out.
  const select = (action: FeedAction) => () => entry && onSelect(action, entry);
  return (
    <Sheet
      visible={entry !== undefined}
      title={shown.is_mine ? '管理动态' : shown.author?.nickname || '动态操作'}
      closeLabel="关闭动态操作"
      onClose={onClose}
      footer={<AppButton tall variant="plain" label="取消" onPress={onClose} />}
    >
      {shown.is_mine ? (
        <>
          <ActionSheetButton icon="pencil" label="编辑" onPress={select('edit')} />
          <ActionSheetButton danger icon="trash" label="删除" onPress={select('delete')} />
        </>
      ) : (
        <>
          <ActionSheetButton
            icon={priority ? 'heart-fill' : 'heart'}
            label={priority ? '取消特别关注' : '设为特别关注'}
            onPress={select('priority')}
          />
          <ActionSheetButton danger icon="prohibit" label="拉黑用户" onPress={select('block')} />
          <ActionSheetButton danger icon="flag" label="举报" onPress={select('report')} />
        </>
      )}
    </Sheet>
  );
}
