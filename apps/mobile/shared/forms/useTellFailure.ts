import { userFacingErrorMessage } from '../errorTexts';
import { useAppDialog } from '../overlays/DialogProvider';
import { useAuth } from '../session/AuthProvider';
import { isSignInRefused } from '../session/signInRefused';

/** Tells what went wrong in a dialog titled by what was wanted. */
export function useTellFailure() {
  const { alert, showDialog } = useAppDialog();
  const { isAuthenticated, signInAgain } = useAuth();
  /** The fallback stands in for a reason that only developers could read. */
  return (title: string, error: unknown, fallback?: string) => {
    const message = userFacingErrorMessage(error, fallback);
    if (!isAuthenticated || !isSignInRefused(error)) return alert(title, message, 'danger');
    return showDialog({
      title,
      message,
      kind: 'warning',
      confirmText: '重新登录',
      onConfirm: signInAgain,
      // Leaves the page as it is, with what was typed.
      cancelText: '以后再说',
    });
  };
}
