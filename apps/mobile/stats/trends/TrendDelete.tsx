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
      hitSlop={9}
      disabled={disabled}
      aria-busy={busy}
      onPress={onPress}
      style={[styles.button, { backgroundColor: dangerSoft }]}
    >
      {busy ? (
        <ActivityIndicator size="small" color={danger} />
      ) : (
        <>
          <Icon name="trash" size={13} color={danger} />
          <Text size="xs" style={[styles.text, { color: danger }]}>
            删除
          </Text>
        </>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    minWidth: 58,
    height: 26,
    borderRadius: 13,
    paddingHorizontal: 9,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
  text: { fontSize: 12 },
});
