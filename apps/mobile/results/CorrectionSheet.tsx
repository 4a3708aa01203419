/*
 * Sums up the recognised foods in a sheet and offers to add one that was missed. It changes
 * nothing itself: editing happens in the food cards, as its text says, and adding is left to the
 * caller.
 */
import { StyleSheet, View } from 'react-native';
import { AppButton } from '../shared/AppButton';
import { usePalette } from '../shared/ColorScheme';
import { Icon } from '../shared/Icon';
import { Sheet } from '../shared/Sheet';
import { SheetButtons } from '../shared/SheetButtons';
import { Text } from '../shared/Text';
import { radius, spacing } from '../shared/theme';
import { UNNAMED_FOOD, type ResultItem } from './resultModel';

/**
 * With 8 foods, six lines are followed by one saying that 2 more exist.
 */
const MOST_LISTED = 6;

interface CorrectionSheetProps {
  visible: boolean;
  /**
   * Listed in this order and numbered from 1. The weight is shown rounded but not reduced by the
   * ratio, so 200g eaten by half reads 200g · 50%. Without foods the whole summary is left out.
   */
  items: ResultItem[];
  /**
   * Serves both the sheet itself and the cancel button.
   */
  onClose: () => void;
  /**
   * The sheet doesn't close itself on this; hiding it is up to the caller through visible.
   */
  onAddFood: () => void;
}

/** The meal at a glance, for whoever misses something in it. */
export function CorrectionSheet({ visible, items, onClose, onAddFood }: CorrectionSheetProps) {
  const palette = usePalette();
  return (
    <Sheet
      visible={visible}
      title="二次分析纠正"
      onClose={onClose}
      footer={
        <View style={styles.buttons}>
          <AppButton
            tall
            label="添加遗漏食物"
            icon={(color) => <Icon name="plus-bold" size={16} color={color} />}
            onPress={onAddFood}
          />
          <SheetButtons onCancel={onClose} />
        </View>
      }
    >
      <Text size="sm" tone="textSecondary">
        名称、重量和营养请在食物卡片中编辑；没有识别到的食物可以在这里补上。
      </Text>
      {items.length ? (
        <View style={[styles.summary, { backgroundColor: palette.soft }]}>
          {items.slice(0, MOST_LISTED).map(({ id, name, weight, ratio }, index) => (
            <Text key={id} size="sm" numberOfLines={1}>
              {`${index + 1}. ${name.trim() || UNNAMED_FOOD} · ${Math.round(weight)}g · ${ratio}%`}
            </Text>
          ))}
          {items.length > MOST_LISTED ? (
            <Text size="sm" tone="textSecondary">{`另有 ${items.length - MOST_LISTED} 项`}</Text>
          ) : null}
        </View>
      ) : null}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  summary: { marginTop: spacing.md, padding: spacing.md, borderRadius: radius.md, gap: 4 },
  buttons: { gap: spacing.md },
});
