/*
 * The sheet in which users choose the directions they want to see and add their own. Choices go
 * out through onToggle as they are made, so the button at the foot merely closes the sheet.
 * Everything about custom directions, from the typed text to adding, removing and the messages,
 * lives in own, which the parent creates and passes in. The lists are worked out from options and
 * selectedKeys on each render.
 */
import type { CustomFocusMeta } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { TextField } from '../../shared/forms/TextField';
import { Sheet } from '../../shared/overlays/Sheet';
import { AppButton } from '../../shared/views/AppButton';
import { Badge } from '../../shared/views/Badge';
import { SpokenText } from '../../shared/views/SpokenText';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { TitleAndHint } from '../../shared/views/TitleAndHint';
import { inSheetOrder, selectedOptions, type FocusOption } from './focusCards';
import { FocusChip } from './FocusChip';
import type { useOwnFocuses } from './useOwnFocuses';

/**
 * own has to be the very object the page uses, since the page also reads its refreshing state. Its
 * type is taken from the hook, so the two can't fall out of step, and the type-only import brings
 * in no code.
 */
interface RiskFocusSheetProps {
  visible: boolean;
  options: FocusOption[];
  selectedKeys: string[];
  /**
   * Undefined when the health index has no such figures; the line with the daily allowance is then
   * left out.
   */
  customFocusMeta: CustomFocusMeta | undefined;
  own: ReturnType<typeof useOwnFocuses>;
  onToggle: (key: string) => void;
  onClose: () => void;
}

export function RiskFocusSheet({
  visible,
  options,
  selectedKeys,
  customFocusMeta: meta,
  own,
  onToggle,
  onClose,
}: RiskFocusSheetProps) {
  // Selected keys without an option are dropped here, so the badge counts what can be named. With
  // five keys selected and options for three of them it says '已选 3'.
  const shown = selectedOptions(options, selectedKeys);
  // Joins the short names in the order of selection, as in '体重、肠道'. An empty result makes the line
  // fall back to its text for no focuses.
  const names = shown.map(({ short }) => short).join('、');
  // Text made up of spaces doesn't enable the button. This governs the button alone: submitting
  // from the keyboard calls own.add directly, and the field can't be edited while adding.
  const canAdd = own.label.trim() !== '' && !own.adding;
  return (
    <Sheet
      visible={visible}
      label="我的关注"
      onClose={onClose}
      footer={<AppButton tall label="完成" spoken="完成健康关注选择" onPress={onClose} />}
    >
      <View style={styles.head}>
        <View style={styles.words}>
          <TitleAndHint title="我的关注" hint="选择你想优先看的健康方向" />
        </View>
        <Badge label={`已选 ${shown.length}`} />
      </View>
      <Text size="sm" numberOfLines={2} style={styles.current}>
        {`当前：${names || '暂无可展示的关注项'}`}
      </Text>
      <View style={styles.composer}>
        <TextField
          aria-label="自定义健康关注方向"
          placeholder="添加你关心的方向，如控尿酸"
          short
          maxLength={12}
          returnKeyType="done"
          submitBehavior="submit"
          value={own.label}
          onChangeText={own.setLabel}
          editable={!own.adding}
          onSubmitEditing={own.add}
          style={styles.field}
        />
        <AppButton
          tall
          variant="secondary"
          label="添加关注"
          spoken="添加自定义关注"
          busy={own.adding}
          disabled={!canAdd}
          onPress={own.add}
        />
      </View>
      {meta ? (
        <Text size="xs" tone="textSecondary">
          {`今日还可生成 ${meta.remaining_today} / ${meta.daily_limit} 次，最多 ${meta.max_focuses} 个自定义关注`}
        </Text>
      ) : null}
      {own.told.error ? (
        <SpokenText size="sm" tone="dangerText" style={styles.told}>
          {own.told.error}
        </SpokenText>
      ) : null}
      {own.told.notice ? (
        <SpokenText size="sm" tone="brandText" role="status" style={styles.told}>
          {own.told.notice}
        </SpokenText>
      ) : null}
      <View style={styles.options}>
        {inSheetOrder(options, selectedKeys).map((option) => (
          <FocusChip
            key={option.key}
            option={option}
            on={selectedKeys.includes(option.key)}
            removing={own.removingKey === option.key}
            onPress={() => onToggle(option.key)}
            onLongPress={() => own.remove(option)}
          />
        ))}
      </View>
    </Sheet>
  );
}

/**
 * The options wrap, and the chips bring their own widths, which result in two columns. The field
 * takes what the button beside it leaves free.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'flex-start' },
  words: { flex: 1 },
  current: { marginVertical: spacing.md },
  composer: { flexDirection: 'row', gap: spacing.sm, marginBottom: spacing.sm },
  field: { flex: 1 },
  told: { marginTop: spacing.xs },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, marginTop: spacing.lg },
});
