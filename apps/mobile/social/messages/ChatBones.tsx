/*
 * Stands in for a chat while its messages load, with placeholder portraits and bubbles of uneven
 * width.
 */
import { StyleSheet, View } from 'react-native';
import { Bone, Loading } from '../../shared/views/LoadStates';
import { radius, spacing } from '../../shared/views/theme';

/**
 * The widths are also the React keys, so no two may be equal. Those at odd positions, 120, 150 and
 * 190, are mirrored to the viewer's side by row-reverse.
 */
const widths = [180, 120, 210, 150, 96, 190];

/** Bubbles from both sides, at the end of the page. */
export const ChatBones = () => (
  <Loading label="正在获取消息" style={styles.page}>
    {widths.map((width, index) => (
      <View key={width} style={[styles.row, index % 2 === 1 && styles.mine]}>
        <Bone style={styles.portrait} />
        <Bone style={[styles.bubble, { width }]} />
      </View>
    ))}
  </Loading>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'flex-end', gap: spacing.md, padding: spacing.lg, paddingBottom: 34 },
  row: { flexDirection: 'row', gap: spacing.sm },
  mine: { flexDirection: 'row-reverse' },
  portrait: { width: 32, height: 32, borderRadius: 16 },
  bubble: { height: 44, borderRadius: radius.lg },
});
