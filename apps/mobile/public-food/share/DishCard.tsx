/*
 * Draws the name of a campus dish and the school, canteen, floor and window where it is found, as
 * controlled fields that pass one-key patches to `onChange`. The switch is fixed to on, and using
 * it sends the source kind 'restaurant', which leads ShareFormPage to show AboutCard instead. The
 * two cards thus hand over to each other through `sourceKind` and keep no state of their own.
 */
import { FieldGrid } from '../../shared/forms/FieldGrid';
import { TextField } from '../../shared/forms/TextField';
import { FormCard } from './FormCard';
import type { FormPartProps } from './formPart';
import { FormSwitch } from './FormSwitch';

interface DishCardProps extends FormPartProps {
  /**
   * Leaves out school and canteen; for a stored campus dish the page shows them as plain text in
   * FixedCard.
   */
  isEdit: boolean;
  /**
   * The page passes false for an edit and when `mode` is 'campus', so the kind can't be switched
   * there.
   */
  withSwitch: boolean;
}

/** What a canteen dish is called and where it is served. */
export function DishCard({ form, onChange, isEdit, withSwitch }: DishCardProps) {
  return (
    <FormCard required title="菜品信息">
      <TextField
        label="菜品名称"
        maxLength={100}
        value={form.foodName}
        onChangeText={(foodName) => onChange({ foodName })}
      />
      {withSwitch ? (
        <FormSwitch on label="校园食堂菜品" onChange={() => onChange({ sourceKind: 'restaurant' })} />
      ) : null}
      {isEdit ? null : (
        <>
          <TextField
            label="学校"
            placeholder="请选择学校"
            maxLength={100}
            value={form.schoolName}
            onChangeText={(schoolName) => onChange({ schoolName })}
          />
          <TextField
            label="食堂"
            placeholder="请输入食堂名称"
            maxLength={100}
            value={form.canteenName}
            onChangeText={(canteenName) => onChange({ canteenName })}
          />
        </>
      )}
      <FieldGrid>
        <TextField
          label="楼层（可选）"
          placeholder="如：一层"
          maxLength={50}
          value={form.floor}
          onChangeText={(floor) => onChange({ floor })}
        />
        <TextField
          label="窗口（可选）"
          placeholder="如：12号窗口"
          maxLength={100}
          value={form.windowName}
          onChangeText={(windowName) => onChange({ windowName })}
        />
      </FieldGrid>
    </FormCard>
  );
}
