import { ScrollView, StyleSheet, View } from 'react-native';
import { Chip } from '../views/Chip';
import { spacing } from '../views/theme';
import { useChosenInView } from './useChosenInView';

interface ChipRowProps<Key extends string> {
  /** What is chosen here, for a screen reader. */
  label: string;
  /** `spoken` is what a screen reader says where the label alone is too short to tell. */
  options: readonly { key: Key; label: string; spoken?: string }[];
  selected?: Key;
  onSelect: (key: Key) => void;
  /** How far the row's surroundings are set in; the chips run out at their edge. */
  inset?: number;
  ticked?: boolean;
}

/** One choice of several, in a row that scrolls sideways. */
export function ChipRow<Key extends string>({
  label: name,
  options,
  selected,
  onSelect,
  inset = spacing.lg,
  ticked,
}: ChipRowProps<Key>) {
  const { row, place } = useChosenInView(selected);
  return (
    <ScrollView
      {...row}
      horizontal
      role="radiogroup"
      aria-label={name}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={[styles.row, { marginHorizontal: -inset }]}
      contentContainerStyle={[styles.content, { paddingHorizontal: inset }]}
    >
      {options.map(({ key, label, spoken }) => (
        <View key={key} {...place(key)}>
          <Chip
            radio
            ticked={ticked}
            on={key === selected}
            label={label}
            spoken={spoken}
            onPress={() => onSelect(key)}
          />
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  // The room above and below is the chips' touch area.
  content: { gap: spacing.sm, paddingVertical: 6 },
});
