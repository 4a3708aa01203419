import { StyleSheet, View } from 'react-native';
import { Card } from '../views/Card';
import { Bone, Loading } from '../views/LoadStates';
import { radius, spacing } from '../views/theme';

interface FoodCardBonesProps {
  label: string;
  /** How high and wide the pictures will be. */
  picture: number;
  /** The widths of what stands at both ends of the last line. */
  ends: [number, number];
  /** The room above and below that line. */
  above: number;
  below: number;
}

/** Cards of foods that are still coming: a picture, a few lines beside it and one below. */
export const FoodCardBones = ({ label, picture, ends, above, below }: FoodCardBonesProps) => (
  <Loading label={label} style={styles.cards}>
    {[0, 1, 2].map((card) => (
      <Card key={card} style={styles.card}>
        <View style={styles.main}>
          <Bone style={{ width: picture, height: picture, borderRadius: radius.md }} />
          <View style={styles.lines}>
            <Bone style={{ width: '70%' }} />
            <Bone style={{ width: '92%' }} />
            <Bone style={{ width: '40%' }} />
          </View>
        </View>
        <View style={[styles.foot, { paddingTop: above, paddingBottom: below }]}>
          {ends.map((width) => (
            <Bone key={width} style={{ width }} />
          ))}
        </View>
      </Card>
    ))}
  </Loading>
);

const styles = StyleSheet.create({
  cards: { gap: spacing.md },
  card: { padding: spacing.md },
  main: { flexDirection: 'row', gap: spacing.md },
  lines: { flex: 1, gap: spacing.md, paddingTop: 4 },
  foot: { flexDirection: 'row', justifyContent: 'space-between' },
});
