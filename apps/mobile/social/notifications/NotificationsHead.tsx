/*
 * Heads the notification list with a title, the unread count, a hint on what appears here and the
 * button that marks everything as read. It holds no state of its own: count and progress come in
 * from the parent, and a press goes back out through `onMarkAll`. The window width decides between
 * two layouts.
 */
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { CountDot } from '../../shared/views/CountDot';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';

interface NotificationsHeadProps {
  /**
   * At 0 the button is disabled and its spoken label says that nothing is unread.
   */
  unread: number;
  /**
   * While true, the button takes no second press and shows a spinner in place of its icon.
   */
  marking: boolean;
  onMarkAll: () => void;
}

export function NotificationsHead({ unread, marking, onMarkAll }: NotificationsHeadProps) {
  const palette = usePalette();
  // A window of exactly 390 still gets the narrow layout, where the hint sits under the title and
  // the button shrinks to its icon. `useWindowDimensions` renders again when the size changes, so
  // turning the device can switch the layout.
  const wide = useWindowDimensions().width > 390;
  const hint = (
    <Text size="sm" tone="textSecondary">
      点赞、评论、回复和审核结果都会显示在这里
    </Text>
  );
  return (
    <Card style={styles.card}>
      <View style={styles.row}>
        <View style={styles.words}>
          <View style={styles.title}>
            <Text size="lg">互动消息</Text>
            <CountDot count={unread} />
          </View>
          {wide ? null : hint}
        </View>
        <Touchable
          label={unread ? `全部标记已读，当前 ${unread} 条未读` : '没有未读消息'}
          disabled={!unread || marking}
          aria-busy={marking}
          hitSlop={2}
          onPress={onMarkAll}
          style={[styles.button, { borderColor: palette.line }, wide && styles.wide]}
        >
          {marking ? (
            <ActivityIndicator size="small" color={palette.brand} />
          ) : (
            <Icon name="check-circle" size={20} color={unread ? palette.brandText : palette.hint} />
          )}
          {wide ? (
            <Text size="sm" tone={unread ? 'brandText' : 'textSecondary'}>
              全部已读
            </Text>
          ) : null}
        </Touchable>
      </View>
      {wide ? hint : null}
    </Card>
  );
}

/**
 * With `minWidth` instead of a fixed width, the button is a circle of 40 around the icon alone and
 * grows into a pill once the text and the `wide` padding join it.
 */
const styles = StyleSheet.create({
  card: { paddingLeft: spacing.xl, paddingRight: spacing.lg, paddingVertical: spacing.lg },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  words: { flex: 1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  button: {
    minWidth: 40,
    height: 40,
    borderWidth: 1,
    borderRadius: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
  },
  wide: { paddingHorizontal: spacing.md },
});
