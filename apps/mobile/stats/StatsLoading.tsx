/*
 * A placeholder for the statistics while there is nothing to show yet. Its blocks roughly follow
 * the loaded page, with a card on top, a row of tabs and two tiles, so that less moves when the
 * content arrives.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '../shared/views/Card';
import { Bone, Loading } from '../shared/views/LoadStates';
import { radius, spacing } from '../shared/views/theme';

export const StatsLoading = () => (
  <Loading label="正在加载饮食统计" style={styles.page}>
    <Card style={styles.card}>
      <Bone style={{ width: 96, height: 20 }} />
      <Bone style={styles.dial} />
      <Bone style={{ width: '100%' }} />
      <Bone style={{ width: '64%' }} />
      <Bone style={{ width: '100%', height: 36 }} />
    </Card>
    <Bone style={styles.tabs} />
    <View style={styles.tiles}>
      <Bone style={styles.tile} />
      <Bone style={styles.tile} />
    </View>
  </Loading>
);

/**
 * The dial becomes a dome because its upper corners are rounded by its full height of 140, while
 * the lower ones stay square.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: spacing.lg, paddingTop: spacing.sm, gap: spacing.lg },
  card: { padding: spacing.xl, gap: spacing.lg },
  dial: {
    width: '84%',
    height: 140,
    alignSelf: 'center',
    borderTopLeftRadius: 140,
    borderTopRightRadius: 140,
  },
  tabs: { height: 36, borderRadius: radius.md },
  tiles: { flexDirection: 'row', gap: spacing.md },
  tile: { flex: 1, height: 136, borderRadius: radius.lg },
});
