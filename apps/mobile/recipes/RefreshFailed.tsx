/*
 * Warns that a refresh failed, with the reason and a small button to try again.
 */
import { AppButton } from '../shared/AppButton';
import { Icon } from '../shared/Icon';
import { Notice } from '../shared/Notice';
import { userFacingErrorMessage } from '../shared/errorTexts';

interface RefreshFailedProps {
  error: Error;
  /**
   * The result is ignored, so a function that returns a promise fits. The button calls it without
   * arguments.
   */
  onRetry: () => unknown;
}

/** Above what was loaded before. */
export const RefreshFailed = ({ error, onRetry }: RefreshFailedProps) => (
  <Notice warns text={`刷新失败：${userFacingErrorMessage(error)}`}>
    <AppButton
      small
      variant="plain"
      label="重试"
      spoken="重试加载"
      icon={(color) => <Icon name="refresh" size={14} color={color} />}
      onPress={() => onRetry()}
    />
  </Notice>
);
