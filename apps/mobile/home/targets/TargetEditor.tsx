import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import type { HomeDashboard } from '@velmora/client';
import { useId, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '../../shared/AppButton';
import { useAppDialog } from '../../shared/DialogProvider';
import { Sheet } from '../../shared/Sheet';
import { apiClient } from '../../shared/apiClient';
import { userFacingErrorMessage } from '../../shared/errorTexts';
import { spacing } from '../../shared/theme';
import { useHiddenMicronutrients } from '../micronutrients/hiddenMicronutrients';
import { CalibrationCard } from './CalibrationCard';
import { MicronutrientTargets } from './MicronutrientTargets';
import { TargetStepper } from './TargetStepper';
import {
  macroTargets,
  refusedTarget,
  suggestedTargets,
  targetForm,
  targetsUpdate,
  type TargetField,
  type TargetForm,
} from './targetsModel';

const SAVING = ['home', 'save targets'];

interface TargetEditorProps {
  visible: boolean;
  onClose: () => void;
  userId: string;
  /** From this day on the new targets hold. */
  date: string;
  day?: HomeDashboard;
  /** Shows the day with its new targets. */
  onSaved: () => Promise<void>;
}

export default function TargetEditor({ visible, onClose, userId, date, day, onSaved }: TargetEditorProps) {
  const client = useQueryClient();
  const { alert } = useAppDialog();
  const { hidden, toggle } = useHiddenMicronutrients(userId);
  const stored = useStoredTargets();
  // Only what was touched. The other fields follow the answer whenever it comes.
  const [typed, setTyped] = useState<Partial<TargetForm>>({});
  const [refused, setRefused] = useState<TargetField>();
  const untyped = targetForm(day, stored);
  const form = { ...untyped, ...typed } as TargetForm;

  const type = (changes: Partial<TargetForm>) => {
    setTyped((before) => ({ ...before, ...changes }));
    setRefused(undefined);
  };
  const saving = useMutation({
    mutationKey: SAVING,
    mutationFn: () => apiClient.updateDashboardTargets({ ...targetsUpdate(form), target_date: date }),
    onSuccess: async () => {
      onClose();
      await onSaved();
      alert('基础目标已更新', undefined, 'success');
    },
    onError: (error) => void alert('保存失败', userFacingErrorMessage(error), 'danger'),
  });
  const save = () => {
    // A second tap may come before the button shows that it is busy.
    if (client.isMutating({ mutationKey: SAVING })) return;
    const refusal = refusedTarget(form);
    setRefused(refusal?.field);
    if (refusal) alert(refusal.title, refusal.message, 'warning');
    else saving.mutate();
  };

  const fields = { form, refused, onType: type };
  const { calibration_suggestion: suggestion } = day?.nutritionTarget ?? {};
  return (
    <Sheet
      visible={visible}
      onClose={onClose}
      busy={saving.isPending}
      title="基础目标设置"
      hint="同步首页与单日记录的长期目标"
      footer={
        <>
          <AppButton tall label="保存目标" loading={saving.isPending} onPress={save} />
          <AppButton label="取消" variant="ghost" disabled={saving.isPending} onPress={onClose} />
        </>
      }
    >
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
      <MicronutrientTargets fields={fields} hidden={hidden} onToggle={toggle} />
    </Sheet>
  );
}

/** Asked for at each opening, as the health profile can change them too. */
function useStoredTargets() {
  const opening = useId();
  const { data } = useQuery({
    queryKey: ['home', 'targets', opening],
    queryFn: () => apiClient.getDashboardTargets(),
    gcTime: 0,
  });
  return data;
}

const styles = StyleSheet.create({
  macros: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.md, rowGap: spacing.md },
  macro: { flexGrow: 1, flexBasis: '45%', gap: 2 },
});
