import { StyleSheet, View } from 'react-native';
import { usePalette } from '../shared/ColorScheme';
import { CountDot } from '../shared/CountDot';
import type { IconName } from '../shared/Icon';
import { IconTile, type TileTone } from '../shared/IconTile';
import { Text } from '../shared/Text';
import { Touchable } from '../shared/Touchable';
import { spacing } from '../shared/theme';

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
