/*
 * Lays out the form for a recipe's name, description and meal. Its state lives in useRecipeForm,
 * called once at the top, and the same form object goes down to Basics, which changes the fields,
 * and to Actions, which saves or deletes. The nutrition summary is drawn from the recipe itself,
 * so typing doesn't touch it.
 */
import type { Recipe } from '@velmora/client';
import { useRef } from 'react';
import { StyleSheet, useWindowDimensions, View, type TextInput } from 'react-native';
import { MealGrid } from '../shared/food/MealGrid';
import { FormScroll } from '../shared/forms/FormScroll';
import { scrollEndsTyping } from '../shared/forms/scrollEndsTyping';
import { TextField } from '../shared/forms/TextField';
import { AppButton } from '../shared/views/AppButton';
import { Badge } from '../shared/views/Badge';
import { BottomBar, bottomBarRoom } from '../shared/views/BottomBar';
import { Card } from '../shared/views/Card';
import { CardTitle } from '../shared/views/CardTitle';
import { Icon } from '../shared/views/Icon';
import { Notice } from '../shared/views/Notice';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';
import { MacroSummary } from './MacroSummary';
import { useRecipeForm, type RecipeFormState } from './useRecipeForm';

export function RecipeForm({ recipe }: { recipe: Recipe }) {
  const form = useRecipeForm(recipe);
  // A width of exactly 390 still counts as compact. That puts the macros two by two and takes the
  // text off the delete button.
  const compact = useWindowDimensions().width <= 390;
  // If both are set, the problem is shown. It can be closed by hand, while the note about saving
  // can't, as it announces that the page is about to go.
  const { problem, saved } = form;
  return (
    <View style={styles.screen}>
      <FormScroll keyboardDismissMode={scrollEndsTyping} contentContainerStyle={styles.page}>
        <Basics form={form} />
        <Card style={styles.card}>
          <CardTitle icon="fork-knife" title="营养摘要" />
          <MacroSummary soft recipe={recipe} compact={compact} />
          <Text size="sm" tone="textSecondary" style={styles.hint}>
            营养数据来自已收藏的食材明细；本页只修改名称、描述和适合餐次，不会覆盖原食材数据。
          </Text>
        </Card>
      </FormScroll>
      {/* Above the bar, where it is seen however far the page is scrolled. */}
      {problem || saved ? (
        <View style={styles.notice}>
          {problem ? (
            <Notice warns text={problem} closeLabel="关闭错误提示" onClose={form.forgetProblem} />
          ) : (
            <Notice icon="check" text="已保存，正在返回" />
          )}
        </View>
      ) : null}
      <Actions form={form} compact={compact} />
    </View>
  );
}

/**
 * Each input passes change an object with only its own field, such as { name }, and takes its
 * value back from fields. The inputs hold no text of their own, so whatever the hook keeps is what
 * appears.
 */
function Basics({ form }: { form: RecipeFormState }) {
  // Locked closes all three inputs at once, so the fields can't be edited here while it holds.
  const { fields, change, locked } = form;
  // Lets the keyboard's next key move on from the name to the description. The name field submits
  // without giving up its focus first, so the keyboard doesn't drop and rise again in between.
  const description = useRef<TextInput>(null);
  // The name is checked when its field is left, and the same nameError that shows under it also
  // disables the save button in Actions.
  return (
    <Card aria-label="食谱基本信息" style={styles.card}>
      <CardTitle icon="note-pencil" title="基本信息">
        {form.changed ? <Badge large tone="green" label="已修改" /> : null}
      </CardTitle>
      <View style={styles.fields}>
        <TextField
          required
          label="食谱名称"
          placeholder="请输入食谱名称"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => description.current?.focus()}
          editable={!locked}
          value={fields.name}
          error={form.nameError}
          onBlur={form.checkName}
          onChangeText={(name) => change({ name })}
        />
        <TextField
          ref={description}
          multiline
          label="描述"
          placeholder="请输入食谱描述（可选）"
          editable={!locked}
          value={fields.description}
          onChangeText={(text) => change({ description: text })}
        />
        <View>
          <Text size="sm" tone="textSecondary">
            适合餐次
          </Text>
          <MealGrid
            low
            selected={fields.mealType}
            disabled={locked}
            onSelect={(mealType) => change({ mealType })}
          />
        </View>
      </View>
    </Card>
  );
}

/**
 * Deleting is possible whenever the form isn't locked. Saving also needs a change and a name
 * without an error.
 */
function Actions({ form, compact }: { form: RecipeFormState; compact: boolean }) {
  const { busyWith, changed, locked } = form;
  // With an empty label only the trash icon is left, so the spoken text has to name the action.
  // For the save button, speech tells apart saving, changes to save and nothing changed, in that
  // order.
  return (
    <BottomBar>
      <AppButton
        tall
        variant="plainDanger"
        label={compact ? '' : '删除食谱'}
        spoken="删除食谱"
        icon={(color) => <Icon name="trash" size={18} color={color} />}
        busy={busyWith === 'delete'}
        disabled={locked}
        onPress={form.remove}
        style={styles.delete}
      />
      <AppButton
        tall
        label="保存修改"
        spoken={busyWith === 'save' ? '正在保存食谱' : changed ? '保存食谱修改' : '食谱没有修改'}
        icon={(color) => <Icon name="save" size={18} color={color} />}
        busy={busyWith === 'save'}
        disabled={locked || !changed || form.nameError !== undefined}
        onPress={form.save}
        style={styles.save}
      />
    </BottomBar>
  );
}

/**
 * Page and notice both leave room at their end for the bar, so it doesn't cover the last card or
 * the message. Delete keeps a least width for when it is only an icon, and save takes the rest.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { padding: spacing.lg, paddingBottom: bottomBarRoom, gap: spacing.md },
  card: { padding: spacing.xl },
  fields: { gap: spacing.md },
  hint: { marginTop: spacing.md },
  notice: {
    paddingHorizontal: spacing.lg,
    paddingTop: spacing.sm,
    paddingBottom: bottomBarRoom - spacing.sm,
  },
  delete: { minWidth: 56 },
  save: { flex: 1 },
});
