/*
 * Stands in for the companion's home while it loads, with grey shapes on the real meadow and in
 * two cards below.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '../../shared/views/Card';
import { Bone, Loading } from '../../shared/views/LoadStates';
import { spacing } from '../../shared/views/theme';
import { PetMeadow } from './PetMeadow';

/**
 * Only the first Loading has a label, so the wait is named once and not again for the cards. The
 * five round bones match a full row of built-in looks, each 20% wide.
 */
export const PetHomeBones = () => (
  <>
    <View style={styles.hero}>
      <PetMeadow />
      <Loading label="正在加载成长伙伴" style={styles.pet}>
        <Bone style={styles.body} />
        <Bone style={styles.name} />
      </Loading>
    </View>
    <Loading style={styles.cards}>
      <Card style={styles.card}>
        <Bone style={{ width: 110 }} />
        <Bone style={{ height: 8 }} />
      </Card>
      <Card style={[styles.card, styles.looks]}>
        <Bone style={{ width: 80 }} />
        <View style={styles.row}>
          {[0, 1, 2, 3, 4].map((at) => (
            <Bone key={at} style={styles.look} />
          ))}
        </View>
      </Card>
    </Loading>
  </>
);

/**
 * Half of the side as radius makes circles: 46 for 92 and 24 for 48. The meadow is 264 high but
 * takes no room, so it runs on 34 below this hero of 230, behind the cards.
 */
const styles = StyleSheet.create({
  hero: { height: 230, marginHorizontal: -spacing.lg },
  pet: { alignItems: 'center', paddingTop: 32, gap: 20 },
  body: { width: 92, height: 92, borderRadius: 46 },
  name: { width: 72, height: 22 },
  cards: { gap: spacing.md },
  card: { padding: spacing.xl, gap: spacing.lg },
  looks: { height: 180 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  look: { width: 48, height: 48, borderRadius: 24 },
});
