/*
 * Lists the records of one meal and hands the id of the tapped one to `onChoose`. The words of a
 * row come from `mealRecordsModel`, the title from the meal itself. No selection is kept here:
 * `MealSheets` holds the id and swaps this sheet for the actions.
 */
import type { HomeMeal, HomeMealRecordEntry } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { FoodPicture } from '../../shared/food/FoodPicture';
import { Sheet } from '../../shared/overlays/Sheet';
import { photosOf } from '../../shared/photos/photosOf';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { recordEnergy, recordMacros, recordTitle } from './mealRecordsModel';
import { mealName } from './mealsModel';

interface MealRecordsSheetProps {
  visible: boolean;
  onClose: () => void;
  meal: HomeMeal;
  /**
   * Their order matters, as a record without a title is named by its place.
   */
  records: HomeMealRecordEntry[];
  onChoose: (recordId: string) => void;
}

/**
 * The label joins title and energy only, so the macros are not part of what a screen reader is
 * given for the row. The divider belongs to the block beside the picture, not to the row, so it
 * starts to the right of the picture. The id goes out as stored, and `MealSheets` trims it before
 * use.
 */
export function MealRecordsSheet({ visible, onClose, meal, records, onChoose }: MealRecordsSheetProps) {
  const palette = usePalette();
  return (
    <Sheet
      visible={visible}
      onClose={onClose}
      title={mealName(meal)}
      hint={`${records.length} 条记录 · 选择后可编辑、删除或分享`}
    >
      {records.map((record, index) => (
        <Touchable
          key={record.id}
          label={`${recordTitle(record, index)}，${recordEnergy(record)}`}
          onPress={() => onChoose(record.id)}
          style={styles.row}
        >
          <FoodPicture uri={photosOf(record)[0]} name="食" />
          <View style={[styles.about, index > 0 && [styles.line, { borderColor: palette.divider }]]}>
            <View style={styles.words}>
              <Text numberOfLines={1}>{recordTitle(record, index)}</Text>
              <Text size="sm" tone="textSecondary" numberOfLines={1}>
                {recordEnergy(record)}
              </Text>
              <Text size="xs" tone="textSecondary" numberOfLines={1}>
                {recordMacros(record)}
              </Text>
            </View>
            <Icon name="caret-right-bold" size={14} color={palette.hint} />
          </View>
        </Touchable>
      ))}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  about: { flex: 1, paddingVertical: 12, flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  line: { borderTopWidth: StyleSheet.hairlineWidth },
  words: { flex: 1 },
});
