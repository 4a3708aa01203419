import { StyleSheet, View } from 'react-native';
import { useColorScheme, usePalette } from '../shared/ColorScheme';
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

interface ProfileListItemProps {
  icon: IconName;
  tone: keyof typeof tones;
  title: string;
  first?: boolean;
  /** It leads to another page, which an arrow shows. */
  opens?: boolean;
  onPress: () => void;
}

export function ProfileListItem({ icon, tone, title, first, opens, onPress }: ProfileListItemProps) {
  const palette = usePalette();
  const { isDark } = useColorScheme();
  const { tile, glyph, glyphInDark } = tones[tone];
  return (
    <Touchable label={title} onPress={onPress} style={styles.row}>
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
        {opens ? <Icon name="caret-right-bold" size={14} color={palette.hint} /> : null}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: spacing.lg, gap: spacing.md },
  tile: { width: 28, height: 28, borderRadius: radius.sm, alignItems: 'center', justifyContent: 'center' },
  rest: {
    flex: 1,
    minHeight: 54,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
  },
  title: { flex: 1 },
});
