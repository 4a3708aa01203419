/*
 * Draws three grey placeholder entries, each with two text lines of different width and a food
 * block, to hold the place of a person's feed while it loads.
 */
import { StyleSheet, View } from 'react-native';
import { Bone } from '../../shared/views/LoadStates';
import { radius, spacing } from '../../shared/views/theme';

export const EntryBones = () => (
  <View style={styles.entries}>
    {[0, 1, 2].map((entry) => (
      <View key={entry} style={styles.entry}>
        <Bone style={{ width: '40%' }} />
        <Bone style={{ width: '72%' }} />
        <Bone style={styles.food} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  entries: { gap: spacing.xl, paddingTop: spacing.lg },
  entry: { gap: spacing.md },
  food: { height: 68, borderRadius: radius.md },
});
