/*
 * Lets the user tag a food by switch, by tapping suggestions or by typing. Chips and text field
 * edit the same string, form.tags, so a tapped chip appears in the text and a typed tag lights its
 * chip. Nothing is kept here: an edit leaves through onChange and comes back as a new form.
 */
import { StyleSheet, View } from 'react-native';
import { TextField } from '../../shared/forms/TextField';
import { Chip } from '../../shared/views/Chip';
import { spacing } from '../../shared/views/theme';
import { FormCard } from './FormCard';
import type { FormPartProps } from './formPart';
import { FormSwitch } from './FormSwitch';
import { splitTextList, toggleTag } from './shareForm';
import { CAMPUS_FOOD_TAG_SUGGESTIONS, PUBLIC_FOOD_TAG_SUGGESTIONS } from './shareTables';

export function TagsCard({ form, onChange }: FormPartProps) {
  // Compared as whole entries, so typing 少油腻 does not light the chip 少油.
  const chosen = splitTextList(form.tags);
  const offered = form.sourceKind === 'campus' ? CAMPUS_FOOD_TAG_SUGGESTIONS : PUBLIC_FOOD_TAG_SUGGESTIONS;
  return (
    <FormCard title="标签">
      <FormSwitch
        label="适合减脂"
        on={form.suitableForFatLoss}
        onChange={(suitableForFatLoss) => onChange({ suitableForFatLoss })}
      />
      <View style={styles.chips}>
        {offered.map((tag) => (
          <Chip
            key={tag}
            label={tag}
            on={chosen.includes(tag)}
            onPress={() => onChange({ tags: toggleTag(form.tags, tag) })}
          />
        ))}
      </View>
      <TextField
        label="自定义标签"
        placeholder="低脂、饱腹、清淡，用逗号或顿号分隔"
        value={form.tags}
        onChangeText={(tags) => onChange({ tags })}
      />
    </FormCard>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm, rowGap: spacing.md },
});
