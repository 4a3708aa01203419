import { StyleSheet } from 'react-native';
import { Card } from './Card';
import { Bone, Loading } from './LoadStates';
import { spacing } from './theme';

interface FormBonesProps {
  label: string;
  /** Of the cards that are coming. */
  heights: number[];
}

/** Stands where a form will be, once it is known what it begins with. */
export const FormBones = ({ label, heights }: FormBonesProps) => (
  <Loading label={label} style={styles.page}>
    {heights.map((height) => (
      <Card key={height} style={[styles.card, { height }]}>
        <Bone style={{ width: '36%' }} />
      </Card>
    ))}
  </Loading>
);

const styles = StyleSheet.create({
  page: { padding: spacing.lg, paddingTop: spacing.md, gap: spacing.md },
  card: { padding: spacing.xl },
});
