/*
 * Takes the description of a meal as free text, typed or put together by tapping common foods. The
 * text belongs to the parent; the only state here is whether the field was left, which decides if
 * an empty one shows an error. Typing and tapping both go through `change`, so they treat that
 * error alike.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextField } from '../../shared/forms/TextField';
import { OwnPet } from '../../shared/pet/OwnPet';
import { Chip } from '../../shared/views/Chip';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { COMMON_FOODS, MOST_WORDS, withFood } from './toldMeal';

interface DescriptionSectionProps {
  value: string;
  onChange: (description: string) => void;
}

/** What was eaten, in the person's own words. The companion watches over the edge of the field. */
export function DescriptionSection({ value, onChange }: DescriptionSectionProps) {
  // False at first, so an untouched empty field shows no error until it loses focus.
  const [left, setLeft] = useState(false);
  const change = (description: string) => {
    // Blanks alone don't reset it, so the error stays while they are typed. Once there were words,
    // emptying the field again shows no error before the next blur.
    if (description.trim()) setLeft(false);
    onChange(description);
  };
  // The error depends on the value as well, so it also goes when the parent fills in the text. A
  // food chip builds on the current value, and what was typed is handed to withFood with it.
  return (
    <View>
      <View aria-hidden style={styles.pet}>
        <OwnPet size={76} />
      </View>
      <Text size="lg" role="heading" style={styles.title}>
        描述您的饮食
      </Text>
      <TextField
        multiline
        counted
        large
        lines={4}
        maxLength={MOST_WORDS}
        aria-label="食物描述"
        accessibilityHint="最多五百个字符"
        placeholder={'今天吃了什么？例如：\n· 一碗红烧牛肉面\n· 一个苹果'}
        error={left && !value.trim() ? '请输入这一餐吃了什么' : undefined}
        // Keeps the error's place: leaving the field for a food below must not move that food away.
        hint={'\u00a0'}
        value={value}
        onChangeText={change}
        onBlur={() => setLeft(true)}
      />
      <View style={styles.common}>
        <Text size="sm" tone="textSecondary" style={styles.label}>
          常用
        </Text>
        <View style={styles.foods}>
          {COMMON_FOODS.map((food) => (
            <Chip
              key={food}
              label={food}
              spoken={`添加${food}`}
              onPress={() => change(withFood(value, food))}
            />
          ))}
        </View>
      </View>
    </View>
  );
}

/**
 * The pet is positioned absolutely, so it takes no room and doesn't push the title down. It is
 * also the first child, which lets later siblings be painted over it. flex on the foods makes the
 * chips wrap beside their label instead of below it.
 */
const styles = StyleSheet.create({
  // Its feet are behind the field.
  pet: { position: 'absolute', top: -20, right: 20 },
  title: { marginBottom: spacing.md },
  common: { marginTop: spacing.xs, flexDirection: 'row', gap: spacing.md },
  label: { lineHeight: 32 },
  foods: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
});
