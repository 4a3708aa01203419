/*
 * Shows the kind of a dialog as an icon on a round disc. The kind picks a row of a table that
 * holds palette keys rather than colours, so the sign follows whichever palette is in force where
 * it is drawn.
 */
import { StyleSheet, View } from 'react-native';
import type { AppDialogKind } from '../overlays/dialogs';
import { usePalette } from './ColorScheme';
import { Icon, type IconName } from './Icon';
import type { Palette } from './theme';

/**
 * `satisfies` makes a kind without a row, or a misspelt icon or palette key, a type error.
 */
const looks = {
  info: { icon: 'info', ink: 'quietAction', disc: 'selected' },
  success: { icon: 'check-circle', ink: 'quietAction', disc: 'selected' },
  warning: { icon: 'warning', ink: 'fat', disc: 'warm' },
  danger: { icon: 'warning-circle', ink: 'danger', disc: 'dangerSoft' },
} satisfies Record<AppDialogKind, { icon: IconName; ink: keyof Palette; disc: keyof Palette }>;

/** What kind of news it is, on a soft disc. */
export function KindSign({ kind, size = 48 }: { kind: AppDialogKind; size?: 48 | 72 }) {
  const palette = usePalette();
  const { icon, ink, disc } = looks[kind];
  return (
    <View
      style={[
        styles.disc,
        { width: size, height: size, borderRadius: size / 2, backgroundColor: palette[disc] },
      ]}
    >
      <Icon name={icon} size={size === 72 ? 36 : 26} color={palette[ink]} />
    </View>
  );
}

const styles = StyleSheet.create({ disc: { alignItems: 'center', justifyContent: 'center' } });
