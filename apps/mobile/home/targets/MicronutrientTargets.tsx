/*
 * Lists the micronutrient targets that can be edited and, below them, the hidden ones as chips
 * that bring them back. The hidden keys split microTargets into these two groups, and onToggle
 * moves a nutrient from one to the other. The values live in the parent's form, which reaches each
 * TargetStepper through fields.
 */
import type { MicronutrientKey } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { Chip } from '../../shared/views/Chip';
import { usePalette } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { microTargets } from './targetsModel';
import { TargetStepper, type TargetFieldsProps } from './TargetStepper';

interface MicronutrientTargetsProps {
  /**
   * The same object that the macro steppers get, so all targets are edited in one form and a
   * refused field is marked in either place.
   */
  fields: TargetFieldsProps;
  hidden: MicronutrientKey[];
  /**
   * Serves both directions: the row's button hides a nutrient and the chip shows it again. It gets
   * only the key, and no target value is changed here.
   */
  onToggle: (nutrient: MicronutrientKey) => void;
}

export function MicronutrientTargets({ fields, hidden, onToggle }: MicronutrientTargetsProps) {
  const palette = usePalette();
  // Both lists keep the order of microTargets, not the order of hiding, so a nutrient that is
  // brought back returns to its old place. Each target lands in exactly one list: with 12 targets
  // and 3 hidden, the badge reads 9/12 and three chips follow. Keys in hidden that match no target
  // have no effect.
  const shown = microTargets.filter(({ key }) => !hidden.includes(key));
  const rest = microTargets.filter(({ key }) => hidden.includes(key));
  return (
    <View style={[styles.section, { borderColor: palette.divider }]}>
      <View style={styles.head}>
        <Text strong role="heading">
          微量元素目标
        </Text>
        <View style={[styles.count, { backgroundColor: palette.soft }]}>
          <Text size="xs" tone="textSecondary">{`${shown.length}/${microTargets.length}`}</Text>
        </View>
      </View>
      <Text size="sm" tone="textSecondary">
        这里只保留首页关注项，隐藏后目标设置也会同步精简。
      </Text>
      {shown.map((target, index) => (
        <View
          key={target.key}
          style={[styles.row, index > 0 && [styles.line, { borderColor: palette.divider }]]}
        >
          <Text numberOfLines={1}>{target.label}</Text>
          <Touchable label={`隐藏${target.label}`} onPress={() => onToggle(target.key)} style={styles.hide}>
            <Text size="sm" tone="textSecondary">
              隐藏
            </Text>
          </Touchable>
          <View style={styles.stepper}>
            <TargetStepper target={target} fields={fields} />
          </View>
        </View>
      ))}
      {rest.length ? (
        <View style={[styles.hidden, { backgroundColor: palette.soft }]}>
          <Text size="sm" tone="textSecondary">
            已隐藏 · 点击添加回来
          </Text>
          <View style={styles.chips}>
            {rest.map(({ key, label }) => (
              <Chip key={key} label={`＋${label}`} spoken={`显示${label}`} onPress={() => onToggle(key)} />
            ))}
          </View>
        </View>
      ) : null}
    </View>
  );
}

/**
 * The automatic left margin pushes the steppers to the right edge, and their width in percent
 * lines them up in a column however long the labels are.
 */
const styles = StyleSheet.create({
  section: { marginVertical: spacing.lg, paddingTop: spacing.lg, borderTopWidth: StyleSheet.hairlineWidth },
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  count: { height: 24, paddingHorizontal: 10, borderRadius: 12, justifyContent: 'center' },
  row: { height: 56, flexDirection: 'row', alignItems: 'center' },
  line: { borderTopWidth: StyleSheet.hairlineWidth },
  hide: { height: 48, paddingHorizontal: spacing.md, justifyContent: 'center' },
  stepper: { width: '48%', marginLeft: 'auto' },
  hidden: { marginTop: spacing.md, padding: spacing.md, borderRadius: radius.md, gap: spacing.sm },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
});
