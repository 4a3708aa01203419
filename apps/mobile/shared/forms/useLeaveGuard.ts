import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useRef } from 'react';
import { useAppDialog } from '../overlays/DialogProvider';
import type { AppDialogOptions } from '../overlays/dialogs';

interface LeaveGuard extends Pick<AppDialogOptions, 'title' | 'message' | 'confirmText' | 'cancelText'> {
  /** Something would be lost. */
  unsaved: boolean;
  /** A save or an upload runs: the page stays until it has ended, and nothing is asked. */
  busy?: boolean;
}

/**
 * Asks before a page with unsaved input is left, by whatever way. Call the function that it returns
 * once the input is saved: from then on the page may be left, even before it is drawn again.
 */
export function useLeaveGuard({ unsaved, busy = false, ...question }: LeaveGuard) {
  const navigation = useNavigation();
  const { confirm } = useAppDialog();
  const free = useRef(false);

  usePreventRemove(unsaved || busy, async ({ data }) => {
    if (!free.current) {
      if (busy || !(await confirm(question))) return;
      free.current = true;
    }
    navigation.dispatch(data.action);
  });

  return () => {
    free.current = true;
  };
}
