/*
 * Shows a labelled group of chips that acts as radio buttons. It keeps no selection: the chip
 * whose key equals `selected` is on, and a press only reports its key to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { Chip } from '../../shared/views/Chip';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';

/**
 * `Key` is inferred by the caller's types, so `onSelect` receives the caller's own union of keys.
 */
interface FormChoiceProps<Key extends string> {
  label: string;
  options: readonly { key: Key; label: string }[];
  selected: Key;
  onSelect: (key: Key) => void;
}

/** One of a few, all in view. */
export function FormChoice<Key extends string>({
  label: name,
  options,
  selected,
  onSelect,
}: FormChoiceProps<Key>) {
  // `name` is the group's label, renamed because each option has a `label` too.
  return (
    <View>
      <Text size="sm" tone="textSecondary" style={styles.label}>
        {name}
      </Text>
      <View role="radiogroup" aria-label={name} style={styles.chips}>
        {options.map(({ key, label }) => (
          <Chip key={key} radio on={key === selected} label={label} onPress={() => onSelect(key)} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { marginBottom: 6 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm, rowGap: spacing.md },
});
