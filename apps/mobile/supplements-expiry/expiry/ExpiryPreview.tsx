import type { FoodExpiryItem } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { useColorScheme, usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { Touchable } from '../../shared/views/Touchable';
import { radius, spacing } from '../../shared/views/theme';
import { CategoryPicture } from './CategoryPicture';
import { useExpiryColors } from './expiryColors';
import { hintText } from './expiryModel';

interface ExpiryPreviewProps {
  items: FoodExpiryItem[];
  onOpen: (item: FoodExpiryItem) => void;
}

/** What should be eaten or thrown out before anything else. */
export function ExpiryPreview({ items, onOpen }: ExpiryPreviewProps) {
  const palette = usePalette();
  const { ink } = useExpiryColors().warning;
  const line = useColorScheme().isDark ? '#4a3c20' : '#f8dfc0';
  return (
    <View style={[styles.panel, { backgroundColor: palette.warm, borderColor: line }]}>
      <Text strong role="heading" style={styles.title}>
        最需要先处理
      </Text>
      {items.map((item, index) => (
        <Touchable
          key={item.id}
          label={`${item.food_name}，${hintText(item)}`}
          accessibilityHint="打开编辑保质期"
          onPress={() => onOpen(item)}
          style={[styles.row, { borderColor: line }, index === 0 && styles.first]}
        >
          <CategoryPicture category={item.category} size={32} />
          <Text numberOfLines={2} style={styles.name}>
            {item.food_name}
          </Text>
          <Text size="sm" style={{ color: ink }}>
            {hintText(item)}
          </Text>
          <Icon name="caret-right-bold" size={12} color={ink} />
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    marginTop: spacing.md,
    borderRadius: radius.lg,
    borderWidth: StyleSheet.hairlineWidth,
    paddingHorizontal: spacing.lg,
    paddingTop: spacing.lg,
    paddingBottom: spacing.xs,
  },
  title: { marginBottom: spacing.xs },
  row: {
    minHeight: 50,
    paddingVertical: 6,
    borderTopWidth: StyleSheet.hairlineWidth,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
  },
  first: { borderTopWidth: 0 },
  name: { flex: 1 },
});
