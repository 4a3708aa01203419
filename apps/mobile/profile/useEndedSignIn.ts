import { useEffect } from 'react';
import { navigationRef } from '../shared/navigation/navigation';
import { useAppDialog } from '../shared/overlays/DialogProvider';
import { useAuth } from '../shared/session/AuthProvider';
import { isSignInRefused } from '../shared/session/signInRefused';

/** A new password elsewhere ends the sign-in here: the person becomes a guest who is shown the way back. */
export function useEndedSignIn(failure: unknown) {
  const { forgetSignIn } = useAuth();
  const { confirm } = useAppDialog();
  const ended = isSignInRefused(failure);

  useEffect(() => {
    if (!ended) return;
    const leave = async () => {
      await forgetSignIn();
      const again = await confirm({
        title: '登录已失效',
        message: '请重新登录，已记录的内容都在。',
        confirmText: '重新登录',
        cancelText: '以后再说',
      });
      if (again) navigationRef.navigate('Login', { redirectTab: 'ProfileTab' });
    };
    leave();
  }, [ended, forgetSignIn, confirm]);
}
