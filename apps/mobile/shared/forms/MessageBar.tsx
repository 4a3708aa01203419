import type { ReactNode } from 'react';
import { BottomBar } from '../views/BottomBar';
import { KeyboardSpace } from './KeyboardSpace';
import { MessageInput, type MessageInputProps } from './MessageInput';

interface MessageBarProps extends MessageInputProps {
  /** Before the field, such as a button for a picture. */
  before?: ReactNode;
}

/** Where one writes a comment or a message, at the foot of the page. */
export const MessageBar = ({ before, ...props }: MessageBarProps) => (
  <>
    <BottomBar>
      {before}
      <MessageInput {...props} />
    </BottomBar>
    <KeyboardSpace />
  </>
);
