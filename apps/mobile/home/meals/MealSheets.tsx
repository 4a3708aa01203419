/*
 * Leads from a meal to the screen of one of its records. `chosen` decides which sheet is open: the
 * records while it is empty, the actions after.
 */
import { useNavigation } from '@react-navigation/native';
import type { HomeMeal } from '@velmora/client';
import { useState } from 'react';
import { MealActionSheet } from './MealActionSheet';
import { MealRecordsSheet } from './MealRecordsSheet';
import { mealRecords } from './mealsModel';

interface MealSheetsProps {
  visible: boolean;
  onClose: () => void;
  meal: HomeMeal;
}

/** What can be done with a meal, and before that with which of its records, if there are several. */
export default function MealSheets({ visible, onClose, meal }: MealSheetsProps) {
  const navigation = useNavigation();
  const records = mealRecords(meal);
  // A single record is chosen at once, so the list is skipped; two or more leave it open. The
  // initial value is read only on mount.
  const [chosen, setChosen] = useState(records.length > 1 ? undefined : records[0]?.id);

  return (
    <>
      <MealRecordsSheet
        visible={visible && !chosen}
        onClose={onClose}
        meal={meal}
        records={records}
        onChoose={setChosen}
      />
      <MealActionSheet
        visible={visible && Boolean(chosen)}
        onClose={onClose}
        onAct={(initialAction) => {
          // Ignores a tap that arrives after closing, and narrows `chosen` to a string.
          if (!visible || !chosen) return;
          onClose();
          navigation.navigate('RecordDetail', { recordId: chosen.trim(), initialAction });
        }}
      />
    </>
  );
}
