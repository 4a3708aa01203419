import { StyleSheet, View } from 'react-native';
import { Card } from '../shared/Card';
import { Bone, Loading } from '../shared/LoadStates';
import { spacing } from '../shared/theme';

/** As high as the card that comes, so that nothing below it jumps. */
export function CalorieBones() {
  return (
    <Loading>
      <Card style={styles.card}>
        <Bone style={styles.label} />
        <Bone style={styles.figure} />
        <Bone style={styles.bar} />
        <View style={styles.macros}>
          {[0, 1, 2].map((macro) => (
            <View key={macro} style={styles.macro}>
              <Bone style={styles.label} />
              <Bone style={styles.value} />
            </View>
          ))}
        </View>
      </Card>
    </Loading>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.xl, height: 258 },
  label: { width: 68 },
  figure: { width: 150, height: 44, marginTop: 16, borderRadius: 8 },
  bar: { height: 8, marginTop: 20 },
  macros: { flexDirection: 'row', gap: spacing.xl, marginTop: 48 },
  macro: { flex: 1, gap: 10 },
  value: { height: 18 },
});
