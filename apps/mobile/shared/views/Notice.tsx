import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSpoken } from '../device/useSpoken';
import { usePalette } from './ColorScheme';
import { Icon, type IconName } from './Icon';
import { IconButton } from './IconButton';
import { Text } from './Text';
import { radius, spacing } from './theme';

interface NoticeProps {
  text: string;
  title?: string;
  icon?: IconName;
  /** Amber, and read out at once: something wants attention. */
  warns?: boolean;
  onClose?: () => void;
  /** What a screen reader says for the cross. */
  closeLabel?: string;
  /** An action at the right end. */
  children?: ReactNode;
}

/** A remark on the page as a whole, or on the card that it stands in. */
export function Notice({
  text,
  title,
  warns,
  icon = warns ? 'warning' : 'info',
  onClose,
  closeLabel = '关闭提示',
  children,
}: NoticeProps) {
  const palette = usePalette();
  useSpoken(warns ? [title, text].filter(Boolean).join('。') : undefined);
  const ink = warns ? 'warmText' : 'brandText';
  return (
    <View
      role={warns ? 'alert' : undefined}
      style={[
        styles.notice,
        warns
          ? { backgroundColor: palette.warm, borderColor: palette.warm }
          : { backgroundColor: palette.selected, borderColor: palette.selectedLine },
      ]}
    >
      <Icon name={icon} size={18} color={palette[ink]} style={styles.icon} />
      <View style={styles.words}>
        {title ? <Text strong>{title}</Text> : null}
        <Text size="sm" tone={title ? 'textSecondary' : warns ? 'warmText' : 'text'}>
          {text}
        </Text>
      </View>
      {children ? <View style={styles.action}>{children}</View> : null}
      {onClose ? (
        <IconButton icon="close" label={closeLabel} size={16} onPress={onClose} style={styles.close} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    gap: 10,
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.md,
    borderRadius: radius.lg,
    borderWidth: StyleSheet.hairlineWidth,
  },
  icon: { marginTop: 1 },
  words: { flex: 1 },
  // Higher than a line of text, which would make the whole notice higher.
  action: { alignSelf: 'center', marginVertical: -spacing.md },
  close: { marginVertical: -spacing.md, marginRight: -spacing.lg },
});
