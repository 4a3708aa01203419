/*
 * Draws one stored food as a card: a large area that opens it for editing and, below, a row of
 * actions that depends on its status. The card changes nothing itself but reports taps through
 * onOpen and onStatus. The caller answers with `busy` on the card being changed and `locked` on
 * the others. All wording is derived from the item at each render.
 */
import type { FoodExpiryItem, FoodExpiryStatus } from '@velmora/client';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSpoken } from '../../shared/device/useSpoken';
import { Badge } from '../../shared/views/Badge';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon, type IconName } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { CategoryPicture } from './CategoryPicture';
import { useExpiryColors } from './expiryColors';
import { dateText, expiryBadge, hintText, nameText, storageText } from './expiryModel';

interface ExpiryItemCardProps {
  item: FoodExpiryItem;
  /**
   * This card's own change is under way: a spinner replaces the actions, and the main area can't
   * be pressed.
   */
  busy: boolean;
  /** Another one is being changed. */
  locked: boolean;
  /**
   * Called by the main area and by the edit action, which stays usable while `locked` is set.
   */
  onOpen: () => void;
  /**
   * Gets the status to move to, not the present one: 'consumed' or 'discarded' for an active item,
   * 'active' for any other.
   */
  onStatus: (status: FoodExpiryStatus) => void;
}

export function ExpiryItemCard({ item, busy, locked, onOpen, onStatus }: ExpiryItemCardProps) {
  const palette = usePalette();
  const { category, quantity_note, note } = item;
  const name = nameText(item);
  // Used in the spoken label and in the badge, and compared with the hint, which is left out where
  // it would repeat the same text.
  const badge = expiryBadge(item);
  const updating = '正在更新保质期状态';
  // A hook has to run at every render, so the condition sits in its argument: undefined when there
  // is nothing to announce.
  useSpoken(busy ? updating : undefined);
  // The actions stand beside the main Touchable and not inside it, so that pressing one doesn't
  // count as opening the item. Any status other than 'active' gets the one action that brings the
  // reminder back.
  return (
    <Card style={styles.card}>
      <Touchable
        label={[name, badge.text, dateText(item), storageText(item)].join('，')}
        accessibilityHint="打开编辑保质期"
        aria-busy={busy}
        disabled={busy}
        onPress={onOpen}
        style={styles.main}
      >
        <CategoryPicture category={category} size={44} />
        <View style={styles.words}>
          <View style={styles.head}>
            <View style={styles.name}>
              <Text strong numberOfLines={2}>
                {name}
              </Text>
              {category ? <Badge label={category} /> : null}
            </View>
            <UrgencyBadge {...badge} />
          </View>
          <Text size="sm" tone="textSecondary">
            {[dateText(item), storageText(item), quantity_note].filter(Boolean).join(' · ')}
          </Text>
          {hintText(item) === badge.text ? null : (
            <Text size="sm" tone="textSecondary">
              {hintText(item)}
            </Text>
          )}
          {note ? (
            <Text size="sm" numberOfLines={3} style={styles.note}>
              {note}
            </Text>
          ) : null}
        </View>
      </Touchable>
      <View style={[styles.actions, { borderColor: palette.divider }]}>
        {busy ? (
          <View role="status" aria-label={updating} style={styles.action}>
            <ActivityIndicator size="small" color={palette.brand} />
            <Text size="sm" tone="textSecondary">
              正在更新
            </Text>
          </View>
        ) : (
          <>
            {item.status === 'active' ? (
              <>
                <Action
                  icon="check"
                  label="已吃完"
                  spoken={`将${name}标记为已吃完`}
                  disabled={locked}
                  onPress={() => onStatus('consumed')}
                />
                <Divider />
                <Action
                  icon="trash"
                  label="已丢弃"
                  spoken={`将${name}标记为已丢弃`}
                  disabled={locked}
                  onPress={() => onStatus('discarded')}
                />
              </>
            ) : (
              <Action
                icon="history"
                label="恢复提醒"
                spoken={`恢复${name}的保质期提醒`}
                disabled={locked}
                onPress={() => onStatus('active')}
              />
            )}
            <Divider />
            <Action icon="pencil" label="编辑" spoken={`编辑${name}`} onPress={onOpen} />
          </>
        )}
      </View>
    </Card>
  );
}

/**
 * Takes exactly what expiryBadge returns, so the result can be spread into it. Each tone that
 * function can give needs its entry in useExpiryColors, as the colours are destructured without a
 * fallback.
 */
function UrgencyBadge({ text, tone }: ReturnType<typeof expiryBadge>) {
  const { ink, fill, line } = useExpiryColors()[tone];
  // The width stops at 110 and the text at two lines, which leaves the rest of the row to the
  // name.
  return (
    <View style={[styles.badge, { backgroundColor: fill, borderColor: line }]}>
      <Text size="xs" strong numberOfLines={2} style={{ color: ink }}>
        {text}
      </Text>
    </View>
  );
}

interface ActionProps {
  icon: IconName;
  label: string;
  /**
   * Includes the food's name, because '编辑' alone would sound the same on each card of a list.
   */
  spoken: string;
  disabled?: boolean;
  onPress: () => void;
}

/**
 * The row is 40 high, and the hitSlop of 2 above and below brings the touch area to 44. `press`
 * carries `disabled` and `onPress` through to the Touchable.
 */
function Action({ icon, label, spoken, ...press }: ActionProps) {
  const { textSecondary } = usePalette();
  return (
    <Touchable label={spoken} hitSlop={{ top: 2, bottom: 2 }} {...press} style={styles.action}>
      <Icon name={icon} size={16} color={textSecondary} />
      <Text size="sm" tone="textSecondary">
        {label}
      </Text>
    </Touchable>
  );
}

/**
 * A component and not a constant element, because the colour comes from a hook and has to follow
 * the palette.
 */
const Divider = () => <View style={[styles.divider, { backgroundColor: usePalette().divider }]} />;

/**
 * `flex: 1` in `action` shares the width evenly: between three actions for an active item, between
 * two for any other, and the whole row for the spinner.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: spacing.md },
  main: { flexDirection: 'row', gap: spacing.md, paddingVertical: spacing.md },
  words: { flex: 1 },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.sm },
  // Beside a long name there is no room for the category.
  name: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  note: { marginTop: 2 },
  badge: {
    maxWidth: 110,
    minHeight: 22,
    borderRadius: 11,
    borderWidth: StyleSheet.hairlineWidth,
    paddingHorizontal: 10,
    paddingVertical: 2,
    justifyContent: 'center',
  },
  actions: { flexDirection: 'row', alignItems: 'center', borderTopWidth: StyleSheet.hairlineWidth },
  action: {
    flex: 1,
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
  },
  divider: { width: StyleSheet.hairlineWidth, height: 18 },
});
