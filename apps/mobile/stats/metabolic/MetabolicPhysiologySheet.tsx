/*
 * Lists the body's figures behind the simulation in a sheet that stays light. Apart from the
 * gender, they come from resolveMetabolicPhysiology and not from the raw profile, so they are the
 * resolved values. The sheet only reads; its button does no more than close it.
 */
import type { HealthProfile } from '@velmora/client';
import { toTenth } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '../../shared/views/AppButton';
import { Text } from '../../shared/views/Text';
import { palettes, figureFont, spacing } from '../../shared/views/theme';
import { LightSheet } from './LightSheet';
import { resolveMetabolicPhysiology } from './physiology';

interface MetabolicPhysiologySheetProps {
  visible: boolean;
  onClose: () => void;
  profile: HealthProfile;
}

/**
 * Keyed in lower case, since the profile's text is lowered before the lookup: 'F' finds 'f'. A
 * text that isn't listed is shown as it came, and a missing gender as a dash.
 */
const GENDERS: Record<string, string> = { female: '女', f: '女', male: '男', m: '男' };

/** The figures of the body for which the day was worked out. */
export function MetabolicPhysiologySheet({ visible, onClose, profile }: MetabolicPhysiologySheetProps) {
  const body = resolveMetabolicPhysiology(profile);
  const rows = [
    ['性别', GENDERS[profile.gender?.toLowerCase() ?? ''] ?? profile.gender ?? '—'],
    ['身高', `${toTenth(body.heightCm)} cm`],
    ['体重', `${toTenth(body.weightKg)} kg`],
    ['年龄', `${body.age} 岁`],
    ['BMR', `${toTenth(body.bmrMifflin)} kcal/日`],
    ['日常消耗', `${toTenth(body.tdeeKcal)} kcal/日`],
    ['日常活动系数', toTenth(body.pal)],
  ] as const;
  return (
    <LightSheet
      visible={visible}
      onClose={onClose}
      title="模拟所用基础数据"
      hint="与当日示意模型一致；BMR 为档案基础代谢，日常消耗只包含非运动生活活动。"
    >
      {rows.map(([label, value], index) => (
        <View key={label} accessible style={[styles.row, index > 0 && styles.next]}>
          <Text tone="textSecondary">{label}</Text>
          <Text style={styles.value}>{value}</Text>
        </View>
      ))}
      <AppButton tall label="知道了" onPress={onClose} style={styles.button} />
    </LightSheet>
  );
}

/**
 * The divider is taken from the light palette directly, to match the sheet's surface even when the
 * app is dark.
 */
const styles = StyleSheet.create({
  row: { height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  next: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: palettes.light.divider },
  value: { fontFamily: figureFont.strong },
  button: { marginTop: spacing.lg },
});
