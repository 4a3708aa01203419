/*
 * Stands in for the food detail page when there is no food to draw: a skeleton while it loads, and
 * a message when it doesn't exist. The skeleton repeats the measures of the real page, so that
 * little moves once the content arrives.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '../../shared/views/Card';
import { Bone, Loading } from '../../shared/views/LoadStates';
import { PageFailed } from '../../shared/views/PageFailed';
import { radius, spacing } from '../../shared/views/theme';
import { PHOTO_OVERLAP } from './FoodPhotos';

/**
 * The photo is 300 high like that of a food outside the campus, the 76 by 28 bone matches the
 * energy pill, the four cells the nutrient row, and the face the avatar of 36. These numbers are
 * copies and have to change along with the originals; only the overlap is shared.
 */
export const PublicFoodDetailSkeleton = () => (
  <Loading label="正在加载食物详情">
    <Bone style={styles.photo} />
    <View style={styles.cards}>
      <Card style={styles.card}>
        <View style={styles.row}>
          <Bone style={{ width: '58%', height: 22 }} />
          <Bone style={{ width: 76, height: 28, borderRadius: 14 }} />
        </View>
        <Bone />
        <Bone style={{ width: '74%' }} />
        <View style={styles.row}>
          {[0, 1, 2, 3].map((cell) => (
            <Bone key={cell} style={styles.cell} />
          ))}
        </View>
        <View style={styles.author}>
          <Bone style={styles.face} />
          <Bone style={{ width: 96 }} />
        </View>
      </Card>
      <Card style={styles.card}>
        <Bone style={{ width: 88 }} />
        <Bone style={styles.cell} />
        <Bone style={styles.cell} />
      </Card>
    </View>
  </Loading>
);

/**
 * The retry slot of PageFailed serves as the way back here: it calls onBack and loads nothing
 * again.
 */
export const PublicFoodDetailEmpty = ({ onBack }: { onBack: () => void }) => (
  <PageFailed
    icon="leaf"
    title="内容不存在"
    hint="这份公共食物可能已经删除或下架。"
    retry={{ label: '返回', spoken: '返回公共食物库' }}
    onRetry={onBack}
  />
);

/**
 * The negative margin pulls the cards over the photo by the same overlap as on the loaded page.
 */
const styles = StyleSheet.create({
  photo: { height: 300, borderRadius: 0 },
  cards: { marginTop: -PHOTO_OVERLAP, paddingHorizontal: spacing.lg, gap: spacing.md },
  card: { padding: spacing.xl, gap: spacing.lg },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.sm },
  cell: { flex: 1, minHeight: 44, borderRadius: radius.md },
  author: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  face: { width: 36, height: 36, borderRadius: 18 },
});
