/*
 * Fills the place of the feed while it loads, with three blank cards that follow the outline of a
 * post: avatar and two short lines, two longer lines, a picture.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '../../shared/views/Card';
import { Bone, Loading } from '../../shared/views/LoadStates';
import { radius, spacing } from '../../shared/views/theme';

export const FeedSkeleton = ({ label = '正在加载动态' }) => (
  <Loading label={label} style={styles.cards}>
    {[0, 1, 2].map((card) => (
      <Card key={card} style={styles.card}>
        <View style={styles.head}>
          <Bone style={styles.avatar} />
          <View style={styles.names}>
            <Bone style={{ width: 90 }} />
            <Bone style={{ width: 130 }} />
          </View>
        </View>
        <Bone style={{ width: '60%' }} />
        <Bone style={{ width: '86%' }} />
        <Bone style={styles.picture} />
      </Card>
    ))}
  </Loading>
);

/**
 * The picture is 210 high like the single picture in FeedImageGallery, so a card of that kind
 * takes its place with less of a jump.
 */
const styles = StyleSheet.create({
  cards: { gap: spacing.md },
  card: { padding: spacing.lg, gap: spacing.md },
  head: { flexDirection: 'row', gap: spacing.md },
  avatar: { width: 40, height: 40, borderRadius: 20 },
  names: { justifyContent: 'center', gap: 6 },
  picture: { height: 210, borderRadius: radius.md },
});
