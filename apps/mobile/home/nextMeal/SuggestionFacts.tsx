/*
 * Shows a suggestion's reason and rounded energy, leaving out either one when there is nothing to
 * show.
 */
import type { MealSuggestion } from '@velmora/client';
import { normalizeNumber } from '@velmora/domain';
import { Text } from '../../shared/views/Text';
import { figureFont } from '../../shared/views/theme';
import { wholeParts } from '../../shared/wholeParts';

/** Why a meal is suggested, and how much energy it has. */
export function SuggestionFacts({ suggestion }: { suggestion: MealSuggestion }) {
  // Normalised before the comparison, so that the check and the rounding work on the same number.
  // At 0 or below the whole energy line disappears, its note on the data included.
  const kcal = normalizeNumber(suggestion.calories);
  return (
    <>
      {suggestion.reason ? <Text size="sm">{suggestion.reason}</Text> : null}
      {kcal > 0 ? (
        <Text size="xs" tone="textSecondary">
          {'参考热量 '}
          <Text size="xs" style={{ fontFamily: figureFont.strong }}>
            {Math.round(kcal)}
          </Text>
          {wholeParts(' kcal · 营养数据以库内来源为准')}
        </Text>
      ) : null}
    </>
  );
}
