import { StyleSheet, View } from 'react-native';
import { Card } from '../views/Card';
import { Bone, Loading } from '../views/LoadStates';
import { radius, spacing } from '../views/theme';

interface FormBonesProps {
  label?: string;
  /** Of the cards that are coming; without them there is one, with a few fields. */
  heights?: number[];
}

/** In the place of a form, until it is known what it begins with. */
export const FormBones = ({ label, heights }: FormBonesProps) => (
  <Loading label={label} style={styles.page}>
    {heights ? heights.map((height) => <EmptyCard key={height} height={height} />) : <CardOfFields />}
  </Loading>
);

const EmptyCard = ({ height }: { height: number }) => (
  <Card style={[styles.card, { height }]}>
    <Bone style={styles.title} />
  </Card>
);

const CardOfFields = () => (
  <Card style={styles.card}>
    <Bone style={[styles.title, styles.high]} />
    {[0, 1, 2].map((field) => (
      <View key={field} style={styles.field}>
        <Bone style={styles.name} />
        <Bone style={styles.box} />
      </View>
    ))}
  </Card>
);

const styles = StyleSheet.create({
  page: { padding: spacing.lg, paddingTop: spacing.md, gap: spacing.md },
  card: { padding: spacing.xl, gap: spacing.lg },
  title: { width: '36%' },
  high: { height: 20 },
  field: { gap: spacing.sm },
  name: { width: '20%' },
  box: { height: 48, borderRadius: radius.md },
});
