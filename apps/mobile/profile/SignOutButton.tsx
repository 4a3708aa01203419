/*
 * Signs the user out after a confirmation, and shows the button as busy while that runs.
 */
import { useSaving } from '../shared/forms/useSaving';
import { useAppDialog } from '../shared/overlays/DialogProvider';
import { useAuth } from '../shared/session/AuthProvider';
import { CardButton } from './CardButton';

export function SignOutButton() {
  const { logout } = useAuth();
  const { confirm } = useAppDialog();
  const { busy, run } = useSaving('退出未完成');
  const ask = async () => {
    const sure = await confirm({
      title: '退出登录',
      message: '退出后将移除本机登录状态。',
      confirmText: '退出',
      cancelText: '取消',
      kind: 'danger',
    });
    // The run starts after the answer, so busy does not cover the time the dialog is open; a
    // refusal ends here with nothing changed.
    if (sure) run(logout);
  };
  return <CardButton label="退出登录" tone="dangerText" busy={busy} onPress={ask} />;
}
