/*
 * Draws one risk card as a pressable tile with icon, score, title and a short text. Its colours
 * come from directionLook by the card's key, the same source that the disc inside it uses, so tile
 * and disc match.
 */
import type { HealthRiskCard } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { useColorScheme } from '../../shared/views/ColorScheme';
import { Figure } from '../../shared/views/Figure';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { AiBadge } from '../AiBadge';
import { DirectionDisc } from './DirectionDisc';
import { directionLook } from './directionLook';
import { scoreOf } from './scores';

interface RiskTileProps {
  card: HealthRiskCard;
  /** The last one of an odd number has its row to itself. */
  wide: boolean;
  onPress: () => void;
}

export function RiskTile({ card, wide, onPress }: RiskTileProps) {
  const { isDark } = useColorScheme();
  // The border takes the disc colour, the background the fainter paper one.
  const look = directionLook(card.key, isDark);
  // The shorter text is preferred. Both may be missing, so the spoken label falls back to an empty
  // string instead of reading out "undefined".
  const brief = card.brief || card.summary;
  return (
    <Touchable
      label={`${card.title}，${scoreOf(card)}分，${brief ?? ''}`}
      onPress={onPress}
      style={[styles.tile, wide && styles.wide, { backgroundColor: look.paper, borderColor: look.disc }]}
    >
      <View style={styles.head}>
        <DirectionDisc direction={card.key} size={32} />
        <Figure size={22} value={scoreOf(card)} unit="分" />
      </View>
      <View style={styles.title}>
        <Text strong numberOfLines={2} style={styles.name}>
          {card.title}
        </Text>
        {card.is_custom ? <AiBadge /> : null}
        {card.is_custom && card.needs_refresh ? (
          <Text size="xs" tone="warmText">
            待更新
          </Text>
        ) : null}
      </View>
      <Text size="sm" tone="textSecondary" numberOfLines={3}>
        {brief}
      </Text>
    </Touchable>
  );
}

/**
 * Two bases of 40% fit into a row and a third would make 120%, so it wraps. Growing stops at
 * 48.5%, which leaves 3% of the row for the gap. A wide tile lifts that cap and grows over the
 * whole row; its style must come after tile in the list to override it.
 */
const styles = StyleSheet.create({
  // Two to a row, whatever the width; those of a row are equally high.
  tile: {
    flexGrow: 1,
    flexBasis: '40%',
    maxWidth: '48.5%',
    padding: 14,
    borderRadius: radius.lg,
    borderWidth: 1,
  },
  wide: { maxWidth: '100%' },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: spacing.sm,
  },
  // Badges that don't fit beside a long title stand below it.
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6, rowGap: 2 },
  name: { maxWidth: '100%' },
});
