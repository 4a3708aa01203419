import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Card } from '../shared/views/Card';
import { Bone, Loading } from '../shared/views/LoadStates';
import { spacing } from '../shared/views/theme';

/** As high as the card that comes, so that nothing below it jumps. */
export function CalorieBones({ wellness }: { wellness: boolean }) {
  // Counts for the wellness card alone: a 360 wide window gets the 318 high variant, one of 380
  // already the 326 high one.
  const narrow = useWindowDimensions().width < 380;
  // Built once because both layouts use it, beside the gauge in wellness and at the foot of the
  // card otherwise.
  const macros = (
    <View style={styles.macros}>
      {[0, 1, 2].map((macro) => (
        <View key={macro} style={styles.macro}>
          <Bone />
          <Bone style={styles.value} />
        </View>
      ))}
    </View>
  );
  return (
    <Loading>
      {wellness ? (
        <Card style={[styles.card, styles.wellness, narrow && styles.narrow]}>
          <View style={styles.day}>
            <Bone style={styles.gauge} />
            <View style={styles.side}>
              <Bone style={styles.label} />
              <Bone style={styles.bar} />
              {macros}
            </View>
          </View>
          <Bone style={styles.supplement} />
        </Card>
      ) : (
        <Card style={[styles.card, styles.balanced]}>
          <Bone style={styles.label} />
          <Bone style={styles.figure} />
          <Bone style={styles.bar} />
          <Bone style={styles.supplement} />
          {macros}
        </Card>
      )}
    </Loading>
  );
}

/** While the code of the day's supplements is on its way. */
export const SupplementBones = () => (
  <Loading style={styles.supplements}>
    <Bone style={styles.label} />
    <Bone style={styles.supplement} />
  </Loading>
);

/** While the code of the section is on its way. */
export function MicrosBones() {
  return (
    <Loading style={styles.micros}>
      <Bone style={styles.label} />
      <Bone style={styles.cards} />
    </Loading>
  );
}

/**
 * Heights are fixed and `space-between` spreads the bones over what is left, so a real card that
 * changes its height needs the same change here. `narrow` comes last in the style list: it
 * overrides height and padding but keeps the spacing rule of `wellness`.
 */
const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  balanced: { height: 366, justifyContent: 'space-between' },
  wellness: { height: 326, justifyContent: 'space-between' },
  narrow: { height: 318, padding: spacing.lg },
  day: { flexDirection: 'row', alignItems: 'center', gap: 18 },
  label: { width: 68 },
  figure: { width: 150, height: 48, borderRadius: 8 },
  gauge: { width: 122, height: 122, borderRadius: 61 },
  side: { flex: 1, gap: spacing.lg },
  bar: { height: 8 },
  macros: { flexDirection: 'row', gap: spacing.lg },
  macro: { flex: 1, gap: 10 },
  value: { height: 18 },
  supplements: { height: 80, paddingTop: 5, justifyContent: 'space-between' },
  supplement: { height: 44, borderRadius: 12 },
  micros: { marginTop: 28, gap: spacing.md },
  cards: { height: 160, borderRadius: 12 },
});
