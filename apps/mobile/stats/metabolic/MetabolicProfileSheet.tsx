/*
 * Lets the user fill in gender, height, weight and birthday in a sheet and saves them to the
 * health profile. The fields are held as text and turned into numbers on each render, for both the
 * check before saving and the preview of the BMR. Saving goes through the API first; only then is
 * the caller told to reload and the sheet closed.
 */
import type { HealthProfile } from '@velmora/client';
import { dayText, normalizeNumber, numberIn, toTenth } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { apiClient } from '../../shared/apiClient';
import { FieldGrid } from '../../shared/forms/FieldGrid';
import { NumberField } from '../../shared/forms/NumberField';
import { TextField } from '../../shared/forms/TextField';
import { useFields } from '../../shared/forms/useFields';
import { useSaving } from '../../shared/forms/useSaving';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { SheetButtons } from '../../shared/overlays/SheetButtons';
import { Chip } from '../../shared/views/Chip';
import { Notice } from '../../shared/views/Notice';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { LightSheet } from './LightSheet';
import { estimatedBmr, isMaleBody, parseMetabolicAge } from './physiology';

interface FormProps {
  profile: HealthProfile;
  onClose: () => void;
  onSaved: () => void;
}

export const MetabolicProfileSheet = ({ visible, ...form }: FormProps & { visible: boolean }) => (
  <LightSheet
    visible={visible}
    onClose={form.onClose}
    title="完善代谢档案"
    hint="模拟需要身高、体重、性别与基础代谢（BMR）。保存后将写入云端健康档案。"
  >
    <ProfileForm {...form} />
  </LightSheet>
);

/**
 * Leaves a field empty when there is no number, so that its placeholder shows instead of a 0
 * nobody entered.
 */
const numberText = (value: unknown) => {
  const number = numberIn(value);
  return number === undefined ? '' : String(toTenth(number));
};

/** Made anew each time the sheet opens; a profile that arrives meanwhile leaves alone what is being typed. */
function ProfileForm({ profile, onClose, onSaved }: FormProps) {
  const { alert } = useAppDialog();
  const { busy, run } = useSaving('保存代谢档案失败');
  // The function only supplies the starting values. The birthday keeps its first ten characters,
  // so '1990-05-20T00:00:00Z' would become '1990-05-20'.
  const [form, change] = useFields(() => ({
    gender: profile.gender ?? 'male',
    height: numberText(profile.height),
    weight: numberText(profile.weight),
    birthday: profile.birthday?.slice(0, 10) ?? '',
  }));
  const height = normalizeNumber(form.height);
  const weight = normalizeNumber(form.weight);
  const birthday = form.birthday.trim();

  // Checks height before weight and stops at the first that is out of range, so one dialog shows
  // at a time. The limits themselves are allowed: 250 cm passes, 251 does not. Nothing is sent
  // until both pass.
  function save() {
    if (height < 50 || height > 250) return alert('请填写身高', '身高需要在 50-250 cm 之间。', 'warning');
    if (weight < 20 || weight > 300) return alert('请填写体重', '体重需要在 20-300 kg 之间。', 'warning');
    return run(async () => {
      await apiClient.updateHealthProfile({
        gender: form.gender,
        height,
        weight,
        birthday: birthday || undefined,
      });
      // Reached only when the update has succeeded. If it throws, neither call runs and the sheet
      // stays open with what was typed.
      onSaved();
      onClose();
    });
  }

  return (
    <View style={styles.form}>
      <View role="radiogroup" aria-label="性别">
        <Text size="sm" tone="textSecondary" style={styles.label}>
          性别
        </Text>
        <View style={styles.genders}>
          {(['male', 'female'] as const).map((gender) => (
            <Chip
              key={gender}
              grow
              radio
              label={gender === 'male' ? '男' : '女'}
              on={form.gender === gender}
              onPress={() => change({ gender })}
            />
          ))}
        </View>
      </View>
      <FieldGrid>
        <NumberField
          label="身高（cm）"
          placeholder="例如 170"
          value={form.height}
          onChangeText={(text) => change({ height: text })}
        />
        <NumberField
          label="体重（kg）"
          placeholder="例如 65"
          value={form.weight}
          onChangeText={(text) => change({ weight: text })}
        />
      </FieldGrid>
      <TextField
        label="生日（用于 BMR 与档案）"
        placeholder="YYYY-MM-DD"
        value={form.birthday}
        onChangeText={(text) => change({ birthday: dayText(text) })}
        hint="服务端会据此计算档案；离线时用 Mifflin 公式估算 BMR 预览。"
      />
      {height > 0 && weight > 0 ? (
        <Notice
          text={`估算 BMR 约 ${bmrOf(form.gender, height, weight, birthday)} kcal/天（保存后以服务端为准）`}
        />
      ) : null}
      <SheetButtons onCancel={onClose} confirm={{ label: '保存', busy, onPress: save }} />
    </View>
  );
}

/**
 * The preview is worked out on the phone and never sent. It needs only a height and weight above
 * zero, not the ranges of save, so it already appears at 17 on the way to 170.
 */
const bmrOf = (gender: string, heightCm: number, weightKg: number, birthday: string) =>
  toTenth(estimatedBmr({ heightCm, weightKg, age: parseMetabolicAge(birthday), male: isMaleBody(gender) }));

const styles = StyleSheet.create({
  form: { gap: spacing.lg },
  label: { marginBottom: 6 },
  genders: { flexDirection: 'row', gap: spacing.md },
});
