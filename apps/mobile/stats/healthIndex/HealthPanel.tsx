/*
 * Lays out the part of the health page that lists risk cards as tiles, with a button for editing
 * one's own directions above them and up to three suggested actions below. It keeps no state: a
 * pressed tile hands its card to onSelectRisk, and the button calls onOpenFocus. Without cards a
 * hint takes the place of the tiles, while the actions still depend on the health index alone.
 */
import type { HealthIndex, HealthRiskCard } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { figureFont, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { RiskTile } from './RiskTile';

interface HealthPanelProps {
  riskCards: HealthRiskCard[];
  health: HealthIndex;
  /**
   * Gets the whole card, not just its key.
   */
  onSelectRisk: (card: HealthRiskCard) => void;
  onOpenFocus: () => void;
}

/**
 * A tile is wide if it is the last one and its index is even, which means that it would stand
 * alone in a row of two. With three cards that is index 2; with four the last index is 3, so none
 * is wide. The actions may be missing from the health index, which counts as an empty list.
 */
export function HealthPanel({ riskCards, health, onSelectRisk, onOpenFocus }: HealthPanelProps) {
  const palette = usePalette();
  return (
    <>
      <View style={styles.head}>
        <Text size="lg" role="heading">
          健康指标关注
        </Text>
        <Touchable
          label="编辑我的健康关注"
          onPress={onOpenFocus}
          hitSlop={6}
          style={[styles.own, { backgroundColor: palette.card, borderColor: palette.line }]}
        >
          <Icon name="target" size={16} color={palette.brandText} />
          <Text size="sm" tone="brandText">
            我的关注
          </Text>
        </Touchable>
      </View>
      {riskCards.length ? (
        <View style={styles.tiles}>
          {riskCards.map((card, index) => (
            <RiskTile
              key={card.key}
              card={card}
              wide={index % 2 === 0 && index === riskCards.length - 1}
              onPress={() => onSelectRisk(card)}
            />
          ))}
        </View>
      ) : (
        <Card style={styles.card}>
          <Text strong>继续记录后生成风险卡片</Text>
          <Text size="sm" tone="textSecondary">
            这里会展示你最需要关注的健康方向、分数和可执行动作。
          </Text>
        </Card>
      )}
      <FirstActions actions={(health.action_list ?? []).slice(0, 3)} />
    </>
  );
}

/**
 * Renders nothing for an empty list, so no card with a bare heading is left. The numbers follow
 * the order of the list, starting at 1.
 */
function FirstActions({ actions }: { actions: string[] }) {
  const palette = usePalette();
  if (!actions.length) return null;
  return (
    <Card style={styles.card}>
      <Text size="lg" role="heading">
        优先行动
      </Text>
      {actions.map((action, index) => (
        <View key={action} style={styles.action}>
          <View style={[styles.number, { backgroundColor: palette.soft }]}>
            <Text size="xs" tone="textSecondary" style={styles.digit}>
              {index + 1}
            </Text>
          </View>
          <Text style={styles.words}>{action}</Text>
        </View>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: spacing.sm,
  },
  own: {
    height: 32,
    paddingHorizontal: 13,
    borderRadius: 16,
    borderWidth: StyleSheet.hairlineWidth,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
  },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.md },
  card: { padding: spacing.xl, gap: spacing.md },
  action: { flexDirection: 'row', gap: spacing.md },
  number: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  digit: { fontFamily: figureFont.strong },
  words: { flex: 1 },
});
