/*
 * Shows one supplement of the cabinet with its dose, schedule and ingredients, and offers to
 * record an intake. Pressing the card opens the supplement, while the button over its lower right
 * corner records. Both only report to the parent, which passes the outcome back as `recorded`,
 * `busy` and `locked`.
 */
import type { Supplement } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { scheduleText, servingText } from '../../shared/supplements/supplementTexts';
import { AppButton } from '../../shared/views/AppButton';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { ingredientLine } from './cabinetModel';
import { PillDisc } from './PillDisc';

interface SupplementCardProps {
  supplement: Supplement;
  /**
   * Turns the button into a ticked, disabled one, so this card cannot record a second intake that
   * day.
   */
  recorded: boolean;
  busy: boolean;
  /** Another one is being recorded. */
  locked: boolean;
  onOpen: () => void;
  onRecord: () => void;
}

export function SupplementCard({
  supplement,
  recorded,
  busy,
  locked,
  onOpen,
  onRecord,
}: SupplementCardProps) {
  const palette = usePalette();
  const { default_servings, serving_label, components } = supplement;
  // An empty name gets the substitute as well, not only a missing one.
  const name = supplement.name || '未命名补剂';
  const ingredients = ingredientLine(components, (component) => component.name ?? '');
  // Also part of the touch area's label, so it is spoken together with the name. The ingredients
  // are not.
  const dose = `每次 ${servingText(default_servings, serving_label)} · ${scheduleText(supplement)} · 可调整`;
  return (
    <Card>
      <Touchable label={`${name}，${dose}`} onPress={onOpen} style={styles.main}>
        <PillDisc />
        <View style={styles.words}>
          <Text strong numberOfLines={2}>
            {name}
          </Text>
          <Text size="sm" tone="textSecondary">
            {dose}
          </Text>
          <Text size="sm" tone="textSecondary" numberOfLines={1} style={styles.ingredients}>
            {ingredients || '待补充成分'}
          </Text>
        </View>
        <View style={styles.open}>
          <Icon name="caret-right-bold" size={14} color={palette.hint} />
        </View>
      </Touchable>
      <AppButton
        small
        label={recorded ? '今日已记' : '记录一次'}
        icon={recorded ? (color) => <Icon name="check" size={14} color={color} /> : undefined}
        spoken={recorded ? `${name}今日已记` : `记录一次${name}`}
        variant={recorded ? 'secondary' : 'primary'}
        busy={busy}
        disabled={recorded || locked}
        onPress={onRecord}
        style={styles.button}
      />
    </Card>
  );
}

/**
 * Shared by two styles: the button takes its size from here, and the ingredient line its height
 * and the room it leaves on the right. Changing the size here keeps them aligned.
 */
const BUTTON = { width: 96, height: 36 };

/**
 * The button is placed over the touch area as its sibling, not inside it, so a press on it does
 * not open the supplement. `main` has 10 below it and the button sits 10 from the bottom, which
 * puts the 36 high ingredient line and the 36 high button on one level. Change those two numbers
 * together.
 */
const styles = StyleSheet.create({
  main: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: spacing.md,
    padding: spacing.lg,
    paddingBottom: 10,
  },
  words: { flex: 1 },
  // Level with the button that lies over the card's tap area.
  ingredients: { marginTop: 6, marginRight: BUTTON.width - spacing.md, lineHeight: BUTTON.height },
  button: { position: 'absolute', right: spacing.md, bottom: 10, paddingHorizontal: 8, ...BUTTON },
  open: { height: 48, justifyContent: 'center' },
});
