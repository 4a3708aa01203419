import { navigationRef, openTab } from '../shared/navigation/navigation';
import { useAppDialog } from '../shared/overlays/DialogProvider';

interface Recorded {
  message: string;
  recordId?: string;
  /** Whoever only closes the message stays on the page. */
  staying?: boolean;
}

/** Says that a meal is in the diary, and goes to where the person wants to see it. */
export function useTellRecorded() {
  const { showDialog } = useAppDialog();
  return async ({ message, recordId, staying }: Recorded) => {
    const answer = await showDialog({
      title: '已保存',
      message,
      kind: 'success',
      ...(recordId ? { confirmText: '查看记录', cancelText: '回到首页' } : { confirmText: '回到首页' }),
    });
    if (answer === 'dismiss' && staying) return;
    if (recordId && answer === 'confirm') navigationRef.navigate('RecordDetail', { recordId });
    else openTab('HomeTab');
  };
}
