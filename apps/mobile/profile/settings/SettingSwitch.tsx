/*
 * Draws one setting as a row with its words on the left and a toggle on the right. It keeps no
 * state: the parent passes the value in and hears of a tap through onChange. Under the toggle
 * there is a spinner while a save runs, or a short message after it.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Toggle } from '../../shared/forms/Toggle';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon, type IconName } from '../../shared/views/Icon';
import { SpokenText } from '../../shared/views/SpokenText';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';

interface SettingSwitchProps {
  title: string;
  hint: string;
  /**
   * Without an icon no room is kept for one, so the words start further left.
   */
  icon?: IconName;
  on: boolean;
  onChange: (on: boolean) => void;
  disabled?: boolean;
  /**
   * Marks the toggle busy as well, and wins over done when both are set.
   */
  saving?: boolean;
  /** Told for a moment after it was saved. */
  done?: string;
  /**
   * Leaves out the divider above the row. The line belongs to the part beside the icon, so it
   * doesn't run under the icon.
   */
  first?: boolean;
}

export function SettingSwitch({
  title,
  hint,
  icon,
  on,
  onChange,
  disabled,
  saving,
  done,
  first,
}: SettingSwitchProps) {
  const palette = usePalette();
  return (
    <View style={styles.row}>
      {icon ? <Icon name={icon} size={20} color={palette.textSecondary} style={styles.icon} /> : null}
      <View
        style={[
          styles.rest,
          !first && { borderTopColor: palette.divider, borderTopWidth: StyleSheet.hairlineWidth },
        ]}
      >
        <View style={styles.words}>
          <Text>{title}</Text>
          <Text size="sm" tone="textSecondary">
            {hint}
          </Text>
        </View>
        <View>
          <Toggle label={title} hint={hint} on={on} onChange={onChange} disabled={disabled} busy={saving} />
          {/* Below the switch there is room, so nothing moves. */}
          <View style={styles.below}>
            {saving ? (
              <ActivityIndicator size="small" color={palette.brand} aria-label={`${title}正在保存`} />
            ) : done ? (
              <SpokenText role="status" size="xs" tone="brandText" numberOfLines={1}>
                {done}
              </SpokenText>
            ) : null}
          </View>
        </View>
      </View>
    </View>
  );
}

/**
 * The slot below the toggle is absolute and adds no height to the row. It reaches 16 past the
 * toggle on both sides to give the message more width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingLeft: spacing.xl, gap: spacing.md },
  icon: { marginTop: spacing.lg + 1 },
  rest: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.lg,
    paddingVertical: spacing.lg,
    paddingRight: spacing.xl,
  },
  words: { flex: 1, gap: 2 },
  below: { position: 'absolute', top: 30, left: -16, right: -16, height: 20, alignItems: 'center' },
});
