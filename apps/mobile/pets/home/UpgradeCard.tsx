/*
 * Shows how far the pet is from its next level, as a title, the experience figures and a bar with
 * a sprout at its tip. A missing pet gives an empty bar and zeros instead of an error.
 */
import type { Pet } from '@velmora/client';
import { clamp } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { Bar } from '../../shared/views/Bar';
import { Card } from '../../shared/views/Card';
import { Text } from '../../shared/views/Text';
import { figureFont, spacing } from '../../shared/views/theme';
import { Sprout } from '../Sprout';

export function UpgradeCard({ pet }: { pet: Pet | undefined }) {
  // Kept within 0 to 100 because it also places the sprout as a percentage: 120 becomes 100. The
  // sprout itself never goes below 3%, even at progress 0.
  const progress = clamp(pet?.level_progress ?? 0, 0, 100);
  // Level 0 counts as level 1, like a missing one, so both read Lv.2; level 4 reads Lv.5.
  const title = `升级到 Lv.${(pet?.level || 1) + 1}`;
  return (
    <Card style={styles.card}>
      <View style={styles.row}>
        <Text strong role="heading">
          {title}
        </Text>
        <Text size="sm" tone="textSecondary" style={styles.needed}>
          <Text size="sm" style={styles.reached}>
            {pet?.level_exp ?? 0}
          </Text>
          {` / ${pet?.next_level_exp ?? 0}`}
        </Text>
      </View>
      <View>
        <Bar thick progress={progress} label={title} />
        <Sprout style={[styles.sprout, { left: `${Math.max(progress, 3)}%` }]} />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.xl, paddingBottom: 18 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 18 },
  needed: { fontFamily: figureFont.regular },
  reached: { fontFamily: figureFont.strong },
  sprout: { position: 'absolute', bottom: 3, marginLeft: -16 },
});
