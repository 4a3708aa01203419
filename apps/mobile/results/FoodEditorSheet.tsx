/*
 * Edits a private copy of a food draft in a bottom sheet and hands it back only when it passes the
 * check. The parent opens the sheet by passing a draft and closes it by passing none; the copy,
 * the complaint and the last draft seen are kept here. Typing goes through typed, the offer to
 * convert through rescaled, and saving through complaintAbout, so the rules for numbers live in
 * foodDraft and this code only wires them to fields.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextField } from '../shared/forms/TextField';
import { Sheet } from '../shared/overlays/Sheet';
import { SheetButtons } from '../shared/overlays/SheetButtons';
import { AppButton } from '../shared/views/AppButton';
import { SpokenText } from '../shared/views/SpokenText';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';
import { complaintAbout, MOST_DIGITS, rescaled, typed, type DraftField, type FoodDraft } from './foodDraft';
import type { ResultItem } from './resultModel';

/**
 * Order is layout: the first four stand two to a row, and waterMl takes the last row alone.
 */
const nutrients: { field: DraftField; label: string; unit: string }[] = [
  { field: 'calories', label: '热量', unit: 'kcal' },
  { field: 'protein', label: '蛋白质', unit: 'g' },
  { field: 'carbs', label: '碳水', unit: 'g' },
  { field: 'fat', label: '脂肪', unit: 'g' },
  { field: 'waterMl', label: '含水量', unit: 'ml' },
];

interface FoodEditorSheetProps {
  /** What it opens with; closed without it. */
  draft?: FoodDraft;
  /**
   * Searched by id for the food as it stood before the edit; a missed food that is being added may
   * have no match.
   */
  items: ResultItem[];
  onClose: () => void;
  onSave: (draft: FoodDraft) => void;
}

/** Corrects a food, or takes in one that the analysis missed. */
export function FoodEditorSheet({ draft: opened, items, onClose, onSave }: FoodEditorSheetProps) {
  // The draft prop of the previous render. Comparing against it notices an opening or closing
  // during render, so the sheet doesn't first paint the old food and then the new one.
  const [last, setLast] = useState(opened);
  const [draft, setDraft] = useState(opened);
  const [complaint, setComplaint] = useState<string>();
  if (opened !== last) {
    setLast(opened);
    setComplaint(undefined);
    // While it closes it still shows what was in it.
    if (opened) setDraft(opened);
  }

  // Any edit drops the complaint, since it was about the values before the edit. It comes back on
  // the next save if it still holds.
  const change = (next: FoodDraft) => {
    setDraft(next);
    setComplaint(undefined);
  };
  const save = () => {
    // The copy outlives the closing, so opened is tested as well: a tap while the sheet slides
    // away must not save a second time.
    if (!draft || !opened) return;
    const found = complaintAbout(draft);
    if (found) setComplaint(found);
    else onSave(draft);
  };
  // Undefined when there is no draft or rescaled has nothing to offer, and then the button is
  // hidden. It is worked out anew on each render, so a tap applies the conversion for the weight
  // now typed.
  const scaled =
    draft &&
    rescaled(
      draft,
      items.find(({ id }) => id === draft.id),
    );
  // Makes the props shared by the text fields. Spreading false adds nothing, so the name gets the
  // plain keyboard and no length limit from here.
  const field = (name: DraftField) => ({
    value: draft?.[name] ?? '',
    onChangeText: (text: string) => draft && change(typed(draft, name, text)),
    ...(name !== 'name' && {
      inputMode: 'decimal' as const,
      maxLength: MOST_DIGITS,
      selectTextOnFocus: true,
    }),
  });

  return (
    <Sheet
      visible={Boolean(opened)}
      title="修改食物"
      onClose={onClose}
      footer={
        <>
          {complaint ? (
            <SpokenText size="sm" tone="over" style={styles.complaint}>
              {complaint}
            </SpokenText>
          ) : null}
          <SheetButtons onCancel={onClose} confirm={{ label: '保存修改', onPress: save }} />
        </>
      }
    >
      <Text strong role="heading" style={styles.first}>
        基础信息
      </Text>
      <TextField
        label="名称"
        aria-label="食物名称"
        placeholder="食物名称"
        {...field('name')}
        style={styles.name}
      />
      <TextField
        label="估算重量（g）"
        aria-label="估算重量"
        placeholder="重量"
        {...field('weight')}
        style={styles.wide}
      />
      <View style={styles.section}>
        <Text strong role="heading">
          整份营养
        </Text>
        {scaled ? (
          <AppButton
            label="按新重量换算"
            variant="ghost"
            onPress={() => change(scaled)}
            style={styles.rescale}
          />
        ) : null}
      </View>
      <View style={styles.grid}>
        {nutrients.map(({ field: name, label, unit }) => (
          <TextField
            key={name}
            label={label}
            placeholder="0"
            {...field(name)}
            after={
              <Text size="sm" tone="textSecondary">
                {unit}
              </Text>
            }
            style={name === 'waterMl' ? styles.whole : styles.half}
          />
        ))}
      </View>
    </Sheet>
  );
}

/**
 * Two halves take 96.4% of a row, and space-between leaves the other 3.6% as the gap between them.
 */
const styles = StyleSheet.create({
  first: { marginTop: 6 },
  name: { marginTop: spacing.sm },
  wide: { marginTop: spacing.md },
  section: {
    height: 44,
    marginTop: spacing.sm,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  rescale: { paddingHorizontal: 0 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: spacing.md },
  half: { width: '48.2%' },
  whole: { width: '100%' },
  complaint: { marginBottom: spacing.sm, textAlign: 'center' },
});
