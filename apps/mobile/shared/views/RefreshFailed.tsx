import { Notice } from './Notice';
import { TextLink } from './TextLink';

interface RefreshFailedProps {
  /** What went wrong, as people read it. */
  text: string;
  title?: string;
  /** What a screen reader says for "重试". */
  spoken?: string;
  onRetry: () => unknown;
}

/** Stands on a page that still shows what was loaded before. */
export const RefreshFailed = ({ text, title, spoken, onRetry }: RefreshFailedProps) => (
  <Notice warns title={title} text={text}>
    <TextLink label="重试" spoken={spoken} onPress={() => onRetry()} />
  </Notice>
);
