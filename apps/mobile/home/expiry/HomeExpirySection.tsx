/*
 * Shows the food that expires soonest as a short list on a card, below a title with an arrow. What
 * is drawn depends on two props: a summary gives the card, with rows or with a hint when there are
 * none; onRetry alone gives just the failure note; neither gives a loading placeholder. With both,
 * the note stands above the card that is already there. The choice and wording of the items come
 * from expiryModel, the colours from the tables below.
 */
import type { FoodExpiryDashboard, FoodExpiryItem } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../shared/views/Card';
import { useColorScheme, usePalette } from '../../shared/views/ColorScheme';
import { IconButton } from '../../shared/views/IconButton';
import { Loading, RowBones } from '../../shared/views/LoadStates';
import { SectionTitle } from '../../shared/views/SectionTitle';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { NotLoaded } from '../NotLoaded';
import { expiryLabel, expiryPreview, noExpiryTitle } from './expiryModel';

interface HomeExpirySectionProps {
  /** Undefined while it is on its way. */
  summary?: FoodExpiryDashboard;
  /** Given when it couldn't be loaded. */
  onRetry?: () => void;
  /**
   * Shared by the arrow and the whole card; the rows have no tap of their own.
   */
  onOpen: () => void;
}

export function HomeExpirySection({ summary, onRetry, onOpen }: HomeExpirySectionProps) {
  const palette = usePalette();
  // Empty without a summary too, so the branches below ask for the summary first. Otherwise
  // loading would look like having no food.
  const items = expiryPreview(summary);
  return (
    <>
      <SectionTitle text="食物保质期">
        <IconButton
          icon="caret-right-bold"
          size={12}
          color={palette.hint}
          label="查看食物保质期"
          onPress={onOpen}
          style={styles.arrow}
        />
      </SectionTitle>
      {onRetry ? <NotLoaded text="保质期没有加载出来" onRetry={onRetry} /> : null}
      {summary ? (
        <Touchable onPress={onOpen}>
          <Card style={items.length ? styles.list : styles.none}>
            {items.map((item, index) => (
              <ExpiryRow key={item.id} item={item} first={index === 0} />
            ))}
            {items.length ? null : (
              <>
                <Text strong>{noExpiryTitle(summary)}</Text>
                <Text size="sm" tone="textSecondary">
                  添加家中食物后，首页会展示最紧急的几项
                </Text>
              </>
            )}
          </Card>
        </Touchable>
      ) : onRetry ? null : (
        <Loading>
          <RowBones />
        </Loading>
      )}
    </>
  );
}

/**
 * Keyed by plain text, so an urgency without an entry can still be looked up; ExpiryRow then takes
 * neutral colours.
 */
type Tiles = Record<string, { backgroundColor: string; color: string }>;
const lightTiles: Tiles = {
  expired: { backgroundColor: '#fee2e2', color: '#b4433c' },
  today: { backgroundColor: '#ffedd5', color: '#b65a1c' },
  soon: { backgroundColor: '#fef3c7', color: '#96690f' },
};
/**
 * Needs the same keys as the light table: one that is missing here would turn neutral in dark mode
 * only.
 */
const darkTiles: Tiles = {
  expired: { backgroundColor: '#422329', color: '#ff9c94' },
  today: { backgroundColor: '#3a2415', color: '#f0b98a' },
  soon: { backgroundColor: '#352c14', color: '#e3c36a' },
};

/**
 * The dividing line is drawn above each row except the first, so none is left over at the card's
 * edges.
 */
function ExpiryRow({ item, first }: { item: FoodExpiryItem; first: boolean }) {
  const palette = usePalette();
  const { urgency = '', food_name, expire_date } = item;
  const tiles = useColorScheme().isDark ? darkTiles : lightTiles;
  // Taken apart because the letter needs the colour on its own Text, while the remaining
  // background belongs to the View around it.
  const { color, ...tile } = tiles[urgency] ?? {
    backgroundColor: palette.soft,
    color: palette.textSecondary,
  };
  // Narrower than the tiles: "soon" has a coloured tile, but its label stays as quiet as that of
  // an unknown urgency.
  const urgent = urgency === 'expired' || urgency === 'today';
  // Only the first ten characters of the date are shown, so '2026-05-21T08:00:00' reads
  // 2026-05-21. Without a date the line invites a tap instead.
  return (
    <View style={styles.row}>
      <View aria-hidden style={[styles.tile, tile]}>
        <Text size="sm" strong style={{ color }}>
          鲜
        </Text>
      </View>
      <View style={[styles.about, !first && { borderColor: palette.divider, borderTopWidth: 0.5 }]}>
        <View style={styles.name}>
          <Text numberOfLines={1}>{food_name}</Text>
          <Text size="sm" tone="textSecondary">
            {expire_date ? `到期 ${expire_date.slice(0, 10)}` : '点击查看详情'}
          </Text>
        </View>
        <View style={[styles.label, { backgroundColor: urgent ? palette.warm : palette.soft }]}>
          <Text size="xs" tone={urgent ? 'warmText' : 'textSecondary'}>
            {expiryLabel(item)}
          </Text>
        </View>
      </View>
    </View>
  );
}

/**
 * The line and the vertical padding belong to about, not to row, so the divider begins beside the
 * tile and doesn't run beneath it.
 */
const styles = StyleSheet.create({
  // The sign itself ends where the cards end, not the room around it.
  arrow: { alignItems: 'flex-end', marginRight: -3 },
  none: { padding: spacing.xl, gap: 2 },
  list: { paddingHorizontal: spacing.lg, paddingVertical: spacing.xs },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  tile: { width: 40, height: 40, borderRadius: radius.md, alignItems: 'center', justifyContent: 'center' },
  about: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.sm, paddingVertical: 11 },
  name: { flex: 1 },
  label: { height: 24, paddingHorizontal: 10, borderRadius: 12, justifyContent: 'center' },
});
