import { StyleSheet, View } from 'react-native';
import { Card } from '../../shared/views/Card';
import { Bone, Loading } from '../../shared/views/LoadStates';
import { radius, spacing } from '../../shared/views/theme';

export const FeedSkeleton = () => (
  <Loading label="正在加载动态" style={styles.cards}>
    {[0, 1, 2].map((card) => (
      <Card key={card} style={styles.card}>
        <Bone style={styles.avatar} />
        <View style={styles.lines}>
          <Bone style={{ width: 90 }} />
          <Bone style={{ width: 130 }} />
          <Bone />
          <Bone style={{ width: '76%' }} />
          <Bone style={styles.picture} />
        </View>
      </Card>
    ))}
  </Loading>
);

const styles = StyleSheet.create({
  cards: { gap: spacing.md },
  card: { flexDirection: 'row', padding: spacing.lg, gap: spacing.md },
  avatar: { width: 40, height: 40, borderRadius: 20 },
  lines: { flex: 1, gap: 10 },
  picture: { height: 192, borderRadius: radius.md },
});
