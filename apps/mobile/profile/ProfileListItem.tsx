import { StyleSheet, View } from 'react-native';
import { useColorScheme, usePalette } from '../shared/ColorScheme';
import { CountDot } from '../shared/CountDot';
import { Icon, type IconName } from '../shared/Icon';
import { Text } from '../shared/Text';
import { Touchable } from '../shared/Touchable';
import { radius, spacing } from '../shared/theme';

const tones = {
  green: { tile: '#ecfcf4', glyph: '#41a17a', glyphInDark: '#7dd3aa' },
  blue: { tile: '#ecf7fc', glyph: '#4c92b3', glyphInDark: '#86c5e0' },
  gold: { tile: '#faf5e8', glyph: '#987f42', glyphInDark: '#d9bd74' },
  purple: { tile: '#f3e8ff', glyph: '#7c68d8', glyphInDark: '#b3a6f0' },
  slate: { tile: '#f1f5f9', glyph: '#6b7280', glyphInDark: '#a3b0ab' },
};

export interface ProfileListItemProps {
  icon: IconName;
  tone: keyof typeof tones;
  title: string;
  /** How many things wait behind it. */
  badge?: number;
  first?: boolean;
  onPress: () => void;
}

export function ProfileListItem({ icon, tone, title, badge = 0, first, onPress }: ProfileListItemProps) {
  const palette = usePalette();
  const { isDark } = useColorScheme();
  const { tile, glyph, glyphInDark } = tones[tone];
  return (
    <Touchable label={badge > 0 ? `${title}，${badge} 项待处理` : title} onPress={onPress} style={styles.row}>
      <View style={[styles.tile, { backgroundColor: isDark ? palette.soft : tile }]}>
        <Icon name={icon} size={20} color={isDark ? glyphInDark : glyph} />
      </View>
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
  tile: { width: 28, height: 28, borderRadius: radius.sm, alignItems: 'center', justifyContent: 'center' },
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
