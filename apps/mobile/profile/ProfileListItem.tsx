/*
 * Draws one pressable row of a list card: a tinted icon, a title and a count. Its callers give it
 * the words and the press handler; it holds no state and knows no route.
 */
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../shared/views/ColorScheme';
import { CountDot } from '../shared/views/CountDot';
import type { IconName } from '../shared/views/Icon';
import { IconTile, type TileTone } from '../shared/views/IconTile';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';

/**
 * Leaving out badge means 0, and leaving out first means the row draws a divider above itself.
 */
export interface ProfileListItemProps {
  icon: IconName;
  tone: TileTone;
  title: string;
  /** How many things wait behind it. */
  badge?: number;
  first?: boolean;
  onPress: () => void;
}

export function ProfileListItem({ icon, tone, title, badge = 0, first, onPress }: ProfileListItemProps) {
  const palette = usePalette();
  // The count is spoken as part of the button's label: a badge of 3 adds "，3 项待处理" to the title,
  // while 0 leaves the title alone. The divider belongs to the inner view, so it begins after the
  // icon and not at the card's edge.
  return (
    <Touchable label={badge > 0 ? `${title}，${badge} 项待处理` : title} onPress={onPress} style={styles.row}>
      <IconTile icon={icon} tone={tone} />
      <View
        style={[
          styles.rest,
          !first && { borderTopColor: palette.divider, borderTopWidth: StyleSheet.hairlineWidth },
        ]}
      >
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <CountDot count={badge} />
      </View>
    </Touchable>
  );
}

/**
 * The title takes the free width, which pushes the count to the right end and cuts a long title to
 * one line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: spacing.lg, gap: spacing.md },
  rest: {
    flex: 1,
    minHeight: 54,
    paddingRight: spacing.lg,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
  },
  title: { flex: 1 },
});
