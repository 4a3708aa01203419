import { Platform } from 'react-native';
import { useSpoken } from '../device/useSpoken';
import { Text, type TextProps } from './Text';

interface SpokenTextProps extends TextProps {
  /** Of what went wrong, or of what has been done. */
  role?: 'alert' | 'status';
  children: string;
}

/** A screen reader says it when it appears or changes. */
export function SpokenText({ role = 'alert', children, ...props }: SpokenTextProps) {
  useSpoken(children);
  return (
    <Text {...props} role={role}>
      {children}
    </Text>
  );
}

/** Tells who can't see it that something has come or changed elsewhere on the page. */
export function Spoken({ text }: { text?: string }) {
  useSpoken(text);
  if (Platform.OS !== 'web') return null;
  return (
    <Text role="status" style={unseen}>
      {text}
    </Text>
  );
}

const unseen = { position: 'absolute', width: 1, height: 1, opacity: 0, overflow: 'hidden' } as const;
