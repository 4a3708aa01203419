/*
 * Edits a field that can hold several entries at once. The preset options come first; below them
 * stand the person's own entries and the field for writing one. The rows hold no state: a press
 * runs the current choices through `toggled` and hands the result to `onChange`, so the parent's
 * draft is the single source of what is ticked.
 */
import { StyleSheet } from 'react-native';
import { Text } from '../../../shared/views/Text';
import { spacing } from '../../../shared/views/theme';
import { toggled, type Choices } from '../choices';
import { OwnEntryButtons } from '../OwnEntryButtons';
import { OwnEntryField } from '../OwnEntryField';
import { healthMultiOptions, type ListField } from '../profileFields';
import { useOwnEntries, type OpenList } from '../useOwnEntries';
import { ChoiceRow } from './ChoiceRow';

interface ListEditorProps<Field extends ListField> {
  field: Field;
  choices: Choices;
  onChange: (choices: Choices) => void;
}

/**
 * Diet preferences have presets alone. The check also narrows `field` to the lists that
 * `OwnEntries` accepts.
 */
export const ListEditor = ({ field, choices, onChange }: ListEditorProps<ListField>) => (
  <>
    {healthMultiOptions[field].map(({ key, label }, index) => (
      <ChoiceRow
        key={key}
        label={label}
        first={index === 0}
        on={choices.ticked.includes(key)}
        onPress={() => onChange(toggled(choices, key))}
      />
    ))}
    {field === 'diet_preference' ? null : <OwnEntries field={field} choices={choices} onChange={onChange} />}
  </>
);

/**
 * Rows come from `own`, their ticks from `ticked`, so an entry that is unticked stays in view and
 * can be ticked again. The text itself is the React key, so `own` must not hold duplicates.
 */
function OwnEntries({ field, choices, onChange }: ListEditorProps<OpenList>) {
  const entries = useOwnEntries(field, choices, onChange);
  // One object serves the buttons and the input, which is how a rename begun on a row reaches the
  // field below.
  const { noun, renamed } = entries;
  return (
    <>
      {choices.own.length ? <Caption text={`自定义${noun}`} /> : null}
      {choices.own.map((entry, index) => (
        <ChoiceRow
          key={entry}
          label={entry}
          first={index === 0}
          on={choices.ticked.includes(entry)}
          onPress={() => onChange(toggled(choices, entry))}
        >
          <OwnEntryButtons entries={entries} entry={entry} lastStyle={styles.last} />
        </ChoiceRow>
      ))}
      <Caption text={renamed ? `修改${noun}` : `添加其他${noun}`} />
      <OwnEntryField entries={entries} placeholder={`输入${noun}名称`} addLabel={`添加${noun}`} />
    </>
  );
}

const Caption = ({ text }: { text: string }) => (
  <Text size="sm" tone="textSecondary" style={styles.caption}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  caption: { marginTop: spacing.lg, marginBottom: 6 },
  last: { marginRight: -13 },
});
