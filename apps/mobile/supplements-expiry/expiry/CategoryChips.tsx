/*
 * Lets one category be chosen for a draft, from a fixed list or as the person's own text. The
 * draft is held by the caller: taps and typing go out through onChange, and the selection is
 * worked out again from the draft that comes back.
 */
import { StyleSheet, View } from 'react-native';
import { TextField } from '../../shared/forms/TextField';
import { Chip } from '../../shared/views/Chip';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { CUSTOM, hasOwnCategory, type ExpiryDraft } from './expiryDraft';
import { EXPIRY_CATEGORIES } from './expiryTables';

interface CategoryChipsProps {
  draft: ExpiryDraft;
  error?: string;
  /**
   * A category is part of every call. Typing '蜂蜜' sets both fields to it, and emptying the text
   * puts category back to CUSTOM. A listed chip clears customCategory.
   */
  onChange: (changes: Pick<ExpiryDraft, 'category'> & Partial<ExpiryDraft>) => void;
}

export function CategoryChips({ draft, error, onChange }: CategoryChipsProps) {
  const { category, customCategory } = draft;
  // One answer both lights the custom chip and brings up the text field, so the two can't
  // disagree. The error is handed to that field alone and isn't drawn while it is hidden.
  const own = hasOwnCategory(draft);
  return (
    <View>
      <Text size="sm" tone="textSecondary" style={styles.label}>
        分类
      </Text>
      <View role="radiogroup" aria-label="分类" style={styles.chips}>
        {EXPIRY_CATEGORIES.map((listed) => (
          <Chip
            radio
            key={listed}
            label={listed}
            on={listed === category}
            onPress={() => onChange({ category: listed, customCategory: '' })}
          />
        ))}
        <Chip
          radio
          label={CUSTOM}
          spoken="自定义分类"
          on={own}
          onPress={() => onChange({ category: customCategory || CUSTOM })}
        />
      </View>
      {own ? (
        <TextField
          placeholder="输入自定义分类"
          maxLength={40}
          value={customCategory}
          error={error}
          onChangeText={(text) => onChange({ customCategory: text, category: text || CUSTOM })}
          style={styles.own}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  label: { marginBottom: 6 },
  // A little closer than usual, so that five stand in a row.
  chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 6, rowGap: spacing.sm },
  own: { marginTop: spacing.sm },
});
