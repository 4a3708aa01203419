/*
 * Holds the body of the notes step, a free note and a grid of daily targets, and the link to the
 * campus dining settings that the questionnaire places above the question. Nothing is stored here:
 * notes and targets come in as props, and each edit goes straight back through `onNotes` or
 * `onTargets`.
 */
import { useNavigation } from '@react-navigation/native';
import type { DashboardTargets } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { TextField } from '../../../shared/forms/TextField';
import { Card } from '../../../shared/views/Card';
import { CardTitle } from '../../../shared/views/CardTitle';
import { usePalette } from '../../../shared/views/ColorScheme';
import { Icon } from '../../../shared/views/Icon';
import { Text } from '../../../shared/views/Text';
import { radius, spacing } from '../../../shared/views/theme';
import { Touchable } from '../../../shared/views/Touchable';
import { HealthProfileTargetField } from './HealthProfileTargetField';
import { targetFields, type TypedTargets } from './targets';

/** Stands above the question. */
export function CampusLink() {
  const palette = usePalette();
  const navigation = useNavigation();
  return (
    <Touchable
      label="设置学生身份与校园就餐偏好"
      onPress={() => navigation.navigate('CampusDiningSettings')}
      style={[styles.link, { backgroundColor: palette.card, borderColor: palette.line }]}
    >
      <Icon name="graduation-cap" color={palette.textSecondary} />
      <Text numberOfLines={1} style={styles.linkText}>
        设置学生身份与校园就餐偏好
      </Text>
      <Icon name="caret-right-bold" size={12} color={palette.hint} />
    </Touchable>
  );
}

interface NotesStepProps {
  notes?: string;
  onNotes: (text: string) => void;
  /**
   * Undefined until loaded; the fields then show their "--" placeholder unless something was
   * typed.
   */
  targets?: DashboardTargets;
  typed: TypedTargets;
  /**
   * Gets only the one target that was edited, so the receiver has to merge it into the others.
   */
  onTargets: (typed: TypedTargets) => void;
}

/**
 * A typed target wins over the loaded one. The test is `??` and not `||`, so a field the user has
 * emptied stays empty: with 1800 loaded, nothing typed shows "1800", but a typed '' shows ''.
 */
export const NotesStep = ({ notes = '', onNotes, targets, typed, onTargets }: NotesStepProps) => (
  <>
    <TextField
      multiline
      maxLength={500}
      placeholder="例如：孕期、哺乳期、手术恢复期等"
      value={notes}
      onChangeText={onNotes}
    />
    <Text size="sm" tone="textSecondary" style={styles.hint}>
      记录身体的特殊情况，让分析更准确（没有可留空）
    </Text>
    <Card style={styles.targets}>
      <CardTitle title="首页目标" hint="同步首页热量和三大营养素目标。" />
      <View style={styles.fields}>
        {targetFields.map(({ key, name, unit }) => (
          <HealthProfileTargetField
            key={key}
            label={name}
            unit={unit}
            value={typed[key] ?? String(targets?.[key] ?? '')}
            onChange={(text) => onTargets({ [key]: text })}
          />
        ))}
      </View>
    </Card>
  </>
);

/**
 * The negative margin of `hint` takes back part of the gap the surrounding page puts between its
 * children, so the hint reads as part of the note field above it.
 */
const styles = StyleSheet.create({
  link: {
    height: 48,
    borderWidth: 1,
    borderRadius: radius.md,
    paddingHorizontal: 14,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
  },
  linkText: { flex: 1 },
  hint: { marginTop: -spacing.sm },
  targets: { padding: spacing.xl },
  fields: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: spacing.md },
});
