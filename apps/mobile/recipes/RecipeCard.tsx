/*
 * Draws one favourite as a card with two zones: a large touchable with the picture, texts and
 * figures, and a foot with the usage and three buttons. It holds no state of its own. Presses go
 * out through the callbacks, and the caller answers through busyAction, which disables the buttons
 * of the foot and shows the matching one as busy.
 */
import type { Recipe } from '@velmora/client';
import { todayKey } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { amountText, fineAmountText } from '../shared/amountTexts';
import { formatShortDate, readTime } from '../shared/dateTexts';
import { AppButton } from '../shared/views/AppButton';
import { Card } from '../shared/views/Card';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon } from '../shared/views/Icon';
import { IconButton } from '../shared/views/IconButton';
import { Text } from '../shared/views/Text';
import { figureFont, spacing } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';
import { MacroSummary, spokenMacros } from './MacroSummary';
import { sumRecipeMicronutrients } from './recipeNutrition';
import { RecipePicture } from './RecipePicture';
import { RecipeTags } from './RecipeTags';
import { formatRecipeDisplayText, nameOf } from './recipeTexts';

interface RecipeCardProps {
  /**
   * Read on each render for all texts and sums, so a changed recipe shows at once.
   */
  recipe: Recipe;
  /** For a window narrower than 390. */
  compact: boolean;
  /** What is being done with this recipe. */
  busyAction?: 'record' | 'delete';
  /**
   * Isn't held back by busyAction: the details can be opened while the recipe is being recorded or
   * deleted.
   */
  onOpen: () => void;
  /**
   * Belongs to the pencil, which corrects the nutrition and doesn't lead to the form for name and
   * description. It is disabled with the others but has no busy state, as busyAction has no value
   * for it.
   */
  onNutrition: () => void;
  onDelete: () => void;
  onRecord: () => void;
}

/** A favourite in the list. Its actions lie below the part that opens it, never inside. */
export function RecipeCard({ recipe, compact, busyAction, ...actions }: RecipeCardProps) {
  const palette = usePalette();
  const name = nameOf(recipe);
  // Used twice, on the card and in the spoken text. When it is empty, filter(Boolean) drops it
  // there, so that the speech doesn't begin with a comma.
  const note = formatRecipeDisplayText(recipe.description);
  // These stay in a single row that doesn't wrap, so the number and the cell width belong
  // together: 3 at 33.3% when compact, otherwise 4 at 25%. The first ones are taken, so the order
  // that sumRecipeMicronutrients returns decides which are seen.
  const micronutrients = sumRecipeMicronutrients(recipe).slice(0, compact ? 3 : 4);
  const used = usageOf(recipe);
  const busy = busyAction !== undefined;
  return (
    <Card style={styles.card}>
      <Touchable
        label={`${name}，${amountText(recipe.total_calories)}千卡，查看详情`}
        spoken={[note, spokenMacros(recipe)].filter(Boolean).join('，')}
        accessibilityHint="打开食谱详情"
        onPress={actions.onOpen}
        style={styles.main}
      >
        <View style={styles.head}>
          <RecipePicture recipe={recipe} />
          <View style={styles.words}>
            <View style={styles.name}>
              <Text strong numberOfLines={2} style={styles.grow}>
                {name}
              </Text>
              <Icon name="caret-right" size={16} color={palette.hint} style={styles.caret} />
            </View>
            {note ? (
              <Text size="sm" tone="textSecondary" numberOfLines={2}>
                {note}
              </Text>
            ) : null}
          </View>
        </View>
        <MacroSummary soft recipe={recipe} compact={compact} />
        <RecipeTags recipe={recipe} style={styles.inset} />
        {micronutrients.length ? (
          <View style={[styles.micronutrients, styles.inset]}>
            {micronutrients.map(({ key, label, unit, value }) => (
              <View key={key} style={{ width: compact ? '33.3%' : '25%' }}>
                <Text size="xs" tone="textSecondary" numberOfLines={1}>
                  {label}
                </Text>
                <Text size="sm" numberOfLines={1} style={styles.amount}>
                  {fineAmountText(value) + unit}
                </Text>
              </View>
            ))}
          </View>
        ) : null}
      </Touchable>
      <View style={[styles.foot, { borderColor: palette.divider }]}>
        <View accessible aria-label={`${used.last}，用过${used.count}次`} style={styles.usage}>
          <Icon name="clock" size={16} color={palette.hint} />
          <Text size="sm" tone="textSecondary" numberOfLines={2} style={styles.grow}>
            {`${used.last} · ${used.count}次`}
          </Text>
        </View>
        <IconButton
          icon="trash"
          label="删除食谱"
          color={palette.over}
          busy={busyAction === 'delete'}
          disabled={busy}
          onPress={actions.onDelete}
        />
        <IconButton
          icon="pencil"
          label="编辑营养"
          color={palette.textSecondary}
          disabled={busy}
          onPress={actions.onNutrition}
        />
        <AppButton
          small
          variant="secondary"
          label="记录"
          spoken={`记录${name}`}
          icon={(color) => <Icon name="notebook" size={16} color={color} />}
          busy={busyAction === 'record'}
          disabled={busy}
          onPress={actions.onRecord}
          style={styles.record}
        />
      </View>
    </Card>
  );
}

/**
 * The two values are read independently. Without a readable time and without a count the foot says
 * "未使用 · 0次"; a count without a time still shows its number.
 */
function usageOf({ last_used_at, use_count }: Recipe) {
  const time = readTime(last_used_at);
  // Given the time of the last use, todayKey yields the key of that day, which formatShortDate
  // then words.
  return { last: time ? formatShortDate(todayKey(time)) : '未使用', count: use_count ?? 0 };
}

/**
 * Inset repeats the inner padding of the soft MacroSummary, so tags and micronutrients line up
 * with the figures in it rather than with the edge of its field. In the foot, usage takes the free
 * width and so keeps the buttons at the right.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: spacing.md },
  main: { paddingVertical: spacing.md, gap: spacing.md },
  head: { flexDirection: 'row', gap: spacing.md },
  words: { flex: 1, gap: 2 },
  name: { flexDirection: 'row', gap: spacing.sm },
  grow: { flex: 1 },
  caret: { marginTop: 3 },
  inset: { marginHorizontal: spacing.md },
  micronutrients: { flexDirection: 'row' },
  amount: { fontFamily: figureFont.regular },
  foot: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  usage: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 5 },
  record: { marginLeft: spacing.xs },
});
