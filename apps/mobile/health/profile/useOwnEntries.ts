/*
 * Works out the next choices when somebody adds, renames or deletes an entry in their own words.
 * It keeps no state: the typed text and the entry under renaming live in choices, and every change
 * leaves through onChange as new choices. Save covers adding and renaming alike, told apart by
 * whether renamed is set.
 */
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { isTaken, withOwn, withoutOwn, type Choices } from './choices';
import { healthMultiOptions } from './profileFields';

const nouns = { medical_history: '病史', allergies: '过敏源' };

/** A list to which people may add entries in their own words. */
export type OpenList = keyof typeof nouns;

/** Adding, renaming and deleting such entries, as the questionnaire and the editor both do. */
export function useOwnEntries(field: OpenList, choices: Choices, onChange: (choices: Choices) => void) {
  const { alert, confirm } = useAppDialog();
  const { typed: text = '', renamed } = choices;
  const noun = nouns[field];

  const end = () => onChange({ ...choices, typed: undefined, renamed: undefined });
  return {
    noun,
    text,
    setText: (typed: string) => onChange({ ...choices, typed }),
    renamed,
    end,
    // The entry goes into both: typed fills the field with the old name, renamed remembers which
    // entry save is about.
    rename: (entry: string) => onChange({ ...choices, typed: entry, renamed: entry }),
    save() {
      const name = text.trim();
      if (!name) return void alert(`请输入${noun}名称`, undefined, 'warning');
      if (isTaken(choices, healthMultiOptions[field], name, renamed)) {
        return void alert(`该${noun}已存在`, undefined, 'warning');
      }
      onChange(withOwn(choices, name, renamed));
    },
    async remove(entry: string) {
      const sure = await confirm({
        title: '删除确认',
        message: `确定要删除「${entry}」吗？`,
        confirmText: '删除',
        kind: 'danger',
      });
      if (!sure) return;
      const left = withoutOwn(choices, entry);
      // Deleting the entry under renaming also clears typed and renamed, or save would go on with
      // an entry that is gone.
      onChange(renamed === entry ? { ...left, typed: undefined, renamed: undefined } : left);
    },
  };
}
