import { StyleSheet, View } from 'react-native';
import { Card } from '../shared/Card';
import { Bone, Loading } from '../shared/LoadStates';
import { radius, spacing } from '../shared/theme';

/** Cards that are still coming. */
export const PublicFoodSkeletonList = () => (
  <Loading label="正在加载公共食物" style={styles.list}>
    {[0, 1, 2].map((card) => (
      <Card key={card} style={styles.card}>
        <View style={styles.main}>
          <Bone style={styles.photo} />
          <View style={styles.lines}>
            <Bone style={{ width: '70%' }} />
            <Bone style={{ width: '92%' }} />
            <Bone style={{ width: '40%' }} />
          </View>
        </View>
        <View style={styles.foot}>
          <Bone style={{ width: 72 }} />
          <Bone style={{ width: 128 }} />
        </View>
      </Card>
    ))}
  </Loading>
);

const styles = StyleSheet.create({
  list: { gap: spacing.md },
  card: { padding: spacing.md },
  main: { flexDirection: 'row', gap: spacing.md },
  photo: { width: 100, height: 100, borderRadius: radius.md },
  lines: { flex: 1, gap: spacing.md, paddingTop: 4 },
  foot: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 27 },
});
