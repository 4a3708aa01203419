/*
 * Names the chart's four curves, each beside a small mark in its colour.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../shared/views/Text';

/**
 * The colours repeat the strokes of the chart by hand: 92, 184, 150 is its #5cb896. Change both
 * together. The labels serve as keys and have to differ; 'as const' keeps 'dashed' a literal,
 * which the style type asks for.
 */
const curves = [
  { label: '吸收', dot: { backgroundColor: 'rgba(92,184,150,0.88)' } },
  { label: '消耗', dot: { backgroundColor: 'rgba(92,158,212,0.9)' } },
  { label: '参考', dot: { borderWidth: 1, borderStyle: 'dashed', borderColor: 'rgba(100,116,139,0.65)' } },
  { label: '转脂占峰值吸收', dot: { backgroundColor: 'rgba(229,115,115,0.9)' } },
] as const;

export const MetabolicLegend = () => (
  <View style={styles.legend}>
    {curves.map(({ label, dot }) => (
      <View key={label} style={styles.curve}>
        <View style={[styles.dot, dot]} />
        <Text size="xs" tone="textSecondary">
          {label}
        </Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 15, rowGap: 4 },
  curve: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  dot: { width: 7, height: 7, borderRadius: 2 },
});
