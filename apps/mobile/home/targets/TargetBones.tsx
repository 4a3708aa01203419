import { StyleSheet, View } from 'react-native';
import { Bone, Loading } from '../../shared/views/LoadStates';
import { spacing } from '../../shared/views/theme';

/** As long as the fields that come, so that the sheet has its height from the start. */
export function TargetBones() {
  return (
    <Loading>
      <View style={styles.macros}>
        {[0, 1, 2, 3].map((macro) => (
          <Bone key={macro} style={styles.macro} />
        ))}
      </View>
      {Array.from({ length: 12 }, (_, row) => (
        <Bone key={row} style={styles.row} />
      ))}
    </Loading>
  );
}

const styles = StyleSheet.create({
  macros: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.md, marginBottom: spacing.xl },
  macro: { height: 68, flexGrow: 1, flexBasis: '45%', borderRadius: 12 },
  row: { height: 40, marginBottom: spacing.lg },
});
