/*
 * Edits the meal, description and foods of a record in a sheet. Opening it copies the record into
 * `draft`, and the fields, the totals and the food cards work on that copy alone. Saving fetches
 * the newest record, lays the draft onto it, sends the changes, and then updates the page, closes
 * the sheet and tells the home screen which day has changed. The record as opened has to stay the
 * same object throughout, since it is both the sign for a new draft and the base for the
 * comparison on saving.
 */
import type { FoodRecord } from '@velmora/client';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { apiClient } from '../shared/apiClient';
import { emitHomeIntakeDataChangedEvent } from '../shared/dashboard/homeEvents';
import { TextField } from '../shared/forms/TextField';
import { useSaving } from '../shared/forms/useSaving';
import { useAppDialog } from '../shared/overlays/DialogProvider';
import { Sheet } from '../shared/overlays/Sheet';
import { SheetButtons } from '../shared/overlays/SheetButtons';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { radius, spacing } from '../shared/views/theme';
import { draftOnto } from './changedElsewhere';
import { EditedFoodCard } from './EditedFoodCard';
import { changesOf, draftOf, draftTotals, withoutFood, withText } from './editModel';
import type { EditedField } from './foodItemModel';
import { MealPicker } from './MealPicker';
import { dayOf } from './recordModel';
import { useRecordChange } from './recordQueries';
import { SummaryCell } from './SummaryCell';

interface RecordEditSheetProps {
  /** As it was when the sheet opened; closed without it. */
  record?: FoodRecord;
  onClose: () => void;
}

export function RecordEditSheet({ record, onClose }: RecordEditSheetProps) {
  const palette = usePalette();
  const { alert } = useAppDialog();
  const change = useRecordChange();
  // Infinity until the head has been measured, so no scroll offset counts as past it. With a head
  // of 180, the divider under the totals appears from an offset just over 180.
  const [headHeight, setHeadHeight] = useState(Infinity);
  const [stuck, setStuck] = useState(false);
  const [opened, setOpened] = useState(record);
  const [draft, setDraft] = useState(record && draftOf(record));
  // Compares objects, not ids: another object for the same record starts a new draft and drops
  // what was typed. `opened` is set in the same step, because otherwise the condition would hold
  // again in the render that follows.
  if (record !== opened) {
    setOpened(record);
    // While it closes it still shows what was in it.
    if (record) setDraft(draftOf(record));
  }
  const { busy, run } = useSaving('保存失败');
  // The same for every food and every letter: only the card in which one types is drawn again.
  const changeFood = (index: number, field: EditedField, text: string) =>
    setDraft((draft) => draft && withText(draft, index, field, text));
  // Reached only until a first record has come, since the draft outlives closing. It has to stay
  // below the hooks, which React needs to be called in the same number at every render.
  if (!draft) return null;

  // Worked out from the draft at each render, so the totals follow every letter typed into a food.
  const totals = draftTotals(draft);
  const save = () => {
    // The draft is still shown while the sheet closes, but by then there is no record to save it
    // to.
    if (!record) return;
    // `remove` keeps the last food, but a record can also arrive without any, and that is caught
    // here.
    if (!draft.foods.length) return alert('无法保存', '请至少保留一项食物明细。', 'warning');
    run(async () => {
      // Fetched again right before saving, as the record may have changed since the sheet opened.
      // An answer without a record falls back to the one that was opened.
      const { record: newest = record } = await apiClient.getFoodRecordById(record.id);
      // `draftOnto` gets three versions: the newest, the one editing began with and the draft. The
      // changes are then taken against the newest and not against the opened record, because the
      // newest is what the update will meet.
      const changes = changesOf(newest, draftOnto(newest, record, draft));
      const { record: saved } = await apiClient.updateFoodRecord(record.id, changes);
      // Without it in the answer, the page loads the record anew when this closes.
      if (saved) await change(record.id, saved);
      // Everything from here on waits for the calls above: if one of them fails, the sheet stays
      // open with the draft, and neither the home screen nor the user is told of a save.
      onClose();
      // The saved record names the day; if there is none, or it has no day, the day of the opened
      // record is used.
      emitHomeIntakeDataChangedEvent({ date: dayOf(saved ?? record) ?? dayOf(record) });
      alert('已保存', '记录已更新', 'success');
    });
  };
  // The cards have their index as key, so removing the first of three gives its card the second
  // food's values and unmounts the last card. That works because the card keeps no state and reads
  // its fields from the draft.
  const remove = (index: number) => {
    if (draft.foods.length > 1) setDraft(withoutFood(draft, index));
    else alert('至少保留一个食物', '饮食记录需要保留一项食物明细。', 'warning');
  };
  // `stickyChild` counts from zero, so 1 is the block with the totals. The measured head has to
  // stay directly above it and the foods below; another child in front would shift both the number
  // and the height.
  return (
    <Sheet
      form
      visible={record !== undefined}
      busy={busy}
      title="编辑记录"
      icon="pencil"
      closeLabel="关闭编辑记录"
      onClose={onClose}
      stickyChild={1}
      onScroll={(offset) => setStuck(offset > headHeight)}
      footer={
        <SheetButtons
          quiet
          onCancel={onClose}
          cancelSpoken="取消修改"
          confirm={{
            label: '保存修改',
            spoken: '保存记录修改',
            busy,
            icon: (color) => <Icon name="check-bold" size={16} color={color} />,
            onPress: save,
          }}
        />
      }
    >
      <View onLayout={({ nativeEvent }) => setHeadHeight(nativeEvent.layout.height)}>
        <Text size="sm" tone="textSecondary" style={styles.label}>
          餐次
        </Text>
        <MealPicker value={draft.mealType} onChange={(mealType) => setDraft({ ...draft, mealType })} />
        <TextField
          label="记录描述"
          placeholder="这餐吃了什么"
          multiline
          lines={2}
          value={draft.description}
          onChangeText={(description) => setDraft({ ...draft, description })}
          style={styles.description}
        />
      </View>
      <View
        style={[
          styles.sticky,
          { backgroundColor: palette.sheet, borderColor: stuck ? palette.divider : 'transparent' },
        ]}
      >
        <View style={[styles.totals, { backgroundColor: palette.soft }]}>
          <Total label="热量" value={totals.total_calories} unit="kcal" highlight />
          <Total label="蛋白质" value={totals.total_protein} unit="g" />
          <Total label="碳水" value={totals.total_carbs} unit="g" />
          <Total label="脂肪" value={totals.total_fat} unit="g" />
        </View>
      </View>
      <View style={styles.foods}>
        {draft.foods.map((food, index) => (
          <EditedFoodCard
            key={index}
            food={food}
            index={index}
            onChange={changeFood}
            onRemove={() => remove(index)}
          />
        ))}
      </View>
    </Sheet>
  );
}

/**
 * Wraps a cell so that the four totals share the row in equal widths, however long their numbers
 * are.
 */
const Total = (props: Parameters<typeof SummaryCell>[0]) => (
  <View style={styles.total}>
    <SummaryCell {...props} />
  </View>
);

const styles = StyleSheet.create({
  label: { marginBottom: 6 },
  description: { marginVertical: spacing.md },
  sticky: { paddingBottom: spacing.md, borderBottomWidth: StyleSheet.hairlineWidth },
  totals: {
    flexDirection: 'row',
    borderRadius: radius.md,
    paddingHorizontal: 14,
    paddingVertical: spacing.sm,
  },
  total: { flex: 1 },
  foods: { gap: spacing.md, paddingBottom: spacing.md },
});
