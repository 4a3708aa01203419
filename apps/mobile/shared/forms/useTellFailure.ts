import { useAppDialog } from '../overlays/DialogProvider';
import { userFacingErrorMessage } from '../errorTexts';

/** Tells what went wrong in a dialog titled by what was wanted. */
export function useTellFailure() {
  const { alert } = useAppDialog();
  /** The fallback stands in for a reason that only developers could read. */
  return (title: string, error: unknown, fallback?: string) =>
    alert(title, userFacingErrorMessage(error, fallback), 'danger');
}
