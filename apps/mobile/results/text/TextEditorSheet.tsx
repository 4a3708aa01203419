/*
 * Opens a sheet with one text field to correct a food's name or one macro. The edited prop decides
 * whether it is visible, and a copy of it in state keeps title and field steady during closing.
 * Typed text goes through complaintAboutText, and only text without a complaint reaches onSave,
 * which leaves applying it to the caller. The sheet doesn't close itself: the parent has to clear
 * edited after saving or cancelling.
 */
import { decimalText } from '@velmora/domain';
import { useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import { TextField } from '../../shared/forms/TextField';
import { Sheet } from '../../shared/overlays/Sheet';
import { SheetButtons } from '../../shared/overlays/SheetButtons';
import { Text } from '../../shared/views/Text';
import { MOST_DIGITS } from '../foodDraft';
import { macros, type ResultItem } from '../resultModel';
import { complaintAboutText, shownText, type CorrectableField } from './toldFoods';

export interface EditedText {
  item: ResultItem;
  field: CorrectableField;
}

interface TextEditorSheetProps {
  /** What it opens with; closed without it. */
  edited?: EditedText;
  onClose: () => void;
  onSave: (edited: EditedText, text: string) => void;
}

/** Corrects one thing about a food: its name, or how much of a macro is in the whole portion. */
export function TextEditorSheet({ edited: opened, onClose, onSave }: TextEditorSheetProps) {
  // The last prop seen, compared by identity during render. The parent must keep the same object
  // while the sheet is open, since a new one for the same food would throw away what has been
  // typed.
  const [last, setLast] = useState(opened);
  const [edited, setEdited] = useState(opened);
  const [text, setText] = useState('');
  const [complaint, setComplaint] = useState<string>();
  if (opened !== last) {
    setLast(opened);
    // While it closes it still shows what was in it.
    if (opened) {
      setEdited(opened);
      setText(shownText(opened.item, opened.field));
      setComplaint(undefined);
    }
  }

  // Undefined for the name, which is no macro; title, keyboard, placeholder and spoken labels all
  // hang on this.
  const macro = macros.find(({ key }) => key === edited?.field);
  const save = () => {
    // During closing the old food is still on show, but there is nothing left to save.
    if (!opened) return;
    const found = complaintAboutText(opened.field, text);
    setComplaint(found);
    if (found) return;
    onSave(opened, text);
    AccessibilityInfo.announceForAccessibility(macro ? '营养数值已更新' : '食物名称已更新');
  };
  return (
    <Sheet
      visible={Boolean(opened)}
      title={macro ? `修改${macro.label}` : '修改食物名称'}
      closeLabel="关闭编辑"
      onClose={onClose}
      footer={
        <SheetButtons
          onCancel={onClose}
          cancelSpoken="取消编辑"
          confirm={{ label: '保存', spoken: '保存编辑', onPress: save }}
        />
      }
    >
      <TextField
        // Another field's keyboard may differ.
        key={edited?.field}
        autoFocus
        label={macro ? '识别总量（g）' : '食物名称'}
        aria-label={macro ? '营养数值' : '食物名称'}
        placeholder={macro ? '请输入不小于 0 的数字' : '请输入新的食物名称'}
        {...(macro && { keyboardType: 'decimal-pad', maxLength: MOST_DIGITS })}
        selectTextOnFocus
        returnKeyType="done"
        error={complaint}
        value={text}
        onChangeText={(next) => {
          setText(macro ? decimalText(next) : next);
          // The old complaint goes with the first change; the text is judged again only on saving.
          setComplaint(undefined);
        }}
        onSubmitEditing={save}
        after={
          macro ? (
            <Text size="sm" tone="textSecondary">
              g
            </Text>
          ) : null
        }
      />
    </Sheet>
  );
}
