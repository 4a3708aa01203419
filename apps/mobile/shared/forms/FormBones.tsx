import { StyleSheet, View } from 'react-native';
import { Card } from '../views/Card';
import { Bone, Loading } from '../views/LoadStates';
import { radius, spacing } from '../views/theme';

/** In the place of a form, until what it changes is there. */
export const FormBones = ({ label }: { label?: string }) => (
  <Loading label={label} style={styles.page}>
    <Card style={styles.card}>
      <Bone style={styles.title} />
      {[0, 1, 2].map((field) => (
        <View key={field} style={styles.field}>
          <Bone style={styles.name} />
          <Bone style={styles.box} />
        </View>
      ))}
    </Card>
  </Loading>
);

const styles = StyleSheet.create({
  page: { padding: spacing.lg, paddingTop: spacing.md },
  card: { padding: spacing.xl, gap: spacing.lg },
  title: { width: '36%', height: 20 },
  field: { gap: spacing.sm },
  name: { width: '20%' },
  box: { height: 48, borderRadius: radius.md },
});
