/*
 * Draws one row of an options card: icon, title, help icon and a toggle at the far end. The toggle
 * is controlled, so it shows `on` as given and reports changes through `onChange`. Help stays
 * available when the toggle is disabled.
 */
import { StyleSheet, View } from 'react-native';
import { Toggle } from '../../shared/forms/Toggle';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon, type IconName } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { HelpIcon } from './HelpIcon';
import type { HelpTopic } from './helpTopics';

interface OptionSwitchProps {
  title: string;
  icon: IconName;
  on: boolean;
  onChange: (on: boolean) => void;
  help: HelpTopic;
  disabled?: boolean;
  first?: boolean;
}

export function OptionSwitch({ title, icon, on, onChange, help, disabled, first }: OptionSwitchProps) {
  const palette = usePalette();
  return (
    <View style={styles.row}>
      <Icon name={icon} size={18} color={palette.textSecondary} />
      <View style={[styles.rest, !first && styles.underline, { borderColor: palette.divider }]}>
        <Text numberOfLines={1}>{title}</Text>
        <HelpIcon topic={help} />
        <View style={styles.space} />
        <Toggle label={title} on={on} disabled={disabled} onChange={onChange} />
      </View>
    </View>
  );
}

/**
 * The dividing line is the top border of `rest`, not of the row, so it starts beside the icon.
 * `space` takes up the free width and thereby pushes the toggle to the edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  rest: { flex: 1, minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 7 },
  underline: { borderTopWidth: StyleSheet.hairlineWidth },
  space: { flex: 1 },
});
