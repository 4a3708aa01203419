/*
 * Shows a recipe's micronutrient sums in four columns, at first only the beginning of the list,
 * with a toggle for the rest. Whether it is open is kept here alone, so it starts folded each time
 * it is mounted.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';
import { MicronutrientCells } from './MicronutrientCells';
import type { MicronutrientSum } from './recipeNutrition';

/**
 * Two full rows of four. With exactly 8 sums there is no toggle; with 9 it appears and names all
 * 9.
 */
const FEW = 8;

export function RecipeMicronutrients({ sums }: { sums: MicronutrientSum[] }) {
  const palette = usePalette();
  const [open, setOpen] = useState(false);
  return (
    <>
      <MicronutrientCells sums={open ? sums : sums.slice(0, FEW)} columns={4} />
      {sums.length > FEW ? (
        <Touchable
          label={open ? '收起微量营养' : `展开全部${sums.length}项微量营养`}
          aria-expanded={open}
          onPress={() => setOpen(!open)}
          style={[styles.toggle, { borderColor: palette.divider }]}
        >
          <Text size="sm" tone="textSecondary">
            {open ? '收起' : `查看全部 ${sums.length} 项`}
          </Text>
          <Icon name={open ? 'caret-up' : 'caret-down'} size={14} color={palette.textSecondary} />
        </Touchable>
      ) : null}
    </>
  );
}

/**
 * The negative margin cancels the bottom padding of the card that RecipePage puts around it, so
 * the toggle ends at the card's lower edge. The two have to change together.
 */
const styles = StyleSheet.create({
  toggle: {
    height: 44,
    marginTop: spacing.md,
    marginBottom: -spacing.xl,
    borderTopWidth: StyleSheet.hairlineWidth,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
  },
});
