/*
 * Draws the questionnaire's choices as cards: one of several, any of several, or any of several
 * with the person's own entries. The chosen values come in as props and presses go out through
 * callbacks, so the questionnaire keeps the answers. Lists go through the same `toggled` and
 * `useOwnEntries` as the profile's list editor, which keeps the rules for 'none' and for own
 * entries alike in both places.
 */
import { StyleSheet, View } from 'react-native';
import { spacing } from '../../../shared/views/theme';
import { toggled, type Choices } from '../choices';
import { OwnEntryButtons } from '../OwnEntryButtons';
import { OwnEntryField } from '../OwnEntryField';
import { healthMultiOptions, type ListField } from '../profileFields';
import { useOwnEntries, type OpenList } from '../useOwnEntries';
import { HealthProfileChoiceCard } from './HealthProfileChoiceCard';
import type { StepIconName } from './StepIcon';

interface Card {
  key: string;
  label: string;
  desc?: string;
  icon?: StepIconName;
}

/**
 * Offers 'other', which the options of the profile editor lack; `choiceLabel` can still name it.
 * Having no icon, it gets a row of its own among big cards.
 */
export const genders: Card[] = [
  { key: 'male', label: '男', icon: 'male' },
  { key: 'female', label: '女', icon: 'female' },
  { key: 'other', label: '其他' },
];

export const goals: Card[] = [
  { key: 'fat_loss', label: '减重', desc: '健康瘦身', icon: 'flame' },
  { key: 'maintain', label: '保持', desc: '维持当前体重', icon: 'weight-scale' },
  { key: 'muscle_gain', label: '增重', desc: '增加肌肉/体重', icon: 'barbell' },
];

/**
 * The keys are those of `healthChoiceOptions`, while the labels are worded for the cards. A key
 * changed in one place must be changed in the other.
 */
export const activities: Card[] = [
  { key: 'sedentary', label: '久坐办公', desc: '大部分时间坐着，日常走动少', icon: 'armchair' },
  { key: 'light', label: '日常走动', desc: '通勤、家务或走路较多', icon: 'walk' },
  { key: 'moderate', label: '经常站立', desc: '工作中站立、来回走动较多', icon: 'briefcase' },
  { key: 'active', label: '体力劳动', desc: '搬运、巡店、户外等体力消耗明显', icon: 'barbell' },
];

/**
 * Looked up by option key. One without an entry, such as 'none', gets 'check'.
 */
const icons: Record<string, StepIconName> = {
  keto: 'flame',
  vegetarian: 'leaf',
  vegan: 'plant',
  low_salt: 'bowl-steam',
  gluten_free: 'grains-slash',
  seafood: 'fish',
  peanut: 'peanut',
  milk: 'milk',
  egg: 'egg',
  mango: 'apple',
  alcohol: 'coffee',
  spicy: 'flame',
};

interface OneOfProps {
  cards: Card[];
  chosen?: string;
  big?: boolean;
  onChoose: (key: string) => void;
}

/**
 * In the big form, cards with an icon stand two to a row and the others take the full width: male
 * and female side by side, 'other' below them.
 */
export const OneOf = ({ cards, chosen, big, onChoose }: OneOfProps) => (
  <View role="radiogroup" style={big ? styles.grid : styles.cards}>
    {cards.map(({ key, ...card }) => (
      <View key={key} style={big && card.icon ? styles.half : styles.full}>
        <HealthProfileChoiceCard
          {...card}
          size={big ? 'big' : undefined}
          active={key === chosen}
          onPress={() => onChoose(key)}
        />
      </View>
    ))}
  </View>
);

/**
 * The type parameter lets `AnyOfAndOwn` accept just the lists that can hold own entries, while
 * `AnyOf` takes each list field.
 */
interface AnyOfProps<Field extends ListField> {
  field: Field;
  choices?: Choices;
  onChange: (choices: Choices) => void;
}

/**
 * Stands in for a list not answered yet. One shared object will do, because `toggled` returns new
 * choices and leaves its input as it was.
 */
const nothing: Choices = { ticked: [], own: [] };

export const AnyOf = ({ field, choices = nothing, onChange }: AnyOfProps<ListField>) => (
  <View style={styles.grid}>
    {healthMultiOptions[field].map(({ key, label }) => (
      <View key={key} style={styles.half}>
        <HealthProfileChoiceCard
          multiple
          size="small"
          label={label}
          // Illnesses have no pictures.
          icon={field === 'medical_history' ? undefined : (icons[key] ?? 'check')}
          active={choices.ticked.includes(key)}
          onPress={() => onChange(toggled(choices, key))}
        />
      </View>
    ))}
  </View>
);

/**
 * The presets and the own entries change the same `choices`, so ticking the preset 'none' also
 * unticks the own entries, and ticking an own entry removes 'none'. Unticked own entries stay
 * listed.
 */
export function AnyOfAndOwn({ field, choices = nothing, onChange }: AnyOfProps<OpenList>) {
  const entries = useOwnEntries(field, choices, onChange);
  const { noun } = entries;
  return (
    <>
      <AnyOf field={field} choices={choices} onChange={onChange} />
      {choices.own.map((entry) => (
        <View key={entry} style={styles.own}>
          <View style={styles.ownCard}>
            <HealthProfileChoiceCard
              multiple
              size="small"
              label={entry}
              active={choices.ticked.includes(entry)}
              onPress={() => onChange(toggled(choices, entry))}
            />
          </View>
          <OwnEntryButtons entries={entries} entry={entry} />
        </View>
      ))}
      <OwnEntryField entries={entries} placeholder={`输入自定义${noun}`} addLabel={`添加自定义${noun}`} />
    </>
  );
}

/**
 * Two halves of 48.3% leave 3.4% of the width, which `space-between` turns into the gap between
 * the columns.
 */
const styles = StyleSheet.create({
  cards: { gap: spacing.md },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: spacing.md },
  half: { width: '48.3%' },
  full: { width: '100%' },
  own: { flexDirection: 'row', alignItems: 'center' },
  ownCard: { flex: 1, marginRight: spacing.xs },
});
