/*
 * Draws two placeholder cards, in the rough layout of a recipe card, while the favourites load.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '../shared/views/Card';
import { Bone, Loading } from '../shared/views/LoadStates';
import { radius, spacing } from '../shared/views/theme';

/**
 * The array only sets the number of cards and their keys; the differing widths make the bars look
 * like lines of text.
 */
export const RecipeCardBones = () => (
  <Loading label="正在加载收藏食谱" style={styles.list}>
    {[0, 1].map((card) => (
      <Card key={card} style={styles.card}>
        <View style={styles.head}>
          <Bone style={styles.picture} />
          <View style={styles.words}>
            <Bone style={{ width: '62%' }} />
            <Bone style={{ width: '86%' }} />
          </View>
        </View>
        <Bone style={styles.macros} />
        <Bone style={{ width: '38%' }} />
      </Card>
    ))}
  </Loading>
);

/**
 * Head and its gap are the same as in RecipeCard. The closer these sizes keep to the real card,
 * the less the list jumps when recipes replace them.
 */
const styles = StyleSheet.create({
  list: { gap: spacing.md },
  card: { padding: spacing.md, paddingBottom: spacing.xl, gap: spacing.lg },
  head: { flexDirection: 'row', gap: spacing.md },
  picture: { width: 80, height: 80, borderRadius: radius.md },
  words: { flex: 1, gap: spacing.md, paddingTop: spacing.xs },
  macros: { height: 76, borderRadius: radius.md },
});
