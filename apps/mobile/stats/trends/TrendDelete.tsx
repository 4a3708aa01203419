/*
 * Draws the small delete button that the water and weight lists put on a row: a trash icon with a
 * word, or a spinner in their place while that row's deletion runs. It keeps no state: the list
 * tells it what to show, and the deletion itself starts in the list's onPress.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import type { BodyKind } from '../../shared/body/bodyRecords';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { Touchable } from '../../shared/views/Touchable';
import { useTrendColors } from './trendColors';

interface TrendDeleteProps {
  kind: BodyKind;
  /** What a screen reader says. */
  label: string;
  /**
   * Swaps the icon for the spinner but doesn't block presses; the lists pass disabled along with
   * it.
   */
  busy: boolean;
  /** Only one entry is deleted at a time. */
  disabled: boolean;
  onPress: () => void;
}

export function TrendDelete({ kind, label, busy, disabled, onPress }: TrendDeleteProps) {
  const { danger, dangerSoft } = useTrendColors(kind);
  return (
    <Touchable
      label={label}
      hitSlop={11}
      disabled={disabled}
      aria-busy={busy}
      onPress={onPress}
      style={[styles.button, { backgroundColor: dangerSoft }]}
    >
      {busy ? (
        <ActivityIndicator size="small" color={danger} />
      ) : (
        <>
          <Icon name="trash" size={12} color={danger} />
          <Text size="xs" style={{ color: danger }}>
            删除
          </Text>
        </>
      )}
    </Touchable>
  );
}

/**
 * A height of 22 with a hitSlop of 11 above and below asks for 44 to touch. minWidth stops the
 * button from shrinking to the spinner.
 */
const styles = StyleSheet.create({
  button: {
    minWidth: 52,
    height: 22,
    borderRadius: 11,
    paddingHorizontal: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
});
