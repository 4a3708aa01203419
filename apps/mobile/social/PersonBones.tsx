/*
 * Draws five grey cards in the shape of people's rows while a list loads. `inset` adds the outer
 * padding for a place that brings none of its own.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '../shared/views/Card';
import { Bone, Loading } from '../shared/views/LoadStates';
import { spacing } from '../shared/views/theme';

/** Keeps the room of a list of people until they arrive. */
export const PersonBones = ({ label, inset }: { label: string; inset?: boolean }) => (
  <Loading label={label} style={[styles.list, inset && styles.inset]}>
    {[0, 1, 2, 3, 4].map((row) => (
      <Card key={row} style={styles.row}>
        <Bone style={styles.portrait} />
        <View style={styles.words}>
          <Bone style={{ width: '48%' }} />
          <Bone style={{ width: '68%' }} />
        </View>
      </Card>
    ))}
  </Loading>
);

/**
 * The height of 74 and the portrait of 48 match the row and the avatar in `PersonCard`, so little
 * shifts when the people arrive; change them together.
 */
const styles = StyleSheet.create({
  list: { gap: 10 },
  inset: { paddingHorizontal: spacing.lg, paddingTop: spacing.md },
  row: { height: 74, padding: spacing.md, flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  portrait: { width: 48, height: 48, borderRadius: 24 },
  words: { flex: 1, gap: spacing.sm },
});
