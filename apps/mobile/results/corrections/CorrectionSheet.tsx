/*
 * A sheet for telling what the analysis got wrong, with two ways to send it: a new analysis, or
 * feedback alone. It keeps no state, so the text and both busy flags come from the caller and each
 * action goes back to it. The foods are listed for reference, numbered so that the text can point
 * to "the second one", and can't be edited here.
 */
import { UNNAMED_FOOD } from '@velmora/domain';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { TextField } from '../../shared/forms/TextField';
import { Sheet } from '../../shared/overlays/Sheet';
import { SheetButtons } from '../../shared/overlays/SheetButtons';
import { AppButton } from '../../shared/views/AppButton';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import type { ResultItem } from '../resultModel';

/**
 * With eight foods, six are listed and a last line says that 2 more exist; with exactly six that
 * line is left out.
 */
const MOST_LISTED = 6;

interface CorrectionSheetProps {
  visible: boolean;
  items: ResultItem[];
  /**
   * Kept by the caller, so closing the sheet doesn't by itself lose what was written.
   */
  words: string;
  onWords: (words: string) => void;
  /**
   * Apart from telling, so that the spinner appears on the button that was pressed.
   */
  analysing: boolean;
  telling: boolean;
  onClose: () => void;
  onAddFood: () => void;
  onAnalyse: () => void;
  onTell: () => void;
}

/** What was wrong with the result, in the person's own words, beside the foods as they now stand. */
export function CorrectionSheet({
  visible,
  items,
  words,
  onWords,
  analysing,
  telling,
  onClose,
  onAddFood,
  onAnalyse,
  onTell,
}: CorrectionSheetProps) {
  const palette = usePalette();
  // Either request locks the text, both ways of sending and the adding of foods, so a second one
  // can't start from here meanwhile.
  const busy = analysing || telling;
  return (
    <Sheet
      visible={visible}
      title="二次分析纠正"
      busy={busy}
      onClose={onClose}
      // The keyboard leaves little room; what is written and sent stays in view.
      footer={
        <>
          <TextField
            autoFocus
            multiline
            label="文字纠错说明"
            maxLength={500}
            placeholder="例如：第二项不是鸡肉，是牛肉；米饭大约只有120g"
            value={words}
            onChangeText={onWords}
            editable={!busy}
          />
          <Touchable
            label="仅提交反馈，不重新分析"
            aria-busy={telling}
            disabled={busy}
            onPress={onTell}
            style={styles.tell}
          >
            {telling ? (
              <ActivityIndicator size="small" color={palette.brand} />
            ) : (
              <Text size="sm" tone="textSecondary">
                仅提交反馈，不重新分析
              </Text>
            )}
          </Touchable>
          <SheetButtons
            onCancel={onClose}
            busy={busy}
            confirm={{ label: '重新智能分析', busy: analysing, disabled: telling, onPress: onAnalyse }}
          />
        </>
      }
    >
      <Text size="sm" tone="textSecondary">
        名称和营养请先在食物卡片中编辑；这里补充上一轮哪里不对、这次应该怎样理解。
      </Text>
      <FoodLines items={items} />
      <AppButton
        label="添加遗漏食物"
        variant="ghost"
        icon={(color) => <Icon name="plus-bold" size={16} color={color} />}
        disabled={busy}
        onPress={onAddFood}
        style={styles.add}
      />
    </Sheet>
  );
}

function FoodLines({ items }: { items: ResultItem[] }) {
  const palette = usePalette();
  // Without foods there would be an empty tinted box.
  if (!items.length) return null;
  // A name of nothing but blanks is replaced by the general one. The weight is rounded, while the
  // ratio is printed as it is. The divider is drawn above a line, so the first has none.
  return (
    <View style={[styles.foods, { backgroundColor: palette.soft }]}>
      {items.slice(0, MOST_LISTED).map(({ id, name, weight, ratio }, index) => (
        <View key={id} style={[styles.food, index > 0 && styles.line, { borderColor: palette.divider }]}>
          <Text numberOfLines={1} style={styles.name}>
            {`${index + 1}. ${name.trim() || UNNAMED_FOOD}`}
          </Text>
          <Text tone="textSecondary" style={styles.figures}>
            {` · ${Math.round(weight)}g · ${ratio}%`}
          </Text>
        </View>
      ))}
      {items.length > MOST_LISTED ? (
        <View style={[styles.food, styles.line, { borderColor: palette.divider }]}>
          <Text size="sm" tone="textSecondary">{`另有 ${items.length - MOST_LISTED} 项`}</Text>
        </View>
      ) : null}
    </View>
  );
}

/**
 * A long name shrinks and is cut to one line, while weight and ratio keep their full width and
 * stay readable.
 */
const styles = StyleSheet.create({
  foods: { marginTop: spacing.md, paddingHorizontal: spacing.lg, borderRadius: radius.md },
  food: { minHeight: 35, flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1 },
  figures: { flexShrink: 0 },
  line: { borderTopWidth: StyleSheet.hairlineWidth },
  add: { alignSelf: 'flex-start', paddingHorizontal: 0, marginTop: 4 },
  tell: { height: 44, marginVertical: 4, alignItems: 'center', justifyContent: 'center' },
});
