/*
 * Draws the form for one expiry draft: a head that tells where the draft came from, the notes of
 * the recognition, and the fields. The card keeps no state of its own. Edits leave through
 * onChange as partial changes, and the caller passes the new draft back in. Each edit also sends
 * the list of missing fields through withoutMissing, so that list travels with the value that was
 * changed.
 */
import { dayText } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { TextField } from '../../shared/forms/TextField';
import { Badge } from '../../shared/views/Badge';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { CategoryChips } from './CategoryChips';
import { expiryDraftErrors, withoutMissing, type ExpiryDraft } from './expiryDraft';
import { StorageTypeSegment } from './StorageTypeSegment';

/**
 * The keys are the snake_case names used in missingFields, not the camelCase fields of the draft;
 * `change` below is given the same strings, so keep them in step. The lookup trims and lowercases
 * first, so ' Note ' finds 备注, and an unknown key is shown as it stands.
 */
const FIELD_NAMES = new Map([
  ['food_name', '食物名称'],
  ['category', '分类'],
  ['quantity_note', '数量说明'],
  ['storage_type', '储存方式'],
  ['expire_date', '到期日期'],
  ['note', '备注'],
]);

interface ExpiryDraftCardProps {
  draft: ExpiryDraft;
  /**
   * Zero-based; shown and spoken as index + 1.
   */
  index: number;
  attempted: boolean;
  /**
   * Gets only the changed fields and the new missingFields, so the caller has to merge them into
   * the draft rather than replace it.
   */
  onChange: (changes: Partial<ExpiryDraft>) => void;
  /** Missing where the card can't be removed. */
  onRemove?: () => void;
}

export function ExpiryDraftCard({ draft, index, attempted, onChange, onRemove }: ExpiryDraftCardProps) {
  const palette = usePalette();
  // Worked out from the draft at each render, so there is no error state to clear after an edit.
  // Only the name, the category and the expiry date show theirs.
  const errors = expiryDraftErrors(draft, attempted);
  // Takes the field first and the changes second, which lets `change('category')` serve directly
  // as the handler of CategoryChips. Typing a name sends { foodName, missingFields }.
  // missingFields is written after the spread, so it wins over one inside the changes.
  const change = (field: string) => (changes: Partial<ExpiryDraft>) =>
    onChange({ ...changes, missingFields: withoutMissing(draft.missingFields, field) });
  return (
    <Card role="group" aria-label={`食物 ${index + 1}`} style={styles.card}>
      <CardHead draft={draft} index={index} onRemove={onRemove} />
      <RecognitionNotes draft={draft} />
      <TextField
        label="食物名称"
        placeholder="例如 纯牛奶 / 苹果 / 昨晚剩菜"
        maxLength={100}
        value={draft.foodName}
        error={errors.foodName}
        onChangeText={(foodName) => change('food_name')({ foodName })}
      />
      <CategoryChips draft={draft} error={errors.category} onChange={change('category')} />
      <StorageTypeSegment
        value={draft.storageType}
        onChange={(storageType) => change('storage_type')({ storageType })}
      />
      <TextField
        label="数量说明"
        placeholder="例如 2 盒 / 半袋 / 3 个"
        maxLength={200}
        value={draft.quantityNote}
        onChangeText={(quantityNote) => change('quantity_note')({ quantityNote })}
      />
      <TextField
        label="到期日期"
        placeholder="YYYY-MM-DD"
        value={draft.expireDate}
        error={errors.expireDate}
        onChangeText={(text) => change('expire_date')({ expireDate: dayText(text) })}
        before={
          <Icon
            name="calendar"
            size={20}
            color={errors.expireDate ? palette.over : palette.textSecondary}
            style={styles.sign}
          />
        }
      />
      <TextField
        multiline
        lines={2}
        label="备注"
        placeholder="例如 已经开封、准备周末吃掉、放在冰箱第二层"
        maxLength={1000}
        value={draft.note}
        onChangeText={(note) => change('note')({ note })}
      />
    </Card>
  );
}

/**
 * Only the sourceType 'ai' gets the green badge and the wording about prefilled values; any other
 * is presented as entered by hand. Without onRemove the delete button is left out, not disabled.
 */
function CardHead({ draft, index, onRemove }: Pick<ExpiryDraftCardProps, 'draft' | 'index' | 'onRemove'>) {
  const palette = usePalette();
  const { sourceType, confidence } = draft;
  const recognised = sourceType === 'ai';
  // Confidence is a fraction: 0.876 becomes 'AI 88%'. It is compared with undefined, so a
  // confidence of 0 still shows as 'AI 0%' and only a missing one gives the text without a number.
  return (
    <View style={styles.head}>
      <View style={styles.grow}>
        <View style={styles.title}>
          <Text size="lg" role="heading">{`食物 ${index + 1}`}</Text>
          {recognised ? (
            <Badge
              tone="green"
              label={confidence === undefined ? 'AI 识别' : `AI ${Math.round(confidence * 100)}%`}
            />
          ) : null}
        </View>
        <Text size="sm" tone="textSecondary">
          {recognised ? 'AI 已预填，缺的信息继续补就可以' : '手动填写一项保质期提醒'}
        </Text>
      </View>
      {onRemove ? (
        <Touchable label={`删除食物 ${index + 1}`} onPress={onRemove} style={styles.remove}>
          <Icon name="trash" size={18} color={palette.dangerText} />
          <Text size="sm" tone="dangerText">
            删除
          </Text>
        </Touchable>
      ) : null}
    </View>
  );
}

/** What the recognition guessed, why, and what it left open. */
function RecognitionNotes({ draft }: { draft: ExpiryDraft }) {
  const palette = usePalette();
  const { estimated, suggestedDays, recognitionBasis, missingFields = [] } = draft;
  // Zero days are worded too, since only undefined leaves the text empty. It appears solely inside
  // the tip for an estimated date, so suggestedDays without `estimated` shows nothing.
  const about = suggestedDays === undefined ? '' : `（约 ${suggestedDays} 天）`;
  // Dropping empty entries lets the length decide whether the warm box is drawn at all. The texts
  // also serve as React keys, so they have to differ from each other.
  const tips = [
    estimated ? `到期日为 AI 建议值${about}，建议确认包装日期后再保存。` : undefined,
    recognitionBasis,
  ].filter(Boolean);
  return (
    <>
      {tips.length ? (
        <View style={[styles.tips, { backgroundColor: palette.warm }]}>
          {tips.map((tip) => (
            <Text key={tip} size="sm" tone="warmText">
              {tip}
            </Text>
          ))}
        </View>
      ) : null}
      {missingFields.length ? (
        <View style={styles.missing}>
          <Text size="sm" tone="textSecondary">
            还需确认
          </Text>
          {missingFields.map((key) => (
            <Badge key={key} tone="amber" label={FIELD_NAMES.get(key.trim().toLowerCase()) ?? key} />
          ))}
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.xl, gap: spacing.lg },
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  grow: { flex: 1 },
  remove: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 6 },
  tips: { borderRadius: radius.md, padding: spacing.md, gap: 4 },
  missing: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.sm },
  sign: { marginRight: 10 },
});
