/*
 * Binds one long text field to `form.notes`; the source kind changes only the example in the
 * placeholder, and `aria-label` names the field because the visible title belongs to the card.
 */
import { TextField } from '../../shared/forms/TextField';
import { FormCard } from './FormCard';
import type { FormPartProps } from './formPart';

export function NotesCard({ form, onChange }: FormPartProps) {
  return (
    <FormCard title="补充说明（可选）">
      <TextField
        multiline
        aria-label="补充说明"
        placeholder={
          form.sourceKind === 'campus' ? '例如口味、排队情况、推荐搭配等' : '分享你对这份餐食的评价或建议'
        }
        maxLength={2000}
        value={form.notes}
        onChangeText={(notes) => onChange({ notes })}
      />
    </FormCard>
  );
}
