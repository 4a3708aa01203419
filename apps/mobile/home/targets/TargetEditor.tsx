/*
 * Lets the user edit the lasting nutrition targets in a sheet and saves them together. The form is
 * built from the day and the stored targets, with the user's changes laid over it. Steppers and
 * the calibration card both change it through type; save checks the whole form, sends it, closes
 * the sheet and has the parent refresh the day. Until the stored targets are there, the sheet
 * shows bones or a retry, and saving is disabled.
 */
import type { HomeDashboard } from '@velmora/client';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { apiClient } from '../../shared/apiClient';
import { useSaving } from '../../shared/forms/useSaving';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { Sheet } from '../../shared/overlays/Sheet';
import { Afterwards } from '../../shared/views/Afterwards';
import { AppButton } from '../../shared/views/AppButton';
import { LoadFailed } from '../../shared/views/LoadStates';
import { spacing } from '../../shared/views/theme';
import { useHiddenMicronutrients } from '../micronutrients/hiddenMicronutrients';
import { CalibrationCard } from './CalibrationCard';
import { MicronutrientTargets } from './MicronutrientTargets';
import { TargetBones } from './TargetBones';
import {
  macroTargets,
  refusedTarget,
  suggestedTargets,
  targetForm,
  targetsUpdate,
  type TargetField,
  type TargetForm,
} from './targetsModel';
import { TargetStepper } from './TargetStepper';
import { useStoredTargets } from './useStoredTargets';

interface TargetEditorProps {
  visible: boolean;
  onClose: () => void;
  userId: string;
  /** From this day on the new targets hold. */
  date: string;
  day: HomeDashboard;
  /** Shows the day with its new targets. */
  onSaved: () => Promise<void>;
}

export default function TargetEditor({ visible, onClose, userId, date, day, onSaved }: TargetEditorProps) {
  const { alert } = useAppDialog();
  const { hidden, toggle } = useHiddenMicronutrients(userId);
  // All targets are saved together: without the stored ones, those that nobody touched would be lost.
  const { data: stored, error, refetch } = useStoredTargets();
  // Holds only the changed fields. The others keep following the loaded data, so targets that
  // arrive late still fill them in.
  const [typed, setTyped] = useState<Partial<TargetForm>>({});
  const [refused, setRefused] = useState<TargetField>();
  const saving = useSaving('保存失败');
  const untyped = targetForm(day, stored);
  // The order matters: typed comes last and wins. If untyped has 2000 for a field and typed has
  // 1800, the form has 1800; a field missing from typed keeps its loaded value.
  const form = { ...untyped, ...typed } as TargetForm;

  // Merges into the latest state, so changes in quick succession don't drop one another. The
  // refusal mark goes with any change, and the next save checks anew.
  const type = (changes: Partial<TargetForm>) => {
    setTyped((before) => ({ ...before, ...changes }));
    setRefused(undefined);
  };
  // A refused form never reaches the backend: the field is marked, the reason is shown and the
  // sheet stays open. Without a refusal the mark is cleared.
  const save = () => {
    const refusal = refusedTarget(form);
    setRefused(refusal?.field);
    if (refusal) return void alert(refusal.title, refusal.message, 'warning');
    saving.run(async () => {
      // Comes first, so a failed request leaves the sheet open with everything typed still in it.
      // The success message waits until onSaved has resolved.
      await apiClient.updateDashboardTargets({ ...targetsUpdate(form), target_date: date });
      onClose();
      await onSaved();
      alert('基础目标已更新', undefined, 'success');
    });
  };

  const fields = { form, refused, onType: type };
  // The day may have no nutritionTarget, hence the empty object. Applying the suggestion only
  // fills the form through type; it is stored with the rest on saving.
  const { calibration_suggestion: suggestion } = day.nutritionTarget ?? {};
  return (
    <Sheet
      visible={visible}
      onClose={onClose}
      busy={saving.busy}
      title="基础目标设置"
      hint="同步首页与单日记录的长期目标"
      footer={
        <>
          <AppButton tall label="保存目标" disabled={!stored} busy={saving.busy} onPress={save} />
          <AppButton label="取消" variant="ghost" disabled={saving.busy} onPress={onClose} />
        </>
      }
    >
      {stored ? (
        <>
          {suggestion?.available ? (
            <CalibrationCard
              suggestion={suggestion}
              onApply={(kcal) => type(suggestedTargets(form, untyped, kcal))}
              onDecline={() => alert('已暂不调整')}
            />
          ) : null}
          <View style={styles.macros}>
            {macroTargets.map((target) => (
              <View key={target.field} style={styles.macro}>
                <TargetStepper target={target} fields={fields} titled />
              </View>
            ))}
          </View>
          <Afterwards meanwhile={<View style={styles.below} />}>
            <MicronutrientTargets fields={fields} hidden={hidden} onToggle={toggle} />
          </Afterwards>
        </>
      ) : error ? (
        <LoadFailed title="目标没有加载出来" hint="你保存过的目标都在，加载后就能修改" onRetry={refetch} />
      ) : (
        <TargetBones />
      )}
    </Sheet>
  );
}

/**
 * A basis of 45% puts two macro fields side by side.
 */
const styles = StyleSheet.create({
  macros: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.md, rowGap: spacing.md },
  macro: { flexGrow: 1, flexBasis: '45%', gap: 2 },
  // The sheet is as high as it will be.
  below: { height: 1200 },
});
